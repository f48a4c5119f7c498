/*
 * Converts hours and minutes into smaller units; 1.5 hours, for example, give 5400 seconds.
 */
namespace Dazidiro.Common;

public static class TimeUtils
{
    public static double MinutesToSeconds(double minute) => minute * 60;
    public static int MinutesToSeconds(int minute) => minute * 60;
    public static double HoursToSeconds(double hours) => hours * 3600;
    public static double HoursToMinutes(double hours) => hours * 60;
}
