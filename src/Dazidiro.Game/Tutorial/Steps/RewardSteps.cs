/*
 * Gives the player items or currency and adjusts stats, so that the next thing a tutorial asks for
 * can be done. Gifts are measured against what the player already has, and only the difference is
 * given. The currency steps work out a price, from stat predictors or from a station's own upgrade
 * cost, and pass it to TutorialGifts.AddWhatIsMissing. Every step here does its work in Start and
 * completes at once.
 */
using Dazidiro.Economy;
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Tutorial;

public sealed class GiveRewardTutorialStepData : BaseTutorialStepData
{
    public GameItemType GameItemType { get; set; }
    public int SubType { get; set; }
    public double Amount { get; set; } = 1;
    public RewardFeedbackType RewardFeedbackType { get; set; }
}

/// <summary>Gives as much as is missing: a tutorial may begin a second time.</summary>
public sealed class GiveRewardTutorialStep(GiveRewardTutorialStepData data, IGameItemCollectionModel gameItems, IGameItemProcessorFacade processor)
    : AbstractTutorialStep(data)
{
    public override void Start()
    {
        // Amount is what the player should have afterwards, not what is added: with an Amount of 5
        // and 3 in stock he gets 2, and with 5 or more nothing is processed.
        var missing = data.Amount - gameItems[data.GameItemType, data.SubType].Amount.Value;
        if (missing > 0) processor.Process(new(data.RewardFeedbackType, new RewardItem(data.GameItemType, data.SubType, missing)));
        Complete();
    }
}

public sealed class GiveUpgradeCostTutorialStepData : BaseTutorialStepData
{
    public CurrencyType CurrencyType { get; set; }

    /// <summary>An owner of -1 is the only station that can be opened, for both.</summary>
    public StatId TargetStatId { get; set; }
    /// <summary>
    /// The stat whose present value is the level that counting starts from; TargetStatId is the one
    /// whose predicted values are summed.
    /// </summary>
    public StatId LevelStatId { get; set; }

    /// <summary>How many levels are paid, from the present one.</summary>
    public int TargetLevel { get; set; }

    public override IEnumerable<string> FindFaults() => TargetLevel < 0 ? ["TargetLevel is a number of levels"] : [];
}

static class TutorialGifts
{
    /// <summary>Whoever can pay gets nothing, so a tutorial that begins again and again makes nobody rich.</summary>
    public static void AddWhatIsMissing(
        this ICurrencyModel currency, double price, EconomyTransactionSource source = EconomyTransactionSource.Untracked)
    {
        if (currency.CanAfford(price)) return;
        var missing = price - currency.Amount.Value;
        // Price minus balance is rounded, so adding it back can land just below the price. The
        // next larger double is given then, so that the upgrade does not fail for a tiny fraction.
        // With a price of 100 and a balance of 30, 70 is exact and stays.
        if (currency.Amount.Value + missing < price) missing = Math.BitIncrement(missing); // rounding took the last bit
        currency.Add(missing, source);
    }
}

/// <summary>Gives what is missing for so many levels.</summary>
public sealed class GiveUpgradeCostStep(
    GiveUpgradeCostTutorialStepData data, IStatPredictorRegistry predictors, IStatRegistry stats, IStageCurrencyProvider currencies,
    ITutorialVariablesModel variables) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        var (target, level) = (data.TargetStatId, data.LevelStatId);
        // AnyOwner stands for the station that DisableStationButtonsTutorialStep stored in the
        // variable, so that step has to run earlier. Both ids get the same owner, or the level of
        // one station would price another.
        if (target.OwnerId == StatId.AnyOwner)
        {
            var owner = variables.GetId(TutorialVariable.GiveUpgradeCostId);
            (target, level) = (target with { OwnerId = owner }, level with { OwnerId = owner });
        }
        currencies[data.CurrencyType].AddWhatIsMissing(CostOf(data.TargetLevel, target, level, predictors, stats));
        Complete();
    }

    /// <summary>Of so many levels from the present one.</summary>
    internal static double CostOf(int levels, StatId target, StatId level, IStatPredictorRegistry predictors, IStatRegistry stats)
    {
        // At level 4 with 3 levels to pay, the predictor gets the bounds 4 and 7. The cast drops
        // any fraction of the level.
        var from = (int)stats.GetValue(level);
        return predictors.GetStatPredictor(target).SumPredictedValues(level, from, from + levels);
    }
}

