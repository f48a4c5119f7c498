/*
 * Builds a card with two ways on: going back gives the reason NoGooglePlayGamesConnection and runs
 * ResetStatusAndClose, while the green button runs ConnectDevicePlatform on the shared mediator
 * model. What follows the sign-in is left to that model.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>The player can sign in here.</summary>
public sealed class CloudSaveGooglePlayStatusController(ICloudSaveStatusDependenciesProvider dependencies) : AbstractCloudSaveStatusController(dependencies)
{
    public override CloudSavePanelStatus Status => CloudSavePanelStatus.GooglePlay;

    public override UiNode CreateView() => Card(
            Texts.Cloudsave, Texts.ConnectGoogleDescription,
            GoBack(UiInteractionGoBackReason.NoGooglePlayGamesConnection, ResetStatusAndClose),
            Button(CloudSaveElementType.ConnectButton, Texts.Connect, ButtonStyle.Green, MediatorModel.ConnectDevicePlatform))
        .With(PictureKeys.Cloud);
}
