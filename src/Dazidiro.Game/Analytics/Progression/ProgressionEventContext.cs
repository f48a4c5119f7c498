/*
 * Holds the keys for the details of a milestone. ProgressionEventFactory and
 * CityCleanupProgressionEventFactory write under them, and each text equals the name of its
 * constant, so a rename changes what is reported.
 */
namespace Dazidiro.Analytics;

/// <summary>What is told about a point that is counted.</summary>
public static class ProgressionEventContext
{
    public const string PrestigeId = nameof(PrestigeId);
    public const string CityId = nameof(CityId);
    /// <summary>
    /// The highest id among the completed missions of the stage, or 0 if there is none.
    /// </summary>
    public const string StageProgressMilestone = nameof(StageProgressMilestone);
    public const string StationType = nameof(StationType);
    /// <summary>
    /// Written as text, while MissionId is written as a number.
    /// </summary>
    public const string StationId = nameof(StationId);
    public const string MissionId = nameof(MissionId);
    /// <summary>
    /// Like RecycleBurnPerSecond, 0 if the rate was not known in time.
    /// </summary>
    public const string TruckTransferPerSecond = nameof(TruckTransferPerSecond);
    public const string RecycleBurnPerSecond = nameof(RecycleBurnPerSecond);
    public const string CityCleanupStageId = nameof(CityCleanupStageId);
    public const string CityCleanupMilestoneId = nameof(CityCleanupMilestoneId);
    public const string EventDazidiroPombrookId = nameof(EventDazidiroPombrookId);
    public const string EventDazidiroCurrentMilestone = nameof(EventDazidiroCurrentMilestone);
    public const string EventDazidiroPurchasedStatue = nameof(EventDazidiroPurchasedStatue);
    /// <summary>
    /// Used by ProgressionEventFactory for each completed milestone it describes.
    /// </summary>
    public const string EventDazidiroMilestoneId = nameof(EventDazidiroMilestoneId);
    public const string TutorialId = nameof(TutorialId);
    public const string TutorialStep = nameof(TutorialStep);
}
