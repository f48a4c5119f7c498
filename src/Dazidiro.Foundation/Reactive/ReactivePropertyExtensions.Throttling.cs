using System.Reactive.Concurrency;
using System.Reactive.Linq;

namespace Dazidiro.Foundation;

public static partial class ReactivePropertyExtensions
{
    /// <summary>The first value passes at once; of what follows too soon after it only the last one does, when the time is up.</summary>
    public static IObservable<T> ThrottleSinceLast<T>(this IObservable<T> source, TimeSpan duration, IScheduler scheduler) =>
        Observable.Create<T>(observer => new Throttler<T>(source, observer, duration, scheduler));

    sealed class Throttler<T> : IDisposable
    {
        readonly IObserver<T> observer;
        readonly TimeSpan duration;
        readonly IScheduler scheduler;
        readonly IDisposable subscription;
        IDisposable? timer;
        T? storedValue;
        bool valueStored, disposed;

        public Throttler(IObservable<T> source, IObserver<T> observer, TimeSpan duration, IScheduler scheduler)
        {
            this.observer = observer;
            this.duration = duration;
            this.scheduler = scheduler;
            subscription = source.Subscribe(Take, observer.OnError, observer.OnCompleted);
        }

        public void Dispose()
        {
            disposed = true;
            subscription?.Dispose();
            timer?.Dispose();
        }

        void Take(T value)
        {
            if (timer is null)
            {
                Pass(value);
                return;
            }
            storedValue = value;
            valueStored = true;
        }

        void Pass(T value)
        {
            // Before the value: what the observer causes to follow belongs to this quiet time.
            timer = scheduler.Schedule(duration, EndQuietTime);
            observer.OnNext(value);
            if (disposed) timer?.Dispose();
        }

        void EndQuietTime()
        {
            timer = null;
            if (!valueStored || disposed) return;
            valueStored = false;
            Pass(storedValue!);
        }
    }
}
