namespace Dazidiro.Economy;

/// <summary>
/// The estimate of income counts no more seconds than these for loading and unloading a truck. Too small, and better
/// cranes no longer show in it.
/// </summary>
public interface IIdleCashBalancingConfig
{
    double AverageTruckLoadDurationMaxValue { get; }
    double AverageTruckUnloadDurationMaxValue { get; }
}

public sealed record IdleCashBalancingConfig : IIdleCashBalancingConfig
{
    public double AverageTruckLoadDurationMaxValue { get; init; } = 3;
    public double AverageTruckUnloadDurationMaxValue { get; init; } = 3;
}
