using System.Reactive;

namespace Dazidiro.Common;

public interface ICountdownTimerState
{
    IReadOnlyReactiveProperty<double> SecondsLeft { get; }

    /// <summary>From 0 to 1.</summary>
    IReadOnlyReactiveProperty<float> TimerProgress { get; }

    /// <summary>Once for each start that runs to its end. <see cref="IsRunning"/> is already false then.</summary>
    IObservable<Unit> OnExpire { get; }

    IReadOnlyReactiveProperty<bool> IsRunning { get; }
}

/// <summary>Counts a duration down. Starting it again while it runs is allowed.</summary>
public interface ICountdownTimer : ICountdownTimerState
{
    void StartFromNow(double seconds);

    /// <summary>Expires inside this call if the time is already up.</summary>
    void StartWithElapsedTime(double duration, double elapsed);

    /// <summary>Back to 0, without expiring.</summary>
    void Cancel();
}

public interface ICountdownTimerFactory
{
    /// <summary>The timer ends with the scope.</summary>
    ICountdownTimer Create(TimeBaseType timeBase, IDisposer disposer);
}
