namespace Dazidiro.Engine.Time;

/// <summary>A wall clock that only moves when told. A game that runs on it takes it along, frame by frame.</summary>
public sealed class HandTurnedTime(DateTimeOffset start) : TimeProvider
{
    DateTimeOffset now = start;
    long ticks;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
    public override DateTimeOffset GetUtcNow() => now;
    public override long GetTimestamp() => ticks;

    public void Advance(TimeSpan time)
    {
        now += time;
        ticks += time.Ticks;
    }

    /// <summary>As when the user changes the computer's clock: the date jumps, no time passes.</summary>
    public void SetDate(DateTimeOffset date) => now = date;
}
