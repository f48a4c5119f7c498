namespace Dazidiro.Common;

/// <summary>The clock for everything that must not follow the date of the device: boosts, offers, events.</summary>
public interface IServerTimeService
{
    DateTime UtcNow { get; }
}
