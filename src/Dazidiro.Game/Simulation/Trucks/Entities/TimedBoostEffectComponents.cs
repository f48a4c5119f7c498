using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Boosts that each end at their own moment of simulation time.</summary>
public abstract class AbstractTimedBoostEffectComponent : IEntityComponent
{
    double now;

    /// <summary>By the moment at which each ends, in <see cref="TimeSpan.Ticks"/> of simulation time.</summary>
    public Dictionary<long, float> CurrentFactors { get; } = [];

    public float CurrentTotalFactor
    {
        get
        {
            var total = NeutralizedValue;
            foreach (var factor in CurrentFactors.Values) total = Apply(total, factor);
            return total;
        }
    }

    protected abstract float NeutralizedValue { get; }

    protected abstract float Apply(float a, float b);

    public void ApplyBoostNow(float factor, double seconds)
    {
        if (seconds <= 0) return;
        var end = Ticks(now + seconds);
        CurrentFactors[end] = Apply(factor, CurrentFactors.GetValueOrDefault(end, NeutralizedValue));
    }

    /// <summary>Moves its time on and drops what has ended.</summary>
    public void Advance(float seconds)
    {
        now += seconds;
        if (CurrentFactors.Count == 0) return;
        // Removing while walking through is allowed for a dictionary.
        foreach (var end in CurrentFactors.Keys)
            if (end < Ticks(now)) CurrentFactors.Remove(end);
    }

    static long Ticks(double seconds) => (long)(seconds * TimeSpan.TicksPerSecond);
}

/// <summary>A boost of 0.25 that is applied alone makes a truck half as fast again: that is how the balance counts it.</summary>
public sealed class TruckSpeedBoostEffectComponent : AbstractTimedBoostEffectComponent
{
    protected override float NeutralizedValue => 1;
    protected override float Apply(float a, float b) => (b + 1) * a;
}

/// <summary>The boost with which a truck leaves the pit stop.</summary>
public sealed class MaintenanceSpeedBoostComponent : IEntityComponent
{
    public float Factor { get; set; }
    public float Duration { get; set; } // seconds
}
