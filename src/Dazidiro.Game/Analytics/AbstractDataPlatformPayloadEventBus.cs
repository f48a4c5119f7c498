using System.Reactive.Subjects;

namespace Dazidiro.Analytics;

/// <summary>Carries one kind of analytics event from the features that raise it to the client. It ends with its context.</summary>
public abstract class AbstractDataPlatformPayloadEventBus<T>(IDisposer disposer) : IDedicatedEventBus<T>
{
    readonly Subject<T> subject = new Subject<T>().AddTo(disposer);

    public IObservable<T> OnEvent => subject;

    public void Publish(T eventPayload)
    {
        if (!subject.IsDisposed && IsValidPayload(eventPayload)) subject.OnNext(eventPayload);
    }

    protected virtual bool IsValidPayload(T payload) => true;
}
