using System.Runtime.InteropServices;

namespace Dazidiro.Desktop.Launch;

/// <summary>The computer's clock. What it measures goes on while the computer sleeps, which a stopwatch does only on Windows.</summary>
sealed partial class ComputerTime : TimeProvider
{
    const int SinceStartOnLinux = 7, SinceStartOnMac = 6;
    const long Second = 1_000_000_000;

    public override long TimestampFrequency => OperatingSystem.IsWindows() ? base.TimestampFrequency : Second;

    public override long GetTimestamp()
    {
        if (OperatingSystem.IsWindows()) return base.GetTimestamp();
        _ = ReadClock(OperatingSystem.IsMacOS() ? SinceStartOnMac : SinceStartOnLinux, out var now);
        return now.Seconds * Second + now.Nanoseconds;
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int ReadClock(int clock, out Moment now);

    struct Moment
    {
        public nint Seconds, Nanoseconds;
    }
}
