namespace Dazidiro.Savegames;

/// <summary>How often this player had to start anew because an old savegame could not be used any more.</summary>
public sealed class ResetHistorySavegame
{
    public List<ResetHistoryEntrySavegame> ResetEntries = [];
}

public sealed class ResetHistoryEntrySavegame
{
    public DateTime CreatedAtUtc;
    public int FromVersion;
    public int ToVersion;
}
