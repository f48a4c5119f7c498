using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>What a workshop's sign shows of its stock and its batch.</summary>
public sealed class RecycleProgressUIComponent : IEntityComponent
{
    public ProgressUIView CapacityProgress { get; } = new();
    public ProgressUIView BurnProgress { get; } = new();
}

public sealed class StationRewardComponent : IEntityComponent
{
    public StationRewardView View { get; } = new();
}