public sealed class GiveUpgradeRankCostTutorialStepData : BaseTutorialStepData
{
    public StatId TargetStatId { get; set; }
    public StatId LevelStatId { get; set; }

    /// <inheritdoc cref="GiveUpgradeCostTutorialStepData.TargetLevel"/>
    public int TargetRank { get; set; }

    public override IEnumerable<string> FindFaults() => TargetRank < 0 ? ["TargetRank is a number of ranks"] : [];
}

/// <summary>Gives the cash that is missing for so many ranks.</summary>
public sealed class GiveUpgradeRankCostStep(
    GiveUpgradeRankCostTutorialStepData data, IStatPredictorRegistry predictors, IStatRegistry stats, IStageCurrencyProvider currencies)
    : AbstractTutorialStep(data)
{
    /// <summary>
    /// Worked out when the step is made, from the rank at that moment; only the balance is read in
    /// Start.
    /// </summary>
    readonly double amount = GiveUpgradeCostStep.CostOf(data.TargetRank, data.TargetStatId, data.LevelStatId, predictors, stats);

    public override void Start()
    {
        currencies[CurrencyType.Cash].AddWhatIsMissing(amount);
        Complete();
    }
}

public sealed class CoverUpgradeCostTutorialStepData : BaseTutorialStepData
{
    public UpgradeableType UpgradeableType { get; set; }
    public int UpgradeableId { get; set; }
    public UpgradeableComponent Component { get; set; }
    public CurrencyType CurrencyType { get; set; } = CurrencyType.Cash;
    public EconomyTransactionSource EconomyTransactionSource { get; set; } = EconomyTransactionSource.Untracked;
}

/// <summary>
/// Chooses which of a station's two upgrade prices is covered.
/// </summary>
public enum UpgradeableComponent
{
    Main = 0,
    Friction = 1,
}

/// <summary>The next upgrade of a station is on the house.</summary>
public sealed class CoverUpgradeCostTutorialStep(
    CoverUpgradeCostTutorialStepData data, IStageCurrencyProvider currencies, IUpgradeableCollectionModel upgradeables) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        // The cast throws for an upgradeable that is no station, because only stations have the
        // two prices read below.
        var station = (IStationUpgradeModel)upgradeables[data.UpgradeableType, data.UpgradeableId];
        var cost = data.Component == UpgradeableComponent.Main ? station.UpgradeCost.Value : station.FrictionUpgradeCost.Value;
        currencies[data.CurrencyType].AddWhatIsMissing(cost, data.EconomyTransactionSource);
        Complete();
    }
}

public sealed class AdjustStatStepData : BaseTutorialStepData
{
    public StatId StatId { get; set; }
    public Adjustment Adjust { get; set; } = Adjustment.Add;
    public double Value { get; set; }

    public enum Adjustment
    {
        Add = 1,
        Multiply = 2,
    }
}

public sealed class AdjustStatTutorialStep(AdjustStatStepData data, IStatRegistry stats) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        // A stat that is not registered is left alone; the update below would otherwise create it.
        if (stats.AllStats.ContainsKey(data.StatId))
        {
            var value = stats.GetValue(data.StatId);
            // A stat of 4 with a Value of 2 becomes 6 with Add and 8 with Multiply.
            stats.UpdateOrRegisterStat(data.StatId, data.Adjust == AdjustStatStepData.Adjustment.Add ? value + data.Value : value * data.Value);
        }
        Complete();
    }
}
