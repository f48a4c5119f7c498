/*
 * Sets each truck's desired speed and lets its boosts run out. SystemOrder puts the calculation
 * before the timer, so a boost still counts in the frame in which it is dropped.
 */
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

public sealed class TruckSpeedCalculationSystem : PerEntitySystem
{
    public override Type[] Filter { get; } =
        [typeof(TruckSpeedBoostEffectComponent), typeof(NavigationAgentComponent), typeof(DurabilityComponent), typeof(NavigationIntentComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var agent = entity.Get<NavigationAgentComponent>();
        // Starting from BaseSpeed each time keeps factors from piling up frame after frame.
        // IsSlowed decides here rather than IsBroken, so a broken truck that the player has helped
        // is not slowed.
        agent.DesiredSpeed = TruckSpeed.On(
            entity.Get<NavigationIntentComponent>().Path, agent.BaseSpeed, entity.Get<TruckSpeedBoostEffectComponent>().CurrentTotalFactor,
                entity.Get<DurabilityComponent>().IsSlowed);
    }
}

public sealed class TruckSpeedBoostTimerUpdateSystem : PerEntitySystem
{
    public override Type[] Filter { get; } = [typeof(TruckSpeedBoostEffectComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity) => entity.Get<TruckSpeedBoostEffectComponent>().Advance(elapsedSeconds);
}
