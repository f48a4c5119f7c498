/*
 * Lights or clears a badge by comparing the power of the assigned crew with the best sum that
 * unlocked trucks could reach. Initialize listens to the shared power total and to the crew's own
 * sum; after throttling, a change leads to Compare, which reads the power of each unlocked truck
 * afresh from the stat registry.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.City;

/// <summary>Marks the crew when the player has stronger classics at home.</summary>
public sealed class CityCleanupPatrolNotificationModel(
    ICityCleanupTruckCollectionModel crew, ISuperTruckCollectionModel superTrucks, INotificationBadgesHubModel badges, IStatRegistry statRegistry,
    IStatListenerRegistry statListener, IOrlicketConvergeTracker convergeTracker, IDisposer disposer) : IInitializable
{
    const int ThrottleFrames = 5;

    public void Initialize() => statListener.RegisterListener(PowerOf(StatOwner.AnyId, StatCategories.Shared.Total)).ValueOrZero()
        .MergeAsUnit(crew.AssignedTruckPowerSum)
            .ThrottleFrame(ThrottleFrames).SubscribeAwait((_, token) => Compare(token), AwaitOperation.Switch).AddTo(disposer);

    async Task Compare(CancellationToken token)
    {
        // Stats are read only after this wait. A newer change cancels the token meanwhile, and the
        // check below then leaves the badge to the newer comparison.
        await convergeTracker.StartTracking();
        if (token.IsCancellationRequested) return;
        var best = superTrucks.Trucks.Value.Where(truck => truck.IsUnlocked.Value)
            .Select(truck => statRegistry.AllStats.GetIfExists(PowerOf(truck.Id, StatCategories.Truck.Current)).Value)
            .OrderDescending().Take(crew.TruckSlots).Sum();
        // The margin absorbs rounding in the sums: with 300 assigned, a best of 300.0005 consumes
        // the badge and 301 publishes it.
        if (best > crew.AssignedTruckPowerSum.Value + 0.001) badges.Publish(NotificationBadgeType.AssignCityCleanupTrucks);
        else badges.Consume(NotificationBadgeType.AssignCityCleanupTrucks);
    }

    static StatId PowerOf(int id, StatCategory category) => new(StatOwner.SuperTruckCityCleanup, id, StatNames.Truck.Power, category);
}
