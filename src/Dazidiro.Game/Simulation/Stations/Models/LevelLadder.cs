using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>Levels that cash buys one after the other: those of a station, or those of its workers.</summary>
sealed class LevelLadder
{
    readonly IReactiveProperty<int> level;
    readonly ICurrencyModel cash;
    readonly IReadOnlyReactiveProperty<double?> pricedLevel;

    /// <param name="level">The level that is bought.</param>
    /// <param name="owner">Any stat of whom the levels belong to.</param>
    /// <param name="isOpen">Whether levels can be bought at all.</param>
    /// <param name="cash">What pays for them.</param>
    /// <param name="statListener">Tells prices and the highest level.</param>
    /// <param name="disposer">The scope of the level.</param>
    public LevelLadder(IReactiveProperty<int> level, StatId owner, IObservable<bool> isOpen, ICurrencyModel cash, IStatListenerRegistry statListener,
        IDisposer disposer)
    {
        this.level = level;
        this.cash = cash;
        var price = statListener.RegisterListener(owner.With(StatNames.Shared.UpgradeCost).With(StatCategories.Shared.Current)).Value;
        pricedLevel = statListener.RegisterListener(owner.With(StatNames.Shared.Level).With(StatCategories.Shared.Current)).Value;
        var highest = statListener.RegisterListener(owner.With(StatNames.Shared.Level).With(StatCategories.Shared.Max)).Value;
        MaxLevel = highest.Select(max => (int)(max ?? 0)).ToReactiveProperty().AddTo(disposer);
        HasReachedMaxLevel = level.CombineLatest(highest, (now, max) => now >= max).ToReactiveProperty().AddTo(disposer); // not before it is known
        UpgradeCost = price.Select(cost => cost ?? 0).ToReactiveProperty().AddTo(disposer);
        CanUpgrade = price.CombineLatest(cash.Amount, (cost, amount) => cost <= amount)
            .CombineUsingAnd(HasReachedMaxLevel.Negate(), isOpen).ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<int> MaxLevel { get; }
    public IReadOnlyReactiveProperty<bool> HasReachedMaxLevel { get; }
    public IReadOnlyReactiveProperty<double> UpgradeCost { get; }
    public IReadOnlyReactiveProperty<bool> CanUpgrade { get; }

    /// <summary>Once a frame: the price of the new level must be known first.</summary>
    public void TryUpgrade()
    {
        if (CanUpgrade.Value && pricedLevel.Value == level.Value && cash.TryDeduct(UpgradeCost.Value, EconomyTransactionSource.UpgradeComponent)) level.Value++;
    }
}
