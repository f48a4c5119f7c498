namespace Dazidiro.Engine.Time;

/// <summary>A wall clock that only moves when told, and its timers with it. A game that runs on it takes it along, frame by frame.</summary>
public sealed class HandTurnedTime(DateTimeOffset start) : TimeProvider
{
    readonly List<Timer> timers = [];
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
        while (FindDueTimer() is { } timer) timer.Ring();
    }

    /// <summary>As when the user changes the computer's clock: the date jumps, no time passes.</summary>
    public void SetDate(DateTimeOffset date) => now = date;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, () => callback(state));
        timer.Change(dueTime, period);
        return timer;
    }

    Timer? FindDueTimer()
    {
        lock (timers)
            foreach (var timer in timers)
                if (timer.IsDue(ticks)) return timer;
        return null;
    }

    /// <summary>Rings at most once in each advance, however long that is.</summary>
    sealed class Timer(HandTurnedTime time, Action callback) : ITimer
    {
        long due;
        TimeSpan period;

        public bool IsDue(long ticks) => due <= ticks;

        public void Ring()
        {
            Change(period, period);
            callback();
        }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            lock (time.timers)
            {
                time.timers.Remove(this);
                if (dueTime == Timeout.InfiniteTimeSpan) return true;
                due = time.ticks + dueTime.Ticks;
                this.period = period > TimeSpan.Zero ? period : Timeout.InfiniteTimeSpan;
                time.timers.Add(this);
                return true;
            }
        }

        public void Dispose() => Change(Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
