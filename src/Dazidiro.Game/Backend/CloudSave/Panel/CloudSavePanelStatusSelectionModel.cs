/*
 * Holds the one status that the panel is in, starting at None. The mediator and the cheats write
 * it; others observe it through the read-only Selected.
 */
namespace Dazidiro.Backend;

public interface ICloudSavePanelStatusSelectionModel
{
    IReadOnlyReactiveProperty<CloudSavePanelStatus> Selected { get; }
    void SetStatus(CloudSavePanelStatus status);
    void ResetStatus();
}

public sealed class CloudSavePanelStatusSelectionModel(IDisposer disposer) : ICloudSavePanelStatusSelectionModel
{
    readonly ReactiveProperty<CloudSavePanelStatus> selected = new ReactiveProperty<CloudSavePanelStatus>(CloudSavePanelStatus.None).AddTo(disposer);

    public IReadOnlyReactiveProperty<CloudSavePanelStatus> Selected => selected;

    /// <summary>
    /// Accepts any status after any other: the order of questions and answers is up to the callers.
    /// </summary>
    public void SetStatus(CloudSavePanelStatus status) => selected.Value = status;
    public void ResetStatus() => SetStatus(CloudSavePanelStatus.None);
}
