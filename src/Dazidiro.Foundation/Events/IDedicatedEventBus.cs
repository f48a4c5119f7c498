namespace Dazidiro.Foundation;

/// <summary>The listening half of a bus, for those who may not publish.</summary>
public interface IDedicatedEventSource<out T>
{
    IObservable<T> OnEvent { get; }
}

public interface IDedicatedEventBus<T> : IDedicatedEventSource<T>
{
    void Publish(T eventPayload);
}
