namespace Dazidiro.Common;

/// <summary>Counts down between two moments, looked up on a clock instead of added up from frames. Dates are UTC.</summary>
public interface ISyncedCountdownTimer
{
    DateTime StartTimestamp { get; }
    DateTime EndTimestamp { get; }
    TimeSpan RefreshInterval { get; set; }
    IReadOnlyReactiveProperty<double> SecondsLeft { get; }
    IReadOnlyReactiveProperty<bool> IsExpired { get; }
    IReadOnlyReactiveProperty<bool> IsRunning { get; }
    double TotalDurationSeconds { get; }

    void StartFromNow(DateTime endTimestamp);
    void StartFromNow(double endInSecondsFromNow);
    void StartFromNow(long endInSecondsFromNow);

    /// <summary>Does nothing if the end lies before the start.</summary>
    void Start(DateTime startTimestamp, DateTime endTimestamp);

    /// <summary>Not the same as expiring.</summary>
    void Cancel();
}
