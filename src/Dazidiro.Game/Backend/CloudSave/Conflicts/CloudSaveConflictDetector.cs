namespace Dazidiro.Backend;

/// <summary>Why the savegame here must not simply take the place of that in the cloud.</summary>
public sealed class CloudSaveConflictDetector(IReadOnlyList<ICloudSaveConflictEvaluator> evaluators)
{
    public List<CloudSaveConflict> FindConflicts(CloudSaveConflictAssertData local, CloudSaveConflictAssertData remote) =>
        [.. evaluators.Select(evaluator => evaluator.Evaluate(local, remote)).OfType<CloudSaveConflict>()];
}
