namespace Dazidiro.Backend;

/// <summary>Knows one way in which two savegames can disagree.</summary>
[ClientImplementation(isRequired: false)]
public interface ICloudSaveConflictEvaluator
{
    /// <returns>Nothing if they agree.</returns>
    CloudSaveConflict? Evaluate(CloudSaveConflictAssertData local, CloudSaveConflictAssertData remote);
}

/// <summary>One of two savegames.</summary>
/// <param name="CloudSaveVersion">The version in the cloud that it is or goes on from.</param>
/// <param name="Checksum">Of that version, if the service tells one.</param>
/// <param name="SavegameMeta">What it says about itself.</param>
public sealed record CloudSaveConflictAssertData(int CloudSaveVersion, string Checksum, ICloudSaveMetadata SavegameMeta)
{
    public CloudSaveConflictAssertData(ICloudSaveMetadataModel savegame) : this(savegame.CloudSaveVersion, savegame.Checksum, savegame) { }
}
