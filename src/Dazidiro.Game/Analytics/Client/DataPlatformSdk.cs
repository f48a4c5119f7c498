namespace Dazidiro.Analytics;

/// <summary>The analytics client as features see it. It doesn't ask what the player allows: who gives it events does.</summary>
public sealed class DataPlatformSdk(IEventQueue queue) : IDataPlatformSdk
{
    public void PublishImmediately(IDataPlatformPayload payload, bool excludeMetadata)
    {
        queue.Enqueue(payload.GetEventName(), payload, excludeMetadata);
        queue.TryFlush();
    }

    public void Publish(IDataPlatformPayload payload) => Publish(payload.GetEventName(), payload);
    public void Publish(string eventName, object payload) => queue.Enqueue(eventName, payload, excludeMetadata: false);
    public void Publish(string eventName, IDictionary<string, object> payload) => Publish(eventName, (object)payload);
}

/// <summary>
/// Lets through what the player allows. What happens before he is asked waits for his answer; after a no nothing is noted.
/// </summary>
public sealed class PermittedDataPlatform : IDataPlatformSdk
{
    readonly DataPlatformSdk client;
    readonly NotesPermission permission;
    readonly Queue<Action> waiting = [];

    public PermittedDataPlatform(DataPlatformSdk client, NotesPermission permission, IDisposer disposer)
    {
        (this.client, this.permission) = (client, permission);
        permission.Play.SelectNonNullValue().SubscribeBlind(() =>
        {
            while (waiting.TryDequeue(out var publish)) publish();
        }).AddTo(disposer);
    }

    public void PublishImmediately(IDataPlatformPayload payload, bool excludeMetadata) =>
        Pass(payload.GetEventName(), payload, () => client.PublishImmediately(payload, excludeMetadata));

    public void Publish(IDataPlatformPayload payload) => Pass(payload.GetEventName(), payload, () => client.Publish(payload));
    public void Publish(string eventName, object payload) => Pass(eventName, payload, () => client.Publish(eventName, payload));
    public void Publish(string eventName, IDictionary<string, object> payload) => Pass(eventName, payload, () => client.Publish(eventName, payload));

    void Pass(string eventName, object payload, Action publish)
    {
        if (permission.Play.Value is null) waiting.Enqueue(() => Pass(eventName, payload, publish));
        else if (permission.Allows(eventName, payload)) publish();
    }
}
