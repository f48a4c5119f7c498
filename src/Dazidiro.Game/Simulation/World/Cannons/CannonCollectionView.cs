/*
 * Adds a CannonView to the entity node of each drop-off station and enters it in the registry,
 * through which CannonCollectionController finds it; disposal takes it out again.
 */
using Dazidiro.Engine.Time;
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>Gives every sorter of the level its horn.</summary>
public sealed class CannonCollectionView
{
    public CannonCollectionView(
        LevelWorld level, IStationEntities entities, CannonProjectiles projectiles, IStationArchetypeRegistry<RecycleStationTag> recyclers, GameClock clock,
        ICannonRegistry registry, IDisposer disposer)
    {
        foreach (var station in level.Plan.Stations)
        {
            if (station.Kind != StationType.DropOff) continue;
            var open = entities[station.Kind, station.Id].Node;
            var cannon = open.Add(new CannonView(station.Id, open, projectiles, recyclers, clock));
            // Comes after the view is built: registering can set its ProgressionIndex at once,
            // which is clamped by the number of its horns.
            registry.RegisterCannon(cannon);
            disposer.OnDisposal(() => registry.UnregisterCannon(cannon));
        }
    }
}
