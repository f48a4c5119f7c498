namespace Dazidiro.Foundation;

/// <summary>Events that many hear, such as those of the frame loop. A subscriber that fails is reported and stays subscribed; the others go on.</summary>
public sealed class SturdyStream<T> : IObservable<T>
{
    readonly ObserverList<T> observers = new();

    public IDisposable Subscribe(IObserver<T> observer) => observers.Add(observer);

    public void Emit(T value)
    {
        foreach (var item in observers.Items)
        {
            if (!item.IsActive) continue;
            try
            {
                item.Observer.OnNext(value);
            }
            catch (Exception e)
            {
                MainThread.Report(e);
            }
        }
    }

    public void Clear() => observers.Clear();
}
