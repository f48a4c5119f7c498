namespace Dazidiro.Entities;

/// <summary>
/// A stretch of simulation time. It stands still with the simulation and knows no wall clock, so neither a pause nor a
/// changed clock lets it jump.
/// </summary>
public sealed class TimerComponent : IEntityComponent
{
    public double TimerDuration { get; private set; }
    public bool Started { get; private set; }
    public bool Finished { get; private set; }

    /// <summary>Below 0 once it has run too long.</summary>
    public double RemainingDuration { get; private set; }

    /// <summary>Falls from 1 to 0 while the timer runs.</summary>
    public float Progress => Started && TimerDuration > 0 ? (float)Math.Clamp(RemainingDuration / TimerDuration, 0, 1) : 0;

    public void ResetTimer()
    {
        Started = Finished = false;
        RemainingDuration = TimerDuration;
    }

    /// <summary>
    /// For a caller that asks every frame: true while the timer runs, false once when it has finished, and then the next
    /// run is under way already. It takes over what the last one ran too long, so the beat is the same at any frame rate.
    /// </summary>
    public bool TryRun(double duration)
    {
        if (Started && !Finished) return true;
        var isFirst = !Finished;
        (Started, Finished, TimerDuration) = (true, false, duration);
        RemainingDuration = duration - Math.Clamp(-RemainingDuration, 0, duration);
        return isFirst;
    }

    public void Advance(float seconds)
    {
        if (!Started || Finished) return;
        RemainingDuration -= seconds;
        Finished = RemainingDuration <= 0;
    }
}
