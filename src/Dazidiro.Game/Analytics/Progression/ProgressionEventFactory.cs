/*
 * Builds the payloads for opened stations, completed missions and completed milestones. Each
 * public method gives its own details to Create, which adds the stage, the progress and two
 * production rates. The rates come from stat listeners and may not be there at once, so the result
 * is a task that can take a few frames.
 */
using System.Globalization;
using Dazidiro.Economy;
using Dazidiro.Progression;
using Dazidiro.Stats;

namespace Dazidiro.Analytics;

/// <summary>Says how far the junkyard is at such a point.</summary>
public interface IProgressionEventFactory
{
    Task<ProgressionMilestoneEventPayload> CreateStationUnlockMilestonePayload(StationType stationType, int stationId);
    Task<ProgressionMilestoneEventPayload> CreateMissionCompletionMilestonePayload(int missionId);
    Task<ProgressionMilestoneEventPayload> CreateMilestoneCompletionMilestonePayload(int milestoneId);
}

public sealed class ProgressionEventFactory(
    IStageMissionCollectionPersistence missions, IStageCollectionModel stages, IStatListenerRegistry listeners) : IProgressionEventFactory
{
    /// <summary>A junkyard of which the rates are not known yet is reported without them.</summary>
    const int FramesToWaitForRates = 4;

    /// <summary>
    /// The station's type and id both go in as text, the id in a form that does not depend on the
    /// device's language.
    /// </summary>
    public Task<ProgressionMilestoneEventPayload> CreateStationUnlockMilestonePayload(StationType stationType, int stationId) =>
        Create(ProgressionEvent.StationUnlockMilestone, new()
        {
            [ProgressionEventContext.StationType] = stationType.ToString(),
            [ProgressionEventContext.StationId] = stationId.ToString(CultureInfo.InvariantCulture),
        });

    public Task<ProgressionMilestoneEventPayload> CreateMissionCompletionMilestonePayload(int missionId) =>
        Create(ProgressionEvent.MissionCompleteMilestone, new() { [ProgressionEventContext.MissionId] = missionId });

    public Task<ProgressionMilestoneEventPayload> CreateMilestoneCompletionMilestonePayload(int milestoneId) =>
        Create(ProgressionEvent.MilestoneCompleteMilestone, new() { [ProgressionEventContext.EventDazidiroMilestoneId] = milestoneId });

    /// <summary>
    /// Runs up to the first wait within the call itself, so stage and progress are those of the
    /// moment of the event, even if the player moves on meanwhile.
    /// </summary>
    async Task<ProgressionMilestoneEventPayload> Create(string milestone, Dictionary<string, object> context)
    {
        var stage = stages.CurrentId.Value;
        context[ProgressionEventContext.PrestigeId] = 0;
        context[ProgressionEventContext.CityId] = (int)stage;
        // The highest id counts, not the number of missions: 3, 5 and 4 give 5, and an empty list
        // gives 0.
        context[ProgressionEventContext.StageProgressMilestone] = missions.GetOrAdd(stage).CompletedMissions.MaxOrDefault(0);
        var transfer = Rate(stage, StatCategories.IdleCash.Trucks);
        var burn = Rate(stage, StatCategories.IdleCash.Recyclers);
        // Waits one frame at a time and stops as soon as both rates are there. If both are known
        // at once it does not wait; if one stays null it gives up after 4 frames.
        for (var frame = 0; frame < FramesToWaitForRates && (transfer.Value is null || burn.Value is null); frame++) await Wait.Frames(1);
        // A rate that is still null is written as 0, so both keys are in each payload.
        context[ProgressionEventContext.TruckTransferPerSecond] = transfer.Value ?? 0;
        context[ProgressionEventContext.RecycleBurnPerSecond] = burn.Value ?? 0;
        return new(milestone, context);
    }

    /// <summary>
    /// Returns the live property, not a number, so that the loop in Create can look at it again
    /// after each frame.
    /// </summary>
    IReadOnlyReactiveProperty<double?> Rate(StageId stage, StatCategory category) =>
        listeners.RegisterListener(new(StatOwner.IdleCash, (int)stage, StatNames.IdleCash.JunkPerSecond, category)).Value;
}
