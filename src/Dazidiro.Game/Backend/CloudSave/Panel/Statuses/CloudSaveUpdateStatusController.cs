/*
 * Builds the card that asks for a newer version of the game. Its buttons depend on whether there
 * is a store to open.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

public sealed class CloudSaveUpdateStatusController(ICloudSaveStatusDependenciesProvider dependencies, IAppStoreHelper store)
    : AbstractCloudSaveStatusController(dependencies)
{
    public override CloudSavePanelStatus Status => CloudSavePanelStatus.Update;

    public override UiNode CreateView() => Card(Texts.Update, Texts.UpdateGameVersionDescription, Buttons()).With(PictureKeys.Cloud);

    /// <summary>
    /// Without a store, going back is the only button and is not wrapped in AfterReading. With one,
    /// both buttons are wrapped, each with its own text for the seconds.
    /// </summary>
    UiNode[] Buttons()
    {
        var goBack = GoBack(UiInteractionGoBackReason.GameNeedsUpdate, ResetStatusAndClose);
        if (!store.HasStore) return [goBack];
        var update = Button(CloudSaveElementType.UpdateButton, Texts.Update, ButtonStyle.Green, () => store.OpenPlatformStore());
        return [AfterReading(goBack, Texts.GoBackWithSeconds), AfterReading(update, Texts.UpdateWithSeconds)];
    }
}
