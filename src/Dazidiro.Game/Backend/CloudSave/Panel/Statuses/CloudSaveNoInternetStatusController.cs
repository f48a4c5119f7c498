/*
 * Builds a card with a single button, which goes back with the reason NoInternetConnection and
 * runs ResetStatusAndClose. It does not try again by itself; the player has to return once
 * connected.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Backend;

public sealed class CloudSaveNoInternetStatusController(ICloudSaveStatusDependenciesProvider dependencies) : AbstractCloudSaveStatusController(dependencies)
{
    public override CloudSavePanelStatus Status => CloudSavePanelStatus.NoInternet;

    public override UiNode CreateView() => Card(
            Texts.NoInternetConnectionTitle, Texts.NoInternetConnectionDescription,
            GoBack(UiInteractionGoBackReason.NoInternetConnection, ResetStatusAndClose))
        .With(PictureKeys.CloudAway);
}
