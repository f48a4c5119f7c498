using Dazidiro.Ui;

namespace Dazidiro.Remote;

/// <summary>Shows the player how a pack gets on, until it is here or he has seen enough.</summary>
public interface IRemoteContentDownloadProcessPanelModel
{
    IRemoteContentService? RemoteContentService { get; }

    /// <returns>Whether it is here.</returns>
    Task<bool> Show(IRemoteContentService remoteContentService);

    void Retry();

    /// <summary>The player waits no longer. What is on its way may still arrive.</summary>
    void Cancel();

    void Complete();
}

public sealed class RemoteContentDownloadProcessPanelModel(IOpenPanelService panels) : IRemoteContentDownloadProcessPanelModel
{
    TaskCompletionSource<bool> end = new();

    public IRemoteContentService? RemoteContentService { get; private set; }

    public Task<bool> Show(IRemoteContentService remoteContentService)
    {
        Cancel(); // whoever has waited before
        end = new();
        RemoteContentService = remoteContentService;
        panels.OpenPanel<RemoteContentDownloadProcessPanelView>();
        return end.Task;
    }

    public void Retry() => RemoteContentService?.DownloadContentAsync();
    public void Cancel() => end.TrySetResult(false);
    public void Complete() => end.TrySetResult(true);
}
