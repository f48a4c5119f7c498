/*
 * Lets a tester unlock, level and list classics. Most commands act on the id entered in
 * SuperTruckId, so that has to be set first. Unlocking goes through cards in the inventory, while
 * an upgrade raises the stored level directly and takes no payment here.
 */
using System.ComponentModel;
using Dazidiro.Inventory;

namespace Dazidiro.Simulation;

[Category("Super Trucks")]
public sealed class SuperTruckCheatsContainer(
    ISuperTruckCollectionModel superTrucks, ISuperTruckCollectionPersistence persistences, IGameItemCollectionModel gameItems,
    IFeatureUnlockCollectionModel features, ILogger logger) : ICheatContainer
{
    const int Many = 9999;

    [Sort(0)] public int SuperTruckId { get; set; }

    [Sort(2)] public void UnlockSuperTruckFeature() => features[FeatureId.TruckCollection].Unlock();

    [Sort(3)]
    public void UnlockSuperTruck()
    {
        // An unknown id gives null, which also passes this test; AddCards then logs the error
        // instead of adding a card.
        if (superTrucks[SuperTruckId] is not { IsUnlocked.Value: true }) AddSuperTruckCopy();
    }

    [Sort(4)]
    public void UnlockAllSuperTrucks()
    {
        foreach (var truck in superTrucks.Trucks.Value)
            if (!truck.IsUnlocked.Value) gameItems[GameItemType.TruckCard, truck.Id].AddAmount(1);
    }

    [Sort(5)]
    public void UpgradeSuperTruck()
    {
        // The check comes before the lookup in persistences, because that lookup would create a
        // savegame record for an id that has none.
        if (superTrucks[SuperTruckId] is { IsUnlocked.Value: true }) persistences[SuperTruckId].Level.Value++;
        else logger.Error("The player has no classic {0}", SuperTruckId);
    }

    [Sort(6)] public void AddSuperTruckCopy() => AddCards(1);
    [Sort(7)] public void AddManySuperTruckCopies() => AddCards(Many);

    [Sort(8)]
    public void PrintAllSuperTruckUnlockState() => logger.Log(LogLevel.Information, superTrucks.Trucks.Value.ToMultiLineString(
        truck => $"{truck.Id}-{LocalizationService.GetSuperTruckName(truck.Id)}: {(truck.IsUnlocked.Value ? "Unlocked" : "Locked")}"));

    /// <summary>Cards of a classic that nobody knows would lie in the savegame for ever.</summary>
    void AddCards(int amount)
    {
        if (superTrucks.HasTruck(SuperTruckId)) gameItems[GameItemType.TruckCard, SuperTruckId].AddAmount(amount);
        else logger.Error("There is no classic {0}", SuperTruckId);
    }
}
