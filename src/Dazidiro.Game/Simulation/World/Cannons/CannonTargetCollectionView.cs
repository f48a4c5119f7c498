using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>Offers the chimney of every workshop of the level to the horns.</summary>
public sealed class CannonTargetCollectionView
{
    public CannonTargetCollectionView(LevelWorld level, ICannonRegistry registry, IDisposer disposer)
    {
        foreach (var station in level.Plan.Stations)
        {
            if (station.Kind != StationType.Recycle) continue;
            var target = new CannonTargetView(station);
            registry.RegisterTarget(target);
            disposer.OnDisposal(() => registry.UnregisterTarget(target));
        }
    }
}
