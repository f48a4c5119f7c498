/*
 * Picks the later or earlier of two values. Dates compare by ticks, whatever their DateTimeKind,
 * so don't mix kinds.
 */
namespace Dazidiro.Common;

public static class SystemTimeUtility
{
    public static DateTime MaxTimestamp(DateTime d1, DateTime d2) => d1 >= d2 ? d1 : d2;
    public static DateTime MinTimestamp(DateTime d1, DateTime d2) => d1 <= d2 ? d1 : d2;
    public static TimeSpan MaxTime(TimeSpan time1, TimeSpan time2) => time1 >= time2 ? time1 : time2;
}
