using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Foundation;

/// <summary>
/// A value that may be missing. Make one with <see cref="Optional"/>. Absent ones are equal to each other and come
/// before all present ones; enumerating gives the value or nothing.
/// </summary>
public interface IOptional<T> : IEquatable<IOptional<T>>, IComparable<IOptional<T>>, IEnumerable<T>
{
    IOptional<T> IfPresent(Action<T> action);
    IOptional<T> IfNotPresent(Action action);
    IOptional<T> Apply(Action<T>? ifPresent, Action? ifNotPresent);

    /// <summary>This value, or the other when this one is absent. A null alternative is an absent one.</summary>
    IOptional<T> Alternatively(T? alternative);
    IOptional<T> Alternatively(IOptional<T>? alternative);
    IOptional<T> Alternatively(Func<T?> lazyAlternative);
    IOptional<T> Alternatively(Func<IOptional<T>?> lazyAlternative);

    bool IsPresent { get; }
    bool IsNotPresent { get; }
    bool Matches(Func<T, bool> predicate);
    IOptional<T> Where(Func<T, bool> predicate);

    [return: NotNullIfNotNull(nameof(defaultValue))]
    T? ValueOr(T? defaultValue);

    T ValueOr(Func<T> lazyDefaultValue);
}
