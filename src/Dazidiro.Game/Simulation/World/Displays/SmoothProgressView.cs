namespace Dazidiro.Simulation;

/// <summary>A level that glides to where it should be.</summary>
public sealed class SmoothProgressView
{
    public float CurrentValue { get; private set; }
    public float TargetValue { get; private set; }

    /// <summary>Per second: after one over it, about a third of the way is left.</summary>
    public float DecayRate { get; init; } = 4;

    /// <summary>0 to 1; what is no number counts as 0.</summary>
    public void SetTargetValue(float target) => TargetValue = float.IsFinite(target) ? target : 0;

    public void UpdateCurrentValue(float seconds) => CurrentValue = Decay(CurrentValue, TargetValue, seconds);

    public float Decay(float from, float to, float seconds) => (from - to) * MathF.Exp(-DecayRate * seconds) + to;
}
