/*
 * Runs the migrations that lie between the stored version and the current one on a single document
 * in memory. The constructor checks that the set of migrations is complete, so a forgotten one
 * shows at startup and not with some player's old file. Migrate returns the new text together with
 * the version it came from, or a load error; exceptions of a migration do not leave it.
 */
namespace Dazidiro.Savegames;

public interface IMigrationService
{
    IPromise<SavegameJsonObject, ILoadError> Migrate(MigrationObject migrationObject);
}

/// <summary>Brings an old savegame up to date, one version after the other.</summary>
public sealed class MigrationService : IMigrationService
{
    /// <summary>
    /// Version 1 is the oldest format, so the first step leads to 2.
    /// </summary>
    const int FirstMigration = 2;

    readonly ICurrentSavegameVersionProvider currentSavegameVersionProvider;
    readonly ISavegameLogger logger;
    readonly Dictionary<int, ISafeMigration> migrations;

    public MigrationService(
        IReadOnlyList<ISafeMigration> migrations, ICurrentSavegameVersionProvider currentSavegameVersionProvider, ISavegameLogger logger)
    {
        this.logger = logger;
        this.currentSavegameVersionProvider = currentSavegameVersionProvider;
        // Two migrations with the same Number make ToDictionary throw.
        this.migrations = migrations.ToDictionary(migration => migration.Number);
        // With a current version of 21, each number from 2 to 21 must be there.
        for (var number = FirstMigration; number <= currentSavegameVersionProvider.Version; number++)
            if (!this.migrations.ContainsKey(number))
                throw new InvalidOperationException($"Not all Migration scripts where provided for the current version missing {number}");
        if (this.migrations.Keys.Max() is var last && last > currentSavegameVersionProvider.Version)
            throw new InvalidOperationException($"Nobody would run migration {last}, as the current version is {currentSavegameVersionProvider.Version}");
    }

    public IPromise<SavegameJsonObject, ILoadError> Migrate(MigrationObject migrationObject)
    {
        var (savegame, from) = migrationObject;
        var to = currentSavegameVersionProvider.Version;
        try
        {
            // Checked even when no step is due, so a current savegame without Data is refused as
            // well.
            if (!savegame.Exists("Data")) throw new InvalidDataException("Missing [Data] property");
            // A file of version 18 goes through 19, 20 and 21; one already at 21 skips the loop. A
            // negative version finds no entry, and the lookup's exception becomes a migration
            // error.
            for (var number = from + 1; number <= to; number++)
            {
                migrations[number].Migrate(savegame);
                // Set only after the step has succeeded, so a document that fails midway still
                // names the last version it reached.
                savegame.Set("Version", number);
            }
            // StoredVersion lets SavegameLoaderService see that the file was older and keep a copy
            // of it.
            return Promise.Resolve<SavegameJsonObject, ILoadError>(new(to, savegame.ToString()) { StoredVersion = from });
        }
        catch (HardSavegameResetNeededException)
        {
            // The document goes along so that SavegameHardResetService can take the reset history
            // and version from it.
            return SavegameHardResetNeededError.HardResetNeeded(savegame.ToString());
        }
        catch (Exception e)
        {
            if (e is PropertyDoesNotExistMigrationException missing) logger.Error("An old savegame has no {0}", missing.MissingPropertyName);
            return SavegameLoadingMigrationError.ErrorWhileMigrating(from, to, e, savegame);
        }
    }
}
