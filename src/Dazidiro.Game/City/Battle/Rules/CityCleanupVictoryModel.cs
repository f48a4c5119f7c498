/*
 * Hands out the prize for a cleared corner and moves the town on to the next. The player takes
 * either the free prize, followed by an interstitial, or the better one after a rewarded video;
 * both go through CollectRewardAsync, which starts the reward, completes the stage and waits until
 * the show is over. Then the panel for the next corner opens, unless the level has ended. The
 * stage change also brings new city data, from which the bolts before and after are taken.
 */
using System.Reactive.Linq;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The heap's prize, of which there are two, and the way to the next corner.</summary>
public interface ICityCleanupVictoryModel
{
    IReadOnlyReactiveProperty<int> CurrentStageId { get; }

    /// <summary>Bolts a second, before and after the last corner.</summary>
    IReadOnlyReactiveProperty<double> PreviousIdleBolts { get; }
    IReadOnlyReactiveProperty<double> CurrentIdleBolts { get; }
    IRewardItem[] FreeRewardItems { get; }
    IRewardItem[] AdRewardItems { get; }

    /// <summary>No heap is left in the whole town; the last one comes back now and then.</summary>
    bool IsTownClean { get; }
    void CollectFreeRewards();
    void CollectAdRewards();
    void ReturnToPatrol();
}

public sealed class CityCleanupVictoryModel : ICityCleanupVictoryModel
{
    readonly ICityCleanupDataProvider city;
    readonly ICityCleanupPersistence persistence;
    readonly IPanelManagementService panels;
    readonly IGameItemProcessorFacade rewards;
    readonly IRewardFeedbackModel rewardFeedback;
    readonly IInterstitialAdService interstitials;
    readonly IRewardedVideoModel rewardedVideos;
    readonly IRewardedVideoContextFactory rewardedVideoContextFactory;
    readonly ILevelManagementService levels;
    readonly ReactiveProperty<double> previousIdleBolts, currentIdleBolts;
    readonly CancellationToken levelEnded;
    /// <summary>
    /// Guards both buttons. Once a prize is really being collected it is never lowered again, so
    /// one victory gives one prize.
    /// </summary>
    bool isCollecting;

    public CityCleanupVictoryModel(
        ICityCleanupDataProvider city, ICityCleanupPersistence persistence, IPanelManagementService panels, IGameItemProcessorFacade rewards,
        IRewardFeedbackModel rewardFeedback, IInterstitialAdService interstitials, IRewardedVideoModel rewardedVideos,
        IRewardedVideoContextFactory rewardedVideoContextFactory, ILevelManagementService levels, IDisposer disposer)
    {
        this.city = city;
        this.persistence = persistence;
        this.panels = panels;
        this.rewards = rewards;
        this.rewardFeedback = rewardFeedback;
        this.interstitials = interstitials;
        this.rewardedVideos = rewardedVideos;
        this.rewardedVideoContextFactory = rewardedVideoContextFactory;
        this.levels = levels;
        levelEnded = disposer.CreateCancellationTokenSource().Token;
        previousIdleBolts = new ReactiveProperty<double>(0).AddTo(disposer);
        currentIdleBolts = new ReactiveProperty<double>(0).AddTo(disposer);
        // Pairwise needs two values, so both properties stay 0 until the data first changes. With
        // 10 and then 14 bolts, they become 10 and 14.
        city.Data.Select(data => data.IdleBolts).Pairwise()
            .Subscribe(bolts => (previousIdleBolts.Value, currentIdleBolts.Value) = bolts).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<int> CurrentStageId => persistence.CurrentStageId;
    public IReadOnlyReactiveProperty<double> PreviousIdleBolts => previousIdleBolts;
    public IReadOnlyReactiveProperty<double> CurrentIdleBolts => currentIdleBolts;
    public IRewardItem[] FreeRewardItems => city.Data.Value.FreeRewardItems ?? [];
    public IRewardItem[] AdRewardItems => city.Data.Value.AdRewardItems ?? [];
    public bool IsTownClean { get; private set; }

    public void CollectFreeRewards()
    {
        // The async method runs up to its first await before it returns, so the flag is already up
        // when a second press arrives.
        if (!isCollecting) CollectFreeRewardsAsync().Forget();
    }

    public void CollectAdRewards()
    {
        if (!isCollecting) CollectAdRewardsAsync().Forget();
    }

    public void ReturnToPatrol() => levels.TryLoadLevel(LevelId.CityCleanupPatrol, LoadingScreenType.WexelPeek).Forget();

    async Task CollectFreeRewardsAsync()
    {
        // The items are read before the call, while the data still belongs to the corner just won.
        await CollectRewardAsync(VictoryBoxes.Free, FreeRewardItems);
        try
        {
            await interstitials.PlayAd(InterstitialAdLocation.OnCityCleanupBattleRewardAdRejection);
        }
        finally
        {
            // Also reached when the interstitial throws; the prize is settled by then and the
            // player still needs a way on.
            ShowNextCorner(); // not behind the commercial: it goes on by itself
        }
    }

    async Task CollectAdRewardsAsync()
    {
        isCollecting = true; // a second press must not bring a second prize
        var context = rewardedVideoContextFactory.CreateCityCleanupContext(city.Data.Value.StageId);
        var response = await rewardedVideos.ShowAd(AdLocation.CityCleanupCombatReward, context);
        // Lowered so that after a broken-off video he can try again or take the free prize. After
        // a finished one CollectRewardAsync raises it again with no await in between.
        isCollecting = false;
        if (response.Result != RewardedVideoResult.Finished) return;
        await CollectRewardAsync(VictoryBoxes.Better, AdRewardItems);
        ShowNextCorner();
    }

    /// <summary>Prize and corner are settled in one go: a game that ends during the show neither loses nor repeats them.</summary>
    async Task CollectRewardAsync(int box, IRewardItem[] items)
    {
        isCollecting = true;
        panels.ClosePanel<CityCleanupVictoryPanelView>();
        // Started but not yet awaited, so the stage is completed before the show has run. Without
        // items there is nothing to process.
        var shown = items.Length > 0 ? rewards.ProcessAsync(new(box, RewardFeedbackType.Toolbox, items)) : Task.CompletedTask;
        CompleteStage();
        await shown;
        await Wait.Frames(5);
        // Asked only after five frames, so that feedback which takes a few frames to begin is
        // waited for as well.
        await Wait.Until(() => !rewardFeedback.IsProcessing);
    }

    /// <summary>Unless he has gone home meanwhile.</summary>
    void ShowNextCorner()
    {
        // The token is cancelled with the level's disposer; a panel opened after that would belong
        // to a battle already left.
        if (!levelEnded.IsCancellationRequested) panels.OpenPanel<CityCleanupNextStagePanelView>();
    }

    void CompleteStage()
    {
        // The win is used up with the stage, so it cannot count for the next corner.
        persistence.HasWonBattle.Value = false;
        // Stages count from zero: with 20 of them, completing 18 leads on to 19, and completing 19
        // makes the town clean.
        IsTownClean = persistence.CurrentStageId.Value + 1 >= city.StagesCount;
        if (!IsTownClean) persistence.CompleteStage();
        else previousIdleBolts.Value = currentIdleBolts.Value = city.Data.Value.IdleBolts;
    }
}

/// <summary>What the heap forgets as it leaves. No shop has these, so nobody expects classics in them.</summary>
static class VictoryBoxes
{
    public const int Free = 8, Better = 9;
}
