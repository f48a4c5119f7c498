namespace Dazidiro.Foundation;

/// <summary>One part of another property that can also be written: as a change of the source, which is all that shows afterwards.</summary>
/// <param name="source">What it is a part of.</param>
/// <param name="selector">Reads it.</param>
/// <param name="setter">Gets the source's value and the new one of this part.</param>
/// <param name="defaultValue">For a source without a value.</param>
public sealed class ReactiveReferencedProperty<TSource, T>(
    IReadOnlyReactiveProperty<TSource> source, Func<TSource, T> selector, Action<TSource, T> setter, T defaultValue)
    : ReadOnlyReactiveReferencedProperty<TSource, T>(source, selector, defaultValue), IReactiveProperty<T>
{
    readonly IReadOnlyReactiveProperty<TSource> source = source;

    public new T Value
    {
        get => base.Value;
        set => setter(source.Value, value);
    }
}
