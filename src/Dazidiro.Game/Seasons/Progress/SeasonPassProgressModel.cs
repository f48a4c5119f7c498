/*
 * Turns a season's points into a place on the ladder and pays out prizes. The constructor builds a
 * model for each stored level, derives the last level, the end of the ladder and the share of the
 * way from the points, and lets a ticket open its track. Adding points changes only the
 * persistence; the derived properties follow by subscription. Claims go to the level models, one
 * track at a time or all that is open together.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;

namespace Dazidiro.Seasons;

/// <summary>From points to levels, and from levels to prizes.</summary>
public interface ISeasonPassProgressModel
{
    /// <summary>Place in <see cref="LevelModels"/>; 0 also before the first is reached.</summary>
    IReadOnlyReactiveProperty<int> LastCompletedLevelId { get; }
    IReadOnlyReactiveProperty<bool> HasReachedMaxLevel { get; }
    IReadOnlyReactiveProperty<bool> HasPremiumPass { get; }
    IReadOnlyReactiveProperty<bool> HasUltimatePass { get; }
    IReadOnlyReactiveProperty<double> ProgressPoints { get; }
    IReadOnlyList<ISeasonPassLevelModel> LevelModels { get; }

    /// <summary>From this level to the next one; 1 on the last.</summary>
    IReadOnlyReactiveProperty<float> CurrentLevelNormalizedProgress { get; }

    void AddProgressPoints(double points);

    /// <summary>Whatever is reached and not taken yet, all at once.</summary>
    void ClaimUnclaimedRewards();

    bool TryClaimReward(int levelId, SeasonPassRewardType rewardType);
}

public sealed class SeasonPassProgressModel : ISeasonPassProgressModel
{
    public sealed class Factory(CustomFactory factory)
        : CustomFactory<int, ISeasonPassProgressPersistence, IDisposer, ISeasonPassProgressModel, SeasonPassProgressModel>(factory);

    readonly ISeasonPassProgressPersistence persistence;
    readonly IGameItemProcessorFacade gameItemProcessor;
    readonly ReactiveProperty<int> lastCompletedLevelId;

    public SeasonPassProgressModel(
        int seasonPassId, ISeasonPassProgressPersistence persistence,
        IFactory<int, ISeasonPassProgressPersistence, ISeasonPassLevelPersistence, IDisposer, ISeasonPassLevelModel> levels,
        IGameItemProcessorFacade gameItemProcessor, IGameItemCollectionModel gameItems, ILogger logger, IDisposer disposer)
    {
        this.persistence = persistence;
        this.gameItemProcessor = gameItemProcessor;
        List<ISeasonPassLevelModel> known = [];
        // A level that cannot be built, such as one still in the savegame but gone from the
        // balance, is logged and skipped, so it does not bring down the whole season. Places in
        // LevelModels may therefore differ from the level ids.
        foreach (var level in persistence.Levels)
        {
            try
            {
                known.Add(levels.Create(seasonPassId, persistence, level, disposer));
            }
            catch (Exception e)
            {
                logger.Error("Level {0} of season {1} is left out: {2}", level.Id, seasonPassId, e.GetBaseException().Message);
            }
        }
        // Must stand before the streams below, since FindLevel and GetProgress read it when a
        // value arrives.
        LevelModels = known;
        lastCompletedLevelId = ProgressPoints.Select(FindLevel).ToReactiveProperty().AddTo(disposer);
        // With 12 levels, true from place 11 on. With one level or none it is true from the start,
        // because the place is never below 0.
        HasReachedMaxLevel = lastCompletedLevelId.Select(id => id >= known.Count - 1).ToReactiveProperty().AddTo(disposer);
        // The level serves only as a second trigger; GetProgress finds it anew from the points, so
        // the two cannot disagree while one has changed and the other not yet.
        CurrentLevelNormalizedProgress = ProgressPoints.CombineLatest(lastCompletedLevelId, (points, _) => GetProgress(points)).ToReactiveProperty()
            .AddTo(disposer);
        OpenTrack(persistence.HasPremiumPass, SeasonPassTicketType.Premium);
        OpenTrack(persistence.HasUltimatePass, SeasonPassTicketType.Ultimate);

        // Turns the next ticket of this type into the pass. The flag is saved, so once it is set a
        // later start returns at once and leaves the tickets alone. The subscription comes after
        // the clearing, so that only tickets gained from then on count.
        void OpenTrack(IReactiveProperty<bool> hasPass, SeasonPassTicketType ticketType)
        {
            if (hasPass.Value) return;
            var ticket = gameItems[GameItemType.SeasonPassTicket, (int)ticketType];
            ticket.SetAmount(0); // one of an earlier season; nobody can have two, so it would swallow the next
            ticket.Amount.RegisterIncrease().SubscribeBlind(() => hasPass.Value = true).AddTo(disposer);
        }
    }

    public IReadOnlyReactiveProperty<int> LastCompletedLevelId => lastCompletedLevelId;
    public IReadOnlyReactiveProperty<bool> HasReachedMaxLevel { get; }
    public IReadOnlyReactiveProperty<bool> HasPremiumPass => persistence.HasPremiumPass;
    public IReadOnlyReactiveProperty<bool> HasUltimatePass => persistence.HasUltimatePass;
    public IReadOnlyReactiveProperty<double> ProgressPoints => persistence.ProgressPoints;
    public IReadOnlyList<ISeasonPassLevelModel> LevelModels { get; }
    public IReadOnlyReactiveProperty<float> CurrentLevelNormalizedProgress { get; }

    public void AddProgressPoints(double points) => persistence.ProgressPoints.Value += points;

    /// <summary>
    /// Gathers the prizes of all reached levels and pays them in one go, so there is one feedback
    /// and not one for each level. Here the levels are marked, and their events published, before
    /// the payment; a single claim does it the other way round.
    /// </summary>
    public void ClaimUnclaimedRewards()
    {
        List<IRewardItem> rewards = [];
        foreach (var level in LevelModels)
        {
            // Passing over settled levels spares an event for each of them. The loop goes on after
            // a level that is not reached, so it does not rely on the order of the list.
            if (level.RequiredPoints > ProgressPoints.Value || level.HasClaimedAllRewards.Value) continue;
            // Must come before SetAllClaimed, after which nothing would be left to fetch.
            rewards.AddRange(level.GetUnclaimedRewards());
            level.SetAllClaimed();
        }
        if (rewards.Count > 0) gameItemProcessor.Process(new(RewardFeedbackType.Fullscreen, [.. rewards]));
    }

    /// <summary>
    /// Here levelId is a place in LevelModels, not the Id of a level. A place outside the list
    /// gives false.
    /// </summary>
    public bool TryClaimReward(int levelId, SeasonPassRewardType rewardType) =>
        levelId >= 0 && levelId < LevelModels.Count && LevelModels[levelId].TryClaimRewardsForType(rewardType);

    /// <summary>
    /// Searches from the top for the first level whose points are reached. With 100, 200 and 300
    /// required, 250 points give place 1. Place 0 is not tested, it is what remains, also for an
    /// empty list.
    /// </summary>
    int FindLevel(double points)
    {
        for (var i = LevelModels.Count - 1; i > 0; i--)
            if (LevelModels[i].RequiredPoints <= points)
                return i;
        return 0;
    }

    /// <summary>
    /// With 200 required here and 300 for the next, 250 points give 0.5. On the last level, or with
    /// an empty list, it returns before it reaches for a next one.
    /// </summary>
    float GetProgress(double points)
    {
        var level = FindLevel(points);
        if (level >= LevelModels.Count - 1) return 1;
        var start = LevelModels[level].RequiredPoints;
        var length = LevelModels[level + 1].RequiredPoints - start;
        // Above place 0 the length is positive, because this level is reached and the next is not.
        // Place 0 is taken untested, so there the check keeps a length of 0 from being a divisor.
        return length <= 0 ? 1 : (float)((points - start) / length);
    }
}
