/*
 * Writes a multiplier into the stat registry when the player owns the event statue of the current
 * stage. The stage is read once, on construction, and picks both the inventory item and the row of
 * the balance sheet. From then on, a change of the balance or of the ownership writes the factor
 * again if the statue is there.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Inventory;
using Dazidiro.Stats;

namespace Dazidiro.Economy;

public interface IPermanentEventStatueBoostModel
{
    /// <summary>The player has the statue of the event that he plays.</summary>
    IReadOnlyReactiveProperty<bool> IsActive { get; }
}

/// <summary>Whoever has the golden horse earns more, until the event is over.</summary>
public sealed class PermanentEventStatueBoostModel : IPermanentEventStatueBoostModel
{
    static readonly StatId StatueStat =
        new(StatOwner.PermanentBoosts, StatId.AnyOwner, StatNames.PermanentBoosts.EventStatue, StatCategories.PermanentBoosts.Multiplier);

    readonly ILogger logger;

    public PermanentEventStatueBoostModel(
        IGameBalanceProvider gameBalanceProvider, IGameItemCollectionModel gameItems, ICurrentStage currentStage, IStatRegistry statRegistry, ILogger logger,
        IDisposer disposer)
    {
        this.logger = logger;
        var stage = (int)currentStage.CurrentId.Value;
        IsActive = gameItems[GameItemType.EventStatue, stage].HasAny;
        // The factor is looked up for each new balance, with or without the statue, so a missing
        // row is logged even for players who don't own it.
        gameBalanceProvider.CurrentBalance.Select(balance => FactorOf(balance, stage)).CombineLatest(IsActive).Subscribe((factor, isActive) =>
        {
            if (isActive) statRegistry.UpdateOrRegisterStat(StatueStat, factor);
        }).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> IsActive { get; }

    double FactorOf(GameBalance balance, int stage)
    {
        if (balance.GetAdditionalSheetOrEmpty<EventStatuesSheet>().Rows.TryFindByColumn(row => row.DazidiroId, stage, out var row)) return row.BoostFactor;
        logger.Error("EventStatue with StageId={0} not found in EventStatuesSheet", stage);
        // As a multiplier, 1 changes nothing.
        return 1;
    }
}
