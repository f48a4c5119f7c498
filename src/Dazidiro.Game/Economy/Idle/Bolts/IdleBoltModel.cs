/*
 * Values idle seconds at the current bolt rate and pays them out, plainly or boosted after an ad.
 * The time provider's seconds drive UnclaimedAmount and the percentage. Both kinds of claim go
 * through Pay, which hands the amounts to the reward and then stores the present as the new
 * collection time. The model also gives its rate to the instant bolts.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Economy;

/// <summary>Bolts that gather by themselves until the player fetches them.</summary>
public sealed class IdleBoltModel : IIdleCurrencyModel
{
    readonly IIdleBoltPersistence persistence;
    readonly IIdleBoltMetaDataProvider metaData;
    readonly IRewardedVideoContextFactory rewardedVideoContextFactory;
    readonly ITimeService timeService;
    readonly IIdleCurrencyRewardModel reward;
    readonly Subject<Unit> onShowPanel;

    public IdleBoltModel(
        IIdleBoltPersistence persistence, IIdleBoltTimeProvider time, IIdleBoltMetaDataProvider metaData, IIdleCurrencyData idleCurrencyData,
        IInstantBoltModel instantBolts, IRewardedVideoContextFactory rewardedVideoContextFactory, ITimeService timeService, CustomFactory factory,
        IDisposer disposer)
    {
        this.persistence = persistence;
        this.metaData = metaData;
        this.rewardedVideoContextFactory = rewardedVideoContextFactory;
        this.timeService = timeService;
        reward = factory.Create<IdleCurrencyRewardModel>(AdLocation.IdleBolts, GameItemType.SuperTruckCurrency);
        onShowPanel = new Subject<Unit>().AddTo(disposer);
        IdleTime = time.UnclaimedSeconds;
        MaxIdleSeconds = time.MaxIdleSeconds;
        // Both inputs are live, so a new rate also revalues the seconds already gathered: 600 s
        // are 300 bolts at 0.5/s, but 450 at 0.75/s.
        UnclaimedAmount = IdleTime.CombineLatest(AmountPerSecond, (seconds, speed) => seconds * speed).ToReactiveProperty().AddTo(disposer);
        // 1800 of 7200 s give 0.25; a limit of 0 gives 0 and avoids the division.
        IdleTimePercentage = IdleTime.CombineLatest(MaxIdleSeconds, (seconds, most) => most > 0 ? (float)seconds / most : 0).ToReactiveProperty()
            .AddTo(disposer);
        AdBoostFactor = idleCurrencyData.Settings.SelectReferencedProperty(settings => settings.AdBoostFactor, 0);
        instantBolts.SetBoltPerSecondSource(AmountPerSecond);
    }

    public CurrencyType CurrencyType => CurrencyType.SuperTruckCurrency;
    public IReadOnlyReactiveProperty<double> UnclaimedAmount { get; }
    public IReadOnlyReactiveProperty<double> IdleTime { get; }
    public IReadOnlyReactiveProperty<int> MaxIdleSeconds { get; }
    public IReadOnlyReactiveProperty<float> IdleTimePercentage { get; }
    public IReadOnlyReactiveProperty<double> AdBoostFactor { get; }
    public IReadOnlyReactiveProperty<double> AmountPerSecond => metaData.GenerateAmountPerSecond;
    public IObservable<Unit> OnShowPanel => onShowPanel;

    /// <summary>
    /// The event carries no number; the amounts are in the properties.
    /// </summary>
    public void Trigger(long cappedIdleSeconds) => onShowPanel.OnNext(Unit.Default);

    public void Claim() => Pay(reward.Claim);

    public async Task<bool> TryClaimWithAd()
    {
        // The ad's context gets the amounts from before the ad, while Pay reads them again
        // afterwards and so pays what is unclaimed by then. If the ad is not watched, nothing is
        // paid and the collection time stays.
        if (!await reward.TryWatchAd(rewardedVideoContextFactory.CreateIdleBoltContext(UnclaimedAmount.Value, IdleTime.Value, metaData.Level.Value)))
            return false;
        Pay(reward.ClaimBoosted);
        return true;
    }

    void Pay(Action<double, double, double> claim)
    {
        // With nothing to pay, the collection time must stay too, or the seconds gathered so far
        // would be lost.
        if (UnclaimedAmount.Value <= 0) return;
        claim(UnclaimedAmount.Value, IdleTime.Value, MaxIdleSeconds.Value);
        // Set after the claim, so that a claim that throws leaves the old time in place.
        persistence.LastIdleBoltCollectionTime.Value = timeService.UtcNow;
    }
}
