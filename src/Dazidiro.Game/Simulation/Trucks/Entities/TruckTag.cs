using Dazidiro.App;

namespace Dazidiro.Simulation;

public sealed class TruckTag : IEntityComponent
{
    public int TruckId { get; set; }
}
