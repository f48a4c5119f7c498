/*
 * Puts the operations of one stage on top of its stored state. The flags are the persistence's own
 * reactive properties, so setting one here reaches everybody who observes the record. On a first
 * visit StageCollectionModel calls Unlock, InitializeStage and SetFirstVisitPassed in this order;
 * Complete comes at the end and clears items and records.
 */
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;

namespace Dazidiro.Economy;

public sealed class StageModel(
    IStageStatePersistence persistence, CustomFactory factory, ICurrencyCollectionProvider currencies, IGameItemCollectionModel gameItems,
    IReadOnlyList<IStageRecords> records, IGameBalanceProvider gameBalanceProvider, ITimeService timeService, ILogger logger) : IStageModel
{
    /// <summary>
    /// Names the four currencies of TakenAlong too: a completed stage loses them whether or not
    /// another stage has taken them over.
    /// </summary>
    static readonly GameItemType[] LeftBehind =
    [
        GameItemType.Cash, GameItemType.SkillPoint, GameItemType.ManagerCurrency, GameItemType.CityCleanupCurrency, GameItemType.SuperTruckCurrency,
        GameItemType.InvestmentCurrency, GameItemType.Worker,
    ];

    static readonly CurrencyType[] TakenAlong =
        [CurrencyType.SkillPoint, CurrencyType.ManagerCurrency, CurrencyType.CityCleanupCurrency, CurrencyType.SuperTruckCurrency];

    public StageId StageId => persistence.StageId;
    public IReadOnlyReactiveProperty<bool> IsUnlocked => persistence.IsUnlocked;
    public IReadOnlyReactiveProperty<bool> IsCompleted => persistence.IsCompleted;
    public IReadOnlyReactiveProperty<bool> IsFirstVisit => persistence.IsFirstVisit;
    public IStageSessionModel Session { get; } = factory.Create<StageSessionModel>(persistence.StageId, persistence.Session);

    public void Unlock() => persistence.IsUnlocked.Value = true;
    public void SetFirstVisitPassed() => persistence.IsFirstVisit.Value = false;

    /// <summary>The next visit is greeted and paid like the first one.</summary>
    public void DEBUG_ResetIsFirstVisit() => persistence.IsFirstVisit.Value = true;

    public void Reset() => persistence.SuperTruckAssignments.Clear();

    public void InitializeStage()
    {
        // Only stamps the start in the record; the session's listening begins with
        // StageSessionModel.StartSession.
        persistence.Session.StartsAt.Value = timeService.UtcNow;
        if (gameBalanceProvider.CurrentBalance.Value.Data.DazidirosSheet.Rows.TryFindByColumn(row => row.Dazidiro, (int)StageId, out var row))
            currencies[CurrencyType.Cash, StageId].Add(row.StartCash, EconomyTransactionSource.Untracked);
        else logger.Error("{0} has no start cash: it is missing in the junkyards sheet", StageId);
    }

    public void MigrateGameItemsFromStage(IStageModel other)
    {
        // Replaces the amount and does not add to it: a stage with 5 skill points that takes over
        // from one with 12 ends up with 12.
        foreach (var currency in TakenAlong) currencies[currency, StageId].SetAmount(currencies[currency, other.StageId].Amount.Value);
    }

    public void Complete()
    {
        foreach (var type in LeftBehind) gameItems.TryRemoveGameItem(type, (int)StageId);
        foreach (var record in records) record.RemoveAll(StageId);
        // Set last, so that whoever observes IsCompleted finds items and records cleared already.
        persistence.IsCompleted.Value = true;
    }
}
