/*
 * Creates an entity for the distribution hub and fills its two lists from the station registries,
 * with the stations already there as well as those that come later. Nothing is taken out again,
 * which fits registries that keep their stations listed.
 */
using Dazidiro.Engine.Objects;
using Dazidiro.Entities;
using Dazidiro.Frame;

namespace Dazidiro.Simulation;

/// <summary>Puts the distribution hub into the level and tells it of every drop-off and recycling station.</summary>
public sealed class DistributionStationAdapter
{
    public DistributionStationAdapter(
        LevelScene level, IEntityRegistry registry,
        IStationArchetypeRegistry<DropOffStationTag> dropOffs, IStationArchetypeRegistry<RecycleStationTag> recyclers, IDisposer disposer)
    {
        var hub = new DistributionStationComponent();
        dropOffs.Entities.ObserveAdd(true).Subscribe(added => hub.DropOffStations.Add(added.Value)).AddTo(disposer);
        recyclers.Entities.ObserveAdd(true).Subscribe(added => hub.RecyclingStations.Add(added.Value)).AddTo(disposer);

        var entity = new MonoEntity(level.Node.Add(new SceneNode("Distribution")));
        entity.Add(hub).Add(new TimerComponent());
        // Comes last, when the entity already has its hub and timer.
        entity.Node.Add(new EntityAutoRegistration(entity, registry));
    }
}
