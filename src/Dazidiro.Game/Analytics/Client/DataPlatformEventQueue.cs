using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using System.Reactive.Threading.Tasks;
using Newtonsoft.Json;

namespace Dazidiro.Analytics;

/// <summary>Between who publishes, the disk and the network.</summary>
public interface IEventQueue
{
    void Enqueue(string eventName, object? payload, bool excludeMetadata);

    /// <summary>Sends what there is, if it is possible now.</summary>
    void TryFlush();
}

/// <summary>Sends now and then, when the game leaves the screen, and as soon as it becomes possible; one batch after the other.</summary>
public sealed class DataPlatformEventQueue : IEventQueue
{
    const int MinimumMillisecondsBetweenEventSending = 250;

    readonly IEventHubClient hub;
    readonly IEventCache cache;
    readonly IMetadataModel metadata;
    readonly IInstallationMetadata installation;
    readonly ILogger logger;
    readonly IReadOnlyReactiveProperty<bool> canSend;
    readonly Subject<Unit> flush;
    bool isSending;

    public DataPlatformEventQueue(
        IEventHubClient hub, IEventCache cache, IDataPlatformConfig config, IMetadataModel metadata, IInstallationMetadata installation,
        IDispatcher dispatcher, ILogger logger, IDisposer disposer)
    {
        (this.hub, this.cache, this.metadata, this.installation, this.logger) = (hub, cache, metadata, installation, logger);
        canSend = hub.Available.CombineUsingAnd(metadata.Complete).ToReactiveProperty().AddTo(disposer);
        flush = new Subject<Unit>().AddTo(disposer);
        Every(config.MetadataCheckIntervalSeconds).TakeWhile(_ => !metadata.Complete.Value).SubscribeBlind(metadata.CheckComplete).AddTo(disposer);
        Observable.Merge(Every(config.SendEventsIntervalSeconds), dispatcher.OnAppPauseEnter(), canSend.IfTrue().Select(Return.Unit), flush)
            .Where(_ => canSend.Value && !isSending).SubscribeBlind(SendAll).AddTo(disposer);
    }

    public void Enqueue(string eventName, object? payload, bool excludeMetadata)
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
        cache.Append(dto);
    }

    public void TryFlush() => flush.OnNext(Unit.Default);

    async Task SendAll()
    {
        isSending = true;
        try
        {
            await foreach (var batch in cache.ProcessEventBatches())
            {
                await Send(batch);
                await Wait.UnscaledSeconds(MinimumMillisecondsBetweenEventSending / 1000.0);
                if (!canSend.Value) return;
            }
        }
        finally
        {
            isSending = false;
        }
    }

    async Task Send(ProcessableEventBatch batch)
    {
        foreach (var dto in batch.Events) metadata.UpdateEssential(dto);
        try
        {
            await hub.SendMessages(batch.BatchId, batch.Events).ToTask();
            batch.OnSuccess();
            if (batch.Events.Any(dto => dto.EventName == AttributionPayload.EventName)) installation.AttributionDataSent = true;
        }
        catch (Exception e)
        {
            logger.Debug("Noted events could not be sent, and wait for the next start", e);
            batch.OnError();
        }
    }

    static IObservable<Unit> Every(int seconds) =>
        Observable.Interval(TimeSpan.FromSeconds(seconds), MainThread.UnscaledScheduler).Select(Return.Unit);
}
