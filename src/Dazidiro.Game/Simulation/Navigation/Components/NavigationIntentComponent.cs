using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Where a truck wants to go, and the stretch of road that it is on.</summary>
public sealed class NavigationIntentComponent : IEntityComponent
{
    [Persistable] public NavigationDirection Direction { get; set; }
    [Persistable] public NavigationPath Path { get; set; }

    /// <summary>Where it starts, at its garage.</summary>
    public NavigationGraphVertex Gate { get; set; }

    /// <summary>Its direction is <see cref="OverrideDirection"/>, whatever it carries.</summary>
    public bool IsOverriden { get; set; }
    public NavigationDirection OverrideDirection { get; set; }
}
