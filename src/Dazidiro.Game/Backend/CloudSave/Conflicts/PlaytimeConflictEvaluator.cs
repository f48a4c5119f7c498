namespace Dazidiro.Backend;

/// <summary>Hours of play would be lost.</summary>
public sealed class PlaytimeConflictEvaluator : ICloudSaveConflictEvaluator
{
    const double MaxPlayTimeDiffSeconds = 600;

    public CloudSaveConflict? Evaluate(CloudSaveConflictAssertData local, CloudSaveConflictAssertData remote)
    {
        var (here, there) = (local.SavegameMeta.PlayTimeSeconds, remote.SavegameMeta.PlayTimeSeconds);
        return there - here <= MaxPlayTimeDiffSeconds ? null
            : new(CloudSaveConflictType.Playtime, CloudSaveConflictKeys.PlayTimeConflict, "PlaySeconds", here, there);
    }
}
