/*
 * Compares ComputerTime, measured from timestamp 0, with the first number in /proc/uptime, the
 * seconds since the start including sleep; reading both takes time, hence the tolerance.
 */
using System.Globalization;
using Dazidiro.Desktop.Launch;

namespace Dazidiro.Desktop.Tests;

public class ComputerTimeTests
{
    [Fact]
    public void Time_in_which_the_computer_sleeps_is_measured()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Only there a file tells how long the computer has been on, asleep or not");
        var secondsOn = double.Parse(File.ReadAllText("/proc/uptime").Split(' ')[0], CultureInfo.InvariantCulture);
        Assert.Equal(secondsOn, new ComputerTime().GetElapsedTime(0).TotalSeconds, tolerance: 10);
    }
}
