/*
 * Collects what systems publish during a frame and passes it on at the late update, one buffer
 * after another. The publish methods only store; EmitEvents is what reaches the subscribers. What
 * a subscriber publishes meanwhile still goes out in the same pass if the turn of its buffer is
 * yet to come, otherwise in the next.
 */
using System.Reactive;

namespace Dazidiro.Simulation;

public sealed class CoreLoopEventBus : ICoreLoopEventBus, ICoreLoopEventsBuffer
{
    /// <summary>
    /// Only the starting size of the lists, which grow beyond it when needed.
    /// </summary>
    const int ExpectedInAFrame = 8;

    readonly EventBuffer<double> awardCash = new(ExpectedInAFrame);
    /// <summary>
    /// Amounts of 2 and 3 in a frame go out as a single 5.
    /// </summary>
    readonly AccumulatingEventBuffer<double> junkBurnt = new(static (a, b) => a + b);
    readonly EventBuffer<Unit> maintenanceCompleted = new(ExpectedInAFrame);
    readonly EventBuffer<int> recycleStationComplete = new(ExpectedInAFrame);
    readonly IEventBuffer[] eventBuffers;

    public CoreLoopEventBus(IDisposer disposer, IDispatcher dispatcher)
    {
        // A batch is paid before anybody hears that it is complete.
        eventBuffers = [awardCash, junkBurnt, maintenanceCompleted, recycleStationComplete];
        // Disposing a buffer completes its stream for those who subscribed.
        foreach (var buffer in eventBuffers) buffer.AddTo(disposer);
        awardCash.SetBufferName(nameof(OnAwardCash));
        junkBurnt.SetBufferName(nameof(OnJunkBurnt));
        maintenanceCompleted.SetBufferName(nameof(OnMaintenanceCompleted));
        recycleStationComplete.SetBufferName(nameof(OnRecycleStationComplete));
        dispatcher.EveryLateUpdate.Subscribe(_ => EmitEvents()).AddTo(disposer);
    }

    public IObservable<double> OnAwardCash => awardCash;
    public IObservable<double> OnJunkBurnt => junkBurnt;
    public IObservable<Unit> OnMaintenanceCompleted => maintenanceCompleted;
    public IObservable<int> OnRecycleStationComplete => recycleStationComplete;

    public void PublishAwardCash(double cash) => awardCash.BufferEvent(cash);
    public void PublishJunkBurnt(double burntAmount) => junkBurnt.BufferEvent(burntAmount);
    public void PublishMaintenanceCompleted() => maintenanceCompleted.BufferEvent(Unit.Default);
    public void PublishRecycleStationComplete(int stationId) => recycleStationComplete.BufferEvent(stationId);

    void EmitEvents()
    {
        foreach (var buffer in eventBuffers) buffer.EmitEvents();
    }
}
