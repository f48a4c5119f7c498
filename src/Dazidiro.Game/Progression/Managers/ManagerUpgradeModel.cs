/*
 * Decides whether a manager can be upgraded or promoted, and does it. Saved level, rank and copies
 * are combined with limits from the balance, a price from the stat engine and the money of the
 * current stage into reactive flags. TryUpgrade and TryPromote check those flags and then change
 * only the persistence and the currency; the flags follow from there. The price arrives later than
 * the level, which is why the level known to the engine is tracked too.
 */
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Stats;

namespace Dazidiro.Progression;

public class ManagerUpgradeModel : IManagerUpgradeModel
{
    /// <summary>Of those whose rarity knows no promotions.</summary>
    const int HighestRank = 10;

    readonly IManagerPersistence persistence;
    readonly IReadOnlyReactiveProperty<ICurrencyModel> currency;
    /// <summary>
    /// The level as the engine knows it, which the price belongs to; null while there is no value.
    /// TryUpgrade compares it with the saved level.
    /// </summary>
    readonly IReadOnlyReactiveProperty<double?> pricedLevel;

    public ManagerUpgradeModel(
        IManagerPersistence persistence, Rarity rarity, ICurrencyCollectionProvider currencies, ICurrentStage currentStage,
        IGameBalanceProvider gameBalanceProvider, IStatListenerRegistry statListenerRegistry, IStatPredictorRegistry statPredictorRegistry,
        IOrlicketResetModel orlicketResetModel, IDisposer disposer)
    {
        this.persistence = persistence;
        var data = gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider;
        // Read once: the limits belong to the balance in force at construction.
        var (levelsPerRank, maxLevel) = (data.GetManagerPromotionThreshold(rarity), data.GetMaxLevel(rarity));
        // A threshold of 0 means that this rarity has no promotions. The calculations below test
        // for it as well, which also keeps them from dividing by zero.
        if (levelsPerRank == 0) persistence.Rank.Value = HighestRank;

        currency = currentStage.CurrentId.Select(stage => currencies[CurrencyType, stage]).ToReactiveProperty().AddTo(disposer);
        var money = currency.SelectSubstream(model => model.Amount, disposer);
        var (levelStat, costStat) = (StatOf(StatNames.Shared.Level), StatOf(StatNames.Shared.UpgradeCost));
        // After a reset of the engine, Follow registers a new listener and drops the old one, so
        // price and level survive a change of stage.
        var price = Follow(costStat);
        pricedLevel = Follow(levelStat).ToReactiveProperty().AddTo(disposer);

        // An event's people leave with it, so at home nobody may spend on them what he would miss.
        var isTaughtElsewhere = currentStage.CurrentId.Select(stage => rarity == Rarity.Event && !stage.IsEventDazidiro());
        // Also true for an event manager outside an event stage, whatever his level; that is what
        // blocks upgrades there.
        HasReachedMaxLevel = persistence.Level.Select(level => level >= maxLevel).CombineUsingOr(isTaughtElsewhere).ToReactiveProperty().AddTo(disposer);
        // With 10 levels per rank and a maximum of 45, rank 0 is capped at 10, rank 3 at 40, and
        // rank 4 at 45 instead of 50.
        CurrentLevelCap = persistence.Rank.Select(rank => levelsPerRank > 0 ? Math.Min((rank + 1) * levelsPerRank, maxLevel) : maxLevel)
            .ToReactiveProperty().AddTo(disposer);
        // Whole-number division: with 10 levels per rank, level 9 at rank 0 gives 0 > 0, not due;
        // level 10 gives 1 > 0, due. After the promotion 1 > 1 is false again.
        NeedsPromotion = persistence.Level.CombineLatest(persistence.Rank, (level, rank) => levelsPerRank > 0 && level / levelsPerRank > rank)
            .ToReactiveProperty().AddTo(disposer);
        NeededCopiesForPromotion = persistence.Rank.Select(rank => data.GetCopiesNeededForPromotion(rarity, rank)).ToReactiveProperty().AddTo(disposer);
        CanPromote = persistence.Copies.CombineLatest(NeededCopiesForPromotion, (copies, needed) => copies >= needed).CombineUsingAnd(NeedsPromotion)
            .ToReactiveProperty().AddTo(disposer);
        // Shows 0 for an unknown price. The checks below use the nullable price instead, so that
        // unknown does not pass for free.
        UpgradeCost = price.Select(cost => cost ?? 0).ToReactiveProperty(0).AddTo(disposer);
        // An unknown price is null, and null <= amount is false. A due promotion blocks this flag
        // only while the copies for it are missing.
        CanUpgrade = price.CombineLatest(money, (cost, amount) => cost <= amount)
            .CombineUsingAnd(NeedsPromotion.Negate().CombineUsingOr(CanPromote), HasReachedMaxLevel.Negate())
            .ToReactiveProperty(false).AddTo(disposer);

        var costPredictor = statPredictorRegistry.GetStatPredictor(costStat);
        // Sums the predicted prices from the priced level on, at most up to the maximum: at level
        // 38 of 45 the range ends at 45, not 48. It also needs CanUpgrade, so it is never true
        // when a single upgrade is not possible.
        CanUpgrade10Times = pricedLevel.SelectNonNullValue()
            .Select(level => costPredictor.SumPredictedValues(levelStat, (int)level, Math.Min((int)level + 10, maxLevel)))
            .CombineLatest(money, (cost, amount) => cost <= amount).CombineUsingAnd(CanUpgrade)
            .ToReactiveProperty(false).AddTo(disposer);

        // The engine's listeners end when it is cleared for another stage.
        IObservable<double?> Follow(StatId stat) =>
            orlicketResetModel.OnReset.StartWith(Unit.Default).Select(_ => statListenerRegistry.RegisterListener(stat).Value).Switch();
    }

