/*
 * Marks an entity as a truck and carries its number in the level.
 */
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

public sealed class TruckTag : IEntityComponent
{
    public int TruckId { get; set; }
}
