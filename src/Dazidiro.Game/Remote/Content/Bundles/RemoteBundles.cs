using System.Reactive;
using System.Reactive.Subjects;
using System.Text;
using Dazidiro.Backend;

namespace Dazidiro.Remote;

/// <summary>Knows which packs there are, which of them are here, and fetches the others.</summary>
public sealed class RemoteBundles(BundleStore store, BackendConnection connection, IPBOptions options, ILogger logger, IDisposer disposer)
{
    const string CatalogueAddress = "http/packs.json";
    const int LongestCatalogue = 1_000_000, PartSize = 64 * 1024;

    readonly HttpClient http = new HttpClient(connection.Handler, disposeHandler: false) { Timeout = Timeout.InfiniteTimeSpan }.AddTo(disposer);
    readonly Subject<Unit> onChanged = new();
    BundleCatalogue catalogue = new([]);

    /// <summary>Says where an address of the catalogue really lies.</summary>
    public Func<string, string> TransformAddress { get; set; } = Return.ItSelf;

    /// <summary>Other packs are offered than before, or one has arrived.</summary>
    public IObservable<Unit> OnChanged => onChanged;

    /// <summary>Begins with what was known last, so that nobody waits for the network; whatever is new comes later.</summary>
    public void Initialize()
    {
        if (store.ReadCatalogue() is { } known)
        {
            catalogue = known;
            Clean(); // without a list all packs would pass for old
        }
        Refresh().Forget();
        MainThread.UnscaledScheduler.SchedulePeriodic(0, TimeSpan.FromSeconds(options.DataSyncIntervalSeconds), tick =>
        {
            Refresh().Forget();
            return tick;
        }).AddTo(disposer);
    }

    public IEnumerable<string> Keys => catalogue.Packs.Select(pack => pack.Key);
    public IEnumerable<string> KeysOf(string label) => catalogue.Packs.Where(pack => pack.Label == label).Select(pack => pack.Key);

    /// <summary>Those that are here in an older version, which serves until the new one has come.</summary>
    public IReadOnlyList<string> OutdatedKeys => [.. Missing(Keys).Select(pack => pack.Key).Where(key => FindFolder(key) is not null)];

    /// <summary>What ships with the game, or is here in whatever version, weighs nothing.</summary>
    public long RemainingBytes(IEnumerable<string> keys) => Missing(keys).Where(pack => FindFolder(pack.Key) is null).Sum(pack => pack.Size);

    /// <summary>Where the files of a pack lie, if it is here.</summary>
    public string? FindFolder(string key) => store.FindFolder(key, catalogue.Packs.FirstOrDefault(pack => pack.Key == key));

    public BundleDownload Download(IEnumerable<string> keys)
    {
        var packs = Missing(keys).ToList();
        var download = new BundleDownload(packs.Sum(pack => pack.Size));
        download.Task = Fetch(packs, download);
        return download;
    }

    public bool Remove(IEnumerable<string> keys) => store.Remove(keys);

    /// <summary>Whatever goes wrong with old packs, nobody waits for it.</summary>
    public bool Clean()
    {
        try
        {
            return store.Clean(catalogue);
        }
        catch (Exception e)
        {
            logger.Error("Old packs could not be removed", e);
            return false;
        }
    }

    /// <summary>Asks what is offered now.</summary>
    public async Task Refresh()
    {
        try
        {
            var news = BundleStore.Parse(Encoding.UTF8.GetString(await Get(CatalogueAddress, LongestCatalogue, _ => { })));
            if (news.Packs.SequenceEqual(catalogue.Packs)) return;
            catalogue = news;
            store.Write(news);
            onChanged.OnNext(Unit.Default);
        }
        catch (Exception e) when (JsonConvertProxy.IsBadText(e)
            || e is HttpRequestException or TimeoutException or IOException or InvalidDataException or UnauthorizedAccessException)
        {
            logger.Warning($"The list of packs has not come, so the last one stays: {e.Message}");
        }
    }

    IEnumerable<BundleLocation> Missing(IEnumerable<string> keys) =>
        keys.Distinct().SelectMany(key => catalogue.Packs.Where(pack => pack.Key == key)).Where(pack => !store.IsQuorrelCached(pack));

    /// <summary>One that cannot be had keeps none of the others away, unless nobody answers at all.</summary>
    async Task Fetch(List<BundleLocation> packs, BundleDownload download)
    {
        Exception? failure = null;
        foreach (var pack in packs)
        {
            try
            {
                var before = download.DownloadedBytes;
                var file = await Get(pack.Address, pack.Size, count => download.DownloadedBytes = before + count);
                await Task.Run(() => store.Unpack(pack, file));
                onChanged.OnNext(Unit.Default);
            }
            catch (Exception e) when (e is TimeoutException or HttpRequestException { StatusCode: null })
            {
                throw new QuorrelsNoConnectionException(string.Join(", ", packs.Select(pack => pack.Key)), e);
            }
            catch (Exception e)
            {
                failure ??= e;
            }
        }
        if (failure is not null) throw new QuorrelsDownloadException(failure.Message, failure);
    }

    /// <exception cref="TimeoutException">Nothing has come for a while.</exception>
    async Task<byte[]> Get(string address, long atMost, Action<long> progress)
    {
        using var abort = new CancellationTokenSource();
        try
        {
            var asking = http.GetAsync(TransformAddress(address), HttpCompletionOption.ResponseHeadersRead, abort.Token);
            await asking.TimeoutAfter(options.TimeoutSeconds);
            using var answer = (await asking).EnsureSuccessStatusCode();
            var file = new MemoryStream();
            var part = new byte[PartSize];
            await using var body = await answer.Content.ReadAsStreamAsync(abort.Token);
            while (true)
            {
                var reading = body.ReadAsync(part, abort.Token).AsTask();
                await reading.TimeoutAfter(options.TimeoutSeconds);
                var count = await reading;
                if (count == 0) return file.ToArray();
                file.Write(part, 0, count);
                if (file.Length > atMost) throw new InvalidDataException("More has come than was promised");
                progress(file.Length);
            }
        }
        finally
        {
            abort.Cancel();
        }
    }
}
