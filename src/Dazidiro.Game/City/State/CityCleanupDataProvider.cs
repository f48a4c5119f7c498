/*
 * Turns the balance sheets into one CityCleanupData for the corner and the treasure that the
 * player has reached. The constructor combines the two saved ids with the current balance, so a
 * change of any of the three runs Build again and Data holds the newest result. Build looks up one
 * row in each of three sheets and leaves lists and rewards to the Read helpers. An unknown id is
 * logged and answered with the first row, which IsPlayable later detects by comparing ids.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Economy;

namespace Dazidiro.City;

public sealed class CityCleanupDataProvider : ICityCleanupDataProvider
{
    readonly ICityCleanupPersistence persistence;
    readonly IGameBalanceProvider gameBalanceProvider;
    readonly IGameItemData gameItems;
    readonly IStageCurrencyProvider currencies;
    readonly ICurrentStage currentStage;
    readonly ILogger logger;

    public CityCleanupDataProvider(
        ICityCleanupPersistence persistence, IGameBalanceProvider gameBalanceProvider, IGameItemData gameItems, IStageCurrencyProvider currencies,
        ICurrentStage currentStage, ILogger logger, IDisposer disposer)
    {
        this.persistence = persistence;
        this.gameBalanceProvider = gameBalanceProvider;
        this.gameItems = gameItems;
        this.currencies = currencies;
        this.currentStage = currentStage;
        this.logger = logger;
        Data = persistence.CurrentStageId.CombineLatest(persistence.CurrentTreasureId, gameBalanceProvider.CurrentBalance,
            (corner, treasure, balance) => Build(balance.Data, corner, treasure)).ToReactiveProperty().AddTo(disposer);
    }

    /// <summary>
    /// Read from the current balance at each call, so it follows a new balance without a
    /// subscription.
    /// </summary>
    public int StagesCount => Balance.CityCleanupSheet.Rows.Count;
    public IReadOnlyReactiveProperty<CityCleanupData> Data { get; }
    /// <summary>
    /// The first comparison catches the fallback in FindOrFirst. If the sheet has corners 0 to 9
    /// and the saved one is 10, Data holds the row of corner 0, and 0 is not 10, so there is
    /// nothing to play.
    /// </summary>
    public bool IsPlayable => Data.Value.StageId == persistence.CurrentStageId.Value && Data.Value.TrashAmount > 0;

    GameBalanceData Balance => gameBalanceProvider.CurrentBalance.Value.Data;

    /// <summary>
    /// The corner and its battle share the corner's id, while the treasure is looked up by an id of
    /// its own and moves on independently.
    /// </summary>
    CityCleanupData Build(GameBalanceData balance, int cornerId, int treasureId)
    {
        var corner = FindOrFirst(balance.CityCleanupSheet.Rows, row => row.StageId, cornerId, "Couldn't find data for City Cleanup stage id {0}");
        var battle = FindOrFirst(balance.CityCleanUpBattlesSheet.Rows, row => row.StageId, cornerId,
            "Couldn't find data for City Cleanup Battle stage id {0}");
        var treasure = FindOrFirst(balance.CityCleanupTreasuresSheet.Rows, row => row.TreasureId, treasureId,
            "Couldn't find data for City Cleanup Treasure id {0}");
        // The ids come from the rows that were found, not from the arguments; IsPlayable depends
        // on this. CleanupCost is not set here and keeps its default of 1.
        return new()
        {
            StageId = corner.StageId,
            IdleBolts = corner.IdleBolts,
            TruckArchetypes = [.. ReadArchetypes(corner)],
            TreasureId = treasure.TreasureId,
            TreasureRequirements = (treasure.RequiredDazidiro, treasure.RequiredDazidiroMilestone),
            TreasureRewards = ReadRewards(treasure.TreasureRewardGameItemId, treasure.TreasureRewardAmount),
            RequiredCleanup = treasure.RequiredCleanup,
            CleanupRewards = [.. ReadCleanupRewards(corner)],
            FreeRewardItems = ReadRewards(corner.StageFreeRewardGameItemId, corner.StageFreeRewardAmount),
            AdRewardItems = ReadRewards(corner.StageADRewardGameItemId, corner.StageADRewardAmount),
            TrashAmount = battle.TrashAmount,
            DangerBarDamage = battle.DangerBarDamage,
            RecommendedPower = battle.RecommendedPower,
            DangerBarAttackSpeed = battle.DangerBarSpeed,
            DangerBarConstantSpeed = battle.ConstantDangerBarSpeed,
        };
    }

    /// <summary>
    /// The list needs at least one row, since the fallback is its first. The complaint is a format
    /// text whose {0} receives the key.
    /// </summary>
    TRow FindOrFirst<TRow>(List<TRow> rows, Func<TRow, int> column, int key, string complaint)
    {
        if (rows.TryFindByColumn(column, key, out var found)) return found;
        logger.Error(complaint, key);
        return rows[0];
    }

    /// <summary>
    /// Gives none, one or two archetypes in column order. A name that does not parse is logged and
    /// left out, while None is a valid way to leave a column unused and is dropped without a
    /// message.
    /// </summary>
    IEnumerable<TruckArchetype> ReadArchetypes(CityCleanupSheet.Row corner)
    {
        foreach (var name in (string[])[corner.BonusArchetype1, corner.BonusArchetype2])
            if (!Enum.TryParse<TruckArchetype>(name, out var archetype))
                logger.Error("Couldn't parse {0} TruckArchetype for CityCleanup stage id {1}", name, corner.StageId);
            else if (archetype != TruckArchetype.None) yield return archetype;
    }

    /// <summary>
    /// An amount of zero or less means no reward of that kind: 5 bolts and 0 juice give a single
    /// item. Bolts come before juice.
    /// </summary>
    IEnumerable<IRewardItem> ReadCleanupRewards(CityCleanupSheet.Row corner)
    {
        if (corner.CleanupBolts > 0) yield return currencies.CreateRewardItem(CurrencyType.SuperTruckCurrency, corner.CleanupBolts);
        if (corner.CleanupJuice > 0) yield return currencies.CreateRewardItem(CurrencyType.ManagerCurrency, corner.CleanupJuice);
    }

    /// <summary>
    /// Pairs ids and amounts by position, and a negative id marks an unused slot: ids 3 and -1 with
    /// amounts 10 and 0 give one reward, 10 of item 3.
    /// </summary>
    IRewardItem[]? ReadRewards(int[] ids, double[] amounts)
    {
        // Zip would silently stop at the end of the shorter array, so the lengths are compared
        // first. Null then means unreadable, whereas an empty array means that there is no reward.
        if (ids.Length == amounts.Length)
            return [.. ids.Zip(amounts).Where(reward => reward.First >= 0).Select(reward => ReadReward(reward.First, reward.Second))];
        logger.Error("CityCleanupRewardModel::GetRewards(): ids.Length != subTypes.Length");
        return null;
    }

    /// <summary>Cash goes to the junkyard from which the player comes.</summary>
    RewardItem ReadReward(int id, double amount)
    {
        // The sheet's cash item is replaced by one for the stage that is current when the reward
        // is built; other items stay as the sheet names them.
        var item = gameItems.Get(id).ItemId;
        return new(item.Type == GameItemType.Cash ? new CashItemId((int)currentStage.CurrentId.Value).ToGameItemId() : item, amount);
    }
}
