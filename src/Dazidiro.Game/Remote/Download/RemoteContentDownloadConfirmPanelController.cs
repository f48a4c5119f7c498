/*
 * Connects the confirmation panel with its model. The model sets the service before it opens the
 * panel; OnOpen then describes that service, and the buttons or the closing settle the player's
 * answer.
 */
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Remote;

public sealed class RemoteContentDownloadConfirmPanelController(
    IViewFactory<RemoteContentDownloadConfirmPanelView> viewFactory, IPanelControllerDependenciesProvider dependenciesProvider,
    IRemoteContentDownloadConfirmPanelModel panelModel)
    : PanelController<RemoteContentDownloadConfirmPanelView>(viewFactory, dependenciesProvider, OpenPanelType.OnTop, isViewFullScreen: false)
{
    protected override void InitializeView()
    {
        View.ConfirmButton.OnClickAsObservable().Subscribe(() =>
        {
            // Must come before Close: OnClose cancels, and the model keeps the first answer it
            // gets.
            panelModel.Download();
            Close();
        }).AddTo(Disposer);
        View.CancelButton.OnClickAsObservable().Subscribe(() => Close()).AddTo(Disposer);
    }

    protected override void OnOpen() => Describe(panelModel.ShownRemoteContentService!).Forget();

    /// <summary>However it was closed.</summary>
    protected override void OnClose() => panelModel.Cancel();

    async Task Describe(IRemoteContentService service)
    {
        // The size is awaited first, so the picture and texts appear together once it is known.
        var size = DownloadBar.SizeOf(await service.GetRemainingBytesToDownloadContentAsync());
        View.Show(service.Picture, LocalizationService.Localize(service.ContentNameLocalizationKey),
            LocalizationService.Localize("Panel.RemoteContent.Download.Decription", size));
    }
}
