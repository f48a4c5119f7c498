using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Swings a crane between its heap and the truck as long as it loads, and then back over the heap.</summary>
public sealed class CraneSystem : PerEntitySystem
{
    const float RoundTime = 3.2f; // seconds: down to the heap, up, over to the truck, down, up, back

    public override Type[] Filter { get; } = [typeof(PickUpStationAnimatorComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var crane = entity.Get<PickUpStationAnimatorComponent>();
        if (crane.Arm is null || !crane.IsWorking && crane.Swing == 0) return;
        crane.Swing += elapsedSeconds / RoundTime;
        if (crane.Swing >= 1) crane.Swing = crane.IsWorking ? crane.Swing - 1 : 0;

        // Over the heap, then over the truck: in either half it goes down and up again before it swings.
        var half = (crane.Swing * 2).Frac();
        var isBack = crane.Swing >= 0.5f;
        var swung = Smooth((half - 0.5f) * 2);
        crane.Arm.Pose(isBack ? 1 - swung : swung, half < 0.5f ? Smooth(1 - MathF.Abs(half * 4 - 1)) : 0);
    }

    static float Smooth(float part)
    {
        part = Math.Clamp(part, 0, 1);
        return part * part * (3 - 2 * part);
    }
}
