using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>What the stations ask about the truck at their interaction point.</summary>
static class Served
{
    /// <summary>Seconds; after that a stuck truck is served at once, so that it never blocks a station.</summary>
    const float LongestService = 30;

    public const string NobodyThere = "No interacting target entity was assigned.";

    /// <summary>Whether the entity is still part of the junkyard.</summary>
    public static bool IsThere(this IEntity? truck) =>
        truck is not null and not MonoEntity { Node.IsDestroyed: true } && !(truck.TryGet<LifecycleComponent>(out var lifecycle) && lifecycle.IsCompleted);

    public static bool IsActive(this IEntity truck) => truck.Get<ActiveComponent>().IsActive;

    /// <summary>It stands where it is served.</summary>
    public static bool HasStopped(this IEntity truck) => truck.Get<NavigationAgentComponent>().IsStopped;

    public static bool TakesTooLong(this IInteractionPointModel point, float now) => now > point.InteractionStartTime + LongestService;
}
