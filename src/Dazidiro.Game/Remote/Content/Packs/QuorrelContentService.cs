namespace Dazidiro.Remote;

public enum ContentType
{
    /// <summary>Its keys never change.</summary>
    Static = 0,

    /// <summary>It may have no keys yet, and others later.</summary>
    Dynamic = 1,
}

public enum ContentState
{
    /// <summary>Nobody knows yet what belongs to it.</summary>
    NotDefined = 0,

    NotDownloaded = 1,
    Downloading = 2,
    HasDownloadError = 3,
    Ready = 4,
}

/// <summary>A named set of keys that is fetched as a whole.</summary>
public interface IQuorrelContentService
{
    ContentState ContentState { get; }
    event Action<ContentState>? OnContentStateChanged;

    /// <summary>Of the download that runs.</summary>
    QuorrelDownloadProgress? ContentDownloadProgress { get; }

    /// <summary>Why the last download has failed, until there is another one.</summary>
    QuorrelsDownloadException? DownloadError { get; }

    /// <summary>Finds out what belongs to it and how much of it is here.</summary>
    Task SetupContentService();

    /// <returns>-1 as long as nobody knows what belongs to it.</returns>
    Task<long> GetRemainingBytesToDownloadContentAsync();

    /// <summary>Begins, or begins again after a failure. Whoever is interested follows the state.</summary>
    void DownloadContentAsync();
}

public abstract class QuorrelContentService(IQuorrelsService quorrelsService) : IQuorrelContentService, IDisposable
{
    IReadOnlyList<string> contentKeys = [];
    ContentType contentType;
    ContentState contentState;
    IDisposable? changes;

    public event Action<ContentState>? OnContentStateChanged;

    public ContentState ContentState
    {
        get => contentState;
        private set
        {
            if (contentState == value) return;
            contentState = value;
            OnContentStateChanged?.Invoke(value);
        }
    }

    public QuorrelDownloadProgress? ContentDownloadProgress { get; private set; }
    public QuorrelsDownloadException? DownloadError { get; private set; }

    protected IQuorrelsService QuorrelsService { get; } = quorrelsService;

    public virtual async Task SetupContentService()
    {
        if (!QuorrelsService.IsQuorrelsInitialized) await QuorrelsService.InitializeQuorrelsAsync();
        contentType = ProvideContentType();
        contentKeys = [.. await ProvideContentKeys()];
        await DetermineContentState();
        changes ??= QuorrelsService.OnQuorrelsChanged.Subscribe(_ => FollowChange().Forget());
        await InitializeAsync();
    }

    public virtual Task<long> GetRemainingBytesToDownloadContentAsync() =>
        contentKeys.Count > 0 ? QuorrelsService.GetRemainingBytesToDownloadAsync(contentKeys) : Task.FromResult(-1L);

    public virtual void DownloadContentAsync()
    {
        if (ContentState is ContentState.Ready or ContentState.Downloading) return;
        if (ContentState == ContentState.NotDefined)
            throw new QuorrelsDownloadException($"[{GetType().Name}] Trying a download without the content keys defined!");
        DownloadError = null;
        ContentDownloadProgress = QuorrelsService.DownloadMultipleWithProgressAsync(contentKeys);
        ContentDownloadProgress.OnSuccess += HandleContentDownloadSuccess;
        ContentDownloadProgress.OnError += HandleContentDownloadFailure;
        ContentState = ContentState.Downloading;
    }

    public virtual void Dispose()
    {
        changes?.Dispose();
        EndProgress();
        ReleaseContent();
        GC.SuppressFinalize(this);
    }

    protected abstract ContentType ProvideContentType();
    protected abstract Task<IEnumerable<string>> ProvideContentKeys();

    /// <summary>For what a pack has to do when its state is known.</summary>
    protected virtual Task InitializeAsync() => Task.CompletedTask;

    /// <summary>For packs whose keys change.</summary>
    protected async Task ResetAndReProvideContentKeys()
    {
        if (contentType == ContentType.Static && contentKeys.Count > 0)
            throw new QuorrelsTaskException("[QuorrelContentService] Trying to reset content keys for a static content service. This is not allowed! "
                + $"Implementation :{GetType().Name}");
        string[] keys = [.. await ProvideContentKeys()];
        if (keys.Length == 0)
            throw new QuorrelsTaskException("[QuorrelContentService] Trying to reset content keys with no content keys provided. The content service "
                + $"{GetType().Name} must return valid content keys. in ProvideContentKeys");
        ReleaseContent();
        contentKeys = keys;
        await DetermineContentState();
    }

    /// <summary>Whatever was loaded of it.</summary>
    protected void ReleaseContent() => QuorrelsService.ReleaseQuorrels(contentKeys);

    async Task DetermineContentState()
    {
        if (contentKeys.Count > 0)
        {
            ContentState = await QuorrelsService.AreQuorrelsDownloadedAsync(contentKeys) ? ContentState.Ready : ContentState.NotDownloaded;
            return;
        }
        ContentState = ContentState.NotDefined;
        if (contentType == ContentType.Static)
            throw new QuorrelsTaskException("[QuorrelContentService] content keys are not defined for the static type content service: "
                + $"{GetType().Name}! Please either mark your content service as dynamic (with ProvideContentType) "
                + "or add your content with ProvideContentKeys!");
    }

    /// <summary>What runs goes on; it ends with what was offered when it began.</summary>
    async Task FollowChange()
    {
        if (ContentState is not (ContentState.NotDefined or ContentState.Downloading)) await DetermineContentState();
    }

    void HandleContentDownloadSuccess()
    {
        EndProgress();
        ContentState = ContentState.Ready;
    }

    void HandleContentDownloadFailure(QuorrelsDownloadException exception)
    {
        EndProgress();
        DownloadError = exception;
        ContentState = ContentState.HasDownloadError;
        QuorrelsService.LogQuorrelsError($"[{GetType().Name}] Error downloading content. Internal exception: {exception.Message}");
    }

    void EndProgress()
    {
        ContentDownloadProgress?.Dispose();
        ContentDownloadProgress = null;
    }
}
