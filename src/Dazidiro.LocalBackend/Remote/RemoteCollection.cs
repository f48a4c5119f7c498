using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend.Remote;

/// <summary>What a client has been given, or would have been: so that he can be told what has changed since, or is gone.</summary>
/// <param name="Hash">Of the item; none when it is gone.</param>
sealed record Published(string? Hash, DateTime ChangedAt);

/// <summary>
/// One of the files as clients see it. It is read again when its time stamp has changed, and no more than once a day for the
/// calendar's sake. A file that cannot be read leaves the items that were good.
/// </summary>
sealed class RemoteCollection(string source, string journalFile, ILogger? logger)
{
    static readonly TimeSpan DeletionsKept = TimeSpan.FromDays(500);

    readonly Dictionary<string, Published> journal = StoredJson.Read<Dictionary<string, Published>>(journalFile, logger) ?? [];
    List<RemoteItem>? entries;
    List<RemoteItem> items = [];
    (DateTime, long) stamp;
    DateTime day;

    DateTime NewestChange => journal.Values.Select(published => published.ChangedAt).DefaultIfEmpty(DateTime.UnixEpoch).Max();

    /// <summary>Changes since a time that an earlier answer has named, or everything.</summary>
    public string ChangedSince(DateTime? lastSync, string id, DateTime now)
    {
        Refresh(now);
        // Times are those of changes and never go back, whatever the clock does.
        var newest = NewestChange;
        if (lastSync > newest) lastSync = DateTime.MinValue; // heard from another service
        var since = lastSync ?? DateTime.MinValue;
        var changed = items.Where(item => journal[item.Id].ChangedAt > since).Select(item => item.ToJson());
        var deleted = journal.Where(entry => lastSync is not null && entry.Value.Hash is null && entry.Value.ChangedAt > since)
            .Select(entry => new JObject { ["id"] = entry.Key, ["version"] = 0, ["deletedAt"] = Text(entry.Value.ChangedAt), ["content"] = new JObject() });
        return new JObject
        {
            ["newLastSyncTime"] = Text(newest),
            ["items"] = new JArray(changed.Concat(deleted).Where(item => id == "" || (string?)item["id"] == id)),
        }.ToString(Formatting.None);
    }

    void Refresh(DateTime now)
    {
        var file = new FileInfo(source);
        var found = file.Exists ? (file.LastWriteTimeUtc, file.Length) : default;
        if (found == stamp && now.Date == day && entries is not null) return;
        if (found != stamp || entries is null) entries = Read() ?? entries;
        if (entries is null) throw new InvalidDataException($"{source} cannot be read");
        (stamp, day) = (found, now.Date);
        items = entries.SelectMany(item => item.At(now.Date)).DistinctBy(item => item.Id).ToList();
        Publish(now);
    }

    List<RemoteItem>? Read()
    {
        try
        {
            return RemoteFile.Parse(File.ReadAllText(source), (line, fault) => logger?.Error($"Service: {source} line {line}: {fault}"));
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            logger?.Error($"Service: {source} cannot be read", e);
            return null;
        }
    }

    void Publish(DateTime now)
    {
        var time = now > NewestChange ? now : NewestChange.AddTicks(1);
        var hashes = items.ToDictionary(item => item.Id, item =>
            Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(item.ToJson().ToString(Formatting.None)))));
        var changes = hashes.Where(item => journal.GetValueOrDefault(item.Key)?.Hash != item.Value).Select(item => (item.Key, Value: (string?)item.Value))
            .Concat(journal.Where(known => known.Value.Hash is not null && !hashes.ContainsKey(known.Key))
                .Select(known => (known.Key, Value: (string?)null))).ToList();
        if (changes.Count == 0) return;
        foreach (var (id, hash) in changes) journal[id] = new(hash, time);
        journal.RemoveMatchingValue(entry => entry.Hash is null && entry.ChangedAt < time - DeletionsKept);
        StoredJson.Write(journalFile, journal);
    }

    static string Text(DateTime time) => time.ToString("O", CultureInfo.InvariantCulture);
}
