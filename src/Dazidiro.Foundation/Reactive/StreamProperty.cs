namespace Dazidiro.Foundation;

/// <summary>A property that mirrors a stream. It has no value until the stream delivers one.</summary>
public sealed class StreamProperty<T> : ReactiveProperty<T>
{
    readonly IDisposable source;

    internal StreamProperty(IObservable<T> stream) : base(new NoValueYet()) => source = Follow(stream);

    internal StreamProperty(IObservable<T> stream, T initial) : base(initial) => source = Follow(stream);

    IDisposable Follow(IObservable<T> stream) => stream.Subscribe(next => Value = next, _ => Dispose(), () => { });

    public override void Dispose()
    {
        source?.Dispose();
        base.Dispose();
    }
}

public static class StreamPropertyExtensions
{
    /// <summary>Own the result: add it to a disposal scope.</summary>
    public static ReactiveProperty<T> ToReactiveProperty<T>(this IObservable<T> stream) => new StreamProperty<T>(stream);

    public static ReactiveProperty<T> ToReactiveProperty<T>(this IObservable<T> stream, T initial) => new StreamProperty<T>(stream, initial);
}
