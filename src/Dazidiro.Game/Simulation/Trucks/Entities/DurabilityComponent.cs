using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>A truck's wear: a unit of junk loaded is a unit of damage.</summary>
public sealed class DurabilityComponent : IEntityComponent
{
    bool isBroken;

    /// <summary>The damage at which it breaks down.</summary>
    public double Durability { get; set; }

    /// <summary>It drives at half speed. The player can end that alone, while it stays broken.</summary>
    public bool IsSlowed { get; set; }
    public bool AllowDamage { get; set; } = true;
    [Persistable] public double AccumulatedDamage { get; set; }

    /// <summary>Slows it as well, and ends both.</summary>
    [Persistable]
    public bool IsBroken
    {
        get => isBroken;
        set => isBroken = IsSlowed = value;
    }

    public double Remaining => Durability - AccumulatedDamage;

    /// <summary>What loading does to it.</summary>
    public void Wear(double loaded)
    {
        if (IsBroken || !AllowDamage) return;
        AccumulatedDamage += Math.Min(Remaining, loaded);
        if (Durability > 0) IsBroken = AccumulatedDamage >= Durability;
    }
}
