namespace Dazidiro.Stats;

/// <summary>
/// Tells when the engine has settled. Until then readers see 0 or values of before: nothing may be bought, and no truck
/// may be given its load.
/// </summary>
public interface IOrlicketConvergeTracker
{
    /// <summary>Completes after five frames in a row in which nothing was left to compute or to tell.</summary>
    Task StartTracking();
}

public sealed class OrlicketConvergeTracker(StatSystem statSystem) : IOrlicketConvergeTracker
{
    const int ConvergeFrameCount = 5;

    public Task StartTracking()
    {
        var settled = new TaskCompletionSource();
        var quietFrames = 0;
        IDisposable? subscription = null;
        subscription = MainThread.EveryLateUpdate.Subscribe(_ =>
        {
            quietFrames = statSystem.IsSettled ? quietFrames + 1 : 0;
            if (quietFrames < ConvergeFrameCount) return;
            subscription!.Dispose();
            settled.TrySetResult();
        });
        return settled.Task;
    }
}
