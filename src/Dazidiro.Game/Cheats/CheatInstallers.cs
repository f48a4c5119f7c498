/*
 * Binds the debug console and the cheat containers it shows, in five installers. The first brings
 * the console, its log and the runner for cheats at launch; the others add containers for the
 * game, a level, a junkyard and the main progression. CheatRegistration carries what is bound into
 * the console: it takes the containers of its own context, adds them when initialized and removes
 * them when that context is disposed. Each installer passes its build information to
 * DebugInstaller and overrides Install.
 */
using Dazidiro.Ads;
using Dazidiro.Analytics;
using Dazidiro.Backend;
using Dazidiro.City;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Events;
using Dazidiro.Frame;
using Dazidiro.Help;
using Dazidiro.Inventory;
using Dazidiro.Post;
using Dazidiro.Progression;
using Dazidiro.Remote;
using Dazidiro.Seasons;
using Dazidiro.Shop;
using Dazidiro.Simulation;
using Dazidiro.Stats;
using Dazidiro.Tutorial;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>For the root context.</summary>
public sealed class DebugConsoleInstaller(IBuildInfoProvider buildInfoProvider) : DebugInstaller(buildInfoProvider)
{
    protected override void Install(Binder binder)
    {
        binder.Bind<DebugLog>();
        binder.Bind<DebugConsole>();
        binder.Bind<DebugConsoleController>().Order(-1); // it has the keys before the game
        binder.Bind<LanguageKeys>();
        binder.Bind<FpsProfiler>();
        binder.Bind<LoadingTimeProfiler>().Eager();
        // Takes its DebugSession as an optional dependency and does nothing without one, so this
        // binding can stay whether or not cheats are to run at launch.
        binder.Bind<DebugSessionRunner>();
        binder.Bind<SavegameFieldCheatContainer>();
        // Sees only the containers of its own context, so the registrations of the game and the
        // level do not offer these again. That matters because DebugConsole.Add throws on a
        // container it already has.
        binder.Bind<CheatRegistration>();
    }
}

/// <summary>
/// Looks at serverTime and connection while binding, so which containers exist is settled at that
/// moment; a later change of either adds or removes none.
/// </summary>
public sealed class CheatsGameInstaller(
    IBuildInfoProvider buildInfoProvider, BackendConnection connection, IServerTimeProvider? serverTime = null) : DebugInstaller(buildInfoProvider)
{
    protected override void Install(Binder binder)
    {
        // Not a cheat container, so it shows nothing in the console itself;
        // MemoryAnalysisCheatContainer, for one, writes its lifecycle report through it.
        binder.Bind<DebugIO>();
        binder.Bind<CloudSavePanelCheatContainer>();
        binder.Bind<LocalizationCheatContainer>();
        binder.Bind<DebugCheatContainer>();
        binder.Bind<PopupBlockingCheats>();
        binder.Bind<GameItemCheatContainer>();
        binder.Bind<StagesCheatContainer>();
        binder.Bind<ScenesCheatContainer>();
        binder.Bind<PerformanceCheatContainer>();
        binder.Bind<DebugUiController>();
        binder.Bind<CrashReportingCheatContainer>();
        binder.Bind<EventsCheatContainer>();
        binder.Bind<AttributionCheatContainer>();
        binder.Bind<MemoryAnalysisCheatContainer>();
        binder.Bind<PushNotificationCheatContainer>();
        binder.Bind<SpenderContextCheatContainer>();
        binder.Bind<SupportChatCheatContainer>();
        binder.Bind<PombrookRemoteEventCheatContainer>();
        binder.Bind<AdMediationKitCheatContainer>();
        binder.Bind<HideUICheatContainer>();
        binder.Bind<ParticlesCheatContainer>();
        // If this context is disposed during RunAhead, the container sets TimeScale back to 1, so
        // the hurry does not outlast the game.
        binder.Bind<GameTimeScaleCheatsContainer>();
        binder.Bind<GameTimeCheatContainer>();
        // The provider is optional, and null leaves these options out; GameTimeCheatContainer
        // above takes an IServerTimeService instead and is bound either way.
        if (serverTime is not null) binder.Bind<ServerTimeCheatContainer>();
        binder.Bind<TimedBoostsCheatContainer>();
        binder.Bind<SuperTruckCheatsContainer>();
        binder.Bind<CurrencyCheatContainer>();
        binder.Bind<IdleCashCheatContainer>();
        binder.Bind<GameBalanceCheatContainer>();
        binder.Bind<StatsCheatContainer>();
        binder.Bind<ManagersCheatContainer>();
        binder.Bind<GachaCheatContainer>();
        binder.Bind<CommercialsCheatContainer>();
        binder.Bind<InterstitialAdCheatContainer>();
        binder.Bind<NoAdsCheatsContainer>();
        binder.Bind<DataPrivacyDebug>();
        binder.Bind<ConsentKitDebug>();
        binder.Bind<RemoteShopCheatContainer>();
        binder.Bind<CityCleanupCheatContainer>();
        binder.Bind<EventCheatContainer>();
        binder.Bind<PombrookCheatContainer>();
        if (connection.HasTwoTargets) binder.Bind<PombrookTargetCheatContainer>();
        binder.Bind<ServerConnectionCheatContainer>();
        binder.Bind<DialogCheatContainer>();
        binder.Bind<TutorialRehearsalCheatContainer>();
        binder.Bind<RemoteContentCheatContainer>();
        binder.Bind<CheatRegistration>();
    }
}

