using Dazidiro.App;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

/// <summary>Game context: the savegame that is being played, who saves it, and the persistences of all features over its sections.</summary>
public sealed class SavegameInstaller(ISavegameLoaderService loaderService, IPlayerPrefs playerPrefs, UnattendedSession? unattended = null) : Installer
{
    const int LocalSaveIntervalSeconds = 10;
    const int BackupSaveIntervalSeconds = 15;
    const bool UseCompression = true;

    /// <exception cref="OperationCanceledException">There is no savegame to play with. The player has been told why.</exception>
    /// <exception cref="InvalidOperationException">Nor is there a player who could decide what becomes of it.</exception>
    public override void InstallBindings(Binder binder)
    {
        binder.Instance(Load());
        binder.Bind<SavegameInjectionManager>().Eager();

        binder.Bind<SavegameScheduler<SavegameData>>().Eager();
        binder.Bind<MetaDataModel>().Eager();
        binder.Bind<SavegameStateModel>();
        binder.Bind<SavegameStorageModel>();
        binder.Bind<PlayerStateModel>();
        binder.Bind<LocalSaver>().With(LocalSaveIntervalSeconds, UseCompression);
        binder.Bind<BackupSaver>().With(BackupSaveIntervalSeconds, UseCompression);

        binder.Install<PersistenceInstaller>();
    }

    Savegame Load()
    {
        var loading = Promise.Simplify(loaderService.LoadLocal(), error => unattended is null
            ? new OperationCanceledException("There is no savegame to play with")
            : new InvalidOperationException($"The savegame cannot be used ({error.Reason}), and nobody is there to begin a new game"));
        var savegame = loading.ToTask().GetAwaiter().GetResult(); // it is settled
        playerPrefs.SavegameId = savegame.Id;
        return savegame;
    }
}
