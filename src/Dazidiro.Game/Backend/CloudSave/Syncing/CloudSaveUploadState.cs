namespace Dazidiro.Backend;

/// <summary>Whether this is a moment to begin an upload.</summary>
public interface ICloudSaveUploadState
{
    /// <summary>One is on its way. That of a game that was killed is none any more.</summary>
    bool HasStartedUpload { get; set; }

    /// <summary>The game may stop before the upload is through.</summary>
    bool IsApplicationUnstable { get; }
}

public sealed class CloudSaveUploadState : ICloudSaveUploadState
{
    public CloudSaveUploadState(IDispatcher dispatcher, IDisposer disposer)
    {
        dispatcher.OnAppPause().Subscribe(isPausing => ApplicationIsPausing = isPausing).AddTo(disposer);
        dispatcher.OnAppQuit().Subscribe(() => ApplicationIsQuitting = true).AddTo(disposer);
    }

    public bool HasStartedUpload { get; set; }
    public bool IsApplicationUnstable => ApplicationIsPausing || ApplicationIsQuitting;

    bool ApplicationIsPausing { get; set; }
    bool ApplicationIsQuitting { get; set; }
}
