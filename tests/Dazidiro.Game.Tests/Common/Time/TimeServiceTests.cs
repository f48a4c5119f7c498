/*
 * Checks DebugTimeService against a clock that stands at noon: how it counts the seconds since a
 * moment, and how its UTC time can be shifted apart from its local time. Errors are read from the
 * logger that Service hands over.
 */
using Dazidiro.Engine.Time;
using Dazidiro.Tests;

namespace Dazidiro.Common.Tests;

public class TimeServiceTests
{
    static readonly DateTime Noon = new(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    readonly TestLogger logger = new();

    /// <summary>
    /// Fractions are cut, so 90.9 seconds give 90. A moment in the future gives 0, and 10 seconds
    /// ahead also logs an error where half a second does not.
    /// </summary>
    [Theory]
    [InlineData(-90.9, 90, 0)]
    [InlineData(0.5, 0, 0)]
    [InlineData(10, 0, 1)]
    public void Seconds_since_a_time_are_whole_and_never_negative(double from, long expected, int errors)
    {
        Assert.Equal(expected, Service().GetSecondsUntilNow(Noon.AddSeconds(from)));
        Assert.Equal(errors, logger.Errors.Count);
    }

    [Fact]
    public void Both_clocks_can_be_moved_apart()
    {
        var service = Service();
        service.SetUtcOffset(3600);
        IShopTimeService shop = service;
        Assert.Equal(Noon.AddHours(1), shop.UtcNow);
        Assert.Equal(Noon.ToLocalTime(), shop.Now);
        // The offset moves UtcNow only; the count of seconds still goes by the unshifted clock,
        // otherwise this would be 3600.
        Assert.Equal(0, service.GetSecondsUntilNow(Noon));
    }

    DebugTimeService Service() => new(logger, new GameClock(new HandTurnedTime(Noon)));
}
