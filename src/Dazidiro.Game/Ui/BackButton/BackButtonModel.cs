using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>What Escape does in a junkyard: it closes the topmost panel, or asks whether to leave.</summary>
public sealed class BackButtonModel(
    IBackButtonService backButtonService, IPanelManagementService panelManagementService, ILoadingScreenModel loadingScreenModel, IDisposer disposer)
    : IInitializable
{
    public void Initialize() => backButtonService.OnBackButtonPressed.Subscribe(GoBack).AddTo(disposer);

    void GoBack()
    {
        if (!loadingScreenModel.IsOffloading && !panelManagementService.TryCloseTopMostPanel()) panelManagementService.OpenPanel<CloseGameConfirmPanelView>();
    }
}
