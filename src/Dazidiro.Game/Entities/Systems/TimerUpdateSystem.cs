/*
 * Hands the step of each update to the TimerComponent of every matching entity.
 */
namespace Dazidiro.Entities;

public sealed class TimerUpdateSystem : PerEntitySystem
{
    public override Type[] Filter { get; } = [typeof(TimerComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity) => entity.Get<TimerComponent>().Advance(elapsedSeconds);
}
