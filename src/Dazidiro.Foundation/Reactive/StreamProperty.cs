namespace Dazidiro.Foundation;

/// <summary>
/// A property that mirrors a stream. It has no value until the stream delivers one. A subscriber that fails is reported
/// here: thrown into the stream, its failure would end the mirroring for everybody.
/// </summary>
public sealed class StreamProperty<T> : ReactiveProperty<T>
{
    readonly IDisposable source;

    internal StreamProperty(IObservable<T> stream) : base(new NoValueYet()) => source = Follow(stream);

    internal StreamProperty(IObservable<T> stream, T initial) : base(initial) => source = Follow(stream);

    IDisposable Follow(IObservable<T> stream) => stream.Subscribe(next =>
    {
        try
        {
            Value = next;
        }
        catch (Exception e)
        {
            MainThread.Report(e);
        }
    }, MainThread.Report, () => { });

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
