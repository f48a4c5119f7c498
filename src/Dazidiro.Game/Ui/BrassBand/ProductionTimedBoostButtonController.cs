/*
 * Turns watched commercials into playing time for the band. The remaining time is derived from the
 * collection of boosts, and everything shown or locked follows from it. SetView serves the HUD
 * button and passes it on to Connect, which other buttons can use directly; a click there leads
 * through ShowAd to ApplyBoost. The boost then changes, and RemainingTime carries the new value
 * back to the buttons.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Sound;

namespace Dazidiro.Ui;

/// <summary>The Brass Band doubles all pay. Each commercial lets it play on for five minutes, up to half an hour.</summary>
public sealed class ProductionTimedBoostButtonController
{
    public static readonly TimeSpan BoostDuration = TimeSpan.FromMinutes(5), MaxBoostDuration = TimeSpan.FromMinutes(30);
    const TimedBoostType BoostType = TimedBoostType.X2ProductionBoost;

    readonly ITimedBoostCollectionModel boosts;
    readonly IRewardedVideoModel rewardedVideos;
    readonly IRewardedVideoContextFactory contexts;
    readonly IRewardedVideoButtonControllerFactory watchButtons;
    readonly IFeedbackBannerModel feedbackBanner;
    readonly IAudioPlayer sound;
    readonly IReadOnlyReactiveProperty<bool> isUnlocked;

    public ProductionTimedBoostButtonController(
        ITimedBoostCollectionModel boosts, IFeatureUnlockCollectionModel features, IRewardedVideoModel rewardedVideos,
        IRewardedVideoContextFactory contexts, IRewardedVideoButtonControllerFactory watchButtons, IFeedbackBannerModel feedbackBanner, IAudioPlayer sound,
        IDisposer disposer)
    {
        this.boosts = boosts;
        this.rewardedVideos = rewardedVideos;
        this.contexts = contexts;
        this.watchButtons = watchButtons;
        this.feedbackBanner = feedbackBanner;
        this.sound = sound;
        isUnlocked = features[FeatureId.HudProductionTimedBoost].IsUnlocked;
        // A change in any boost only gives the signal; its value is dropped and the band's own
        // boost is looked up afresh, so that other types cannot show their time here.
        RemainingTime = boosts.All.GetAllChangesOfProperties(boost => boost.RemainingTime)
            .Select(_ => Playing?.RemainingTime.Value ?? TimeSpan.Zero).ToReactiveProperty().AddTo(disposer);
    }

    /// <summary>Zero while the band sleeps.</summary>
    public IReadOnlyReactiveProperty<TimeSpan> RemainingTime { get; }

    /// <summary>
    /// Null if no boost of this type is left or all of them are exhausted.
    /// </summary>
    ITimedBoostModel? Playing => boosts.All.FirstOrDefault(boost => boost.Type == BoostType && !boost.IsExhausted);

    /// <summary>Whether five minutes more still fit.</summary>
    public static bool HasRoomFor(TimeSpan remainingTime) => remainingTime + BoostDuration < MaxBoostDuration;

    /// <summary>Brings a button to life, for as long as it lives.</summary>
    public void SetView(ProductionTimedBoostButtonView view)
    {
        // Bound to the view's lifetime, not to the controller's disposer, so a view that goes away
        // takes its subscriptions along.
        isUnlocked.Subscribe(value => view.Active = value).AddTo(view.Lifetime);
        RemainingTime.Subscribe(view.UpdateState).AddTo(view.Lifetime);
        Connect(view);
    }

    /// <summary>The same for any button that only starts the commercial.</summary>
    public void Connect(AbstractRewardedVideoButtonView button)
    {
        // HasRoomFor compares strictly: at 24:59 left, five minutes more make 29:59 and fit; at
        // 25:00 they make 30:00 and the button locks. Time ticks constantly, so only a change of
        // the answer is passed on.
        RemainingTime.Select(HasRoomFor).DistinctUntilChanged().Subscribe(hasRoom =>
        {
            button.IsLocked = !hasRoom;
            button.OverwriteAvailableButtonText = hasRoom ? ProductionTimedBoostButtonView.AddedTime : LocalizationService.Max();
        }).AddTo(button.Lifetime);
        // Drop ignores further requests from this button while a commercial is still being
        // awaited.
        watchButtons.Create(button, button.Lifetime).OnShowAd.SubscribeAwait((_, _) => ShowAd(), AwaitOperation.Drop).AddTo(button.Lifetime);
        // A button can be unusable for other reasons as well; the banner about the maximum appears
        // only when it is the lock that stops the click.
        button.AdButton.OnClickNonInteractableAsObservable().Where(_ => button.IsLocked)
            .SubscribeBlind(() => feedbackBanner.ShowBannerForLocaKey("Label.Max")).AddTo(button.Lifetime);
    }

    /// <summary>
    /// Does not ask whether there is room: that is up to the lock set in Connect.
    /// </summary>
    public async Task ShowAd()
    {
        var response = await rewardedVideos.ShowAd(AdLocation.HudProductionX2Boost, contexts.CreateProductionBoostContext());
        // Any other result, such as a commercial broken off, brings nothing.
        if (response.Result == RewardedVideoResult.Finished) ApplyBoost();
    }

    void ApplyBoost()
    {
        // A playing band gets its five minutes on top, so 12 become 17, instead of a second boost
        // beside the first.
        if (Playing is { } boost) boost.ExtendDuration(BoostDuration);
        else boosts.CreateBoost(BoostType, BoostDuration);
        sound.PlaySfx("BandHorn");
    }
}
