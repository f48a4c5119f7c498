using Dazidiro.App;

namespace Dazidiro.Simulation;

/// <summary>What moves on a truck by itself.</summary>
public sealed class TruckAnimatorComponent : IEntityComponent
{
    /// <summary>Its bed is tipped.</summary>
    public bool IsUnloading { get; set; }
}
