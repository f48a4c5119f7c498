/*
 * Builds the card that tells the player both savegames agree, with one green button that runs
 * ResetStatusAndClose. The end of the description depends on the connection.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

public sealed class CloudSaveSynchronizedStatusController(ICloudSaveStatusDependenciesProvider dependencies, BackendConnection connection)
    : AbstractCloudSaveStatusController(dependencies)
{
    public override CloudSavePanelStatus Status => CloudSavePanelStatus.Synchronized;

    public override UiNode CreateView() => Card(
            Texts.Synchronized, $"{Texts.SynchronizedDescription} {WhereItIs}",
            Button(CloudSaveElementType.AwesomeButton, Texts.Awesome, ButtonStyle.Green, ResetStatusAndClose))
        .With(PictureKeys.Cloud, aside: 120)
        .With(PictureKeys.Computer, aside: -120);

    /// <summary>
    /// Without a connection setting the text speaks only of this computer; with one, of switching
    /// platform.
    /// </summary>
    string WhereItIs => connection.Setting is null ? Texts.OnThisComputer : Texts.IfYouWishToSwitchPlatformDescription;
}
