/*
 * Turns a station's stock into cash in batches, with the progress of each batch kept in its
 * RecycleComponent. IsReady samples the stock and then consults the timer. Once it agrees,
 * IsBurning carries the batch from frame to frame until Burned reaches the capacity. That last
 * frame publishes the award and resets the state for the next batch.
 */
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>
/// Recycles batch by batch: a station waits until its stock has stopped growing, burns as long as a full load takes,
/// and is then paid for all that lies there.
/// </summary>
public sealed class RecycleSystem(ICoreLoopEventsBuffer coreLoopEvents) : PerEntitySystem, ITogglableFeature
{
    const float SamplePeriod = 1; // seconds

    readonly ReactiveProperty<bool> enabled = new(true);

    public override Type[] Filter { get; } =
        [typeof(RecycleComponent), typeof(TimerComponent), typeof(CapacitanceComponent), typeof(RecycleProgressUIComponent), typeof(StationRewardComponent)];

    public TogglableFeatureId FeatureId => TogglableFeatureId.Recycling;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;
    public void SetIsEnabled(bool value) => enabled.Value = value;

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var recycle = entity.Get<RecycleComponent>();
        if (!enabled.Value || !recycle.Enabled) return;
        var stock = entity.Get<CapacitanceComponent>();
        // A burning batch skips IsReady, so junk that arrives meanwhile cannot interrupt it.
        if (!recycle.IsBurning && !IsReady(elapsedSeconds, recycle, stock, entity.Get<TimerComponent>())) return;

        recycle.IsBurning = true;
        entity.TryGet<RecycleParticlesComponent>(out var particles);
        particles?.IsProcessing = true;
        // With capacity 100, 98 burned and 5 due in this frame, just 2 are burnt and published.
        var burnt = Math.Min(stock.Capacity - recycle.Burned, recycle.BurnPerSecond * elapsedSeconds);
        recycle.Burned += burnt;
        coreLoopEvents.PublishJunkBurnt(burnt);
        if (recycle.Burned < stock.Capacity) return;

        particles?.Finish();
        // This has to be read before the stock is cleared. A stock of 60 with multiplier 2 pays
        // 120, even if the capacity that was burned is 100.
        var award = stock.Amount * recycle.ValueMultiplier;
        recycle.Burned = stock.Amount = 0;
        recycle.SampleDelay = 0;
        recycle.IsBurning = false;
        coreLoopEvents.PublishRecycleStationComplete(recycle.StationId);
        coreLoopEvents.PublishAwardCash(award);
        entity.Get<StationRewardComponent>().View.Reward = award;
    }

    static bool IsReady(float elapsedSeconds, RecycleComponent recycle, CapacitanceComponent stock, TimerComponent timer)
    {
        if (stock.Amount <= 0) return false;
        if (recycle.SampleDelay >= 0)
        {
            // From 0, a frame of 0.02 seconds leads to -0.02. If the stock has not grown it stays
            // negative, and the next frame goes on to the timer.
            recycle.SampleDelay -= elapsedSeconds;
            if (recycle.SampleDelay > 0) return false;
            if (stock.Amount > recycle.LastAmountSample) recycle.SampleDelay = SamplePeriod;
            recycle.LastAmountSample = stock.Amount;
            timer.ResetTimer();
            return false;
        }
        return stock.Demand <= 0 || !timer.TryRun(stock.Capacity / stock.Demand);
    }
}
