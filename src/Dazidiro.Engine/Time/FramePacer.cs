namespace Dazidiro.Engine.Time;

/// <summary>
/// Measures how much time the next <see cref="FrameLoop.Run"/> gets: whole frames only, and steadily one for one at
/// sixty drawn frames a second, so that movement doesn't judder with the small differences of real frames.
/// </summary>
public sealed class FramePacer(TimeProvider wall)
{
    /// <summary>After a hitch or a suspended computer the game goes on from here; it never tries to catch up.</summary>
    const int MostFrames = FrameLoop.FramesPerSecond / 4;

    long last = wall.GetTimestamp();
    double owed; // frames

    /// <summary>The time since the last call, as frames; zero if it is too early for one.</summary>
    public TimeSpan Next()
    {
        var now = wall.GetTimestamp();
        owed += wall.GetElapsedTime(last, now).TotalSeconds * FrameLoop.FramesPerSecond;
        last = now;
        var frames = owed is > 0.25 and < 1.75 ? 1 : (int)Math.Clamp(Math.Round(owed), 0, MostFrames);
        owed = Math.Min(owed - frames, 1);
        return FrameLoop.LengthOf(frames);
    }
}
