namespace Dazidiro.Seasons;

public enum SeasonPassEvent
{
    OpenSeasonPassPanel = 0,
    RewardClaimed = 1,
    RewardsResetByCheat = 2,

    /// <summary>A task was collected or began anew.</summary>
    TaskStateChanged = 3,
    TaskCompletionChanged = 4,
}

/// <summary>What the parts of a season tell each other, within one level.</summary>
public sealed class SeasonPassEventBus : GenericEventBus<SeasonPassEvent>;

/// <summary>A track of the ladder.</summary>
public enum SeasonPassRewardType
{
    None = 0,
    Free = 1,
    Premium = 2,
    Ultimate = 3,
}

/// <summary>Which ticket it is, as sub type of its item.</summary>
public enum SeasonPassTicketType
{
    Premium = 0,
    Ultimate = 1,
}

public static class SeasonPassConstants
{
    /// <summary>From this level on the stamps are those of the last stretch.</summary>
    public const int HighLevelId = 12;
}
