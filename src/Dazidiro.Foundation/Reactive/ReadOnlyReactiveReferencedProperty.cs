using System.Reactive.Linq;

namespace Dazidiro.Foundation;

/// <summary>
/// One part of another property, read through a selector. It stores nothing and needs no disposal; unlike a property
/// with its own value it also speaks when the source changes but this part of it does not.
/// </summary>
public class ReadOnlyReactiveReferencedProperty<TSource, T>(IReadOnlyReactiveProperty<TSource> source, Func<TSource, T> selector, T defaultValue)
    : IReadOnlyReactiveProperty<T>
{
    readonly IObservable<T> observable = source.Select(selector);

    public bool HasValue => source.HasValue;

    public T Value => source.HasValue ? selector(source.Value) : defaultValue;

    public IDisposable Subscribe(IObserver<T> observer) => observable.Subscribe(observer);
}
