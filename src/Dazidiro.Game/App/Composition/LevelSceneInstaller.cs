using Dazidiro.Balance;
using Dazidiro.Cheats;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Levels;
using Dazidiro.Progression;
using Dazidiro.Savegames;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.App;

/// <summary>One junkyard, of the main progression or of an event.</summary>
public sealed class LevelSceneInstaller(LevelScene level) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.BindDisposers(DisposerType.Level);
        binder.Instance(level);
        binder.Install<LevelWorldInstaller>();
        binder.Install<CameraBoundariesInstaller>();
        binder.Install<TogglableFeatureLevelInstaller>();
        binder.Install<AllocatorLevelInstaller>();
        binder.Make(resolver => resolver.Resolve<ILevelStateCollectionPersistence>()[level.Id]);
        binder.Install<StationsInstaller>();
        binder.Install<CoreLoopInstaller>();
        binder.Install<StationUpgradeInstaller>();
        binder.Install<InvestmentInstaller>();
        binder.Install<InvestmentsUiInstaller>();
        binder.Install<WorkersUiInstaller>();
        binder.Install<IdleCashInstaller>();
        binder.BindPanel<IdleCurrencyPanelController, IdleCurrencyPanelView>();
        binder.Install<InstantCurrencyLevelInstaller>();
        binder.Install<EntitiesInstaller>();
        binder.Install<PlayerStateInstaller>();
        binder.Install<MissionSharedInstaller>();
        if (level.Id.IsMainProgressionDazidiroLevel()) InstallMainProgression(binder);
        if (level.Id.IsEventDazidiroLevel()) InstallEvent(binder);
        binder.Install<BackButtonLevelInstaller>();
        binder.Install<StagesUiLevelInstaller>();
        binder.Install<LevelHudInstaller>();
        binder.Bind<CrossContextMessageExecutor>().With(MessageContext.Level);
        binder.Install<CheatsLevelInstaller>();
        binder.Bind<LevelSceneInitializer>().Order(1000);
    }

    static void InstallMainProgression(Binder binder)
    {
        binder.Install<StageDataInstaller>();
        binder.Install<MissionMainProgressionLevelInstaller>();
        binder.Install<MissionsUiInstaller>();
        binder.Install<CheatsMainProgressionInstaller>();
    }

    static void InstallEvent(Binder binder)
    {
        binder.Install<EventDazidiroStageDataInstaller>();
        binder.Bind<PermanentEventStatueBoostModel>().Eager();
        binder.Bind<NoEvent>();
        binder.Bind<EventCurrencyMilestoneTrackingStrategy>().With(new EventCurrencyMilestoneTrackingStrategy.Setting(CurrencyType.Cash, RepeatLastMilestone: false));
    }
}
