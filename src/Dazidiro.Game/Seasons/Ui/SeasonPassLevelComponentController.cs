/*
 * Binds one row of the ladder to its level model, for as long as the panel is open. The
 * constructor fills in the level icon and then calls SetUp once for each of the three tracks,
 * which works out the track's state and answers clicks by it. Claims go to the level model, and
 * the new state comes back through its claimed observables. Every subscription hangs on
 * panelOpenLifecycle, so there is nothing else to dispose of.
 */
using System.Reactive.Linq;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Keeps one row of the ladder in step with its level.</summary>
public sealed class SeasonPassLevelComponentController
{
    readonly ISeasonPassLevelModel level;
    readonly IFeedbackBannerModel feedbackBanner;
    readonly IGameItemContainerFactory tiles;
    readonly IGameItemLocalizationResolver texts;
    readonly ICustomLifecycle panelOpenLifecycle;
    /// <summary>
    /// Shared by the icon and all three tracks. SetUp reads it, so it must be assigned before the
    /// first call.
    /// </summary>
    readonly IObservable<bool> isReached;

    public SeasonPassLevelComponentController(
        SeasonPassLevelComponentView view, ISeasonPassLevelModel level, ISeasonPassModel season, ICustomLifecycle panelOpenLifecycle,
        IFeedbackBannerModel feedbackBanner, IGameItemContainerFactory tiles, IGameItemLocalizationResolver texts)
    {
        (this.level, this.feedbackBanner, this.tiles, this.texts, this.panelOpenLifecycle) = (level, feedbackBanner, tiles, texts, panelOpenLifecycle);
        var progress = season.ProgressModel;
        view.LevelIconView.IsDefault = level.Id < SeasonPassConstants.HighLevelId;
        view.LevelIconView.Level = $"{level.Id + 1}";
        // Points change more often than the answer, so repeats are dropped. With 700 required,
        // going from 650 to 690 reports nothing new, and 700 reports true.
        isReached = progress.ProgressPoints.Select(points => points >= level.RequiredPoints).DistinctUntilChanged();
        isReached.Subscribe(value => view.LevelIconView.IsReached = value).AddTo(panelOpenLifecycle);
        // Plays on the switch to true, not for each later gain of points.
        isReached.IfSwitchedToTrue().SubscribeBlind(view.LevelIconView.PlayPostmark).AddTo(panelOpenLifecycle);

        var rewards = view.RewardComponentViewMapping;
        // The free track needs no pass, so it is given a constant true and can never be Locked.
        SetUp(rewards[SeasonPassRewardType.Free], SeasonPassRewardType.Free, [level.FreeReward], level.HasClaimedFreeRewards, Observable.Return(true));
        SetUp(rewards[SeasonPassRewardType.Premium], SeasonPassRewardType.Premium, [level.PremiumReward], level.HasClaimedPremiumRewards,
            progress.HasPremiumPass);
        SetUp(rewards[SeasonPassRewardType.Ultimate], SeasonPassRewardType.Ultimate, level.UltimateRewards, level.HasClaimedUltimateRewards,
            progress.HasUltimatePass);
    }

    void SetUp(
        SeasonPassLevelRewardComponent view, SeasonPassRewardType type, IRewardItem[] rewards, IObservable<bool> hasClaimed, IObservable<bool> hasPass)
    {
        view.SetRewards([.. rewards.Select(reward => tiles.Create(new(reward), panelOpenLifecycle))]);
        // The order decides: claimed wins over everything, and a missing pass wins over reached. A
        // reached, unclaimed level is Locked without the pass and turns Claimable as soon as the
        // pass is there.
        isReached.CombineLatest(hasClaimed, hasPass, (reached, claimed, pass) =>
            claimed ? RewardState.Claimed : !pass ? RewardState.Locked : reached ? RewardState.Claimable : RewardState.Unreached)
            .Subscribe(state => view.State = state).AddTo(panelOpenLifecycle);
        // A click on the prize and one on the claim button do the same. The state is read at the
        // time of the click: a claimable prize is claimed, a locked one names the pass it needs,
        // and a claimed or unreached one tells what the rewards are.
        view.OnClickAsObservable().Merge(view.ClaimButton.OnClickAsObservable()).Subscribe(() =>
        {
            if (view.State == RewardState.Claimable) level.TryClaimRewardsForType(type);
            else if (view.State == RewardState.Locked)
                feedbackBanner.ShowBanner(LocalizationService.Localize("Feedback.SeasonPassReward",
                    LocalizationService.Localize(type == SeasonPassRewardType.Ultimate ? "Label.Pass.Ultimate" : "Label.Pass.Premium")));
            else feedbackBanner.ShowBanner(string.Join(", ", rewards.Select(texts.GetRewardName)));
        }).AddTo(panelOpenLifecycle);
    }
}
