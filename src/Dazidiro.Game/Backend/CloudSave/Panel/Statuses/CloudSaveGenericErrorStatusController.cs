/*
 * Builds the card for an error that has no status of its own, with one grey button that runs
 * ResetStatusAndClose. The error's number is read from the model when the view is created, so it
 * has to be set by then.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

public sealed class CloudSaveGenericErrorStatusController(ICloudSaveStatusDependenciesProvider dependencies, ICloudSaveErrorPanelMediatorModel errors)
    : AbstractCloudSaveStatusController(dependencies)
{
    public override CloudSavePanelStatus Status => CloudSavePanelStatus.GenericError;

    public override UiNode CreateView() => Card(
            Texts.SomethingWentWrong, $"{Texts.GenericErrorDescription} {Texts.ErrorCode((int)errors.ErrorCode)}",
            Confirm(ButtonStyle.Gray, UiInteractionConfirmReason.GenericError, ResetStatusAndClose))
        .With(PictureKeys.CloudAway);
}
