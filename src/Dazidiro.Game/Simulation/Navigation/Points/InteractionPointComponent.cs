using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Where the systems find who is being served at a station.</summary>
public sealed class InteractionPointComponent(InteractionPointId interactionPointId) : IEntityComponent
{
    public InteractionPointId InteractionPointId => interactionPointId;

    /// <summary>Null until its station is open.</summary>
    public IInteractionPointModel? Model { get; set; }

    /// <summary>The truck that is served or on its way here.</summary>
    public IEntity? CurrentTruck { get; set; }

    /// <summary>Seconds until the truck that is served can leave; infinite while nobody is served.</summary>
    public double RemainingTime { get; set; } = double.PositiveInfinity;

    /// <summary>For modes that mark points themselves; without a truck that holds the point it ends within a second.</summary>
    public bool IsReserved { get; set; }
}
