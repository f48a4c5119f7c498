namespace Dazidiro.Ads.Tests;

public sealed class AdMediationSegmentTests
{
    /// <param name="revenues">Of one view each, the latest first.</param>
    [Theory]
    [InlineData(0, 0.009, 0.009)] // too few
    [InlineData(0, 0d, 0d, 0d, 0d)]
    [InlineData(2, 0.004, 0.004, 0d, 0.004, 1d, 1d)] // the three latest that earned something
    [InlineData(3, 0.006, 0.006, 0.006)]
    [InlineData(0, 0.02, 0.02, 0.02)] // above every limit
    public void The_audience_follows_from_what_the_latest_commercials_have_earned(int segment, params double[] revenues)
    {
        SegmentConfigItem[] items = [new(10, 3, []), new(2, 1, []), new(5, 2, [])];
        using var scope = new DisposalScope();
        var provider = new AdMediationSegmentProvider(new DefaultAdMediationSegmentConfig(0, [], "unit", 3, 9, [], items, LowMemoryThreshold: 0), scope);

        provider.UpdateFromStatistics([.. revenues.Select((revenue, age) => new View(DateTime.UnixEpoch.AddDays(-age), revenue))]);
        provider.UpdateFromStatistics([]); // it stays for the whole run

        Assert.Equal(segment, Assert.Single(provider.Segments).Key);
    }

    sealed record View(DateTime WatchedAtUtc, double Revenue) : IRewardedVideoStatisticPersistence
    {
        public AdLocation AdLocation => AdLocation.IdleCash;
    }
}
