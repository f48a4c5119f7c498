namespace Dazidiro.Simulation;

/// <summary>What a tap on a truck does to it.</summary>
/// <param name="TapBoostDuration">Seconds.</param>
/// <param name="TapBoostFactor">0.25 makes it half as fast again, as with all boosts of trucks.</param>
public sealed record TruckBoostEffectConfig(float TapBoostDuration, float TapBoostFactor);
