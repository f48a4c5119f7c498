namespace Dazidiro.Ads;

/// <param name="InterstitialAdUnitId">Empty for none.</param>
/// <param name="LoadVideoTimeoutInSeconds">After which a commercial that does not come counts as failed.</param>
/// <param name="RetryIntervals">Seconds until a load that failed is tried again, from the first failure on; the last one stays.</param>
public sealed record InterstitialAdAdapterConfig(string InterstitialAdUnitId, double LoadVideoTimeoutInSeconds, IReadOnlyList<int> RetryIntervals)
{
    public int GetRetryInterval(int attempt) => RetryIntervals[Math.Min(attempt, RetryIntervals.Count - 1)];
}
