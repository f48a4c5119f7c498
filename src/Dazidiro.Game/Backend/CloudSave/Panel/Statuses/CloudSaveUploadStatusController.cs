/*
 * Builds the view that asks the player whether the savegame here shall go into the cloud. It
 * mirrors the download status: confirming runs ConfirmLocalSave, the yard comes from
 * LocalMetaData, and going back runs StartCloudSaveProgress too.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Backend;

public sealed class CloudSaveUploadStatusController(
    ICloudSaveStatusDependenciesProvider dependencies, ICloudSaveSynchronizer synchronizer, CloudSaveItems items)
    : AbstractCloudSaveStatusController(dependencies)
{
    public override CloudSavePanelStatus Status => CloudSavePanelStatus.Upload;

    public override UiNode CreateView() => Ask(
            Texts.UploadCloudSaveDescription, UiInteractionGoBackReason.CancelUploadSavegame, MediatorModel.StartCloudSaveProgress,
            UiInteractionConfirmReason.UploadSavegame, MediatorModel.ConfirmLocalSave)
        .With(PictureKeys.Drawer, aside: 250, scale: 0.62f)
        .With(PictureKeys.Yard(items.YardOf(synchronizer.LocalMetaData)), scale: 1.12f)
        .With(PictureKeys.Computer, aside: -240, scale: 0.66f);
}
