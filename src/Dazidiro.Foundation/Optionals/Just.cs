using System.Collections;

namespace Dazidiro.Foundation;

/// <summary>A present value, which may itself be null.</summary>
sealed class Just<T>(T value) : IOptional<T>
{
    public bool IsPresent => true;
    public bool IsNotPresent => false;

    public IOptional<T> IfPresent(Action<T> action)
    {
        action(value);
        return this;
    }

    public IOptional<T> IfNotPresent(Action action) => this;

    public IOptional<T> Apply(Action<T>? ifPresent, Action? ifNotPresent)
    {
        ifPresent?.Invoke(value);
        return this;
    }

    public IOptional<T> Alternatively(T? alternative) => this;
    public IOptional<T> Alternatively(IOptional<T>? alternative) => this;
    public IOptional<T> Alternatively(Func<T?> lazyAlternative) => this;
    public IOptional<T> Alternatively(Func<IOptional<T>?> lazyAlternative) => this;

    public bool Matches(Func<T, bool> predicate) => predicate(value);
    public IOptional<T> Where(Func<T, bool> predicate) => predicate(value) ? this : Optional.Empty<T>();
    public T ValueOr(T? defaultValue) => value;
    public T ValueOr(Func<T> lazyDefaultValue) => value;

    public bool Equals(IOptional<T>? other) => other is not null && other.Matches(theirs => EqualityComparer<T>.Default.Equals(value, theirs));
    public override bool Equals(object? obj) => Equals(obj as IOptional<T>);
    public override int GetHashCode() => value?.GetHashCode() ?? 0;

    public int CompareTo(IOptional<T>? other)
    {
        ArgumentNullException.ThrowIfNull(other);
        return other.Match(theirs => Comparer<T>.Default.Compare(value, theirs), () => 1);
    }

    public IEnumerator<T> GetEnumerator()
    {
        yield return value;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
