using System.Reactive.Subjects;

namespace Dazidiro.Foundation;

/// <summary>A derived bus may check, complete or hold back a payload before it passes it on.</summary>
public abstract class AbstractDedicatedEventBus<TEvent> : IDedicatedEventBus<TEvent>
{
    readonly Subject<TEvent> subject = new();

    public IObservable<TEvent> OnEvent => subject;

    public virtual void Publish(TEvent eventPayload) => subject.OnNext(eventPayload);
}