public sealed class CheatsLevelInstaller(IBuildInfoProvider buildInfoProvider) : DebugInstaller(buildInfoProvider)
{
    protected override void Install(Binder binder)
    {
        binder.Bind<EntitySystemsCheatContainer>();
        binder.Bind<GridPostTemplate>();
        binder.Bind<MeasuringCheatContainer>();
        binder.Bind<RewardedVideoCheatContainer>();
        binder.Bind<SafeAreaCheatContainer>();
        binder.Bind<TogglableFeaturesCheatContainer>();
        binder.Bind<FeatureUnlockCheatContainer>();
        binder.Bind<SeasonPassCheatContainer>();
        binder.Bind<SeasonPassFeaturesCheatContainer>();
        binder.Bind<NewsCheatsContainer>();
        binder.Bind<CheatRegistration>();
    }
}

/// <summary>
/// Binds no CheatRegistration, so these containers are offered only where another installer of the
/// same context binds one. A second one there would register each container twice, and
/// DebugConsole.Add throws on the second time.
/// </summary>
public sealed class CheatsJunkyardInstaller(IBuildInfoProvider buildInfoProvider) : DebugInstaller(buildInfoProvider)
{
    protected override void Install(Binder binder)
    {
        binder.Bind<GameAnalysisCheatContainer>();
        binder.Bind<TrucksCheatContainer>();
        binder.Bind<TrucksCounterCheatContainer>();
        binder.Bind<StationsCheatContainer>();
        binder.Bind<InvestmentCheatsContainer>();
        binder.Bind<InstantBonusProviderCheatContainer>();
        binder.Bind<IdleCashReportAgent>();
        binder.Bind<ChainReport>();
        binder.Bind<LevelBalanceCheatContainer>();
        binder.Bind<RateUsCheatContainer>();
        binder.Bind<ShopShelvesCheatContainer>();
    }
}

/// <summary>
/// As with CheatsJunkyardInstaller, the container shows up through a CheatRegistration that another
/// installer binds in the same context.
/// </summary>
public sealed class CheatsMainProgressionInstaller(IBuildInfoProvider buildInfoProvider) : DebugInstaller(buildInfoProvider)
{
    protected override void Install(Binder binder) => binder.Bind<MissionsCheatContainer>();
}
