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
    /// By how much the service has moved the date: until it is heard the computer's has to do, by which the one inside the game always
    /// goes, and that may have been wrong.
    /// What runs since a moment that was noted moves along, so nobody loses it.
    /// </summary>
    IObservable<TimeSpan> OnDateSet { get; }

    void ForceSyncOnNextUpdate();
}
