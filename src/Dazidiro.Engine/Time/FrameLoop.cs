using System.Reactive;

namespace Dazidiro.Engine.Time;

/// <summary>
/// Turns the game, one sixtieth of a second after another. The program gives it the real time that has passed, a test
/// any time it likes; both get the same frames.
/// </summary>
public sealed class FrameLoop
{
    public const int FramesPerSecond = 60;

    readonly GameClock clock;
    readonly MainThreadContext context = new();
    readonly FrameStream<Unit> input = new(), ticks = new(), pointer = new(), tweens = new(), quits = new();
    readonly FrameStream<bool> pauses = new();
    bool inFrame, quitRequested;

    /// <summary>Starts afresh: whatever an earlier game in this process left on the main thread is dropped.</summary>
    public FrameLoop(GameClock clock)
    {
        this.clock = clock;
        MainThread.Reset(() => clock.UtcNow);
    }

    /// <summary>True when the game leaves the screen (minimised or suspended; losing the focus is nothing), false when it is back.</summary>
    public IObservable<bool> Pauses => pauses;

    /// <summary>Once, at the very end: the last chance to save.</summary>
    public IObservable<Unit> Quits => quits;

    public bool IsPaused { get; private set; }
    public bool HasQuit { get; private set; }

    /// <summary>How long so many frames take, without an error that adds up.</summary>
    public static TimeSpan LengthOf(long frames) => new(frames * TimeSpan.TicksPerSecond / FramesPerSecond);

    /// <summary>Runs the action in every frame, after those that asked for the same phase before it.</summary>
    public IDisposable On(FramePhase phase, Action action) => (phase switch
    {
        FramePhase.Input => input,
        FramePhase.Ticks => ticks,
        FramePhase.Pointer => pointer,
        FramePhase.FixedStep => MainThread.EveryFixedUpdate,
        FramePhase.Update => MainThread.EveryUpdate,
        FramePhase.Tweens => tweens,
        FramePhase.LateUpdate => MainThread.EveryLateUpdate,
        FramePhase.EndOfFrame => MainThread.EveryEndOfFrame,
        _ => throw new ArgumentOutOfRangeException(nameof(phase), phase, "Nothing else happens in a frame"),
    }).Subscribe(_ => action());

    /// <summary>As many frames as fit the time best, at least one if there is any. While paused nothing happens.</summary>
    public void Run(TimeSpan elapsed)
    {
        var frames = Math.Max(elapsed > TimeSpan.Zero ? 1 : 0, (long)Math.Round(elapsed.TotalSeconds * FramesPerSecond));
        for (long frame = 0; frame < frames && !IsPaused && !HasQuit; frame++)
            RunFrame(new(elapsed.Ticks * (frame + 1) / frames - elapsed.Ticks * frame / frames));
    }

    /// <summary>Runs code from outside a frame, so that what it awaits goes on in a later one.</summary>
    public void Do(Action action)
    {
        var outside = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(context);
        try
        {
            action();
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(outside);
        }
    }

    public void Pause(bool pause)
    {
        if (pause == IsPaused || HasQuit) return;
        IsPaused = pause;
        Do(() => pauses.Emit(pause));
    }

    /// <summary>Ends the game, after the frame if one is running.</summary>
    public void Quit()
    {
        quitRequested = true;
        if (!inFrame) End();
    }

    void RunFrame(TimeSpan elapsed)
    {
        var outside = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(context);
        inFrame = true;
        try
        {
            var scaled = clock.Advance(elapsed);
            input.Emit(Unit.Default);
            ticks.Emit(Unit.Default);
            pointer.Emit(Unit.Default);
            while (clock.TakeFixedStep()) MainThread.RunFixedUpdate();
            MainThread.RunUpdate();
            MainThread.Scheduler.Advance(scaled);
            MainThread.UnscaledScheduler.Advance(elapsed);
            MainThread.RunPosted();
            tweens.Emit(Unit.Default);
            MainThread.RunLateUpdate();
            MainThread.RunEndOfFrame();
        }
        finally
        {
            inFrame = false;
            SynchronizationContext.SetSynchronizationContext(outside);
        }
        if (quitRequested) End();
    }

    void End()
    {
        if (HasQuit) return;
        HasQuit = true;
        Do(() => quits.Emit(Unit.Default));
        MainThread.Quit();
    }
}
