namespace Dazidiro.Engine.Time;

/// <summary>
/// Brings awaited work back to the main thread, where it goes on among the posted work of a frame. What an earlier game in this
/// process still awaits never goes on.
/// </summary>
sealed class MainThreadContext : SynchronizationContext
{
    static MainThreadContext? newest;

    public MainThreadContext() => newest = this;

    public override void Post(SendOrPostCallback d, object? state)
    {
        if (newest == this) MainThread.Post(d.Invoke, state);
    }

    public override void Send(SendOrPostCallback d, object? state) =>
        throw new NotSupportedException("Nothing waits for the main thread: post, or await");

    public override SynchronizationContext CreateCopy() => this;
}
