namespace Dazidiro.Remote;

public interface IRemoteContentProvider
{
    /// <summary>Fetches a pack if it is not here yet, and shows the player how it gets on.</summary>
    /// <param name="requestConfirmation">Whether he is asked before.</param>
    /// <returns>Ready if the content can be used; anything else if he has given up, or has let it go on by itself.</returns>
    Task<ContentState> PrepareRemoteContent<T>(bool requestConfirmation) where T : IRemoteContentService;
}

public sealed class RemoteContentProvider(
    IRemoteContentDownloadConfirmPanelModel confirmPanelModel, IRemoteContentDownloadProcessPanelModel processPanelModel,
    IReadOnlyList<IRemoteContentService> contentServices, ILogger logger, UnattendedSession? unattended = null) : IRemoteContentProvider
{
    public async Task<ContentState> PrepareRemoteContent<T>(bool requestConfirmation) where T : IRemoteContentService
    {
        if (contentServices.OfType<T>().FirstOrDefault() is not { } service)
        {
            logger.Error("[RemoteContent] No binding found for remote content service {0}", typeof(T).Name);
            return ContentState.NotDefined;
        }
        switch (service.ContentState)
        {
            case ContentState.NotDefined:
                logger.Error("Remote content service {0} hasn't been initialized.", service);
                return ContentState.NotDefined;
            case ContentState.Ready: return ContentState.Ready;
        }
        if (!requestConfirmation || unattended is not null) service.DownloadContentAsync();
        else if (await confirmPanelModel.Show(service) == RemoteContentDownloadDecision.Cancel) return ContentState.NotDownloaded;
        var hasWaited = await processPanelModel.Show(service);
        // The pack may be here before its truck: whoever gives up then stays, too.
        return hasWaited || service.ContentState != ContentState.Ready ? service.ContentState : ContentState.NotDownloaded;
    }
}
