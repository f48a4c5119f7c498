/*
 * Tells the container what to build in each context: the game, a junkyard, its HUD, and a street
 * of the city. CityInstaller is the entry for a street; it binds the plan and its road graph,
 * picks the patrol or the battle by level id, then adds navigation and tutorial. Systems run in
 * the order in which they are bound, so moving a line can change what happens within a frame.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Simulation;
using Dazidiro.Tutorial;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Game context: what the city is, wherever the player is.</summary>
public sealed class CityCleanupGameInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // Bound for the whole game, so a street's crew and whatever else asks for it share one
        // Data.
        binder.Bind<CityCleanupDataProvider>();
        binder.Bind<CityCleanupConfigProvider>();
        binder.Bind<CityCleanupStageSwitchModel>();
        binder.Bind<HeapVoice>();
    }
}

/// <summary>A junkyard of the main progression, and the patrol.</summary>
public sealed class CityCleanupLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // The key is fixed, so the junkyards and the patrol, which installs this too, work on the
        // same entry of collected bolts.
        binder.Make(resolver => resolver.Resolve<IIdleBoltCollectionPersistence>().GetOrAdd(StageId.Shared));
        binder.Bind<IdleBoltTimeProvider>();
        binder.Bind<IdleBoltMetaDataProvider>();
        binder.Bind<CityCleanupFeatureModel>().Eager();
    }
}

/// <summary>The way from the junkyard.</summary>
public sealed class CityCleanupHudInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.BindHudButton<OpenCityCleanupPatrolPanelButtonView>();
}

/// <summary>A street of the city, for the patrol and for the battle.</summary>
public sealed class CityInstaller(LevelScene level) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // The plan depends only on the level id. The graph below is made from this same plan, so
        // roads and places agree.
        binder.Make(_ => CityPlan.Read(level.Id));
        binder.Make(resolver => resolver.Resolve<CityPlan>().ToGraph());
        // Points the camera at the plan's focus, with boundaries of no width or height, so it
        // needs the plan bound above.
        binder.Bind<CityCamera>();
        // Drops whatever is written to it, so trucks and stations do not outlast a visit.
        binder.Bind<NoMemory>();
        binder.Bind<SimulationStart>();
        // Any level other than the patrol counts as a battle. The navigation and tutorial
        // installers repeat this test, so a third kind of street has to be added in all three.
        if (level.Id == LevelId.CityCleanupPatrol) binder.Install<CityCleanupPatrolInstaller>();
        else binder.Install<CityCleanupBattleInstaller>();
        // Installed after the patrol or battle, so the navigation systems are bound behind the
        // pick-up, drop-off and turn systems.
        binder.Install<CityCleanupNavigationInstaller>();
        binder.Install<CityCleanupTutorialInstaller>();
    }
}

/// <summary>Roads, places and the crew that drives there.</summary>
sealed class CityCleanupNavigationInstaller(LevelScene level) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<CityCleanupInteractionPointCollectionModel>();
        binder.Bind<CityCleanupSectionQueueSeparatorCollectionModel>();
        binder.Bind<CityCleanupInteractionPointReservationModel>();
        binder.Bind<InteractionPointArchetypeRegistry>();
        binder.Bind<StationArchetypeRegistry<MaintenanceStationTag>>();
        binder.Bind<TruckArchetypeRegistry>();
        binder.Bind<NavigationNodeFactory>();
        binder.Bind<NavigationModel>().Eager();
        binder.Bind<TruckArrival>().Eager();
        binder.Bind<TruckTemplate>();
        binder.Bind<CityEntities>().Eager();
        // Eager because its constructor already does work: it sets the stat multipliers for the
        // stage and takes trucks that are gone out of the crew.
        binder.Bind<CityCleanupTruckCollectionModel>().Eager();

        // From here the order is that of a drive: intent, path, pace, movement, driving. The
        // animator is last, so it comes after the steps that move the truck.
        binder.Bind<NavigationIntentSystem>();
        binder.Bind<NavigationPathfindingSystem>();
        binder.Bind<CityPaceSystem>();
        binder.Bind<NavigationMovementSystem>();
        // Just one of the two driving systems is bound, so that a truck is not driven twice in a
        // frame.
        if (level.Id == LevelId.CityCleanupPatrol) binder.Bind<PatrolDrivingSystem>();
        else binder.Bind<NavigationDrivingSystem>();
        binder.Bind<TruckAnimatorSystem>();
    }
}

sealed class CityCleanupPatrolInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // Brings the idle bolt time and metadata providers along, which a junkyard gets from the
        // same installer.
        binder.Install<CityCleanupLevelInstaller>();
        binder.Bind<IdleCurrencyDataProvider>();
        binder.Install<IdleBoltInstaller>();
        binder.Install<InstantCurrencyLevelInstaller>();
        binder.Install<EarlyPayUiInstaller>();
        binder.Bind<CurrencyHudController>();

        binder.Bind<PatrolStationStateModel>();
        binder.Bind<PatrolPickUpSystem>();
        binder.Bind<PatrolDropOffSystem>();
        binder.Bind<CityCleanupStageModel>();
        binder.Bind<AnimationStartEventBus>();
        binder.Bind<AnimationCompletionEventBus>();
        binder.Bind<CityCleanupPatrolAnimationModel>();
        binder.Bind<CityCleanupPatrolPanelModel>();
        binder.Bind<CityCleanupPatrolNotificationModel>();
        binder.Bind<CityCleanupPatrolFuelButtonModel>();
        binder.Bind<CityCleanupPatrolFuelPanelModel>();
        // The battle binds this model as well. The two never meet, since CityInstaller installs
        // one or the other.
        binder.Bind<CityCleanupVictoryModel>();
        // Opens the victory panel once the loading screen is out of the way, if a won battle is
        // still saved. That is why the patrol, too, has to bind that panel below.
        binder.Bind<WaitingPrize>();
        binder.Bind<CityCleanupCityBackgroundController>().Eager();
        binder.Bind<CityCleanupPatrolTrashPileController>();

        binder.BindPanel<CityCleanupPatrolPanelController, PatrolPanelView>();
        binder.BindPanel<CityCleanupPatrolBossInfoPanelController, CityCleanupPatrolBossInfoPanelView>();
        binder.BindPanel<CityCleanupPatrolFuelPanelController, CityCleanupPatrolFuelPanelView>();
        binder.BindPanel<CityCleanupLosePanelController, CityCleanupLosePanelView>();
        binder.BindPanel<CityCleanupVictoryPanelController, CityCleanupVictoryPanelView>();
        binder.BindPanel<CityCleanupNextStagePanelController, CityCleanupNextStagePanelView>();
        binder.Bind<CrossContextMessageExecutor>().With(MessageContext.CityCleanupPatrol).Order(900);
        binder.Install<CityCleanupPatrolCheatInstaller>();
    }
}

sealed class CityCleanupBattleInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<CityCleanupTrashpileArchetypeRegistry>();
        binder.Bind<CityCleanupTrashpileProxyModel>();
        binder.Bind<CityCleanupTrashpileModel>();
        binder.Bind<PaidFight>();
        binder.Bind<CityCleanupDefeatModel>();
        binder.Bind<CityCleanupVictoryModel>();
        binder.Bind<CityCleanupBattleModel>();
        binder.Bind<BattleStage>();
        binder.Bind<CityCleanupBattleHUDController>();

        // In this order they run: what a truck has loaded in a frame ends its turn in the same one.
        binder.Bind<PickUpSystem>();
        binder.Bind<DropOffSystem>();
        binder.Bind<CityCleanupSystems.TruckIdlePointSystem>();
        // Stands behind pick-up and drop-off: were it bound before them, a turn finished by
        // loading would end only in the next frame.
        binder.Bind<CityCleanupSystems.TurnSwitchSystem>();
        binder.Bind<CityCleanupSystems.PickUpTransferRateMatchSystem>();
        binder.Bind<CityCleanupSystems.TrashpileSystem>();
        binder.Bind<CityCleanupSystems.TrashpileDamageSystem>();
        // Bound before the navigation systems, but as a late system it still finds the truck where
        // it has got to in this frame.
        binder.Bind<TurnRingSystem>();

        binder.BindPanel<CityCleanupContinuePanelController, CityCleanupContinuePanelView>();
        binder.BindPanel<CityCleanupVictoryPanelController, CityCleanupVictoryPanelView>();
        binder.BindPanel<CityCleanupNextStagePanelController, CityCleanupNextStagePanelView>();
        binder.BindPanel<CityCleanupLeavePanelController, CityCleanupLeavePanelView>();
        // Installed only here because its cheat needs the heap's proxy model, which the patrol
        // does not bind.
        binder.Install<CityCleanupBattleCheatInstaller>();
    }
}

/// <summary>How to patrol, and whom one meets there.</summary>
sealed class CityCleanupTutorialInstaller(LevelScene level) : BaseTutorialInstaller
{
    protected override void BindTutorials(Binder binder)
    {
        // Each street offers one tutorial: the second part of the patrol's, or the start of the
        // battle's.
        if (level.Id == LevelId.CityCleanupPatrol) BindTutorial<CityCleanupPartTwoStartTutorialStep>(binder, TutorialId.CityCleanupPatrolPartTwo);
        else BindTutorial<CityCleanupBattleStartTutorialStep>(binder, TutorialId.CityCleanupBattle);
    }
}
