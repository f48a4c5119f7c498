/*
 * Registers the cloud save with the container, split by how early each part is needed.
 * CloudSaveRootInstaller binds what compares, uploads, downloads and preloads savegames, and
 * PombrookIntegrationInstaller installs it along with the client. CloudSaveInstaller adds what
 * needs a running game: regular saving, the panel with its status controllers, and the analytics.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>Root context: a savegame may come from the cloud before there is a game.</summary>
public sealed class CloudSaveRootInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<PBClientStorage>();
        binder.Bind<CloudSaveMetadataMigrationService>();
        binder.Bind<CloudSaveMetadataFactory>();
        // CloudSaveConflictDetector takes the evaluators as a list of ICloudSaveConflictEvaluator
        // and asks each in turn. One that is not bound here finds no conflicts, and nothing
        // reports that it is missing.
        binder.Bind<CloudSaveVersionConflictEvaluator>();
        binder.Bind<SavegameIdConflictEvaluator>();
        binder.Bind<PlaytimeConflictEvaluator>();
        binder.Bind<CloudSaveConflictDetector>();
        binder.Bind<CloudSaveUploadState>();
        binder.Bind<CloudSaveUploader>();
        binder.Bind<CloudSaveService>();
        binder.Bind<LocalSavegameProvider>();
        binder.Bind<CloudSaveEventBus>();
        binder.Bind<CloudSaveSynchronizer>();
        binder.Bind<CloudSaveSavegamePreloader>();
    }
}

/// <summary>Game context.</summary>
public sealed class CloudSaveInstaller : Installer
{
    /// <summary>
    /// Two minutes. It reaches CloudSaveSaver together with the compression flag through With
    /// below, as plain values that the container could not find by type.
    /// </summary>
    const int CloudSaveIntervalSeconds = 120;
    const bool UseCompression = true;

    public override void InstallBindings(Binder binder)
    {
        binder.Bind<CloudSaveOfGame>().Eager();
        binder.Bind<AbTestProgressModel>().Eager();
        binder.Bind<CloudSaveSaver>().With(CloudSaveIntervalSeconds, UseCompression);
        binder.Bind<CloudSaveOverlayInputBlockerModel>();
        binder.Bind<CloudSavePanelStatusSelectionModel>();
        binder.Bind<CloudSaveErrorPanelMediatorModel>();
        binder.Bind<CloudSavePanelPanelMediatorModel>();
        binder.Bind<CloudSaveAnalyticsModel>();
        binder.Bind<CloudSaveStatusLocalizationProvider>();
        binder.Bind<CloudSaveItems>();
        binder.Bind<CloudSaveStatusDependenciesProvider>();
        // CloudSaveMasterPanelController gets these as a list of their base type and shows the
        // view of the first whose Status is the selected one. A new status needs a controller
        // bound here in the same way; without it the panel is given no view for that status.
        binder.Bind<CloudSaveCancelStatusController>().Only<AbstractCloudSaveStatusController>();
        binder.Bind<CloudSaveConflictStatusController>().Only<AbstractCloudSaveStatusController>();
        binder.Bind<CloudSaveDownloadStatusController>().Only<AbstractCloudSaveStatusController>();
        binder.Bind<CloudSaveGenericErrorStatusController>().Only<AbstractCloudSaveStatusController>();
        binder.Bind<CloudSaveNoInternetStatusController>().Only<AbstractCloudSaveStatusController>();
        binder.Bind<CloudSaveGameCenterStatusController>().Only<AbstractCloudSaveStatusController>();
        binder.Bind<CloudSaveGooglePlayStatusController>().Only<AbstractCloudSaveStatusController>();
        binder.Bind<CloudSaveSynchronizedStatusController>().Only<AbstractCloudSaveStatusController>();
        binder.Bind<CloudSaveUpdateStatusController>().Only<AbstractCloudSaveStatusController>();
        binder.Bind<CloudSaveUploadStatusController>().Only<AbstractCloudSaveStatusController>();
        binder.BindPanel<CloudSaveMasterPanelController, CloudSaveMasterPanelView>();
        binder.Bind<OpenCloudSavePanelModifier>();
        binder.Bind<OpenCloudSavePanelModel>();
    }
}
