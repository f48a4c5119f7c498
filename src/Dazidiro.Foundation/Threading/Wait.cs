using System.Reactive.Concurrency;
using System.Reactive.Disposables;

namespace Dazidiro.Foundation;

/// <summary>
/// Pauses to await on the main thread, in the game's own time. All of them go on among the posted work of a frame, after
/// its updates; when cancelled they end at once with a <see cref="TaskCanceledException"/>.
/// </summary>
public static class Wait
{
    public static Task Frames(int count, CancellationToken token = default)
    {
        var end = MainThread.FrameCount + count;
        return Until(() => MainThread.FrameCount >= end, token);
    }

    /// <summary>Scaled seconds: time that stands still stops them, too.</summary>
    public static Task Seconds(double seconds, CancellationToken token = default) => For(TimeSpan.FromSeconds(seconds), MainThread.Scheduler, token);

    public static Task UnscaledSeconds(double seconds, CancellationToken token = default) =>
        For(TimeSpan.FromSeconds(seconds), MainThread.UnscaledScheduler, token);

    /// <summary>Looks once a frame, for the first time in the next update. What the condition throws reaches whoever awaits.</summary>
    public static Task Until(Func<bool> condition, CancellationToken token = default) => Pending(end => MainThread.EveryUpdate.Subscribe(_ =>
    {
        try
        {
            if (condition()) end(null);
        }
        catch (Exception e)
        {
            end(e);
        }
    }), token);

    static Task For(TimeSpan time, IScheduler scheduler, CancellationToken token) => Pending(end => scheduler.Schedule(time, () => end(null)), token);

    static async Task Pending(Func<Action<Exception?>, IDisposable> start, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        var pending = new TaskCompletionSource();
        using var source = new SingleAssignmentDisposable();
        source.Disposable = start(error =>
        {
            source.Dispose();
            MainThread.Post(_ =>
            {
                if (error is null) pending.TrySetResult();
                else pending.TrySetException(error);
            });
        });
        using var _ = token.Register(() => pending.TrySetCanceled(token));
        await pending.Task;
    }
}
