/*
 * Declares which tutorial services exist and how long they live. The game installer binds what is
 * shared by all levels, such as scripts, dialogs and the arrow. The base level installer binds the
 * collection, the mode, the variables and a resolver for each kind of step, then calls
 * BindTutorials, in which a derived installer names its tutorials.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Tutorial;

/// <summary>Game context: what outlives a level.</summary>
public sealed class TutorialGameInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<TutorialCollectionConfig>();
        binder.Bind<TutorialOverlay>().Eager();
        binder.Bind<DialogDataService>();
        binder.Bind<TutorialDialogConfig>();
        binder.Bind<DialogModel<TutorialId>>();
        binder.Bind<DialogPanelController<TutorialId>>();
        // Read while the bindings are made and handed over as a finished object, unlike its
        // neighbours, which are bound by type.
        binder.Instance(ConfigFile.Read<DialogConfig>());
        binder.Bind<DialogProvider>();
        binder.Bind<DialogModel<DialogId>>();
        binder.Bind<DialogPanelController<DialogId>>();
        binder.Bind<DialogTriggerMonitoringModel>();
        binder.Bind<TutorialDialogModel>();
        binder.Bind<TutorialArrowResolver>();
        binder.Bind<TutorialArrowModel>();
        binder.Bind<TutorialArrowController>();
        binder.Bind<TutorialCutOutModel>();
        binder.Bind<TutorialCutOutController>();
        binder.Bind<TutorialButtonShine>();
        binder.Bind<TutorialPatience>();
        binder.Bind<TutorialStepFactory>();
        binder.Bind<TutorialResolver>();
        binder.Install<AnimatedComicInstaller>();
        binder.Bind<ObviouslyDone>();
        binder.Bind<FirstJobHook>();
    }
}

/// <summary>Level context: whose tutorials can begin in it. The steps are the same everywhere.</summary>
public abstract class BaseTutorialInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<TutorialCollectionModel>();
        binder.Bind<TutorialModeModel>();
        binder.Bind<TutorialVariablesModel>();
        binder.Make(resolver => new StartServices(resolver.Resolve<ITutorialResolver>(), resolver.Resolve<ITutorialModeModel>(),
            resolver.Resolve<ITutorialCollectionPersistence>(), resolver.Resolve<Ui.IPanelManagementService>()));
        // A kind added to TutorialStepKinds is bound here without a change to this method. The
        // kind itself goes along as an argument, beside the closed resolver type.
        foreach (var type in TutorialStepKinds.All) binder.Bind(TutorialStepKinds.ResolverOf(type)).With(type).Eager();
        BindTutorials(binder);
        binder.Bind<TutorialCheatContainer>();
    }

    protected abstract void BindTutorials(Binder binder);

    /// <summary>
    /// Binds a pair that belongs together under one id: the resolver for the step that begins the
    /// tutorial, and the model that plays it. The constraint lets the compiler refuse a class that
    /// is no start step.
    /// </summary>
    protected static void BindTutorial<TStart>(Binder binder, TutorialId id) where TStart : class, IStartTutorialStep
    {
        binder.Bind<StartTutorialStepResolver<TStart>>().With(id).Eager();
        binder.Bind<GenericTutorialModel>().With(id).Eager();
    }
}

public sealed class TutorialLevelInstaller : BaseTutorialInstaller
{
    protected override void BindTutorials(Binder binder)
    {
        // A tutorial needs a line here to be playable in this kind of level. A script alone is
        // read and checked, but gets no model.
        BindTutorial<InitStartGameTutorialStep>(binder, TutorialId.StartGame);
        BindTutorial<MaintenanceTutorialStep>(binder, TutorialId.Maintenance);
        BindTutorial<ManagersStartTutorialStep>(binder, TutorialId.Managers);
        BindTutorial<ManagerLevelingStartTutorialStep>(binder, TutorialId.ManagerLeveling);
        BindTutorial<InvestmentsStartTutorialStep>(binder, TutorialId.Investments);
        BindTutorial<SuperTruckStartTutorialStep>(binder, TutorialId.SuperTrucks);
        BindTutorial<SuperTruckLevellingStartTutorialStep>(binder, TutorialId.SuperTruckUpgrades);
        BindTutorial<ShopStartTutorialStep>(binder, TutorialId.Shop);
        BindTutorial<CityCleanupPartOneStartTutorialStep>(binder, TutorialId.CityCleanupPatrolPartOne);
        BindTutorial<EventDazidiroStartTutorialStep>(binder, TutorialId.EventDazidiro);
    }
}
