namespace Dazidiro.Foundation;

/// <summary>A value that can be read now and followed: a subscriber gets the current value at once, then every change.</summary>
public interface IReadOnlyReactiveProperty<out T> : IObservable<T>
{
    T Value { get; }

    /// <summary>False only for a property made from a stream that has not delivered yet.</summary>
    bool HasValue { get; }
}

public interface IReactiveProperty<T> : IReadOnlyReactiveProperty<T>
{
    new T Value { get; set; }
}
