namespace Dazidiro.Savegames;

/// <summary>Brings the text of a savegame up to the current version, or says why it cannot. Settled when it returns.</summary>
public interface ISavegameLoader
{
    IPromise<SavegameJsonObject, ILoadError> LoadSavegame(ISavegameFetcher fetcher);
    IPromise<SavegameJsonObject, ILoadError> LoadSavegame(ITextSavegameFetcher fetcher, string savegameText);
}

public sealed class SavegameLoader(
    ICurrentSavegameVersionProvider currentVersion, IMigrationObjectCreator migrationObjects, IMigrationService migrations, ISavegameConverter converter)
    : ISavegameLoader
{
    public IPromise<SavegameJsonObject, ILoadError> LoadSavegame(ISavegameFetcher fetcher) => Load(fetcher.Fetch());

    public IPromise<SavegameJsonObject, ILoadError> LoadSavegame(ITextSavegameFetcher fetcher, string savegameText) => Load(fetcher.Fetch(savegameText));

    IPromise<SavegameJsonObject, ILoadError> Load(IPromise<SavegameJsonObject, ILoadError> fetched) => fetched
        .ThenSelect(converter.FromStorable)
        .ThenContinueWith(migrationObjects.Create)
        .ThenContinueWith(MigrateUnlessNewer);

    IPromise<SavegameJsonObject, ILoadError> MigrateUnlessNewer(MigrationObject savegame) => savegame.Version > currentVersion.Version
        ? SavegameLoadingError.SavegameVersionTooHigh(savegame.Version, currentVersion.Version, savegame.JsonMigrationObject.ToString())
        : migrations.Migrate(savegame);
}
