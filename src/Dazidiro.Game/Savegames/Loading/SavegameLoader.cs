using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

/// <summary>Brings the text of a savegame up to the current version, or says why it cannot. Settled when it returns.</summary>
public interface ISavegameLoader
{
    IPromise<SavegameJsonObject, ILoadError> LoadSavegame(ISavegameFetcher fetcher);
    IPromise<SavegameJsonObject, ILoadError> LoadSavegame(ITextSavegameFetcher fetcher, string savegameText);
}

public sealed class SavegameLoader(
    ICurrentSavegameVersionProvider currentVersion, IMigrationObjectCreator migrationObjects, IMigrationService migrations, ISavegameConverter converter,
    IDisposer disposer)
    : ISavegameLoader, IInitializable
{
    /// <summary>Whatever a step throws is a reason, too. A promise that cannot take it would never settle, and the game never start.</summary>
    public void Initialize() => PromiseFramework.RegisterErrorTransformer(SavegameCreationError.Create).AddTo(disposer);

    public IPromise<SavegameJsonObject, ILoadError> LoadSavegame(ISavegameFetcher fetcher) => Load(fetcher.Fetch);

    public IPromise<SavegameJsonObject, ILoadError> LoadSavegame(ITextSavegameFetcher fetcher, string savegameText) =>
        Load(() => fetcher.Fetch(savegameText));

    IPromise<SavegameJsonObject, ILoadError> Load(Func<IPromise<SavegameJsonObject, ILoadError>> fetch) => Promise.Resolve()
        .ThenContinueWith(fetch)
        .ThenSelect(converter.FromStorable)
        .ThenContinueWith(migrationObjects.Create)
        .ThenContinueWith(MigrateUnlessNewer);

    IPromise<SavegameJsonObject, ILoadError> MigrateUnlessNewer(MigrationObject savegame) => savegame.Version > currentVersion.Version
        ? SavegameLoadingError.SavegameVersionTooHigh(savegame.Version, currentVersion.Version, savegame.JsonMigrationObject.ToString())
        : migrations.Migrate(savegame);
}
