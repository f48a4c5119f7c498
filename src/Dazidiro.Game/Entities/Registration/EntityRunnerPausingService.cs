namespace Dazidiro.Entities;

public enum PauseReason
{
    EventDazidiro = 0,
    InterstitialAd = 1,

    /// <summary>The economy's values are not all there yet: stock and speed would be judged by zeros.</summary>
    StatsSettling = 2,
}

public interface IEntityRunnerPausingService
{
    IReadOnlyReactiveProperty<bool> IsPaused { get; }
    void RequestPause(PauseReason reason);

    /// <summary>Takes back one request: a reason given twice must be released twice.</summary>
    void ReleasePause(PauseReason reason);
}

public sealed class EntityRunnerPausingService(IDisposer disposer) : IEntityRunnerPausingService
{
    readonly List<PauseReason> pauseRequests = [];
    readonly ReactiveProperty<bool> isPaused = new ReactiveProperty<bool>(false).AddTo(disposer);

    public IReadOnlyReactiveProperty<bool> IsPaused => isPaused;

    public void RequestPause(PauseReason reason)
    {
        pauseRequests.Add(reason);
        isPaused.Value = true;
    }

    public void ReleasePause(PauseReason reason)
    {
        pauseRequests.Remove(reason);
        if (pauseRequests.Count == 0) isPaused.Value = false;
    }
}
