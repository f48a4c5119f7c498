/*
 * Sorts the player into one audience by what the ads watched so far have earned. The model at the
 * end passes on the statistics whenever the watched count reports; the provider decides on the
 * first call and ignores the later ones.
 */
namespace Dazidiro.Ads;

/// <summary>The player's audience, decided once a run.</summary>
public interface IAdMediationSegmentProvider
{
    /// <summary>One as soon as it is decided.</summary>
    IReadOnlyList<AdSegment> Segments { get; }
    string AdUnitId { get; }
    IReadOnlyReactiveProperty<bool> SegmentsReady { get; }
    void UpdateFromStatistics(IReadOnlyList<IRewardedVideoStatisticPersistence> statistics);
}

public sealed class AdMediationSegmentProvider(IAdMediationSegmentConfig config, IDisposer disposer) : IAdMediationSegmentProvider
{
    readonly ReactiveProperty<bool> segmentsReady = new ReactiveProperty<bool>(false).AddTo(disposer);

    public IReadOnlyList<AdSegment> Segments { get; private set; } = [];
    public string AdUnitId { get; } = config.AdUnitId;
    public IReadOnlyReactiveProperty<bool> SegmentsReady => segmentsReady;

    public void UpdateFromStatistics(IReadOnlyList<IRewardedVideoStatisticPersistence> statistics)
    {
        // Keeps the audience the same for the provider's whole life, however many ads follow.
        if (segmentsReady.Value) return;
        Segments = [Choose(statistics)];
        // Set after Segments, so whoever waits for it finds the list filled.
        segmentsReady.Value = true;
    }

    AdSegment Choose(IReadOnlyList<IRewardedVideoStatisticPersistence> statistics)
    {
        // Views without known or positive revenue are left out, but the count below includes them.
        // With a cut-off of 3, five views of which two paid 0.02 and 0.04 give an average of 0.03;
        // two views in all give the default.
        var latest = statistics.Where(view => view.Revenue > 0).OrderByDescending(view => view.WatchedAtUtc).Take(config.RollingAverageCutOff).ToArray();
        return statistics.Count < config.RollingAverageCutOff || latest.Length == 0
            ? new(config.DefaultSegment, config.DefaultValues)
            : config.GetSegment(latest.Average(view => view.Revenue));
    }
}

/// <summary>The savegame knows what the player has watched, so the audience waits for it.</summary>
public sealed class MaxSegmentSelectionModel(IRewardedVideoStatisticsModel statistics, IAdMediationSegmentProvider segments, IDisposer disposer)
    : Engine.Composition.IInitializable
{
    public void Initialize() =>
        statistics.TotalWatchedCount.SubscribeBlind(() => segments.UpdateFromStatistics(statistics.Statistics)).AddTo(disposer);
}
