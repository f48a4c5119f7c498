namespace Dazidiro.Analytics;

/// <summary>Names of the points that are counted.</summary>
public static class ProgressionEvent
{
    public const string StationUnlockMilestone = "StationUnlockMilestone";
    public const string MissionCompleteMilestone = "MissionCompleteMilestone";
    public const string MilestoneCompleteMilestone = "MilestoneCompleteMilestone";

    /// <summary>Follows the three above in the yard of an event.</summary>
    public const string EventDazidiroSuffix = "EventDazidiro";
    public const string CityCleanupStageCompleted = "CityCleanupStageCompleted";
    public const string CityCleanupMilestoneCompleted = "CityCleanupMilestoneCompleted";
}
