/*
 * Keeps the rate at which bolts come in and turns stored minutes into bolts at that rate. Each
 * change of stage resets the lifecycle, ties the rate to the city's idle bolts outside events, and
 * watches the item and currency of the new stage. Convert then empties the item and pays. The
 * amounts and texts for display use the same rate.
 */
using System.Reactive.Linq;
using Dazidiro.Inventory;

namespace Dazidiro.Economy;

/// <summary>Rewards of "minutes of bolts".</summary>
public interface IInstantBoltModel
{
    /// <summary>What they would pay now, for the shop.</summary>
    IObservable<double> GetAmountObservable(double minutes);

    /// <summary>The bolts, or the time as long as none come in.</summary>
    string FormatMinutes(double minutes);
    IObservable<string> GetFormatedAmountObservable(double minutes);

    /// <summary>For whoever knows better what comes in, until the stage changes.</summary>
    void SetBoltPerSecondSource(IObservable<double> source);
}

/// <summary>Turns them into bolts as soon as the city brings some.</summary>
public sealed class InstantBoltModel : IInstantBoltModel
{
    readonly IReadOnlyReactiveProperty<bool> isCityUnlocked;
    readonly ICustomLifecycle stageLifecycle;
    readonly ReactiveProperty<double> amountPerSecond;

    public InstantBoltModel(
        ICityCleanupDataProvider city, IGameItemCollectionModel gameItems, ICurrentStage currentStage, IFeatureUnlockCollectionModel features,
        ICurrencyCollectionProvider currencies, IDisposer disposer)
    {
        isCityUnlocked = features[FeatureId.CityCleanup].IsUnlocked;
        stageLifecycle = CustomLifecycle.Create(disposer);
        amountPerSecond = new ReactiveProperty<double>(0).AddTo(disposer);
        currentStage.CurrentId.Subscribe(stage =>
        {
            // Has to come first: the subscriptions made below go into this lifecycle, and a later
            // reset would end them too.
            stageLifecycle.Reset();
            if (!stage.IsEventDazidiro()) SetBoltPerSecondSource(city.Data.Select(data => data.IdleBolts));
            var (item, bolts) = (gameItems[GameItemType.InstantSuperTruckCurrency, (int)stage], currencies[CurrencyType.SuperTruckCurrency, stage]);
            item.HasAny.IfTrue().CombineAsUnit(amountPerSecond).CombineAsUnit(isCityUnlocked).Subscribe(() => Convert(item, bolts)).AddTo(stageLifecycle);
        }).AddTo(disposer);
    }

    public void SetBoltPerSecondSource(IObservable<double> source) => source.ChannelTo(amountPerSecond).AddTo(stageLifecycle);

    public IObservable<double> GetAmountObservable(double minutes) => amountPerSecond.Select(_ => AmountOf(minutes));

    /// <summary>
    /// The unlock decides, not the rate: an unlocked city with a rate of 0 gives the number 0, not
    /// a time.
    /// </summary>
    public string FormatMinutes(double minutes) =>
        isCityUnlocked.Value ? Numbers.Minified(AmountOf(minutes)) : LocalizationService.InstantCurrencyDuration(minutes);

    public IObservable<string> GetFormatedAmountObservable(double minutes) => amountPerSecond.Select(_ => FormatMinutes(minutes));

    /// <summary>
    /// At 2 bolts per second, 30 minutes are 30 * 60 * 2 = 3600 bolts.
    /// </summary>
    double AmountOf(double minutes) => amountPerSecond.Value * TimeUtils.MinutesToSeconds(minutes);

    void Convert(IGameItemModel item, ICurrencyModel bolts)
    {
        var amount = AmountOf(item.Amount.Value);
        // Without a rate or a city the minutes stay in the item, and a change of either tries
        // again.
        if (amount <= 0 || !isCityUnlocked.Value) return;
        // Emptied before paying: if the payment set off this method again, it would find 0 minutes
        // and return.
        item.SetAmount(0);
        bolts.Add(amount, EconomyTransactionSource.Untracked);
    }
}
