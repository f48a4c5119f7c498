/*
 * Notes published events in the cache on disk and uploads them from there in batches. Enqueue
 * fills an event from the metadata and appends it, without sending anything. Timers, an app pause,
 * TryFlush and the moment at which sending becomes possible all lead to SendAll, which starts a
 * loop if none is running. That loop takes one batch after the other from the cache and reports
 * each result back through OnSuccess or OnError.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using System.Reactive.Threading.Tasks;
using Newtonsoft.Json;

namespace Dazidiro.Analytics;

/// <summary>Between whoever publishes, the disk and the network.</summary>
public interface IEventQueue
{
    /// <param name="publishedUtc">If it had to wait since then.</param>
    void Enqueue(string eventName, object? payload, bool excludeMetadata, DateTime? publishedUtc = null);

    /// <summary>Sends what there is, if it is possible now.</summary>
    void TryFlush();
}

/// <summary>Sends now and then, when the game leaves the screen, and as soon as it becomes possible; one batch after the other.</summary>
public sealed class DataPlatformEventQueue : IEventQueue
{
    const int MinimumMillisecondsBetweenEventSending = 250;

    static readonly TimeSpan LongestWaitAtTheEnd = TimeSpan.FromSeconds(2);

    readonly IEventHubClient hub;
    readonly IEventCache cache;
    readonly IMetadataModel metadata;
    readonly IInstallationMetadata installation;
    readonly TimeProvider time;
    readonly ILogger logger;
    readonly IReadOnlyReactiveProperty<bool> canSend;
    readonly Subject<Unit> flush;
    readonly CancellationTokenSource end = new();
    Task sending = Task.CompletedTask;

    public DataPlatformEventQueue(
        IEventHubClient hub, IEventCache cache, IDataPlatformConfig config, IMetadataModel metadata, IInstallationMetadata installation,
        IDispatcher dispatcher, TimeProvider time, ILogger logger, IDisposer disposer)
    {
        (this.hub, this.cache, this.metadata, this.installation, this.time, this.logger) = (hub, cache, metadata, installation, time, logger);
        canSend = hub.Available.CombineUsingAnd(metadata.Complete).ToReactiveProperty().AddTo(disposer);
        flush = new Subject<Unit>().AddTo(disposer);
        // Ends for good at the first tick that finds the metadata complete.
        Every(config.MetadataCheckIntervalSeconds).TakeWhile(_ => !metadata.Complete.Value).SubscribeBlind(metadata.CheckComplete).AddTo(disposer);
        Observable.Merge(Every(config.SendEventsIntervalSeconds), dispatcher.OnAppPauseEnter(), canSend.IfTrue().Select(Return.Unit), flush)
            .SubscribeBlind(SendAll).AddTo(disposer);
        disposer.OnDisposal(() =>
        {
            end.Cancel(); // what is not on its way yet goes at the next start
            // WhenAny ends normally even if the loop was cancelled or has failed, so Wait throws
            // nothing here and just gives up after two seconds.
            Task.WhenAny(sending).Wait(LongestWaitAtTheEnd);
        });
    }

    public void Enqueue(string eventName, object? payload, bool excludeMetadata, DateTime? publishedUtc)
    {
        metadata.CheckComplete();
        var dto = new EventDto { EventId = Guid.NewGuid().ToString(), EventName = eventName, ExcludeMetadata = excludeMetadata };
        try
        {
            dto.Payload = EventJson.Freeze(payload);
        }
        catch (JsonException e)
        {
            logger.Error("{0} could not be noted", e, eventName);
            return;
        }
        metadata.Populate(dto);
        // Comes after Populate, so that the moment of publishing stands whatever was filled in
        // there.
        if (publishedUtc is { } moment && !excludeMetadata) dto.CurrentClientTimeUtc = moment;
        cache.Append(dto);
    }

    public void TryFlush() => flush.OnNext(Unit.Default);

    /// <summary>Beside the frames, as those stand still when the game is minimised.</summary>
    async Task SendAll()
    {
        metadata.CheckComplete();
        if (!canSend.Value || !sending.IsCompleted) return;
        var batches = Task.Run(SendBatches);
        // No await lies between the check of this field and its assignment, so a trigger during an
        // upload finds it unfinished and returns.
        sending = batches;
        if (await batches) installation.AttributionDataSent = true;
    }

    /// <returns>Whether the note about the attribution has arrived with them.</returns>
    async Task<bool> SendBatches()
    {
        var hasAttribution = false;
        await foreach (var batch in cache.ProcessEventBatches())
        {
            if (await Send(batch)) hasAttribution |= batch.Events.Any(dto => dto.EventName == AttributionPayload.EventName);
            // Follows failed batches and the last one too: three batches pause for 750 ms in all.
            // Once the end is cancelled it throws, which leaves the loop.
            await Task.Delay(TimeSpan.FromMilliseconds(MinimumMillisecondsBetweenEventSending), time, end.Token);
            // Asked before the next batch is taken, since the cache hands out each batch once per
            // run: one taken in vain would wait for the next start.
            if (!canSend.Value) break;
        }
        return hasAttribution;
    }

    async Task<bool> Send(ProcessableEventBatch batch)
    {
        foreach (var dto in batch.Events) metadata.UpdateEssential(dto);
        try
        {
            // ToTask throws if the sequence fails or ends without a value, so the batch is removed
            // only after an answer.
            await hub.SendMessages(batch.BatchId, batch.Events).ToTask();
            batch.OnSuccess();
            return true;
        }
        catch (Exception e) when (!end.IsCancellationRequested)
        {
            // Reached only while the game goes on: after the cancellation the filter lets the
            // exception through, and the retry count stays as it is.
            logger.Debug("Noted events could not be sent, and wait for the next start", e);
            batch.OnError();
            return false;
        }
    }

    static IObservable<Unit> Every(int seconds) =>
        Observable.Interval(TimeSpan.FromSeconds(seconds), MainThread.UnscaledScheduler).Select(Return.Unit);
}
