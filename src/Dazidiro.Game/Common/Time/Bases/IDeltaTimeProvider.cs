using System.Reactive;

namespace Dazidiro.Common;

/// <summary>One way to measure time, frame by frame, in seconds.</summary>
public interface IDeltaTimeProvider
{
    TimeBaseType TimeType { get; }

    /// <summary>The length of this frame.</summary>
    float DeltaTime { get; }

    /// <summary>Every frame in which this time moved on.</summary>
    IObservable<Unit> OnUpdate { get; }
}

public interface IScaledTimeProvider : IDeltaTimeProvider
{
    float Time { get; }
}

public interface IUnscaledTimeProvider : IDeltaTimeProvider
{
    float Time { get; }
}

public interface IRealTimeTimeProvider : IDeltaTimeProvider
{
    float Time { get; }
}

/// <summary>The time of the junkyard: it stands still with it, and runs as fast.</summary>
public interface IVirtualGameTimeProvider : IDeltaTimeProvider
{
    float Time { get; }
    IReadOnlyReactiveProperty<bool> IsPaused { get; }
}

public interface IVirtualGameTimeModifier
{
    void SetIsPaused(bool paused);
    void SetTimeScale(float timeScale);
}
