/*
 * Holds the name of a milestone and its details, as a base for more special payloads.
 */
namespace Dazidiro.Analytics;

/// <summary>The player has come to a point that is counted.</summary>
public record ProgressionMilestonePayload : IDataPlatformPayload
{
    /// <summary>
    /// Without a context an empty dictionary is set, so readers need no null check.
    /// </summary>
    public ProgressionMilestonePayload(string progressionMilestone, IReadOnlyDictionary<string, object>? context = null) =>
        (ProgressionMilestone, Context) = (progressionMilestone, context ?? new Dictionary<string, object>());

    public string ProgressionMilestone { get; }
    public IReadOnlyDictionary<string, object> Context { get; }

    public string GetEventName() => nameof(DataPlatformEventName.ProgressionMilestone);
}
