using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>
/// A crane's junk loaded a second, a truck's unloaded a second, a workshop's most junk taken in at a time, or a pit stop's
/// damage repaired a second.
/// </summary>
public sealed class TransferRateComponent : IEntityComponent
{
    public double TransferPerSecond { get; set; }
}
