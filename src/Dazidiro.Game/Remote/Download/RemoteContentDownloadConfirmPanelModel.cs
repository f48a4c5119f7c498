using Dazidiro.Ui;

namespace Dazidiro.Remote;

public enum RemoteContentDownloadDecision
{
    /// <summary>There was nothing to ask.</summary>
    None = 0,

    Cancel = 1,
    Confirm = 2,
}

/// <summary>Asks the player whether a pack shall be fetched.</summary>
public interface IRemoteContentDownloadConfirmPanelModel
{
    IRemoteContentService? ShownRemoteContentService { get; }

    /// <summary>Begins the download if the player wants it.</summary>
    Task<RemoteContentDownloadDecision> Show(IRemoteContentService remoteContentService);

    void Download();

    /// <summary>Nothing happens when he has decided already.</summary>
    void Cancel();
}

public sealed class RemoteContentDownloadConfirmPanelModel(IOpenPanelService panels) : IRemoteContentDownloadConfirmPanelModel
{
    TaskCompletionSource<RemoteContentDownloadDecision> decision = new();

    public IRemoteContentService? ShownRemoteContentService { get; private set; }

    public async Task<RemoteContentDownloadDecision> Show(IRemoteContentService remoteContentService)
    {
        if (remoteContentService.ContentState == ContentState.Downloading) return RemoteContentDownloadDecision.None;
        Cancel(); // whoever has asked before
        decision = new();
        ShownRemoteContentService = remoteContentService;
        panels.OpenPanel<RemoteContentDownloadConfirmPanelView>();
        var decided = await decision.Task;
        if (decided == RemoteContentDownloadDecision.Confirm) remoteContentService.DownloadContentAsync();
        return decided;
    }

    public void Download() => decision.TrySetResult(RemoteContentDownloadDecision.Confirm);
    public void Cancel() => decision.TrySetResult(RemoteContentDownloadDecision.Cancel);
}
