/*
 * Publish hands the value to a Subject, which calls its current subscribers synchronously.
 */
using System.Reactive.Subjects;

namespace Dazidiro.Foundation;

public abstract class GenericEventBus<T> : IGenericEventBus<T>
{
    readonly Subject<T> onEvent = new();

    public IObservable<T> OnEvent => onEvent;

    public void Publish(T eventArgs) => onEvent.OnNext(eventArgs);
}
