namespace Dazidiro.Common;

/// <summary>The clock for everything that must not follow the date of the device: boosts, offers, events.</summary>
public interface IServerTimeService
{
    DateTime UtcNow { get; }

    /// <summary>The same moment in the time zone of this computer.</summary>
    DateTime LocalNow { get; }

    /// <summary>As last heard from the service.</summary>
    DateTime LastServerTime { get; }

    /// <summary>Whether the service has confirmed the time in the last minutes.</summary>
    IReadOnlyReactiveProperty<bool> IsInSync { get; }

    /// <summary>
    /// By how much the date has just been put right. Until the service is heard it is the computer's, which may be wrong, and the service
    /// inside the game knows no other. Whoever has noted a moment meanwhile moves it along, so that nobody loses time.
    /// </summary>
    IObservable<TimeSpan> OnDateSet { get; }

    void ForceSyncOnNextUpdate();
}
