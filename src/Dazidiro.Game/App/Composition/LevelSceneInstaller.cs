/*
 * Composes any level: shared services first, then the parts for its kind, then entities, player
 * state and cheats. The level's id chooses the kind, and the two checks are independent, so a
 * level that matches neither still gets everything shared. The base class adds the disposers and
 * the load profiler before this.
 */
using Dazidiro.Analytics;
using Dazidiro.Cheats;
using Dazidiro.City;
using Dazidiro.Engine.Composition;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Post;
using Dazidiro.Remote;
using Dazidiro.Savegames;
using Dazidiro.Seasons;
using Dazidiro.Ui;

namespace Dazidiro.App;

/// <summary>What every level has: a world with entities, a camera, a way back. Each kind of level adds its own.</summary>
public sealed class LevelSceneInstaller(LevelScene level, GlobalInstallationState installationState)
    : AbstractSceneMonoInstaller<LevelSceneInstaller>(SceneId.LevelScene, installationState)
{
    protected override void InstallBindingsInternal(Binder binder)
    {
        binder.Install<LoadingTimeInstaller>();
        // Must precede the installers for the kind of level: JunkyardInstaller takes a LevelScene
        // in its constructor and is given no argument, so it gets this instance from the
        // container.
        binder.Instance(level);
        binder.Install<CameraBoundariesInstaller>();
        binder.Install<SafeAreaInstaller>();
        binder.Install<TogglableFeatureLevelInstaller>();
        binder.Install<RemoteContentLevelInstaller>();
        if (level.Id.IsDazidiroLevel()) binder.Install<JunkyardInstaller>();
        binder.Install<SeasonPassSharedInstaller>();
        binder.Install<NewsLevelInstaller>();
        if (level.Id.IsCityLevel())
        {
            binder.Install<CityInstaller>();
            binder.Install<AnalyticEventCityCleanupInstaller>();
        }
        // Follows both kinds of level, so that what they bind is already constructed before the
        // entities.
        binder.Install<EntitiesInstaller>();
        binder.Install<PlayerStateInstaller>();
        binder.Install<CheatsLevelInstaller>();
        binder.Bind<LevelSceneInitializer>().Order(1000);
    }
}
