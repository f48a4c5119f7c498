namespace Dazidiro.Savegames;

/// <summary>Play time and sessions. Times are UTC ticks, 0 when never set.</summary>
public sealed class SessionSavegame : ISessionSavegame
{
    public long SessionStartTimestampTicks { get; set; }
    public long SessionEndTimestampTicks { get; set; }
    public long OverallPlayTimeTicks { get; set; }
    public long SessionTimeCountedTicks { get; set; }
    public long LastSessionTimeTicks { get; set; }
    public int UniqueDaysPlayed { get; set; }

    /// <summary>The number of the current session; the first one is 0.</summary>
    public int SessionCount { get; set; } = -1;
}

public interface ISessionSavegame
{
    long LastSessionTimeTicks { get; set; }
    long SessionStartTimestampTicks { get; set; }
    long SessionTimeCountedTicks { get; set; }
    long SessionEndTimestampTicks { get; set; }
    long OverallPlayTimeTicks { get; set; }
    int SessionCount { get; set; }
    int UniqueDaysPlayed { get; set; }
}
