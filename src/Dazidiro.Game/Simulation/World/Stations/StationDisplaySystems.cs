/*
 * Turns the stock and batches of stations into the values that heaps and signs show, for each
 * entity that has the components named in Filter. One system moves the fill level of a store and
 * renews its remembered amount in steps; the other fills the two bars of a workshop and moves its
 * cash reward on. Neither changes the stock itself.
 */
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Lets heaps rise and fall with the stock, and keeps the number on the sign up to date.</summary>
public sealed class CapacitanceVisualizationSystem : PerEntitySystem
{
    const float TextPeriod = 0.5f; // seconds
    const double SmallChange = 0.01; // of the number that is shown

    public override Type[] Filter { get; } = [typeof(CapacitanceVisualComponent), typeof(CapacitanceComponent), typeof(TimerComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var store = entity.Get<CapacitanceComponent>();
        var visual = entity.Get<CapacitanceVisualComponent>();
        // Stands before the timer check, so the level moves on every update while the number
        // changes less often.
        visual.SetCapacityFillRatio((float)(store.Amount / store.Capacity), elapsedSeconds);

        // On the first pass the timer is not asked, so the amount is taken at once. Later, a pass
        // for which TryRun returns true ends here.
        if (visual.HasInitialized && entity.Get<TimerComponent>().TryRun(TextPeriod)) return;
        visual.HasInitialized = true;
        var amount = Math.Max(0, store.Amount);
        // Measured against the larger of the two: from 1000 to 1005 is less than 10.05 and is
        // ignored, from 1000 to 1020 is more than 10.2 and counts. Any step to or from zero
        // counts.
        if (Math.Abs(amount - visual.LastAmountValue) > SmallChange * Math.Max(amount, visual.LastAmountValue)) visual.LastAmountValue = amount;
    }
}

public sealed class RecycleProgressUIVisualizationSystem : PerEntitySystem
{
    public override Type[] Filter { get; } =
        [typeof(RecycleComponent), typeof(CapacitanceComponent), typeof(RecycleProgressUIComponent), typeof(StationRewardComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var recycle = entity.Get<RecycleComponent>();
        // A disabled workshop keeps its last bars, and its reward stands still.
        if (!recycle.Enabled) return;
        var store = entity.Get<CapacitanceComponent>();
        var shown = entity.Get<RecycleProgressUIComponent>();
        shown.CapacityProgress.IsProcessing = store.Amount > 0;
        shown.CapacityProgress.UpdateProgress(store.Amount / store.Capacity);
        shown.BurnProgress.IsProcessing = recycle.IsBurning;
        // Measured against the capacity of the store, so both bars share one scale: 30 burned at a
        // capacity of 120 fill a quarter.
        shown.BurnProgress.UpdateProgress(recycle.Burned / store.Capacity);
        entity.Get<StationRewardComponent>().View.Advance(elapsedSeconds);
    }
}
