/*
 * Wipes one stage id from the separate saved collections: level progress, items, idle bolts, stage
 * state, cash tracking, visits, managers and super trucks. Run clears what can be found by the
 * stage id itself, then awaits the stage balance, whose availability sheets name the managers and
 * trucks that belong to the yard. The caller must have led the player out first, since the stage
 * model is unloaded on the way.
 */
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Simulation;

namespace Dazidiro.Events;

/// <summary>Takes everything that an event yard has left in the savegame, so that the next one begins with nothing.</summary>
public sealed class EventYardCleanup(
    IStageCollectionModel stages, IStageStateCollectionPersistence stageStates, ILevelStateCollectionPersistence levels, StagesConfig stagesConfig,
    IGameItemCollectionModel gameItems, IIdleBoltCollectionPersistence idleBolts, ICurrencyTrackingCollectionPersistence currencyTracking,
    IManagerCollectionPersistence managers, ISuperTruckCollectionPersistence superTrucks, IStageBalanceService stageBalances, IPlayerPrefs preferences)
{
    public async Task Run(StageId stageId)
    {
        if (stagesConfig.TryFindLevelId(stageId, out var levelId)) levels.ResetLevelProgress(levelId);
        stages[stageId].Complete();
        gameItems.TryRemoveGameItem(GameItemType.RngCurrency, (int)stageId);
        gameItems.TryRemoveGameItem(GameItemType.EventStatue, (int)stageId);
        idleBolts.RemoveAll(record => record.StageId == stageId);
        stageStates.RemoveAll(record => record.StageId == stageId);
        currencyTracking.RemoveAll(stageId, CurrencyType.Cash);
        preferences.DeleteEventDazidiroVisits((int)stageId);
        // Stands after Complete, which fetches the model from the same collection.
        stages.UnloadStageModel(stageId);

        // Without a balance the list is empty, and both methods below do nothing.
        var sheets = (await stageBalances.GetStageBalance(stageId))?.AdditionalSheets ?? [];
        ClearManagerSavegames(stageId, sheets);
        ClearSuperTruckSavegames(stageId, sheets);
    }

    void ClearManagerSavegames(StageId stageId, IReadOnlyList<Sheet> sheets)
    {
        // Reads the first sheet of this type at most; none at all means no rows.
        foreach (var row in sheets.OfType<EventManagerAvailabilitySheet>().Take(1).SelectMany(sheet => sheet.Rows))
        {
            if (row.DazidiroId != (int)stageId) continue;
            managers[row.ManagerId].IsUnlocked.Value = false; // so that he also goes from where he is shown or helps at home
            managers.TryRemove(row.ManagerId);
        }
    }

    void ClearSuperTruckSavegames(StageId stageId, IReadOnlyList<Sheet> sheets)
    {
        foreach (var row in sheets.OfType<EventSuperTruckAvailabilitySheet>().Take(1).SelectMany(sheet => sheet.Rows))
        {
            if (row.DazidiroId != (int)stageId) continue;
            // Locked before the record goes, so that whoever watches the property still hears of
            // the change.
            superTrucks[row.Id].IsUnlocked.Value = false;
            superTrucks.TryRemove(row.Id);
        }
    }
}
