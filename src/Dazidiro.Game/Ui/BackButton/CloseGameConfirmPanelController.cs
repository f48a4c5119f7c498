/*
 * Sends a click on Quit to closeGame for as long as Disposer lasts; staying needs nothing here,
 * since the view lists its own CloseButtons.
 */
using Dazidiro.Frame;

namespace Dazidiro.Ui;

public sealed class CloseGameConfirmPanelController(IViewFactory<CloseGameConfirmPanelView> viewFactory,
    IPanelControllerDependenciesProvider dependenciesProvider, ICloseGameService closeGame)
    : PanelController<CloseGameConfirmPanelView>(viewFactory, dependenciesProvider, OpenPanelType.CloseAll, isViewFullScreen: false)
{
    protected override void InitializeView() => View.QuitButton.OnClickAsObservable().Subscribe(closeGame.CloseGame).AddTo(Disposer);
}
