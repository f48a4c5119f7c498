/*
 * Derives all that depends on the raffle level from one row of the progression sheet. Balance and
 * level together choose the row in RowOf; cost, idle amount and the top-level flag are read from
 * it, and cash is added to tell whether a level can be bought. LevelUpRng raises the persisted
 * level, which sends a new row through the same chain.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Economy;

namespace Dazidiro.Events;

/// <summary>The level of the raffle wheel: the higher it is, the larger are the prizes, and the sooner the crate of horseshoes fills.</summary>
public interface IRngModel : IIdleBoltMetaDataProvider
{
    IReadOnlyReactiveProperty<double> LevelUpCost { get; }
    IReadOnlyReactiveProperty<bool> CanLevelUpRng { get; }

    /// <summary>Tickets for a single draw.</summary>
    int RngCostPerTurn { get; }

    /// <summary>Paid in the event's cash. Without enough of it nothing happens.</summary>
    void LevelUpRng();
}

public sealed class RngModel : IRngModel, IUpgradeableModel
{
    static readonly RNGLevelProgressionSheet.Row Nothing = new();

    readonly IReactiveProperty<int> level;
    readonly ICurrencyModel cash;

    public RngModel(IGameBalanceProvider balance, IEventDazidiroPersistence persistence, IStageCurrencyProvider currencies, IDisposer disposer)
    {
        // The persisted property itself, so raising it here changes the stored level.
        level = persistence.RngLevel;
        cash = currencies[CurrencyType.Cash];
        var row = balance.CurrentBalance.CombineLatest(level, RowOf).ToReactiveProperty().AddTo(disposer);
        GenerateAmountPerSecond = row.Select(current => current.Row.IdleSheriffBadge).ToReactiveProperty().AddTo(disposer);
        LevelUpCost = row.Select(current => current.Row.Cost).ToReactiveProperty().AddTo(disposer);
        HasReachedMaxLevel = row.Select(current => current.IsLast).ToReactiveProperty().AddTo(disposer);
        CanLevelUpRng = cash.Amount.CombineLatest(row, (amount, current) => !current.IsLast && amount >= current.Row.Cost).ToReactiveProperty().AddTo(disposer);
    }

    public int Id => 3000000;
    public UpgradeableType UpgradeableType => UpgradeableType.Rng;
    public IReadOnlyReactiveProperty<int> Level => level;
    public IReadOnlyReactiveProperty<bool> HasReachedMaxLevel { get; }
    public IReadOnlyReactiveProperty<double> GenerateAmountPerSecond { get; }
    public IReadOnlyReactiveProperty<double> LevelUpCost { get; }
    public IReadOnlyReactiveProperty<bool> CanLevelUpRng { get; }
    /// <summary>
    /// The reward factor multiplies this: a triple turn costs 15.
    /// </summary>
    public int RngCostPerTurn => 5;

    public void LevelUpRng()
    {
        // The top level is checked first, so that no cash is taken there; the level rises only
        // once the cash has been deducted.
        if (!HasReachedMaxLevel.Value && cash.TryDeduct(LevelUpCost.Value, EconomyTransactionSource.LevelUpRng)) level.Value++;
    }

    /// <summary>Beyond the last row the wheel gets no better.</summary>
    static (RNGLevelProgressionSheet.Row Row, bool IsLast) RowOf(GameBalance balance, int level)
    {
        // An empty sheet counts as the top level, which blocks buying instead of offering a level
        // at the empty row's cost.
        if (balance.GetAdditionalSheetOrEmpty<RNGLevelProgressionSheet>().Rows is not [.., var last] rows) return (Nothing, true);
        // The final row must carry the highest LevelId. With rows 0 to 10, level 4 finds its own
        // row, while 10 and 12 both get row 10 as the last. A level missing in between is treated
        // the same way.
        return level < last.LevelId && rows.TryFindByColumn(row => row.LevelId, level, out var row) ? (row, false) : (last, true);
    }
}
