/*
 * Turns ids from the city cleanup into milestone payloads. CityCleanupProgressionEventModel calls
 * it when a stage or treasure id goes up, and publishes the result on the milestone bus.
 */
namespace Dazidiro.Analytics;

/// <summary>Says where in the city something was reached.</summary>
public interface ICityCleanupProgressionEventFactory
{
    /// <param name="stageId">The corner that is being cleaned.</param>
    /// <param name="milestoneId">The treasure that was found.</param>
    ProgressionMilestoneEventPayload CreateCityCleanupMilestoneCompletedPayload(int stageId, int milestoneId);
    /// <summary>
    /// Expects the stage that was finished, not the one now open: when the current id rises from 3
    /// to 4, the caller passes 3.
    /// </summary>
    ProgressionMilestoneEventPayload CreateCityCleanupStageCompletedPayload(int stageId);
}

public sealed class CityCleanupProgressionEventFactory : ICityCleanupProgressionEventFactory
{
    /// <summary>
    /// Both ids are needed, as the payload names the treasure together with its stage.
    /// </summary>
    public ProgressionMilestoneEventPayload CreateCityCleanupMilestoneCompletedPayload(int stageId, int milestoneId) =>
        new(ProgressionEvent.CityCleanupMilestoneCompleted, new Dictionary<string, object>
        {
            [ProgressionEventContext.CityCleanupStageId] = stageId,
            [ProgressionEventContext.CityCleanupMilestoneId] = milestoneId,
        });

    public ProgressionMilestoneEventPayload CreateCityCleanupStageCompletedPayload(int stageId) =>
        new(ProgressionEvent.CityCleanupStageCompleted, new Dictionary<string, object> { [ProgressionEventContext.CityCleanupStageId] = stageId });
}
