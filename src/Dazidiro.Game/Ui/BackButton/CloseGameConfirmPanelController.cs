using Dazidiro.Engine.Time;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

public sealed class CloseGameConfirmPanelController(IViewFactory<CloseGameConfirmPanelView> viewFactory,
    IPanelControllerDependenciesProvider dependenciesProvider, FrameLoop loop)
    : PanelController<CloseGameConfirmPanelView>(viewFactory, dependenciesProvider, OpenPanelType.CloseAll, isViewFullScreen: false)
{
    protected override void InitializeView() => View.QuitButton.OnClickAsObservable().Subscribe(loop.Quit).AddTo(Disposer);
}
