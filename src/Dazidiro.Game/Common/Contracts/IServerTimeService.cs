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

    void ForceSyncOnNextUpdate();
}
