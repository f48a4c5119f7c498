using Dazidiro.Entities;
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>The crane: it swings between heap and truck while it works.</summary>
public sealed class PickUpStationAnimatorComponent(CraneArm? arm = null) : IEntityComponent
{
    public CraneArm? Arm => arm;
    public bool IsWorking { get; set; }

    /// <summary>Where it is in its swing, from 0 to 1: down to the heap, over to the truck, down, and back.</summary>
    public float Swing { get; set; }
}
