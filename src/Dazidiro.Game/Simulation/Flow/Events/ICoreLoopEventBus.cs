using System.Reactive;

namespace Dazidiro.Simulation;

/// <summary>What happened in the junkyard, told at the end of the frame.</summary>
public interface ICoreLoopEventBus
{
    /// <summary>Cash of a finished batch, batch by batch.</summary>
    IObservable<double> OnAwardCash { get; }

    /// <summary>Junk burnt by all stations together: once a frame, also when it was none.</summary>
    IObservable<double> OnJunkBurnt { get; }
    IObservable<Unit> OnMaintenanceCompleted { get; }

    /// <summary>Id of the recycling station that finished a batch.</summary>
    IObservable<int> OnRecycleStationComplete { get; }
}

/// <summary>Where systems put what happened. Nobody hears of it before the end of the frame.</summary>
public interface ICoreLoopEventsBuffer
{
    void PublishAwardCash(double cash);
    void PublishJunkBurnt(double burntAmount);
    void PublishMaintenanceCompleted();
    void PublishRecycleStationComplete(int stationId);
}
