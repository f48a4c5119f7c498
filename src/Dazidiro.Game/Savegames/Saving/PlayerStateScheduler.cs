using System.Reactive.Linq;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

/// <summary>Has state that changes all the time, so it reaches the savegame only when that is saved.</summary>
public interface ISavegameDataProvider
{
    void WriteData();
}

/// <summary>Has the state of a level written before every save, and when the level is left.</summary>
public sealed class PlayerStateScheduler
{
    readonly IReadOnlyList<ISavegameDataProvider> providers;
    readonly IPlayerStateModel playerState;
    readonly ILogger logger;

    public PlayerStateScheduler(
        IReadOnlyList<ISavegameDataProvider> providers, IPlayerStateModel playerState, ISavegameScheduler scheduler, IScenesEventBus scenes,
        ILogger logger, IDisposer disposer)
    {
        this.providers = providers;
        this.playerState = playerState;
        this.logger = logger;
        scenes.OnEvent.Where(change => change.From == SceneId.LevelScene).Subscribe(_ => Save()).AddTo(disposer);
        scheduler.OnBeforeSaving.Subscribe(_ => Save()).AddTo(disposer);
    }

    public void Save()
    {
        foreach (var provider in providers) Try(provider, provider.WriteData);
        Try(playerState, playerState.Save);
    }

    void Try(object owner, Action write)
    {
        try
        {
            write();
        }
        catch (Exception e)
        {
            logger.Error("{0} is saved as it was before", e, owner.GetType().Name);
        }
    }
}

/// <summary>Level context.</summary>
public sealed class PlayerStateInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<PlayerStateScheduler>().Eager();
}
