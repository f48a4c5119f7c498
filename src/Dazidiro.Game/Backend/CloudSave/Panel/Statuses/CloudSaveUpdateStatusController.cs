using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

public sealed class CloudSaveUpdateStatusController(ICloudSaveStatusDependenciesProvider dependencies, IAddressOpener addresses)
    : AbstractCloudSaveStatusController(dependencies)
{
    public override CloudSavePanelStatus Status => CloudSavePanelStatus.Update;

    public override UiNode CreateView() => Card(Texts.Update, Texts.UpdateGameVersionDescription, Buttons()).With(PictureKeys.Cloud);

    UiNode[] Buttons()
    {
        var goBack = GoBack(UiInteractionGoBackReason.GameNeedsUpdate, ResetStatusAndClose);
        if (!WebLinks.IsPage(WebLinks.Store)) return [goBack];
        var update = Button(CloudSaveElementType.UpdateButton, Texts.Update, ButtonStyle.Green, () => addresses.Open(WebLinks.Store));
        return [AfterReading(goBack, Texts.GoBackWithSeconds), AfterReading(update, Texts.UpdateWithSeconds)];
    }
}
