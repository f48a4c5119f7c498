/*
 * Offers publishing to features in two layers. DataPlatformSdk hands each event straight to the
 * queue, while PermittedDataPlatform stands before it and asks NotesPermission first. Events that
 * come before the answer are kept in memory with their time, and go through PublishLate or are
 * dropped once Play gets a value.
 */
namespace Dazidiro.Analytics;

/// <summary>The analytics client as features see it. It doesn't ask what the player allows: whoever gives it events does.</summary>
public sealed class DataPlatformSdk(IEventQueue queue) : IDataPlatformSdk
{
    public void PublishImmediately(IDataPlatformPayload payload, bool excludeMetadata)
    {
        queue.Enqueue(payload.GetEventName(), payload, excludeMetadata);
        // The event is already in line for the cache's work queue, so a loop started here takes
        // its batches after it was written.
        queue.TryFlush();
    }

    public void Publish(IDataPlatformPayload payload) => Publish(payload.GetEventName(), payload);
    public void Publish(string eventName, object payload) => queue.Enqueue(eventName, payload, excludeMetadata: false);
    /// <summary>
    /// Without the cast this overload would choose itself and call itself without end.
    /// </summary>
    public void Publish(string eventName, IDictionary<string, object> payload) => Publish(eventName, (object)payload);

    /// <summary>For what had to wait since then.</summary>
    public void PublishLate(string eventName, object payload, bool excludeMetadata, DateTime publishedUtc) =>
        queue.Enqueue(eventName, payload, excludeMetadata, publishedUtc);
}

/// <summary>
/// Lets through what the player allows. What happens before he is asked waits for his answer; after a no nothing is noted.
/// </summary>
public sealed class PermittedDataPlatform : IDataPlatformSdk
{
    readonly DataPlatformSdk client;
    readonly NotesPermission permission;
    readonly ITimeService time;
    readonly Queue<(string EventName, object Payload, bool ExcludeMetadata, DateTime PublishedUtc)> waiting = [];

    public PermittedDataPlatform(DataPlatformSdk client, NotesPermission permission, ITimeService time, IDisposer disposer)
    {
        (this.client, this.permission, this.time) = (client, permission, time);
        // Commercials is read while the queue empties, so it must be set before Play: a waiting
        // "AdStarted" is otherwise dropped for good. A no empties the queue as well, as Allows
        // then refuses each event.
        permission.Play.SelectNonNullValue().SubscribeBlind(() =>
        {
            while (waiting.TryDequeue(out var one))
                if (permission.Allows(one.EventName, one.Payload)) client.PublishLate(one.EventName, one.Payload, one.ExcludeMetadata, one.PublishedUtc);
        }).AddTo(disposer);
    }

    public void PublishImmediately(IDataPlatformPayload payload, bool excludeMetadata)
    {
        if (MayPass(payload.GetEventName(), payload, excludeMetadata)) client.PublishImmediately(payload, excludeMetadata);
    }

    public void Publish(IDataPlatformPayload payload) => Publish(payload.GetEventName(), payload);

    public void Publish(string eventName, object payload)
    {
        if (MayPass(eventName, payload, excludeMetadata: false)) client.Publish(eventName, payload);
    }

    public void Publish(string eventName, IDictionary<string, object> payload) => Publish(eventName, (object)payload);

    bool MayPass(string eventName, object payload, bool excludeMetadata)
    {
        // Allows is false while Play is null, so an event that is put here isn't also published at
        // once.
        if (permission.Play.Value is null) waiting.Enqueue((eventName, payload, excludeMetadata, time.UtcNow));
        return permission.Allows(eventName, payload);
    }
}
