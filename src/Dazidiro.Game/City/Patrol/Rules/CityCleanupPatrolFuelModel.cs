/*
 * Keeps the rules for getting fuel: free after a cooldown, once per cooldown for a commercial, or
 * bought with premium currency. The button model derives its timer and both availabilities from
 * the persisted collection time and a tick each second, and its collect methods add the fuel and
 * then record it. The panel model prices the amount one press costs and trades it in TryPurchase.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Inventory;

namespace Dazidiro.City;

/// <summary>Fuel comes by itself every few hours, and once between two refills for a commercial.</summary>
public interface ICityCleanupPatrolFuelButtonModel
{
    /// <summary>
    /// Zero or negative once the free fuel is ready.
    /// </summary>
    IReadOnlyReactiveProperty<TimeSpan> RemainingRechargeTime { get; }
    IReadOnlyReactiveProperty<bool> IsFreeFuelAvailable { get; }
    IReadOnlyReactiveProperty<bool> IsAdFuelAvailable { get; }
    double RechargeAmount { get; }
    void CollectFreeFuel();

    /// <summary>False if the commercial was not watched to its end.</summary>
    Task<bool> TryCollectAdFuel();
}

public sealed class CityCleanupPatrolFuelButtonModel : ICityCleanupPatrolFuelButtonModel
{
    static readonly TimeSpan Tick = TimeSpan.FromSeconds(1);

    readonly ICityCleanupPatrolFuelButtonPersistence persistence;
    readonly ICityCleanupConfigProvider config;
    readonly ICityCleanupDataProvider city;
    readonly ICurrencyModel fuel;
    readonly IRewardedVideoModel rewardedVideos;
    readonly IRewardedVideoContextFactory rewardedVideoContextFactory;
    readonly IEconomyTransactionPayloadFactory reports;

    public CityCleanupPatrolFuelButtonModel(
        ICityCleanupPersistence persistence, ICityCleanupConfigProvider config, ICityCleanupDataProvider city, IStageCurrencyProvider currencies,
        IRewardedVideoModel rewardedVideos, IRewardedVideoContextFactory rewardedVideoContextFactory, IEconomyTransactionPayloadFactory reports,
        ITimeService timeService, IDisposer disposer)
    {
        this.persistence = persistence.FuelButton;
        this.config = config;
        this.city = city;
        this.rewardedVideos = rewardedVideos;
        this.rewardedVideoContextFactory = rewardedVideoContextFactory;
        this.reports = reports;
        fuel = currencies[CurrencyType.CityCleanupCurrency];
        // Runs on unscaled time, so a changed game speed does not bend the clock; the extra first
        // value gives a result at once instead of after a second.
        var ticks = Observable.Interval(Tick, MainThread.UnscaledScheduler).StartWith(0);
        // Subscribed before the remaining time is computed, so the stored time has been through
        // BringBackToNow by the first calculation.
        ticks.SubscribeBlind(this.persistence.BringBackToNow).AddTo(disposer);
        // Collection time plus cooldown minus now: collected at 10:00 with 240 minutes, at 13:00
        // one hour remains.
        RemainingRechargeTime = ticks
            .CombineLatest(this.persistence.FreeFuelCollectionTime, config.Config,
                (_, collected, prices) => collected - timeService.UtcNow + TimeSpan.FromMinutes(prices.FuelRechargeCooldownMinutes))
            .ToReactiveProperty().AddTo(disposer);
        IsFreeFuelAvailable = RemainingRechargeTime.Select(time => time <= TimeSpan.Zero).ToReactiveProperty().AddTo(disposer);
        IsAdFuelAvailable = this.persistence.AdFuelCollected.Negate().ToReactiveProperty().AddTo(disposer);
        // Resets only when the cooldown is over and the commercial has been used; this does not
        // wait for the free fuel to be collected.
        IsFreeFuelAvailable.CombineUsingAnd(this.persistence.AdFuelCollected).IfTrue().SubscribeBlind(this.persistence.ResetAvailableFuel).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<TimeSpan> RemainingRechargeTime { get; }
    public IReadOnlyReactiveProperty<bool> IsFreeFuelAvailable { get; }
    public IReadOnlyReactiveProperty<bool> IsAdFuelAvailable { get; }
    /// <summary>
    /// Read from the configuration at each call, so a new configuration applies to the next refill.
    /// </summary>
    public double RechargeAmount => config.Config.Value.FuelRechargeAmount;

    public void CollectFreeFuel()
    {
        // The model checks for itself and does not rely on the button being hidden.
        if (!IsFreeFuelAvailable.Value) return;
        AddFuel();
        persistence.CollectFreeFuel();
    }

    public async Task<bool> TryCollectAdFuel()
    {
        if (!IsAdFuelAvailable.Value) return false;
        var context = rewardedVideoContextFactory.CreateCityCleanupFuelRechargeContext(city.Data.Value.StageId);
        var response = await rewardedVideos.ShowAd(AdLocation.CityCleanupFuel, context);
        // Anything but a finished commercial gives no fuel and leaves the offer open.
        if (response.Result != RewardedVideoResult.Finished) return false;
        AddFuel(reports.CreateAdBoostedGameItemReceivedPayload(
            RechargeAmount, EconomyTransactionSource.CityCleanupFuel, GameItemType.CityCleanupCurrency, response.SkipReason));
        // Recorded after the fuel is added; this is what makes IsAdFuelAvailable false.
        persistence.CollectAdFuel();
        return true;
    }

    /// <summary>
    /// Free fuel goes without a report, watched fuel brings its own.
    /// </summary>
    void AddFuel(EconomyTransactionPayload? report = null) => fuel.Add(RechargeAmount, EconomyTransactionSource.CityCleanupFuel, report);
}

/// <summary>Sells exactly the fuel that the next press takes.</summary>
public interface ICityCleanupPatrolFuelPanelModel
{
    IReadOnlyReactiveProperty<double> PurchaseCost { get; }
    IReadOnlyReactiveProperty<double> CleanupCost { get; }
    IReadOnlyReactiveProperty<bool> CanAfford { get; }
    bool TryPurchase();
}

public sealed class CityCleanupPatrolFuelPanelModel : ICityCleanupPatrolFuelPanelModel
{
    readonly ICurrencyModel marbles;
    readonly IStageCurrencyProvider currencies;
    readonly IGameItemProcessorFacade rewards;

    public CityCleanupPatrolFuelPanelModel(
        ICityCleanupStageModel stage, ICityCleanupConfigProvider config, IStageCurrencyProvider currencies, IGameItemProcessorFacade rewards,
        IDisposer disposer)
    {
        this.currencies = currencies;
        this.rewards = rewards;
        marbles = currencies[CurrencyType.Premium];
        CleanupCost = stage.CleanupCost;
        // Amount times unit price: 20 fuel at 3 marbles each cost 60.
        PurchaseCost = CleanupCost.CombineLatest(config.Config, (fuel, prices) => fuel * prices.FuelPurchaseCost).ToReactiveProperty().AddTo(disposer);
        // A cost of zero fuel would have a price of zero that anyone can pay, so it is ruled out
        // separately.
        CanAfford = marbles.Amount.CombineLatest(PurchaseCost, CleanupCost, (has, costs, fuel) => fuel > 0 && has >= costs)
            .ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<double> PurchaseCost { get; }
    public IReadOnlyReactiveProperty<double> CleanupCost { get; }
    public IReadOnlyReactiveProperty<bool> CanAfford { get; }

    public bool TryPurchase()
    {
        // Taken before the deduction, so that changes set off by paying cannot alter the amount
        // handed out.
        var amount = CleanupCost.Value;
        // If the marbles do not suffice, nothing is taken and nothing given.
        if (!marbles.TryDeduct(PurchaseCost.Value, EconomyTransactionSource.CityCleanupFuel)) return false;
        rewards.Process(new(RewardFeedbackType.CurrencyParticles, currencies.CreateRewardItem(CurrencyType.CityCleanupCurrency, amount)));
        return true;
    }
}
