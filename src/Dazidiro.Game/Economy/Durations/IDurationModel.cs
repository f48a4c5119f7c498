namespace Dazidiro.Economy;

public interface ITimerProvider
{
    /// <summary>The window has begun and is not over.</summary>
    IReadOnlyReactiveProperty<bool> IsActive { get; }

    /// <summary>0 while it is not active.</summary>
    IReadOnlyReactiveProperty<double> EndsInSeconds { get; }
}

public interface IScheduleProvider : ITimerProvider
{
    DateTime StartsAt { get; }
    DateTime EndsAt { get; }
}

/// <summary>A time window that counts itself down: first to its start, then to its end.</summary>
public interface IDurationProvider : IScheduleProvider
{
    /// <summary>0 from the start on.</summary>
    IReadOnlyReactiveProperty<double> StartsInSeconds { get; }
    IReadOnlyReactiveProperty<bool> IsCompleted { get; }

    /// <summary>There is no window.</summary>
    IReadOnlyReactiveProperty<bool> IsReset { get; }
    IReadOnlyReactiveProperty<double> DurationSeconds { get; }

    /// <summary>From 0 to 1.</summary>
    IReadOnlyReactiveProperty<float> Progress { get; }
}

public interface IDurationModel : IDurationProvider
{
    void StartAtUtc(DateTime startAtUtc, double seconds);
    void StartNowUtc(double seconds);

    /// <summary>It ends now.</summary>
    void Skip();

    void Reset();

    /// <summary>What is not active starts now and lasts that long.</summary>
    void ExtendBySeconds(double seconds);

    /// <summary>From the start on. What is not active stays as it is.</summary>
    void ChangeDuration(double newDuration);
}
