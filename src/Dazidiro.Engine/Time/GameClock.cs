namespace Dazidiro.Engine.Time;

/// <summary>All the clocks of the game, in seconds. Only the frame loop moves them; a pause stops all but the wall clock.</summary>
public sealed class GameClock(TimeProvider wall)
{
    readonly long start = wall.GetTimestamp();
    TimeSpan time, unscaledTime;
    double rest; // scaled time below a tick, carried over
    long fixedSteps;

    /// <summary>Since the start, as long as the time scale made it.</summary>
    public double Time => time.TotalSeconds;
    public float DeltaTime { get; private set; }

    public double UnscaledTime => unscaledTime.TotalSeconds;
    public float UnscaledDeltaTime { get; private set; }

    public float FixedDeltaTime => 1f / FrameLoop.FramesPerSecond;

    /// <summary>Speed of scaled time: 1 is normal, 0 stands still.</summary>
    public float TimeScale
    {
        get;
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegative(value);
            field = value;
        }
    } = 1;

    public long FrameCount => MainThread.FrameCount;

    /// <summary>The date. The user may change it at any time: measure with <see cref="Monotonic"/>.</summary>
    public DateTimeOffset UtcNow => wall.GetUtcNow();

    /// <summary>The date as the user's computer shows it.</summary>
    public DateTimeOffset LocalNow => wall.GetLocalNow();

    /// <summary>Real time since the start, pauses included; no change of date touches it.</summary>
    public TimeSpan Monotonic => wall.GetElapsedTime(start);

    /// <summary>Moves on by one frame and gives the scaled part of it.</summary>
    internal TimeSpan Advance(TimeSpan elapsed)
    {
        (wall as HandTurnedTime)?.Advance(elapsed);
        var exact = elapsed.Ticks * (double)TimeScale + rest;
        var scaled = new TimeSpan((long)exact);
        rest = exact - scaled.Ticks;
        unscaledTime += elapsed;
        time += scaled;
        UnscaledDeltaTime = (float)elapsed.TotalSeconds;
        DeltaTime = (float)scaled.TotalSeconds;
        return scaled;
    }

    /// <summary>Whether another fixed step fits into the scaled time so far. Counted from the start, so that no rounding adds up.</summary>
    internal bool TakeFixedStep()
    {
        if (FrameLoop.LengthOf(fixedSteps + 1) > time) return false;
        fixedSteps++;
        return true;
    }
}
