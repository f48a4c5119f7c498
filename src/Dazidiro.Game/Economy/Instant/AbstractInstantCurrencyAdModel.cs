using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;

namespace Dazidiro.Economy;

/// <summary>What every offer needs.</summary>
public sealed record InstantOfferServices(
    IRewardedVideoModel RewardedVideos, INoAdsModel NoAds, IRewardedVideoContextFactory Contexts, IFeatureUnlockCollectionModel Features,
    IRewardFeedbackModel Feedback, ICurrencyCollectionProvider Currencies, IDurationFactory Durations, ITimeService Time, IDisposer Disposer);

/// <summary>
/// When an offer comes and goes: it is up for a while, then it rests. It does so by the computer's clock and from level to
/// level, and also while it cannot be taken: then it passes unseen.
/// </summary>
public abstract class AbstractInstantCurrencyAdModel : IInstantCurrencyAdModel, ICheatInstantCurrencyPanelModel, IInitializable
{
    readonly IReadOnlyReactiveProperty<IInstantOfferTimes> times;
    readonly AdLocation adLocation;
    readonly int scheduleKey;
    readonly ReactiveProperty<bool> isPanelOpen;
    readonly IDurationModel window; // in which the offer is up

    /// <param name="adLocation">Of its commercials.</param>
    /// <param name="featureId">Until it is unlocked nobody sees an offer.</param>
    /// <param name="scheduleKey">Sub type of the stages that share the offer.</param>
    /// <param name="memory">Outlives the level.</param>
    /// <param name="times">Of the offer in force.</param>
    /// <param name="services">Of the level.</param>
    protected AbstractInstantCurrencyAdModel(
        AdLocation adLocation, FeatureId featureId, int scheduleKey, IInstantCurrencyCrossContextData memory,
        IReadOnlyReactiveProperty<IInstantOfferTimes> times, InstantOfferServices services)
    {
        (this.adLocation, this.scheduleKey, this.times, Memory, Services) = (adLocation, scheduleKey, times, memory, services);
        isPanelOpen = new ReactiveProperty<bool>(false).AddTo(services.Disposer);
        window = services.Durations.CreateInMemory(TimeBaseType.UnscaledTime, services.Disposer);
        window.IsCompleted.IfTrue().SubscribeBlind(Dismiss).AddTo(services.Disposer);
        CanBeTaken = services.RewardedVideos.IsAvailable(adLocation).CombineUsingAnd(services.Features[featureId].IsUnlocked);
        times.Subscribe(now => memory.SetInitialDisplayTime(services.Time.UtcNow.AddSeconds(now.InitialDelaySeconds))).AddTo(services.Disposer);
    }

    public abstract CurrencyType CurrencyType { get; }
    public abstract IReadOnlyReactiveProperty<double> Amount { get; }
    public abstract double AdMultiplier { get; }
    public abstract IReadOnlyReactiveProperty<bool> IsAvailable { get; }
    public bool IsPanelOpen { set => isPanelOpen.Value = value; }

    protected InstantOfferServices Services { get; }
    protected IInstantCurrencyCrossContextData Memory { get; }

    protected IReadOnlyReactiveProperty<bool> IsActive => window.IsActive;
    protected IReadOnlyReactiveProperty<bool> IsLookedAt => isPanelOpen;

    /// <summary>There is a commercial, and the player has got so far.</summary>
    protected IObservable<bool> CanBeTaken { get; }

    /// <summary>The maker or a switch may keep new offers away.</summary>
    protected abstract bool IsOffered { get; }

    DateTime Now => Services.Time.UtcNow;
    int RestSeconds => Services.NoAds.IsActive.Value ? times.Value.NoAdsCooldownSeconds : times.Value.CooldownSeconds;

    /// <summary>Nobody waits longer than once, wherever the computer's clock has been meanwhile.</summary>
    DateTime DueTime
    {
        get
        {
            var latest = Now.AddSeconds(Math.Max(RestSeconds, times.Value.InitialDelaySeconds));
            if (Memory.GetNextDisplayTimeForStageSubtype(scheduleKey) > latest) Memory.SetNextDisplayTimeForStageSubtype(scheduleKey, latest);
            return Memory.GetNextDisplayTimeForStageSubtype(scheduleKey);
        }
    }

    public virtual void Initialize() =>
        Observable.Interval(TimeSpan.FromSeconds(1), MainThread.UnscaledScheduler).SubscribeBlind(AppearWhenDue).AddTo(Services.Disposer);

    public void Dismiss()
    {
        window.Reset();
        Memory.SetNextDisplayTimeForStageSubtype(scheduleKey, Now.AddSeconds(RestSeconds));
    }

    public virtual async Task ShowAd()
    {
        var context = Services.Contexts.CreateInstantCashContext(Memory.DisplaysSinceSessionStart, Memory.WatchesSinceSessionStart);
        var response = await Services.RewardedVideos.ShowAd(adLocation, context);
        if (response.Result == RewardedVideoResult.Finished) Pay(response);
    }

    public void ForceAvailability() => Memory.SetNextDisplayTimeForStageSubtype(scheduleKey, Now);

    /// <param name="watched">The commercial, for the reports.</param>
    protected abstract void Pay(AdResponse watched);

    /// <summary>What was paid flies to its counter.</summary>
    protected void Celebrate(int subType, double amount)
    {
        Services.Feedback.Reward(new(RewardFeedbackType.CurrencyParticles, new RewardItem(CurrencyType.ToGameItemType(), subType, amount)));
        SoundEffectService.Play(SoundEffectId.CashGainSpecial);
    }

    void AppearWhenDue()
    {
        if (!IsOffered || IsAvailable.Value || IsActive.Value || Now < DueTime) return;
        window.StartNowUtc(times.Value.AvailableForSeconds);
        if (IsActive.Value) Memory.DisplaysSinceSessionStart++;
    }
}
