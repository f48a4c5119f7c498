using System.Reactive;

namespace Dazidiro.Foundation;

/// <summary>One event per frame phase. A subscriber that fails is reported and stays subscribed; the others go on.</summary>
sealed class FrameStream : IObservable<Unit>
{
    readonly ObserverList<Unit> observers = new();

    public IDisposable Subscribe(IObserver<Unit> observer) => observers.Add(observer);

    public void Emit()
    {
        foreach (var item in observers.Items)
        {
            if (!item.IsActive) continue;
            try
            {
                item.Observer.OnNext(Unit.Default);
            }
            catch (Exception e)
            {
                MainThread.Report(e);
            }
        }
    }

    public void Clear() => observers.Clear();
}
