namespace Dazidiro.Savegames;

/// <summary>One entry for each video that was watched to its end.</summary>
public sealed class RewardedVideoStatisticsCollectionSavegame
{
    public List<RewardedVideoStatisticSavegame> Statistics = [];
}

public sealed class RewardedVideoStatisticSavegame
{
    public int AdLocation;
    public DateTime WatchedAtUtc;
    public double Revenue;
}
