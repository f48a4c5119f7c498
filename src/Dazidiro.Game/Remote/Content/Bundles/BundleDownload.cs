namespace Dazidiro.Remote;

/// <summary>Packs on their way. All that it tells changes on the main thread only.</summary>
public sealed class BundleDownload(long totalBytes)
{
    public long TotalBytes => totalBytes;
    public long DownloadedBytes { get; internal set; }
    public float Percent => totalBytes == 0 ? 1 : (float)DownloadedBytes / totalBytes;

    /// <summary>Ends when everything is in its place that could be had, with the first failure if there was any.</summary>
    public Task Task { get; internal set; } = Task.CompletedTask;
}
