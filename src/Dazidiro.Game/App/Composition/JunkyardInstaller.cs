/*
 * Composes a level that has a junkyard, installed by LevelSceneInstaller when the level's id calls
 * for it. The world, the stations and the core loop come first, then idle cash and missions, then
 * the part that differs between main progression and event, and last the HUD and the features that
 * show themselves there. The LevelScene in the constructor decides which of the two parts is
 * added.
 */
using Dazidiro.Analytics;
using Dazidiro.Balance;
using Dazidiro.Cheats;
using Dazidiro.City;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Events;
using Dazidiro.Frame;
using Dazidiro.Help;
using Dazidiro.Levels;
using Dazidiro.Post;
using Dazidiro.Progression;
using Dazidiro.Seasons;
using Dazidiro.Shop;
using Dazidiro.Simulation;
using Dazidiro.Tutorial;
using Dazidiro.Ui;

namespace Dazidiro.App;

/// <summary>What a level with a junkyard adds: stations to buy, idle cash and their HUD, in the main progression or in an event.</summary>
public sealed class JunkyardInstaller(LevelScene level) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // Binds nothing when the level has no file, so LevelWorld can then not be resolved; with a
        // file, the world is built eagerly below the level's node.
        binder.Install<LevelWorldInstaller>();
        binder.Install<AllocatorLevelInstaller>();
        // Offers the stored state of this one level, picked from the savegame's collection by
        // level id. The lambda puts the lookup off until the container runs it, when the
        // collection can be resolved.
        binder.Make(resolver => resolver.Resolve<ILevelStateCollectionPersistence>()[level.Id]);
        binder.Install<StationsInstaller>();
        binder.Install<CoreLoopInstaller>();
        binder.Install<SignsInstaller>();
        binder.Install<StationUpgradeInstaller>();
        binder.Install<InvestmentInstaller>();
        binder.Install<InvestmentsUiInstaller>();
        binder.Install<WorkersUiInstaller>();
        binder.Install<CollectionLevelInstaller>();
        binder.Install<IdleCashInstaller>();
        binder.BindPanel<IdleCurrencyPanelController, IdleCurrencyPanelView>();
        binder.Install<InstantCurrencyLevelInstaller>();
        binder.Install<MissionSharedInstaller>();
        binder.Install<AnalyticEventLevelInstaller>();
        // Two separate questions, not an either-or: a level to which both answer no gets just the
        // shared lines. Both parts are installed before the HUD below, which keeps their place in
        // the construction order.
        if (level.Id.IsMainProgressionDazidiroLevel()) InstallMainProgression(binder);
        if (level.Id.IsEventDazidiroLevel()) InstallEvent(binder);
        binder.Install<LevelHudInstaller>();
        binder.Install<ShopDisplayInstaller>();
        binder.Install<OffersUiInstaller>();
        binder.Install<SeasonPassLevelInstaller>();
        binder.Install<NewsHudInstaller>();
        binder.Install<IncomeOverviewLevelInstaller>();
        binder.Install<StatisticsInstaller>();
        binder.Install<HelpLevelInstaller>();
        binder.Install<BackButtonLevelInstaller>();
        // The argument makes this executor the one for messages of the level context.
        binder.Bind<CrossContextMessageExecutor>().With(MessageContext.Level);
        binder.Install<TutorialLevelInstaller>();
        binder.Install<CheatsJunkyardInstaller>();
    }

    static void InstallMainProgression(Binder binder)
    {
        // Binds the milestone data provider, so only levels of the main progression can resolve
        // it; shared code must not demand it.
        binder.Install<StageDataInstaller>();
        binder.Install<MissionMainProgressionLevelInstaller>();
        binder.Install<MissionsUiInstaller>();
        binder.Install<StagesUiLevelInstaller>();
        binder.Install<EventDazidiroAnnouncementInstaller>();
        binder.Install<AnalyticEventMainProgressionLevelInstaller>();
        binder.Install<CityCleanupLevelInstaller>();
        binder.Install<CityCleanupHudInstaller>();
        binder.Install<CheatsMainProgressionInstaller>();
    }

    static void InstallEvent(Binder binder)
    {
        // The way back to the main progression is offered in event levels alone.
        binder.BindHudButton<ReturnToMainProgressionDazidiroHudButtonView>();
        binder.Install<EventDazidiroLevelSceneInstaller>();
    }
}
