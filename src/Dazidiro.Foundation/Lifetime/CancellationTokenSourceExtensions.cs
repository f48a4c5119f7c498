namespace Dazidiro.Foundation;

public static class CancellationTokenSourceExtensions
{
    /// <summary>For flows that are awaited: cancelled, then released, when the scope ends. Never dispose it yourself.</summary>
    public static CancellationTokenSource CreateCancellationTokenSource(this IDisposer disposer) => new CancellationTokenSource().CancelOnDisposal(disposer);

    public static CancellationTokenSource CancelOnDisposal(this CancellationTokenSource source, IDisposer disposer)
    {
        disposer.OnDisposal(() =>
        {
            using (source) source.Cancel(throwOnFirstException: false);
        });
        return source;
    }
}
