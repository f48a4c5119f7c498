using Newtonsoft.Json;

namespace Dazidiro.Backend;

/// <summary>What came or went with a synchronisation, of what this version of the game may see.</summary>
public sealed record PBDataCacheChangedEvent(DateTime LastSyncedAtUtc, IReadOnlyList<RemoteDataItem> Added, IReadOnlyList<RemoteDataItem> Deleted,
    IReadOnlyList<RemoteDataItem> Updated);

/// <param name="LastSyncedAtUtc">The earliest date as long as the next synchronisation must bring everything.</param>
/// <param name="Source">The service that they come from; what another one has said means nothing to it.</param>
public sealed record RemoteData(DateTime LastSyncedAtUtc, [property: JsonRequired] List<RemoteDataItem> Items, string? Source);

/// <summary>The items of one kind as they were last heard of, also in a file for a start without the service.</summary>
public sealed class PBDataCache
{
    static readonly TimeSpan Slack = TimeSpan.FromMinutes(1); // between the clocks of one service

    readonly string filePath, source;
    readonly bool inMemoryOnly;
    readonly IRemoteDataFilter filter;
    readonly PBLog log;
    readonly SturdyStream<PBDataCacheChangedEvent> onDataChanged = new();
    RemoteData data;

    /// <param name="inMemoryOnly">The file is neither read nor written.</param>
    public PBDataCache(string filePath, bool inMemoryOnly, string source, IRemoteDataFilter filter, PBLog log)
    {
        this.filePath = filePath;
        this.inMemoryOnly = inMemoryOnly;
        this.source = source;
        this.filter = filter;
        this.log = log;
        data = Read();
        ItemsFiltered = data.Items.FindAll(filter.IsIncluded);
    }

    public DateTime LastSyncedAtUtc => data.LastSyncedAtUtc;
    public IReadOnlyList<RemoteDataItem> Items => data.Items;
    public IReadOnlyList<RemoteDataItem> ItemsFiltered { get; private set; }
    public IObservable<PBDataCacheChangedEvent> OnDataChanged => onDataChanged;

    /// <param name="response">What has changed since the last time.</param>
    /// <param name="answeredAt">By the service's own clock. Changes may never come again after a time that lies beyond.</param>
    public void Update(KestrowResponse response, DateTime answeredAt)
    {
        var isFullSet = LastSyncedAtUtc == DateTime.MinValue;
        var (news, isWhole) = ReadItems(response);
        var old = data.Items.ToDictionary(item => item.Id);
        var visible = ItemsFiltered.Select(item => item.Id).ToHashSet();
        List<RemoteDataItem> added = [], deleted = [], updated = [];
        foreach (var item in news)
        {
            var wasVisible = visible.Contains(item.Id);
            if (!item.IsDeleted && filter.IsIncluded(item)) (wasVisible ? updated : added).Add(item);
            else if (wasVisible) deleted.Add(old[item.Id]);
        }
        var known = news.ToDictionary(item => item.Id);
        var items = isFullSet && isWhole
            ? news // also in its order, as the first of two that say the same thing counts
            : [.. data.Items.Select(item => known.GetValueOrDefault(item.Id, item)), .. news.Where(item => !old.ContainsKey(item.Id))];
        if (isFullSet && isWhole) deleted.AddRange(ItemsFiltered.Where(item => !known.ContainsKey(item.Id)));

        // What could not be read is asked for again.
        var isCertain = isWhole && response.newLastSyncTime <= answeredAt + Slack;
        data = new(isCertain ? response.newLastSyncTime : LastSyncedAtUtc, items.FindAll(item => !item.IsDeleted), source);
        ItemsFiltered = data.Items.FindAll(filter.IsIncluded);
        var hasChanged = added.Count + deleted.Count + updated.Count > 0;
        if (hasChanged || isFullSet) Write();
        if (!hasChanged) return;
        onDataChanged.Emit(new(response.newLastSyncTime, added, deleted, updated));
    }

    public void Clear()
    {
        data = Nothing;
        ItemsFiltered = [];
        Write();
        onDataChanged.Emit(new(DateTime.MinValue, [], [], []));
    }

    /// <summary>The items stay until the next synchronisation, which brings all of them anew.</summary>
    public void Invalidate()
    {
        data = data with { LastSyncedAtUtc = DateTime.MinValue };
        Write();
    }

    RemoteData Nothing => new(DateTime.MinValue, [], source);

    (List<RemoteDataItem> Items, bool IsWhole) ReadItems(KestrowResponse response)
    {
        var items = new List<RemoteDataItem>();
        var ids = new HashSet<string>();
        var isWhole = true;
        foreach (var token in response.items ?? [])
        {
            try
            {
                var item = token.ToObject<RemoteDataItem>(JsonConvertProxy.Serializer) ?? throw new JsonSerializationException("It is null");
                if (ids.Add(item.Id)) items.Add(item);
                else log.Error($"Received non-unique data IDs in cache {Path.GetFileName(filePath)}: {item.Id}");
            }
            catch (Exception e) when (JsonConvertProxy.IsBadText(e))
            {
                isWhole = false;
                log.Error($"Received an item that cannot be read in cache {Path.GetFileName(filePath)}: {e.Message}");
            }
        }
        return (items, isWhole);
    }

    RemoteData Read()
    {
        try
        {
            if (inMemoryOnly || !File.Exists(filePath)) return Nothing;
            var stored = JsonConvertProxy.Deserialize<RemoteData>(File.ReadAllText(filePath));
            if (stored.Source == source) return stored with { Items = [.. stored.Items.DistinctBy(item => item.Id)] };
        }
        catch (Exception e) when (JsonConvertProxy.IsBadText(e) || e is IOException or UnauthorizedAccessException)
        {
            log.Error($"The cache {filePath} could not be read and begins anew", e);
        }
        return Nothing;
    }

    // Nothing is lost with it that the service would not bring again, so it need not reach the disk at once.
    void Write()
    {
        if (inMemoryOnly) return;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(filePath)!);
            File.WriteAllText(filePath + ".new", JsonConvertProxy.Serialize(data, Formatting.None));
            File.Move(filePath + ".new", filePath, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            log.Error($"The cache {filePath} could not be written", e);
        }
    }
}
