/*
 * Reads dates from the game clock and tells how many seconds ago a moment was.
 */
using Dazidiro.Engine.Time;

namespace Dazidiro.Common;

public class TimeService(ILogger logger, GameClock clock) : ITimeService, IShopTimeService
{
    public DateTime Min => DateTime.MinValue;
    public virtual DateTime UtcNow => clock.UtcNow.UtcDateTime;
    public virtual DateTime ClientNow => clock.LocalNow.LocalDateTime;

    DateTime IShopTimeService.Now => ClientNow;

    public long GetSecondsUntilNow(DateTime fromTimestamp)
    {
        // A date of unspecified kind is taken as local. The cast cuts towards zero, so half a
        // second ahead gives 0 without an error.
        var seconds = (long)(clock.UtcNow.UtcDateTime - fromTimestamp.ToUniversalTime()).TotalSeconds;
        if (seconds >= 0) return seconds;
        logger.Error($"Provided timestamp lies in future: {fromTimestamp}");
        return 0;
    }
}
