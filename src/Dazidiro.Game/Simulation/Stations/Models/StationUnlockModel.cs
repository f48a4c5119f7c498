/*
 * Sells a station for cash. The price comes from the stat listener and is joined with the cash
 * amount and the stored lock state into CanUnlock, which TryUnlock checks before it takes the
 * money. The result is written only to the persistence, and whoever watches its properties, such
 * as AbstractStationModel, reacts from there.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

public sealed class StationUnlockModel : IStationUnlockModel
{
    readonly IStationPersistence persistence;
    readonly IInterstitialAdService interstitialAdService;
    readonly ICurrencyModel cash;

    public StationUnlockModel(
        IStationPersistence persistence, IInterstitialAdService interstitialAdService, IStageCurrencyProvider stageCurrencyProvider,
        IStatListenerRegistry statListener, IDisposer disposer)
    {
        this.persistence = persistence;
        this.interstitialAdService = interstitialAdService;
        cash = stageCurrencyProvider[CurrencyType.Cash];
        var price = statListener.RegisterListener(
            new(persistence.StationType.ToStatOwnerType(), persistence.Id, StatNames.Shared.UnlockCost, StatCategories.Shared.Base)).Value;
        UnlockCost = price.Select(cost => cost ?? 0).ToReactiveProperty().AddTo(disposer);
        // An unknown price is null, and null <= amount is false, so the 0 that UnlockCost shows
        // meanwhile cannot be used to buy.
        CanUnlock = price.CombineLatest(cash.Amount, (cost, amount) => cost <= amount)
            .CombineUsingAnd(persistence.IsUnlocked.Negate()).ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> IsUnlocked => persistence.IsUnlocked;
    public IReadOnlyReactiveProperty<double> UnlockCost { get; }
    public IReadOnlyReactiveProperty<bool> CanUnlock { get; }

    public void TryUnlock()
    {
        if (!CanUnlock.Value || !cash.TryDeduct(UnlockCost.Value, EconomyTransactionSource.UnlockComponent)) return;
        // Whoever reacts to this at once still finds both levels as they were before the purchase.
        persistence.IsUnlocked.Value = true;
        persistence.FrictionLevel.Value = 1;
        persistence.Level.Value = 1;
        // Nobody waits for the ad: the station is already open.
        interstitialAdService.PlayAd(InterstitialAdLocation.OnNewStationUnlock).Forget();
    }
}
