/*
 * Asks whether to leave without choosing. Going back compares the savegames anew instead of just
 * selecting Conflict, so the next card fits what is found then; confirming closes the panel.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Backend;

public sealed class CloudSaveCancelStatusController(ICloudSaveStatusDependenciesProvider dependencies) : AbstractCloudSaveStatusController(dependencies)
{
    public override CloudSavePanelStatus Status => CloudSavePanelStatus.Cancel;

    /// <summary>
    /// Only Confirm waits for the reading time; going back works at once.
    /// </summary>
    public override UiNode CreateView() => Ask(
            Texts.CancelCloudSaveDescription, UiInteractionGoBackReason.CancelQuitCloudSave, MediatorModel.StartCloudSaveProgress,
            UiInteractionConfirmReason.BackToSettings, ResetStatusAndClose)
        .With(PictureKeys.Cloud, aside: 130)
        .With(PictureKeys.Computer, aside: -130);
}
