using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Takes away what rounded shares brought above a store's capacity.</summary>
public sealed class CapacitanceLimitSystem : PerEntitySystem
{
    public override Type[] Filter { get; } = [typeof(CapacitanceComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var store = entity.Get<CapacitanceComponent>();
        store.Amount = Math.Min(store.Amount, store.Capacity);
    }
}
