using System.Reactive.Linq;

namespace Dazidiro.Frame;

/// <summary>Turns a condition into a stream that says whether it holds, now and after every change.</summary>
public interface ITriggerStrategy<in T>
{
    /// <summary>The same stream for equal conditions; never true for none.</summary>
    IObservable<bool> CreateTriggerReachedRxProperty(T? dto);
}

/// <summary>Keeps the stream of each condition, so that features with equal ones share it.</summary>
public abstract class CachedTriggerStrategy<T> : ITriggerStrategy<T> where T : class
{
    readonly Dictionary<T, IObservable<bool>> cache = [];

    public IObservable<bool> CreateTriggerReachedRxProperty(T? dto) => dto is null ? Observable.Return(false) : cache.GetOrAdd(dto, Create);

    protected abstract IObservable<bool> Create(T dto);
}
