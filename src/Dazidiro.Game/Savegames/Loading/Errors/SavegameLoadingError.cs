/*
 * Makes the rejected promise for a savegame whose version is above the highest that can be
 * migrated. The comparison is the caller's; the text goes along as the error's data.
 */
namespace Dazidiro.Savegames;

/// <summary>The savegame belongs to a newer game.</summary>
public sealed class SavegameLoadingError : LoadError
{
    SavegameLoadingError(LoadErrorReason reason, string description, string data) : base(reason, description, data) { }

    public static IPromise<SavegameJsonObject, ILoadError> SavegameVersionTooHigh(int version, int maxVersion, string json) =>
        Promise.Reject<SavegameJsonObject, ILoadError>(new SavegameLoadingError(
            LoadErrorReason.SavegameVersionTooHigh, $"Savegame version {version} is too high to migrate. Max version: {maxVersion}.", json));
}
