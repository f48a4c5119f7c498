using System.Reactive;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Engine.Time;

/// <summary>
/// Turns the game, one sixtieth of a second after another, whether the time is real or a test's: both get the same
/// frames, however fast the window draws.
/// </summary>
public sealed class FrameLoop
{
    public const int FramesPerSecond = 60;

    /// <summary>After a hitch or a suspended computer the game goes on from here; it never tries to catch up.</summary>
    static readonly TimeSpan LongestHitch = TimeSpan.FromSeconds(0.25);

    /// <summary>Work that takes so long, as loading does, is no reason to run more frames before the next picture.</summary>
    static readonly TimeSpan LongFrame = TimeSpan.FromSeconds(0.05);

    readonly GameClock clock;
    readonly MainThreadContext context = new();
    readonly SturdyStream<Unit> input = new(), ticks = new(), pointer = new(), tweens = new(), quits = new();
    readonly SturdyStream<bool> pauses = new();
    TimeSpan lastRealTime;
    double owed; // frames
    long framesRun;
    bool inFrame, quitRequested;

    /// <summary>Starts afresh: whatever an earlier game in this process left on the main thread is dropped.</summary>
    public FrameLoop(GameClock clock)
    {
        this.clock = clock;
        MainThread.Reset(() => clock.UtcNow);
        TweenRunner.Reset();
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

    /// <summary>The frames that have fallen due since the last call. The program calls it once for each picture that it draws.</summary>
    /// <param name="speed">So many times as many, for a game in fast motion.</param>
    public void RunRealTime(double speed = 1)
    {
        var now = clock.Monotonic;
        var elapsed = now - lastRealTime;
        lastRealTime = now;
        for (var frames = TakeDue((elapsed < LongestHitch ? elapsed : LongestHitch) * speed); frames > 0 && CanRun; frames--)
        {
            var begin = clock.Monotonic;
            RunFrame();
            if (clock.Monotonic - begin > LongFrame) return;
        }
    }

    /// <summary>The frames of this time, at once; what is left over counts for the next call. While paused nothing happens.</summary>
    public void Run(TimeSpan elapsed)
    {
        for (var frames = TakeDue(elapsed); frames > 0 && CanRun; frames--) RunFrame();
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
        Do(() => pauses.Emit(IsPaused));
    }

    /// <summary>Ends the game, after the frame if one is running.</summary>
    public void Quit()
    {
        quitRequested = true;
        if (!inFrame) End();
    }

    bool CanRun => !IsPaused && !HasQuit;

    long TakeDue(TimeSpan elapsed)
    {
        owed += elapsed.TotalSeconds * FramesPerSecond;
        // About one is one: pictures that come a little early or late must not make movement judder.
        var frames = owed is > 0.25 and < 1.75 ? 1 : Math.Max(0, (long)Math.Round(owed));
        owed -= frames;
        return frames;
    }

    void RunFrame()
    {
        var elapsed = LengthOf(framesRun + 1) - LengthOf(framesRun++);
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
            TweenRunner.Advance(clock.DeltaTime, clock.UnscaledDeltaTime);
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
