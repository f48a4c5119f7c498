namespace Dazidiro.Foundation;

/// <summary>
/// Lets features tell each other of something without knowing each other. An event reaches everybody who is
/// subscribed at that moment, in order, before <see cref="Publish"/> returns; nothing is kept for later subscribers.
/// </summary>
public interface IGenericEventBus<T>
{
    IObservable<T> OnEvent { get; }

    void Publish(T eventArgs);
}
