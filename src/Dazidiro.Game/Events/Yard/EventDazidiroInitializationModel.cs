/*
 * Sets up the event yard on each entry: it marks the first-time setup as complete, enables the
 * managers' collection, counts the visit and gives a card for each manager and truck that is still
 * locked.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Simulation;

namespace Dazidiro.Events;

/// <summary>Prepares the yard each time it is entered: everybody who plays in this film is there.</summary>
public sealed class EventDazidiroInitializationModel(
    IEventDazidiroPersistence persistence, ITogglableFeatureCollectionModel features, IPlayerPrefs preferences, IManagerCollectionModel managers,
    ISuperTruckCollectionModel superTrucks, IGameItemCollectionModel gameItems) : IInitializable
{
    public void Initialize()
    {
        persistence.FirstTimeInitializeComplete.Value = true;
        features.GetTogglableFeature(TogglableFeatureId.ManagersCollection).SetIsEnabled(true);
        preferences.IncrementEventDazidiroVisits((int)persistence.StageId);
        // Unlocked managers are passed over, so entering again adds no cards for them; the trucks
        // below follow the same rule.
        foreach (var manager in managers.Managers.Value)
            if (!manager.IsUnlocked.Value) gameItems[GameItemType.ManagerCard, manager.Id].AddAmount(1);
        foreach (var truck in superTrucks.Trucks.Value)
            if (!truck.IsUnlocked.Value) gameItems[GameItemType.TruckCard, truck.Id].AddAmount(1);
    }
}
