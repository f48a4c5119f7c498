namespace Dazidiro.Backend;

/// <summary>Hours of play would be lost.</summary>
public sealed class PlaytimeConflictEvaluator : ICloudSaveConflictEvaluator
{
    const double MaxPlayTimeDiffSeconds = 600;

    public CloudSaveConflict? Evaluate(CloudSaveConflictAssertData local, CloudSaveConflictAssertData remote)
    {
        var (here, there) = (local.SavegameMeta.PlayTimeSeconds, remote.SavegameMeta.PlayTimeSeconds);
        return there - here <= MaxPlayTimeDiffSeconds || IsOnlyOlderByTheClock(local.SavegameMeta, remote.SavegameMeta) ? null
            : new(CloudSaveConflictType.Playtime, CloudSaveConflictKeys.PlayTimeConflict, "PlaySeconds", here, there);
    }

    /// <summary>It was saved while the computer's clock was ahead: nobody has played longer there.</summary>
    static bool IsOnlyOlderByTheClock(ICloudSaveMetadata local, ICloudSaveMetadata remote) =>
        CloudSaveProgress.Of(remote).PlayedSeconds - CloudSaveProgress.Of(local).PlayedSeconds <= MaxPlayTimeDiffSeconds;
}
