using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>Says how savegames here and in the cloud stand to each other, and asks what only the player can know.</summary>
public sealed class CloudSaveMasterPanelController(
    IViewFactory<CloudSaveMasterPanelView> viewFactory, IPanelControllerDependenciesProvider dependenciesProvider,
    ICloudSavePanelStatusSelectionModel selection, IReadOnlyList<AbstractCloudSaveStatusController> statuses)
    : PanelController<CloudSaveMasterPanelView>(viewFactory, dependenciesProvider, OpenPanelType.OnTop, isViewFullScreen: false)
{
    protected override void InitializeView() =>
        selection.Selected.Subscribe(selected => View.Show(statuses.FirstOrDefault(status => status.Status == selected)?.CreateView())).AddTo(Disposer);

    protected override void OnClose() => selection.ResetStatus();
}
