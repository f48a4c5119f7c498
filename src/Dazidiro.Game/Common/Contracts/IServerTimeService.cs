using Dazidiro.Backend;

namespace Dazidiro.Common;

/// <summary>The clock for everything that must not follow the date of the device: boosts, offers, events.</summary>
public interface IServerTimeService
{
    /// <summary>As last heard from the service.</summary>
    DateTime LastServerTime { get; }

    DateTime UtcNow { get; }

    /// <summary>The same moment in the time zone of this computer.</summary>
    DateTime LocalNow { get; }

    /// <summary>Whether the service has confirmed the time in the last minutes.</summary>
    IReadOnlyReactiveProperty<bool> IsInSync { get; }

    /// <summary>Success means that the clock is in sync afterwards.</summary>
    Task<IPBFeatureDto> TrySyncNow();

    void ForceSyncOnNextUpdate();
}
