namespace Dazidiro.Common;

public static class CountdownTimerExtension
{
    /// <summary>False, and the timer is left alone, if there is nothing to count.</summary>
    public static bool TryStartFromNow(this ICountdownTimer countdownTimer, double seconds)
    {
        if (!(seconds > 0)) return false;
        countdownTimer.StartFromNow(seconds);
        return true;
    }

    /// <summary>Counts down to a UTC time. One that has passed cancels the timer.</summary>
    public static void RestartTimerTowards(this ICountdownTimer countdownTimer, DateTime targetTime, ITimeService time)
    {
        if (!countdownTimer.TryStartFromNow((targetTime - time.UtcNow).TotalSeconds)) countdownTimer.Cancel();
    }
}
