namespace Dazidiro.Savegames;

/// <summary>An old savegame could not be brought up to date.</summary>
public sealed class SavegameLoadingMigrationError : LoadError
{
    SavegameLoadingMigrationError(LoadErrorReason reason, string description, string data = "") : base(reason, description, data) { }

    /// <param name="fromVersion">What the savegame was.</param>
    /// <param name="toVersion">What it should become.</param>
    /// <param name="e">What stopped it.</param>
    /// <param name="migrated">The document as far as it got.</param>
    public static IPromise<SavegameJsonObject, ILoadError> ErrorWhileMigrating(int fromVersion, int toVersion, Exception e, JsonMigrationObject migrated) =>
        Promise.Reject<SavegameJsonObject, ILoadError>(new SavegameLoadingMigrationError(
            LoadErrorReason.MigrationError,
            $"Migration failed while migrating from version {fromVersion} to {toVersion}.{NewLine}{e.InnerException ?? e}{NewLine}",
            e.InnerException is null ? migrated.ToString() : ""));

    public static IPromise<MigrationObject, ILoadError> JsonMigrationConversionFailed() =>
        Promise.Reject<MigrationObject, ILoadError>(new SavegameLoadingMigrationError(
            LoadErrorReason.JsonMigrationObjectCreation,
            "Tried to migrate a savegame, but the JsonMigrationObject could not get created." + NewLine));
}
