using System.Reactive;
using System.Reactive.Disposables;
using System.Reactive.Linq;

namespace Dazidiro.Foundation;

/// <summary>Streams that wait for frames. When the source ends, waiting values go at once.</summary>
public static class FrameExtensions
{
    /// <summary>Of all values that come during one frame the last one, at the end of the frame.</summary>
    public static IObservable<T> OncePerFrame<T>(this IObservable<T> observable) => observable.LastOf(0, MainThread.EveryEndOfFrame);

    /// <summary>A value passes, inside an update, when no newer one has come for so many updates (at least one).</summary>
    public static IObservable<T> ThrottleFrame<T>(this IObservable<T> source, int frameCount) => source.LastOf(Math.Max(1, frameCount), MainThread.EveryUpdate);

    /// <summary>Every value passes, inside an update, so many updates later (at least one).</summary>
    public static IObservable<T> DelayFrame<T>(this IObservable<T> source, int frameCount) => Observable.Create<T>(observer =>
    {
        var waiting = new Queue<(long Due, T Value)>();
        return StableCompositeDisposable.Create(
            source.Subscribe(value => waiting.Enqueue((MainThread.FrameCount + Math.Max(1, frameCount), value)), observer.OnError, () =>
            {
                Release(long.MaxValue);
                observer.OnCompleted();
            }),
            MainThread.EveryUpdate.Subscribe(_ => Release(MainThread.FrameCount)));

        void Release(long frame)
        {
            while (waiting.TryPeek(out var next) && next.Due <= frame) observer.OnNext(waiting.Dequeue().Value);
        }
    });

    static IObservable<T> LastOf<T>(this IObservable<T> source, int quietFrames, IObservable<Unit> moments) => Observable.Create<T>(observer =>
    {
        T last = default!;
        var due = long.MaxValue;
        return StableCompositeDisposable.Create(
            source.Subscribe(value =>
            {
                last = value;
                due = MainThread.FrameCount + quietFrames;
            }, observer.OnError, () =>
            {
                if (due < long.MaxValue) observer.OnNext(last);
                observer.OnCompleted();
            }),
            moments.Subscribe(_ =>
            {
                if (MainThread.FrameCount < due) return;
                due = long.MaxValue;
                observer.OnNext(last);
            }));
    });
}