    public int Id => persistence.Id;
    /// <summary>
    /// This and StatOwnerType are read while the constructor runs, so an override must not rely on
    /// fields that a derived constructor sets.
    /// </summary>
    public virtual CurrencyType CurrencyType => CurrencyType.ManagerCurrency;
    public virtual UpgradeableType UpgradeableType => UpgradeableType.Manager;

    public IReadOnlyReactiveProperty<int> Level => persistence.Level;
    public IReadOnlyReactiveProperty<bool> HasReachedMaxLevel { get; }
    public IReadOnlyReactiveProperty<int> CurrentLevelCap { get; }
    public IReadOnlyReactiveProperty<double> UpgradeCost { get; }
    public IReadOnlyReactiveProperty<bool> CanUpgrade { get; }
    public IReadOnlyReactiveProperty<bool> CanUpgrade10Times { get; }
    public IReadOnlyReactiveProperty<int> NeededCopiesForPromotion { get; }
    public IReadOnlyReactiveProperty<bool> NeedsPromotion { get; }
    public IReadOnlyReactiveProperty<bool> CanPromote { get; }

    protected virtual StatOwnerType StatOwnerType => StatOwner.Manager;

    /// <summary>Once a frame: the price of the new level must be known first.</summary>
    public void TryUpgrade()
    {
        // TryDeduct comes last because it takes the money; the level rises only if it succeeds.
        // After a step from 4 to 5 the engine still reports 4 for a while, so a second call fails
        // on 4 == 5 instead of paying the old price.
        if (CanUpgrade.Value && pricedLevel.Value == persistence.Level.Value
            && currency.Value.TryDeduct(UpgradeCost.Value, EconomyTransactionSource.UpgradeComponent)) persistence.Level.Value++;
    }

    public void TryPromote()
    {
        if (!CanPromote.Value) return;
        // Copies go before the rank, since a new rank changes the needed number. With 7 copies, 5
        // needed now and 10 next, 2 are left; the other way round 10 would be taken.
        persistence.Copies.Value -= NeededCopiesForPromotion.Value;
        persistence.Rank.Value++;
    }

    StatId StatOf(StatName name) => new(StatOwnerType, persistence.Id, name, StatCategories.Shared.Current);
}
