/*
 * Offers the session record of a savegame through an interface without setters. Each property
 * reads the SessionSavegame anew, so what SessionService writes into that same record shows at
 * once.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Common;

public interface ISessionPersistence
{
    long LastSessionTimeTicks { get; }
    long SessionStartTimestampTicks { get; }
    long SessionTimeCountedTicks { get; }
    long SessionEndTimestampTicks { get; }
    long OverallPlayTimeTicks { get; }
    int SessionCount { get; }
    int UniqueDaysPlayed { get; }
    DateTime SessionStartTimestampUtc { get; }
    DateTime SessionEndTimestampUtc { get; }
}

/// <summary>The session record of the loaded savegame, for reading.</summary>
public sealed class SessionPersistence(SessionSavegame savegame) : ISessionPersistence
{
    public long LastSessionTimeTicks => savegame.LastSessionTimeTicks;
    public long SessionStartTimestampTicks => savegame.SessionStartTimestampTicks;
    /// <summary>
    /// Play time of the running session; the next session start moves it to LastSessionTimeTicks
    /// and sets it back to 0.
    /// </summary>
    public long SessionTimeCountedTicks => savegame.SessionTimeCountedTicks;
    public long SessionEndTimestampTicks => savegame.SessionEndTimestampTicks;
    public long OverallPlayTimeTicks => savegame.OverallPlayTimeTicks;
    public int SessionCount => savegame.SessionCount;
    public int UniqueDaysPlayed => savegame.UniqueDaysPlayed;
    /// <summary>
    /// The ticks are taken as UTC without conversion. 0 gives the first day of the year 1, and a
    /// negative number throws.
    /// </summary>
    public DateTime SessionStartTimestampUtc => new(SessionStartTimestampTicks, DateTimeKind.Utc);
    public DateTime SessionEndTimestampUtc => new(SessionEndTimestampTicks, DateTimeKind.Utc);
}
