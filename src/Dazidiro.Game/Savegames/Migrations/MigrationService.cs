namespace Dazidiro.Savegames;

public interface IMigrationService
{
    IPromise<SavegameJsonObject, ILoadError> Migrate(MigrationObject migrationObject);
}

/// <summary>Brings an old savegame up to date, one version after the other.</summary>
public sealed class MigrationService : IMigrationService
{
    const int FirstMigration = 2;

    readonly ICurrentSavegameVersionProvider _currentSavegameVersionProvider;
    readonly Dictionary<int, ISafeMigration> _migrations;

    public MigrationService(IReadOnlyList<ISafeMigration> migrations, ICurrentSavegameVersionProvider currentSavegameVersionProvider)
    {
        _currentSavegameVersionProvider = currentSavegameVersionProvider;
        _migrations = migrations.ToDictionary(migration => migration.Number);
        for (var number = FirstMigration; number <= currentSavegameVersionProvider.Version; number++)
            if (!_migrations.ContainsKey(number))
                throw new InvalidOperationException($"Not all Migration scripts where provided for the current version missing {number}");
    }

    public IPromise<SavegameJsonObject, ILoadError> Migrate(MigrationObject migrationObject)
    {
        var (savegame, from) = migrationObject;
        var to = _currentSavegameVersionProvider.Version;
        try
        {
            if (!savegame.Exists("Data")) throw new InvalidDataException("Missing [Data] property");
            for (var number = from + 1; number <= to; number++)
            {
                _migrations[number].Migrate(savegame);
                savegame.Set("Version", number);
            }
            return Promise.Resolve<SavegameJsonObject, ILoadError>(new(to, savegame.ToString()));
        }
        catch (HardSavegameResetNeededException)
        {
            return SavegameHardResetNeededError.HardResetNeeded(savegame.ToString());
        }
        catch (Exception e)
        {
            return SavegameLoadingMigrationError.ErrorWhileMigrating(from, to, e, savegame);
        }
    }
}
