/*
 * Builds a card with a single button, which goes back with the reason NoGameCenterConnection and
 * runs ResetStatusAndClose. Unlike the Google Play status it has no button that runs
 * ConnectDevicePlatform.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Backend;

/// <summary>The player has to sign in elsewhere.</summary>
public sealed class CloudSaveGameCenterStatusController(ICloudSaveStatusDependenciesProvider dependencies) : AbstractCloudSaveStatusController(dependencies)
{
    public override CloudSavePanelStatus Status => CloudSavePanelStatus.GameCenter;

    public override UiNode CreateView() => Card(
            Texts.Gamecenter, Texts.ConnectGameCenterDescription, GoBack(UiInteractionGoBackReason.NoGameCenterConnection, ResetStatusAndClose))
        .With(PictureKeys.Computer);
}
