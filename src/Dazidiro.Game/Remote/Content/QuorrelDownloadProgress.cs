using System.Reactive.Linq;

namespace Dazidiro.Remote;

/// <summary>Follows one download, frame by frame, until it has ended or nobody wants to know any more.</summary>
public sealed class QuorrelDownloadProgress : IDisposable
{
    readonly BundleDownload download;
    readonly IDisposable progressUpdateRoutine;

    public QuorrelDownloadProgress(BundleDownload download)
    {
        this.download = download;
        UpdateValues();
        progressUpdateRoutine = MainThread.EveryUpdate.TakeWhile(_ => !IsCompleted).Subscribe(_ => UpdateValues());
        Follow().Forget();
    }

    public event Action? OnSuccess;
    public event Action<QuorrelsDownloadException>? OnError;

    /// <summary>Gets the part that has arrived, from 0 to 1.</summary>
    public event Action<float>? OnProgressUpdate;

    public long TotalBytes => download.TotalBytes;
    public long DownloadedBytes { get; private set; }
    public long TotalKiloBytes => TotalBytes / 1024;
    public long DownloadedKiloBytes => DownloadedBytes / 1024;
    public float Percent { get; private set; }
    public bool IsCompleted => Task.IsCompleted;
    public bool IsSuccessfullyCompleted => Task.IsCompletedSuccessfully;

    /// <summary>Fails with a <see cref="QuorrelsDownloadException"/>.</summary>
    public Task Task => download.Task;

    public void Dispose()
    {
        (OnSuccess, OnError, OnProgressUpdate) = (null, null, null);
        progressUpdateRoutine.Dispose();
    }

    void UpdateValues()
    {
        if (DownloadedBytes == download.DownloadedBytes && Percent == download.Percent) return;
        (DownloadedBytes, Percent) = (download.DownloadedBytes, download.Percent);
        OnProgressUpdate?.Invoke(Percent);
    }

    /// <summary>Whoever has asked for the download hears of its end in a later turn, when he listens.</summary>
    async Task Follow()
    {
        await Task.Yield();
        await Task.WhenAny(Task);
        UpdateValues();
        if (IsSuccessfullyCompleted) OnSuccess?.Invoke();
        else OnError?.Invoke((QuorrelsDownloadException)Task.Exception!.InnerException!);
    }
}
