/*
 * Switches each truck between two phases. Until BubbleTimer reaches CooldownDuration, the bubble
 * is animated and no waiting is counted. After that the time on the current path adds up, and
 * passing either limit starts the bubble again.
 */
using Dazidiro.Engine.Tweens;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>A driver who has to wait too long on one stretch of road shows what he thinks of it.</summary>
public sealed class TruckEmotionSystem : PerEntitySystem
{
    public override Type[] Filter { get; } = [typeof(TruckEmotionUIComponent), typeof(NavigationIntentComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var mood = entity.Get<TruckEmotionUIComponent>();
        if (mood.BubbleTimer < mood.CooldownDuration)
        {
            mood.BubbleTimer += elapsedSeconds;
            // IsMad keeps the first cooldown without a bubble until the driver has been mad once.
            // Scale stays as it is after the cooldown, which must therefore outlast showing and
            // shrinking: 2 s and 0.5 s need at least 2.5 s.
            mood.Scale = mood.IsMad ? GetScale(mood.BubbleTimer, mood) : 0;
            return;
        }
        var path = entity.Get<NavigationIntentComponent>().Path;
        // A new path means that the truck got on, so both waits start again from zero.
        if (path.Id != mood.LastPath)
        {
            mood.LastPath = path.Id;
            mood.ProcessingTimer = mood.StuckTimer = 0;
            return;
        }
        // Time on a path that leads to an interaction point has its own limit, apart from time
        // stuck elsewhere.
        if (path.To.InteractionPointId.Type != InteractionPointType.None) mood.ProcessingTimer += elapsedSeconds;
        else mood.StuckTimer += elapsedSeconds;
        if (mood.ProcessingTimer <= mood.MadInteractionDuration && mood.StuckTimer <= mood.MadQueueDuration) return;
        mood.ProcessingTimer = mood.StuckTimer = mood.BubbleTimer = mood.Scale = 0;
        mood.IsMad = true;
    }

    /// <summary>The bubble pops up, stays, and shrinks away.</summary>
    static float GetScale(float time, TruckEmotionUIComponent mood) =>
        time < mood.AppearanceDuration ? Ease.OutBack.At(time / mood.AppearanceDuration)
        : time <= mood.BubbleShowDuration ? 1
        : MathF.Max(0, 1 - (time - mood.BubbleShowDuration) / mood.DisappearanceTime);
}
