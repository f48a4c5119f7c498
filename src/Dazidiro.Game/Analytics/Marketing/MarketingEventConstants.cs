namespace Dazidiro.Analytics;

/// <summary>From when on a player is worth telling about.</summary>
public static class MarketingEventConstants
{
    public const int AmountOfSessions = 2;

    /// <summary>In dollars.</summary>
    public const float AdRevenueThreshold = 0.1f;
    /// <inheritdoc cref="AdRevenueThreshold"/>
    public const float MinimumCumulativeRevenueThreshold = 0.001f;

    /// <summary>Each fifth commercial, up to the last one that counts.</summary>
    public const int AdEventFrequency = 5, AdEventMaxAmount = 500;

    /// <summary>The junkyard, and the milestone there, at which a player has shown what can be expected of him.</summary>
    public const int ProgressionBankId = 1, ProgressionMilestoneId = 3;

    public static readonly IReadOnlyList<int> AdClickedThresholds = [1, 3, 7, 10, 15, 30, 45];
}
