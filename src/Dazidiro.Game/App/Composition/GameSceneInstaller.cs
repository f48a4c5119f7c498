/*
 * Composes what belongs to one savegame, from the savegame itself through the features to the
 * scene's initializer. The base class calls InstallBindingsInternal between binding the load
 * profiler and recording completion. Several features are split by lifetime: tutorial, help,
 * collection, allocator and instant currency have a game installer here and a level installer in
 * JunkyardInstaller. State that must survive a change of level belongs on this side.
 */
using Dazidiro.Ads;
using Dazidiro.Analytics;
using Dazidiro.Backend;
using Dazidiro.Balance;
using Dazidiro.Cheats;
using Dazidiro.City;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Entities;
using Dazidiro.Events;
using Dazidiro.Frame;
using Dazidiro.Help;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Remote;
using Dazidiro.Savegames;
using Dazidiro.Seasons;
using Dazidiro.Shop;
using Dazidiro.Simulation;
using Dazidiro.Stats;
using Dazidiro.Tutorial;
using Dazidiro.Ui;

namespace Dazidiro.App;

/// <summary>Everything that a savegame fills. Another savegame builds all of it anew.</summary>
public sealed class GameSceneInstaller(GlobalInstallationState installationState)
    : AbstractSceneMonoInstaller<GameSceneInstaller>(SceneId.GameScene, installationState)
{
    protected override void InstallBindingsInternal(Binder binder)
    {
        // Comes first because lines are constructed in order and the features below are filled
        // from the savegame.
        binder.Install<SavegameInstaller>();
        binder.Install<CloudSaveInstaller>();
        binder.Install<LocalizationGameInstaller>();
        binder.Install<AnalyticEventGameInstaller>();
        binder.Install<PlayerStatisticsInstaller>();
        binder.Install<GameItemsInstaller>();
        binder.Install<EffectsInstaller>();
        binder.Install<GameItemDisplayInstaller>();
        binder.Install<FeedbackInstaller>();
        binder.BindPanel<DefaultFeedbackPanelController, DefaultFeedbackPanelView>();
        binder.BindPanel<GenericFeedbackPanelController, GenericFeedbackPanelView>();
        binder.Install<StagesInstaller>();
        binder.Install<CurrencyInstaller>();
        binder.Install<DurationInstaller>();
        binder.Install<TimedBoostsGameInstaller>();
        // Eager has the model built with the context instead of waiting until something asks for
        // it.
        binder.Bind<PermanentProductionBoostModel>().Eager();
        binder.Bind<CashUse>();
        binder.Install<InstantCurrencyGameInstaller>();
        binder.Install<AdsGameInstaller>();
        binder.Install<CityCleanupGameInstaller>();
        binder.Install<FeatureUnlockInstaller>();
        binder.Install<TogglableFeatureGameInstaller>();
        binder.Install<OrlicketInstaller>();
        binder.Install<AllocatorGameInstaller>();
        binder.Install<UserInputInstaller>();
        binder.Install<UIComponentInstaller>();
        binder.Install<GameCameraInstaller>();
        binder.Install<NotificationBadgesInstaller>();
        binder.Install<ManagersGameInstaller>();
        binder.Install<SuperTrucksInstaller>();
        binder.Install<ShopClientInstaller>();
        binder.Install<GachaInstaller>();
        binder.Install<CollectionGameInstaller>();
        binder.Install<SeasonPassGameInstaller>();
        binder.Install<RemoteContentServicesInstaller>();
        binder.Install<EventDazidiroGameInstaller>();
        // Maps the name of a remote content to a function that makes its installer. The installer
        // is created only when the function is called, and anew at each call. Names are compared
        // exactly, case included, and a repeated name would silently replace the earlier entry,
        // since the indexer assigns rather than adds.
        binder.Instance(new RemoteContentInstallationConfig(new Dictionary<string, Func<Installer>>
        {
            ["SeasonPassRemoteContent"] = () => new SeasonPassScreensInstaller(),
        }));
        binder.Install<LevelManagementInstaller>();
        binder.Install<StagesUiGameInstaller>();
        binder.Bind<EntityRunnerPausingService>();
        // Brings the mission data and item rarity providers, which are built anew with each
        // savegame; the configuration files bound by BalanceProjectInstaller stay for the whole
        // process.
        binder.Install<DataInstaller>();
        binder.Install<TutorialGameInstaller>();
        binder.Install<HelpGameInstaller>();
        binder.Install<DebugSavegamesInstaller>();
        binder.Install<CheatsGameInstaller>();
        // Shares the order 1000 with the initializers of the root and level scenes, one below the
        // load profiler's 1001.
        binder.Bind<GameSceneInitializer>().Order(1000);
    }
}
