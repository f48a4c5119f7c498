using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>A store of junk: a truck's bed, a sorter's tray, a workshop's bunker, what a worker carries.</summary>
public sealed class CapacitanceComponent : IEntityComponent
{
    public double Capacity { get; set; }

    /// <summary>Rounded shares may take it a little above the capacity, or below 0 at a drop-off station, within a frame.</summary>
    [Persistable] public double Amount { get; set; }

    /// <summary>What the last step brought in or took out; for a recycler, what it asks the distribution for.</summary>
    public double Demand { get; set; }

    public double Space => Capacity - Amount;
}
