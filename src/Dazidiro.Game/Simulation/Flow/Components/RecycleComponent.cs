using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>The batch that a workshop, or a worker on his own, recycles.</summary>
public sealed class RecycleComponent : IEntityComponent
{
    /// <summary>Junk burnt so far in the running batch.</summary>
    [Persistable] public double Burned { get; set; }
    [Persistable] public bool IsBurning { get; set; }

    /// <summary>Off: it neither recycles nor shows anything.</summary>
    public bool Enabled { get; set; } = true;

    public double LastAmountSample { get; set; }

    /// <summary>Seconds until the stock is looked at again; below 0 once it has stopped growing.</summary>
    public float SampleDelay { get; set; }

    public double BurnPerSecond { get; set; }

    /// <summary>Cash for a unit of junk.</summary>
    public double ValueMultiplier { get; set; }
    public int StationId { get; set; }
    public RecycleType RecycleType { get; set; }
}
