using System.Text;
using Newtonsoft.Json;

namespace Dazidiro.Analytics;

/// <summary>How many events a file has, and how often its upload has failed. It lies beside the file.</summary>
public sealed record EventBatchCacheMetaFileDto(int AmountOfEntries, int AmountOfSentRetries);

/// <summary>
/// Events that go together, a line for each. Whatever became of the file, what can be read of it is sent.
/// </summary>
public sealed class EventBatchCacheFile : IDisposable
{
    public const string Extension = ".evtcache2";
    const string Header = "EVTCACHE2 JSON";

    readonly string path, metaPath;
    readonly int batchSize;
    readonly ILogger logger;
    EventBatchCacheMetaFileDto meta;
    StreamWriter? writer;

    /// <param name="folder">Where it lies, or will lie from the first event on.</param>
    /// <param name="name">Without extension; also that of the batch.</param>
    /// <param name="batchSize">Events that fit into it.</param>
    /// <param name="logger">Hears what could not be read.</param>
    public EventBatchCacheFile(string folder, string name, int batchSize, ILogger logger)
    {
        (Name, this.batchSize, this.logger) = (name, batchSize, logger);
        path = Path.Combine(folder, name + Extension);
        metaPath = path + "meta";
        meta = ReadMeta() ?? new(CountLines(), 0);
    }

    public string Name { get; }

    /// <summary>It was handed out in this run of the game: it gets no more events, and is not handed out again.</summary>
    public bool IsSendInProgress { get; set; }
    public bool IsFull => meta.AmountOfEntries >= batchSize;

    /// <summary>Uploads that have failed.</summary>
    public int AmountOfSentRetries { get => meta.AmountOfSentRetries; set => WriteMeta(meta with { AmountOfSentRetries = value }); }

    public void Append(string json)
    {
        if (writer is null)
        {
            var isNew = !File.Exists(path);
            writer = new(new FileStream(path, FileMode.Append, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete), new UTF8Encoding(false))
            {
                NewLine = "\n",
            };
            if (isNew) writer.WriteLine(Header);
        }
        writer.WriteLine(json);
        writer.Flush();
        WriteMeta(meta with { AmountOfEntries = meta.AmountOfEntries + 1 });
    }

    public EventDto[] ReadEvents()
    {
        if (!File.Exists(path)) return [];
        var lines = ReadLines(path).Where(line => line.Length > 0 && line != Header).Select(EventJson.Read).ToArray();
        var events = lines.OfType<EventDto>().ToArray();
        if (events.Length < lines.Length) logger.Error("Of {0} noted events in {1} {2} could not be read", lines.Length, Name, lines.Length - events.Length);
        return events;
    }

    public void DeleteBatch()
    {
        Dispose();
        File.Delete(path);
        File.Delete(metaPath);
    }

    public void Dispose()
    {
        writer?.Dispose();
        writer = null;
    }

    /// <summary>Also of a file to which the game is just writing.</summary>
    public static IEnumerable<string> ReadLines(string path)
    {
        using var reader = new StreamReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete));
        while (reader.ReadLine() is { } line) yield return line;
    }

    int CountLines() => File.Exists(path) ? ReadLines(path).Count(line => line.Length > 0 && line != Header) : 0;

    EventBatchCacheMetaFileDto? ReadMeta()
    {
        try
        {
            return File.Exists(metaPath) ? JsonConvert.DeserializeObject<EventBatchCacheMetaFileDto>(File.ReadAllText(metaPath)) : null;
        }
        catch (JsonException)
        {
            return null; // the game was killed while it wrote
        }
    }

    void WriteMeta(EventBatchCacheMetaFileDto next)
    {
        meta = next;
        File.WriteAllText(metaPath, JsonConvert.SerializeObject(meta));
    }
}
