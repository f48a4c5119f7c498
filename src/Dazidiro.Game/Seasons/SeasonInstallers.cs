/*
 * Spreads the bindings of the season pass over contexts of different life: the game, a level, and
 * a single season within a level. The creation service links the last two: it follows the current
 * season, ends the old season's context and opens a new one, with one installer for the city and
 * one for the other levels. Both inherit the common bindings and add the task models that fit
 * their place.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Remote;
using Dazidiro.Savegames;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Game context, with the other persistences.</summary>
public sealed class SeasonPassPersistenceInstaller(SeasonPassFeatureSavegame savegame) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<SeasonPassSavegameFactory>();
        binder.Bind<SeasonPassTaskRequirementSavegameFactory>();
        binder.Bind<SeasonPassPersistenceFactory>();
        // The repository of saved state starts from the savegame that the installer was given, not
        // from one of its own.
        binder.Bind<SeasonPassFeaturePersistence>().With(savegame);
    }
}

/// <summary>Game context.</summary>
public sealed class SeasonPassGameInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<SeasonPassAppearanceFactory>();
        binder.Bind<EventRepository<SeasonPassAppearance>>().With(RemoteEventKeys.SeasonPass);
        binder.Bind<SeasonPassDataProvider>();
    }
}

/// <summary>Context of every level: stamps are collected in the city, too.</summary>
public sealed class SeasonPassSharedInstaller : Installer
{
    /// <summary>
    /// These outlast a single season. The feature model and the creation service must be here and
    /// not in the season's context, because they are what brings that context about. Models of a
    /// season or of its levels need arguments known only later, so their factories are bound
    /// instead.
    /// </summary>
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<SeasonPassEventBus>();
        binder.Bind<SeasonPassTrackingModel>();
        binder.Bind<SeasonPassSubContextCreationService>();
        binder.Bind<SeasonPassFeatureModel>();
        binder.Bind<CurrentSeasonPassDecisionModel>();
        binder.Bind<SeasonPassProgressModel.Factory>();
        binder.Bind<SeasonPassLevelModel.Factory>();
        binder.Bind<SeasonPassMetaModel.Factory>();
        binder.Bind<SeasonPassModel.Factory>();
        binder.Bind<SeasonPassAnalyticsBus>();
        binder.Bind<SeasonPassAnalyticsModel>();
        binder.Bind<SeasonPassShopPurchaseSourceContextProvider>();
    }
}

/// <summary>Context of a junkyard.</summary>
public sealed class SeasonPassLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<OpenSeasonPassHudButtonController>();
}

/// <summary>Gives the current season a context of its own, which ends with the season or with the level.</summary>
public sealed class SeasonPassSubContextCreationService(
    ISeasonPassFeatureModel feature, ISeasonPassFeaturePersistence persistence, ISubContextFactory contexts, ILevelIdProvider level, IDisposer disposer)
    : IInitializable
{
    /// <summary>
    /// The context of the running season, null while there is none. Only Begin and End write it.
    /// </summary>
    ISubContext? current;

    /// <summary>
    /// The old context ends before a new one begins, so two seasons never run side by side in one
    /// level. The persistence is read at the moment the season changes, so it must belong to the
    /// new season by then.
    /// </summary>
    public void Initialize()
    {
        feature.Current.Subscribe(season =>
        {
            End();
            season.CombineIfPresent(persistence.CurrentPersistence.Value, Begin);
        }).AddTo(disposer);
        // Covers the level ending while a season still runs. If none does, End finds null and does
        // nothing.
        disposer.OnDisposal(End);
    }

    /// <summary>
    /// Season and persistence are handed over as arguments, so that the models in the new context
    /// can ask for them.
    /// </summary>
    void Begin(ISeasonPassModel season, ISeasonPassPersistence saved) => current = level.Id.IsCityLevel()
        ? contexts.Create<SeasonPassCityCleanupContextInstaller>(season, saved)
        : contexts.Create<SeasonPassLevelContextInstaller>(season, saved);

    void End()
    {
        // The field is cleared before the disposal, so a call of End from within it finds null and
        // does not dispose the same context twice.
        var ended = current;
        current = null;
        ended?.Dispose();
    }
}

/// <summary>What there is only while there is a season. Its model and its persistence are bound already.</summary>
public abstract class AbstractSeasonPassContextInstaller : Installer
{
    /// <summary>
    /// Sealed, so that no subclass can drop the common part; it adds its own through InstallTasks,
    /// which runs last.
    /// </summary>
    public sealed override void InstallBindings(Binder binder)
    {
        binder.Bind<RemoteContentInstallationModel>();
        binder.Bind<SeasonPassTaskTrackingStateModel>();
        binder.Bind<TaskGuide>();
        binder.Bind<TaskRequirementTrackingFactory>();
        binder.Bind<SeasonPassTaskRequirementModel.Factory>();
        binder.Bind<SeasonPassTaskModel.Factory>();
        binder.Bind<SeasonPassTaskCollectionModel>();
        binder.Bind<SeasonPassTaskResetModel>();
        binder.Bind<SeasonPassCompletionFlow>();
        binder.Bind<SeasonPassEndingModel>();
        binder.Bind<SeasonPassNotificationModel>();
        // A function and not a finished theme, because the season's model has to be resolved from
        // the context first.
        binder.Make(resolver => SeasonTheme.Of(resolver.Resolve<ISeasonPassModel>()));
        binder.Bind<SeasonPassToasterView>();
        binder.Bind<SeasonPassToasterController>();
        binder.Install<SeasonPassCheatInstaller>();
        InstallTasks(binder);
    }

    protected abstract void InstallTasks(Binder binder);
}

public sealed class SeasonPassLevelContextInstaller : AbstractSeasonPassContextInstaller
{
    /// <summary>
    /// One factory for each kind of task model. The city keeps a list of its own, so a kind added
    /// only here is missing there.
    /// </summary>
    protected override void InstallTasks(Binder binder)
    {
        binder.Bind<SeasonPassPanelOpenController>();
        binder.BindPanel<SeasonPassOfferPopupController, SeasonPassOfferPopupView>(); // tickets are sold where there is a shop
        binder.Bind<WatchOrSkipAdsTaskRequirementModel.Factory>();
        binder.Bind<LoginTaskRequirementModel.Factory>();
        binder.Bind<CollectTaskRequirementModel.Factory>();
        binder.Bind<SpendTaskRequirementModel.Factory>();
        binder.Bind<UnlockTaskRequirementModel.Factory>();
        binder.Bind<UpgradeTaskRequirementModel.Factory>();
        binder.Bind<CompleteTaskRequirementModel.Factory>();
        binder.Bind<PerformTaskRequirementModel.Factory>();
    }
}

public sealed class SeasonPassCityCleanupContextInstaller : AbstractSeasonPassContextInstaller
{
    /// <summary>
    /// Ads, collect, spend and perform use the same models as in a junkyard, while upgrade and
    /// complete have their own for the city. Neither the controller that opens the panel nor the
    /// offer popup is bound here.
    /// </summary>
    protected override void InstallTasks(Binder binder)
    {
        binder.Bind<CityCleanupUpgradeTaskRequirementModel.Factory>();
        binder.Bind<CityCleanupCompleteTaskRequirementModel.Factory>();
        // Unlock and login share one model class in the city. It is bound twice, and the argument
        // tells each factory which of the two types it stands for.
        binder.Bind<HomeTaskRequirementModel.Factory>().With(TaskType.Unlock);
        binder.Bind<HomeTaskRequirementModel.Factory>().With(TaskType.Login);
        binder.Bind<WatchOrSkipAdsTaskRequirementModel.Factory>();
        binder.Bind<CollectTaskRequirementModel.Factory>();
        binder.Bind<SpendTaskRequirementModel.Factory>();
        binder.Bind<PerformTaskRequirementModel.Factory>();
    }
}

/// <summary>The screens of a season, when they are first wanted.</summary>
public sealed class SeasonPassScreensInstaller : Installer
{
    /// <summary>
    /// Apart from the season's context installers, so that these two panels can be bound later than
    /// the models they show.
    /// </summary>
    public override void InstallBindings(Binder binder)
    {
        binder.BindPanel<SeasonPassTaskPanelController, SeasonPassTaskPanelView>();
        binder.BindPanel<SeasonPassPanelController, SeasonPassPanelView>();
    }
}

public sealed class SeasonPassCheatInstaller(IBuildInfoProvider buildInfoProvider) : DebugInstaller(buildInfoProvider)
{
    /// <summary>
    /// Overrides Install and not InstallBindings, so the base class, which gets the build info,
    /// stands between the binder and this binding.
    /// </summary>
    protected override void Install(Binder binder) => binder.Bind<SeasonPassFeaturesCheatContainer.Tasks>();
}
