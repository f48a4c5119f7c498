/*
 * Builds the card on which the player chooses between the local and the cloud's savegame, or puts
 * it off. A choice first plays the view's animation and then has the mediator select the Upload or
 * Download question, so nothing is transferred yet.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

public sealed class CloudSaveConflictStatusController(
    ICloudSaveStatusDependenciesProvider dependencies, ICloudSaveSynchronizer synchronizer, CloudSaveItems items)
    : AbstractCloudSaveStatusController(dependencies)
{
    public override CloudSavePanelStatus Status => CloudSavePanelStatus.Conflict;

    public override UiNode CreateView()
    {
        // Read once for each card: a later evaluation does not change one that is already shown.
        var (local, cloud) = (synchronizer.LocalMetaData, synchronizer.RemoteMetaData);
        // The view needs its buttons and their clicks need the view. The clicks capture this
        // variable, which is assigned before the card is returned and can be pressed.
        CloudSaveConflictStatusView view = null!;
        return view = new(
            Texts, items.Describe(local, cloud), items.Describe(cloud, local),
            AfterReading(Button(CloudSaveElementType.TakeLocalButton, "", ButtonStyle.Green, () => Choose(cloud: false)), Texts.UploadWithSeconds),
            AfterReading(Button(CloudSaveElementType.TakeRemoteButton, "", ButtonStyle.Green, () => Choose(cloud: true)), Texts.DownloadWithSeconds),
            AfterReading(Button(CloudSaveElementType.CancelButton, "", ButtonStyle.Gray, MediatorModel.CancelCloudSave), Texts.CancelWithSeconds));

        void Choose(bool cloud) => ShowAndAsk(view, cloud).Forget();
    }

    async Task ShowAndAsk(CloudSaveConflictStatusView view, bool cloud)
    {
        await view.Choose(cloud);
        // The status can change during the animation, for instance through a cheat; going on would
        // overwrite the newer one.
        if (SelectionModel.Selected.Value != CloudSavePanelStatus.Conflict) return;
        if (cloud) MediatorModel.TakeCloudSave();
        else MediatorModel.TakeLocalSave();
    }
}
