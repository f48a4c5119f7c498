/*
 * Chooses the season that is stored as the player's current one, and clears it when it ends or the
 * feature is locked. While the feature is unlocked, Follow listens for added seasons, for the end
 * of the current one and for the inactive state, which starts a search every second. Each choice
 * goes through Set into the persistence, and the model keeps no season itself. The unlocked
 * lifecycle holds the subscriptions of Follow, and noSeason holds the search timer.
 */
using System.Reactive.Linq;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;

namespace Dazidiro.Seasons;

public interface ISeasonPassDecisionModelCheatModifier
{
    /// <param name="id">Empty for no season.</param>
    void OverrideSeason(string? id);
}

/// <summary>Says which season the player has. One that runs stays to its end; while one is only announced, an earlier one may take its place.</summary>
public sealed class CurrentSeasonPassDecisionModel : ISeasonPassDecisionModelCheatModifier, IInitializable
{
    readonly ISeasonPassFeatureModel feature;
    readonly ISeasonPassFeaturePersistence persistence;
    readonly ISeasonPassTrackingModel tracking;
    readonly IServerTimeBroadcastService time;
    readonly ILogger logger;
    readonly ICustomLifecycle unlocked, noSeason;

    public CurrentSeasonPassDecisionModel(
        ISeasonPassFeatureModel feature, ISeasonPassFeaturePersistence persistence, ISeasonPassTrackingModel tracking, IServerTimeBroadcastService time,
        IFeatureUnlockCollectionModel features, ILogger logger, IDisposer disposer)
    {
        (this.feature, this.persistence, this.tracking, this.time, this.logger) = (feature, persistence, tracking, time, logger);
        unlocked = CustomLifecycle.Create(disposer);
        noSeason = CustomLifecycle.Create(disposer);
        features[FeatureId.SeasonPass].IsUnlocked.Subscribe(isUnlocked =>
        {
            // Drops the subscriptions of an earlier unlock, so that Follow does not leave two sets
            // of them running.
            unlocked.Reset();
            if (isUnlocked) Follow();
            else Set(null);
        }).AddTo(disposer);
    }

    DateTime Now => time.SecondPrecisionUtcNow.Value;

    public void Initialize() { }

    /// <summary>
    /// The dates are not checked here, and First throws if no known season has the id.
    /// </summary>
    public void OverrideSeason(string? id) => Set(string.IsNullOrEmpty(id) ? null : tracking.Seasons.First(season => season.ServerId == id));

    void Follow()
    {
        tracking.OnSeasonAdded.Subscribe(Consider).AddTo(unlocked);
        tracking.OnSeasonRemoved.Where(season => persistence.CurrentPersistence.Value.Matches(current => current.MetaPersistence.Id == season.ServerId))
            .Subscribe(season => logger.Info("Season {0} was withdrawn. Whoever has it keeps it to its end.", season.ServerId)).AddTo(unlocked);
        // Switch lets go of the previous season when another becomes current, so the end of an old
        // one cannot clear its successor.
        feature.Current.ConcatOptionals().Select(season => season.EventEnded).Switch().IfTrue().SubscribeBlind(() => Set(null)).AddTo(unlocked);
        // Also if the player has one that is yet to come: a clock that was ahead has been put right.
        feature.State.Where(state => state == EventState.Inactive).SubscribeBlind(LookForSeason).AddTo(unlocked);
    }

    void LookForSeason()
    {
        if (feature.State.Value != EventState.Inactive)
        {
            logger.Critical("Shouldn't be here.{0} should be {1} when checking for possible new seasons", feature.State.Value, EventState.Inactive);
            return;
        }
        // Ends a search that is still running, so that there is one timer at most.
        noSeason.Reset();
        // Looks at once and then each second, because a season can come into its time without any
        // event. The search stops when one is found or the state is no longer inactive.
        Observable.Timer(TimeSpan.Zero, TimeSpan.FromSeconds(1), MainThread.UnscaledScheduler)
            .TakeUntil(feature.State.Where(state => state != EventState.Inactive))
            .WhereIsPresent(_ => tracking.Seasons.FirstOrEmpty(TakesPlace)).Subscribe((_, season) =>
            {
                noSeason.Reset();
                Set(season);
            }).AddTo(noSeason);
    }

    void Consider(IRemoteEvent<SeasonPassAppearance> added)
    {
        // A season that is neither inactive nor merely announced is left alone.
        if (feature.State.Value is not (EventState.Inactive or EventState.Announced) || !TakesPlace(added)) return;
        // The newcomer must start earlier than the current one. If that starts in five days, a
        // season starting in three replaces it, but one starting in five or seven does not. With
        // no current season this check lets it pass.
        if (persistence.CurrentPersistence.Value.Matches(current => current.MetaPersistence.StartAtUtc <= added.StartAt)) return;
        noSeason.Reset();
        Set(added);
    }

    /// <summary>
    /// Both limits count: a season announced at 12:00:00 that ends at 13:00:00 still qualifies at
    /// each of these two times.
    /// </summary>
    bool TakesPlace(IRemoteEvent<SeasonPassAppearance> season) => season.AnnouncedAt <= Now && season.EndAt >= Now;

    void Set(IRemoteEvent<SeasonPassAppearance>? season) => persistence.SetSeason(season.ToOptional());
}
