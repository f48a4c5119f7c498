/*
 * Offers cheats that act on the manager whose id is typed in, or on all in the collection.
 * Unlocking and copies go through the card inventory, so they take the same path as real cards in
 * AbstractManagerModel. Upgrading writes to the saved level directly. Ids that are not in the
 * current collection are refused with an error in the log.
 */
using System.ComponentModel;
using Dazidiro.Inventory;

namespace Dazidiro.Progression;

[ColorCategory("Managers", CategoryColors.Feature)]
public sealed class ManagersCheatContainer(
    IManagerCollectionModel managers, IManagerCollectionPersistence persistences, IGameItemCollectionModel gameItems,
    IGameItemProcessorFacade gameItemProcessor, ILogger logger) : ICheatContainer
{
    const int ManyCopies = 9999;

    [Sort(0), DisplayName("Manager Id")] public int ManagerId { get; set; }
    [Sort(1), DisplayName("Manager Name")] public string ManagerName => managers[ManagerId] is null ? "" : LocalizationService.GetManagerName(ManagerId);
    [Sort(7)] public Rarity Rarity { get; set; }

    [Sort(2), DisplayName("Unlock Manager")]
    public void UnlockManager()
    {
        // The pattern also lets an unknown id through, so that AddCards can report it.
        if (managers[ManagerId] is not { IsUnlocked.Value: true }) AddCards(ManagerId, 1);
    }

    [Sort(3), DisplayName("Unlock All Managers")]
    public void UnlockAllManagers()
    {
        // No separate unlock is needed: the manager's model reacts to the added card.
        foreach (var manager in managers.Managers.Value)
            if (!manager.IsUnlocked.Value) AddCards(manager.Id, 1);
    }

    [Sort(4), DisplayName("Upgrade Manager")]
    public void UpgradeManager()
    {
        // The collection is asked first, because looking up an unknown id in the persistence would
        // add a record to the savegame. The level rises without payment and without regard to any
        // cap.
        if (managers[ManagerId] is { IsUnlocked.Value: true }) persistences[ManagerId].Level.Value++;
        else logger.Error("Nobody with the id {0} works here", ManagerId);
    }

    [Sort(5), DisplayName("Add Manager Copy")] public void AddManagerCopy() => AddCards(ManagerId, 1);
    /// <summary>
    /// For a locked manager one card goes into the unlock, which leaves 9998 copies.
    /// </summary>
    [Sort(6), DisplayName("Add Many Manager Copies")] public void AddManyManagerCopies() => AddCards(ManagerId, ManyCopies);

    /// <summary>
    /// Runs through reward processing instead of AddCards, since the manager is not known yet; the
    /// chosen rarity is passed as a number.
    /// </summary>
    [Sort(8), DisplayName("Add Random Manager Card")]
    public void AddRandomManagerCard() =>
        gameItemProcessor.Process(new(RewardFeedbackType.Fullscreen, new RewardItem(GameItemType.RandomManagerCard, (int)Rarity, 1)));

    /// <summary>Cards of somebody whom nobody knows would lie in the savegame for ever.</summary>
    void AddCards(int managerId, int amount)
    {
        if (managers[managerId] is not null) gameItems[GameItemType.ManagerCard, managerId].AddAmount(amount);
        else logger.Error("There is no manager {0}", managerId);
    }
}
