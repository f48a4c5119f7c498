using System.Reactive.Disposables;

namespace Dazidiro.Backend;

/// <summary>Keeps the items of one kind as the service has them.</summary>
public interface IRemoteDataSynchronizer
{
    IRemoteDataFilter Filter { get; }
    DateTime LastSyncedAtUtc { get; }

    /// <summary>Whether the service was ever heard, so that the game can do with what it said then.</summary>
    bool IsKnown => LastSyncedAtUtc != DateTime.MinValue || ItemsUnfiltered.Count > 0;

    /// <summary>In their order; of two that say the same thing the first one counts.</summary>
    IReadOnlyList<RemoteDataItem> Items { get; }

    /// <summary>Also those for other versions of the game.</summary>
    IReadOnlyList<RemoteDataItem> ItemsUnfiltered { get; }

    IObservable<PBDataCacheChangedEvent> OnDataChanged { get; }

    Task<IPBFeatureDto> TrySyncNow();

    /// <summary>Now and again and again.</summary>
    /// <param name="refreshIntervalSeconds">Below 1 it is the usual one.</param>
    void StartSync(int refreshIntervalSeconds);

    void StopSync();
    void ClearCache();

    /// <summary>Everything is asked for anew the next time.</summary>
    void InvalidateCache();
}

public abstract class RemoteDataSynchronizer : AbstractPBFeature, IRemoteDataSynchronizer
{
    readonly IPBDataSyncOptions options;
    readonly IAccount account;
    readonly PBLog log;
    readonly Func<string, DateTime, Task<KestrowDto>> fetch;
    readonly PBDataCache cache;
    readonly SerialDisposable refreshTimer = new();
    Task<IPBFeatureDto>? running;
    bool isFailureLogged;

    /// <param name="name">Of its file.</param>
    protected RemoteDataSynchronizer(
        string name, Func<string, DateTime, Task<KestrowDto>> fetch, IPBEnv env, IPBOptions options, IAccount account, VersionFilterAspect version,
        PBLog log) : base(env)
    {
        this.fetch = fetch;
        this.options = options;
        this.account = account;
        this.log = log;
        Filter = new RemoteDataFilter(version);
        cache = new(Path.Combine(options.DataCacheDir, name + ".cache"), options.DataCacheInMemoryOnly, options.Routes[PBService.Kestrow].Url, Filter, log);
        account.OnIdChanged.Subscribe(InvalidateCache);
    }

    public IRemoteDataFilter Filter { get; }
    public DateTime LastSyncedAtUtc => cache.LastSyncedAtUtc;
    public IReadOnlyList<RemoteDataItem> Items => cache.ItemsFiltered;
    public IReadOnlyList<RemoteDataItem> ItemsUnfiltered => cache.Items;
    public IObservable<PBDataCacheChangedEvent> OnDataChanged => cache.OnDataChanged;

    /// <summary>One at a time: whoever asks meanwhile gets the same answer.</summary>
    public Task<IPBFeatureDto> TrySyncNow() => running is { IsCompleted: false } ? running : running = Sync();

    public void StartSync(int refreshIntervalSeconds)
    {
        var interval = TimeSpan.FromSeconds(refreshIntervalSeconds < 1 ? options.DataSyncIntervalSeconds : refreshIntervalSeconds);
        refreshTimer.Disposable = MainThread.UnscaledScheduler.SchedulePeriodic(0, interval, tick =>
        {
            Refresh().Forget();
            return tick;
        });
        Refresh().Forget();
    }

    public void StopSync() => refreshTimer.Disposable = null;
    public void ClearCache() => cache.Clear();
    public void InvalidateCache() => cache.Invalidate();

    async Task Refresh()
    {
        try
        {
            await TrySyncNow();
        }
        catch (PBException)
        {
            // Without a network or an account it waits for the next time.
        }
    }

    async Task<IPBFeatureDto> Sync()
    {
        while (true)
        {
            AssertConnection();
            if (!account.IsAuthenticated) throw new PBNotAuthenticatedException();
            var (accountId, since) = (account.Id, LastSyncedAtUtc);
            var answer = await fetch(accountId, since);
            if (account.Id != accountId || LastSyncedAtUtc != since) continue; // it was for another player, or everything is wanted by now
            if (answer.IsSuccess) cache.Update(answer.Response!, answer.WebResponse.Date ?? DateTime.MinValue);
            else if (!isFailureLogged) log.Error($"Failed to sync remote data: {answer.Error?.Message}");
            isFailureLogged = !answer.IsSuccess;
            return new PBFeatureDto(answer.IsSuccess, answer.Error);
        }
    }
}
