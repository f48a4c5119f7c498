using System.Globalization;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Analytics;

/// <summary>Keeps events on the disk until they are sent, so that neither a kill nor a missing network loses any.</summary>
public interface IEventCache
{
    void Append(EventDto dto);

    /// <summary>Everything that was not sent yet.</summary>
    Task<IReadOnlyList<EventDto>> GetEvents();

    /// <summary>Each batch that was not handed out in this run yet, the oldest first. The next one is read when it is asked for.</summary>
    IAsyncEnumerable<ProcessableEventBatch> ProcessEventBatches();
}

/// <param name="OnSuccess">It has arrived: its files go.</param>
/// <param name="OnError">It stays, for the next start of the game.</param>
public sealed record ProcessableEventBatch(string BatchId, IReadOnlyCollection<EventDto> Events, Action OnSuccess, Action OnError);

/// <summary>All of it happens beside the frames, one thing after the other, so nothing needs a lock.</summary>
public sealed class EventCache : IEventCache, IDisposable
{
    /// <summary>Year, day, month: existing files are called so.</summary>
    const string NameFormat = "yyyyddMM-HHmmss-fff";

    static readonly TimeSpan LongestWaitAtTheEnd = TimeSpan.FromSeconds(2);

    readonly string folder, legacyFile;
    readonly int batchSize;
    readonly SequenceNumberFile numbers;
    readonly Discretion discretion;
    readonly ILogger logger;
    readonly WorkQueue background;
    readonly List<EventBatchCacheFile> files = [];
    EventBatchCacheFile? current;

    public EventCache(
        IDataPlatformConfig config, IDataPlatformConnectivityProvider connectivity, ProfileFolder profile, SequenceNumberFile numbers, Discretion discretion,
        ILogger logger)
    {
        (this.numbers, this.discretion, this.logger, background) = (numbers, discretion, logger, connectivity.Background);
        folder = profile.File(config.EventCacheRelativeDirectory);
        legacyFile = config.LegacyEventCacheFileName.Length > 0 ? profile.File(config.LegacyEventCacheFileName) : "";
        batchSize = config.EventCacheMaxBatchSize;
        Do("The noted events could not be found", FindFiles);
    }

    public void Append(EventDto dto) => Do($"{dto.EventName} could not be noted", () =>
    {
        if (dto.SequenceNumber is { } number) numbers.Write(number + 1);
        Write(EventJson.Write(dto));
    });

    public Task<IReadOnlyList<EventDto>> GetEvents() =>
        background.Run<IReadOnlyList<EventDto>>(() => [.. files.SelectMany(file => file.ReadEvents())]);

    public async IAsyncEnumerable<ProcessableEventBatch> ProcessEventBatches()
    {
        while (await background.Run(TakeNext) is { } batch) yield return batch;
    }

    /// <summary>Everything that was published is on the disk afterwards.</summary>
    public void Dispose() => background.Run(() =>
    {
        foreach (var file in files) file.Dispose();
    }).Wait(LongestWaitAtTheEnd);

    void FindFiles()
    {
        Directory.CreateDirectory(folder);
        foreach (var path in Directory.EnumerateFiles(folder, "*" + EventBatchCacheFile.Extension).OrderBy(TimeOf))
            Try("Noted events could not be opened", () => files.Add(Open(Path.GetFileNameWithoutExtension(path))));
        if (!File.Exists(legacyFile)) return;
        foreach (var line in EventBatchCacheFile.ReadLines(legacyFile).Where(line => EventJson.Read(line) is not null)) Write(line);
        File.Delete(legacyFile);
    }

    void Write(string json)
    {
        if (current is null or { IsFull: true } or { IsSendInProgress: true })
        {
            current?.Dispose();
            var now = MainThread.UnscaledScheduler.Now.ToString(NameFormat, CultureInfo.InvariantCulture);
            files.Add(current = Open($"{now}_{Guid.NewGuid()}"));
        }
        current.Append(discretion.Clean(json));
    }

    ProcessableEventBatch? TakeNext()
    {
        while (files.Find(file => !file.IsSendInProgress) is { } file)
        {
            file.IsSendInProgress = true;
            try
            {
                var events = file.ReadEvents();
                if (events.Length > 0) return new(file.Name, events,
                    OnSuccess: () => Do("Sent events could not be removed", () => Remove(file)),
                    OnError: () => Do("A failed upload could not be counted", () => file.AmountOfSentRetries++));
                Remove(file);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                logger.Error("Noted events could not be read", e);
            }
        }
        return null;
    }

    void Remove(EventBatchCacheFile file)
    {
        files.Remove(file);
        file.DeleteBatch();
    }

    EventBatchCacheFile Open(string name) => new(folder, name, batchSize, logger);

    static DateTime TimeOf(string path) => DateTime.TryParseExact(
        Path.GetFileName(path).Split('_')[0], NameFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : DateTime.MinValue;

    void Do(string failure, Action work) => background.Run(() => Try(failure, work));

    void Try(string failure, Action work)
    {
        try
        {
            work();
        }
        catch (Exception e)
        {
            logger.Error(failure, e);
        }
    }
}
