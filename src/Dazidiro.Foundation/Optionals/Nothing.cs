using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Foundation;

/// <summary>The absent value.</summary>
sealed class Nothing<T> : IOptional<T>
{
    public static readonly Nothing<T> Instance = new();

    public bool IsPresent => false;
    public bool IsNotPresent => true;

    public IOptional<T> IfPresent(Action<T> action) => this;

    public IOptional<T> IfNotPresent(Action action)
    {
        action();
        return this;
    }

    public IOptional<T> Apply(Action<T>? ifPresent, Action? ifNotPresent)
    {
        ifNotPresent?.Invoke();
        return this;
    }

    public IOptional<T> Alternatively(T? alternative) => alternative.ToOptional();
    public IOptional<T> Alternatively(IOptional<T>? alternative) => alternative.ToOptional().Flatten();
    public IOptional<T> Alternatively(Func<T?> lazyAlternative) => Alternatively(lazyAlternative());
    public IOptional<T> Alternatively(Func<IOptional<T>?> lazyAlternative) => Alternatively(lazyAlternative());

    public bool Matches(Func<T, bool> predicate) => false;
    public IOptional<T> Where(Func<T, bool> predicate) => this;
    [return: NotNullIfNotNull(nameof(defaultValue))]
    public T? ValueOr(T? defaultValue) => defaultValue;

    public T ValueOr(Func<T> lazyDefaultValue) => lazyDefaultValue();

    public bool Equals(IOptional<T>? other) => other is { IsNotPresent: true };
    public override bool Equals(object? obj) => Equals(obj as IOptional<T>);
    public override int GetHashCode() => typeof(T).GetHashCode();

    public int CompareTo(IOptional<T>? other)
    {
        ArgumentNullException.ThrowIfNull(other);
        return other.IsPresent ? -1 : 0;
    }

    public IEnumerator<T> GetEnumerator()
    {
        yield break;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
