using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>The hub that shares out what the drop-off stations hold. It has no place in the yard.</summary>
public sealed class DistributionStationComponent : IEntityComponent
{
    public List<IEntity> DropOffStations { get; } = [];
    public List<IEntity> RecyclingStations { get; } = [];
}
