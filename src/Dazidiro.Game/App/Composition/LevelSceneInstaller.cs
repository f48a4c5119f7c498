using Dazidiro.Cheats;
using Dazidiro.Engine.Composition;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Levels;
using Dazidiro.Savegames;
using Dazidiro.Seasons;
using Dazidiro.Ui;

namespace Dazidiro.App;

/// <summary>What every level has: a world with entities, a camera, a way back. Each kind of level adds its own.</summary>
public sealed class LevelSceneInstaller(LevelScene level) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.BindDisposers(DisposerType.Level);
        binder.Instance(level);
        binder.Install<LevelWorldInstaller>();
        binder.Install<CameraBoundariesInstaller>();
        binder.Install<TogglableFeatureLevelInstaller>();
        if (level.Id.IsDazidiroLevel()) binder.Install<JunkyardInstaller>();
        binder.Install<SeasonPassSharedInstaller>();
        binder.Install<EntitiesInstaller>();
        binder.Install<PlayerStateInstaller>();
        binder.Install<BackButtonLevelInstaller>();
        binder.Bind<CrossContextMessageExecutor>().With(MessageContext.Level);
        binder.Install<CheatsLevelInstaller>();
        binder.Bind<LevelSceneInitializer>().Order(1000);
    }
}
