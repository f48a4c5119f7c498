/*
 * Builds the view that asks the player whether the savegame of the cloud shall be taken.
 * Confirming runs ConfirmCloudSave; going back runs StartCloudSaveProgress, not
 * ResetStatusAndClose. The yard shown comes from the RemoteMetaData the synchronizer holds when
 * the view is created.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Backend;

public sealed class CloudSaveDownloadStatusController(
    ICloudSaveStatusDependenciesProvider dependencies, ICloudSaveSynchronizer synchronizer, CloudSaveItems items)
    : AbstractCloudSaveStatusController(dependencies)
{
    public override CloudSavePanelStatus Status => CloudSavePanelStatus.Download;

    public override UiNode CreateView() => Ask(
            Texts.DownloadCloudsaveDescription, UiInteractionGoBackReason.CancelDownloadSavegame, MediatorModel.StartCloudSaveProgress,
            UiInteractionConfirmReason.DownloadSavegame, MediatorModel.ConfirmCloudSave)
        .With(PictureKeys.Drawer, aside: 250, scale: 0.62f)
        .With(PictureKeys.Yard(items.YardOf(synchronizer.RemoteMetaData)), scale: 1.12f)
        .With(PictureKeys.Cloud, aside: -240, scale: 0.66f);
}
