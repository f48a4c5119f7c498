namespace Dazidiro.Entities;

/// <summary>What happens when an entity is done. Ask for it with <see cref="ShouldComplete"/>.</summary>
public sealed class LifecycleComponent : IEntityComponent, IEntityPoolResettable
{
    public bool DisableGameObjectOnComplete { get; set; }
    public bool UnregisterEntityOnComplete { get; init; }
    public bool DestroyGameObjectOnComplete { get; set; }
    public bool DestroyPersistenceOnComplete { get; set; }
    public bool ReturnToPoolOnComplete { get; init; }
    public bool ShouldComplete { get; set; }
    public bool IsCompleted { get; set; }
    public void OnReset() => ShouldComplete = false;
}
