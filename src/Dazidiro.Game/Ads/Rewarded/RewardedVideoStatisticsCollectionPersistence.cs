/*
 * Keeps the list of watched commercials in the savegame and offers it as read-only views. The
 * stored records are wrapped once at construction; from then on AddStatistic extends the savegame
 * and the list of views together, so the two stay in step.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Ads;

public interface IRewardedVideoStatisticPersistence
{
    AdLocation AdLocation { get; }
    DateTime WatchedAtUtc { get; }
    double Revenue { get; }
}

public interface IRewardedVideoStatisticsCollectionPersistence
{
    IReadOnlyList<IRewardedVideoStatisticPersistence> Statistics { get; }
    void AddStatistic(RewardedVideoWatchedEvent eventArgs);
}

public sealed class RewardedVideoStatisticsCollectionPersistence(
    RewardedVideoStatisticsCollectionSavegame savegame, ITimeService timeService, ILogger logger) : IRewardedVideoStatisticsCollectionPersistence
{
    readonly List<IRewardedVideoStatisticPersistence> statistics = [.. savegame.Statistics.Select(record => new RewardedVideoStatisticPersistence(record))];

    public IReadOnlyList<IRewardedVideoStatisticPersistence> Statistics => statistics;

    public void AddStatistic(RewardedVideoWatchedEvent eventArgs)
    {
        // The place arrives as text and must match a name of AdLocation, including its case.
        // Otherwise the commercial is logged and not counted.
        if (!Enum.TryParse<AdLocation>(eventArgs.AdPlacement, out var adLocation))
        {
            logger.Error("Nobody knows the place {0} of a commercial", eventArgs.AdPlacement);
            return;
        }
        // The place is stored as a number, so changing the values of AdLocation would give old
        // records another meaning.
        var record = new RewardedVideoStatisticSavegame
        {
            AdLocation = (int)adLocation, WatchedAtUtc = timeService.UtcNow, Revenue = eventArgs.ADInfo.Revenue,
        };
        savegame.Statistics.Add(record);
        // The view wraps the very record that was saved and copies nothing.
        statistics.Add(new RewardedVideoStatisticPersistence(record));
    }

    sealed class RewardedVideoStatisticPersistence(RewardedVideoStatisticSavegame record) : IRewardedVideoStatisticPersistence
    {
        public AdLocation AdLocation => (AdLocation)record.AdLocation;
        public DateTime WatchedAtUtc => record.WatchedAtUtc;
        public double Revenue => record.Revenue;
    }
}
