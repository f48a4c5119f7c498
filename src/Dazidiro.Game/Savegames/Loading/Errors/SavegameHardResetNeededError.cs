namespace Dazidiro.Savegames;

/// <summary>A migration says that this savegame can never be used again. The data is the document to be given up.</summary>
public sealed class SavegameHardResetNeededError : LoadError
{
    SavegameHardResetNeededError(string savegameJson) : base(LoadErrorReason.HardResetNeeded, "hard reset required", savegameJson) { }

    public static IPromise<SavegameJsonObject, ILoadError> HardResetNeeded(string savegameJson) =>
        Promise.Reject<SavegameJsonObject, ILoadError>(new SavegameHardResetNeededError(savegameJson));
}
