/*
 * Makes a scene node and an entity for each point of the plan where trucks stop, registers them
 * and keeps them for lookup by type and number. Points without a stop type are skipped. On a level
 * with MaxDanger above 0, pick-up points also become heaps and drop-off points get a capacity.
 */
using Dazidiro.Engine.Objects;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Simulation;

namespace Dazidiro.City;

/// <summary>Puts the places where trucks stop into the world. A battle brings the heap itself.</summary>
sealed class CityEntities
{
    readonly Dictionary<InteractionPointId, MonoEntity> entities = [];

    public CityEntities(CityPlan plan, LevelScene level, IEntityRegistry registry)
    {
        var root = level.Node.Add(new SceneNode("Places"));
        // Gathered before the loop, because each heap receives all bays, wherever they stand in
        // the list.
        var bays = plan.Points.Where(point => point.Kind == CityPointKind.Bay).Select(CityPlan.PointOf).ToArray();
        foreach (var point in plan.Points)
        {
            if (CityPlan.PointOf(point) is not { Type: not InteractionPointType.None } id) continue;
            var node = root.Add(new SceneNode(point.Name) { LocalPosition = CityPlan.PlaceOf(point) });
            // Ids must be unique within their type: a second one would take the first one's place
            // in the lookup.
            var entity = entities[id] = new MonoEntity(node);
            entity.Add(new InteractionPointComponent(id)).Add(new TransformComponent(node));
            if (plan.MaxDanger > 0 && id.Type == InteractionPointType.PickUp) AddHeap(entity, plan.MaxDanger, bays);
            // The largest double as capacity means that the drop-off does not fill up in practice.
            if (plan.MaxDanger > 0 && id.Type == InteractionPointType.DropOff)
                entity.Add(new CapacitanceComponent { Capacity = double.MaxValue }).Add(new CapacitanceVisualComponent());
            // Comes last, so that the registry receives the entity with its components complete.
            registry.AddEntity(entity);
        }
    }

    /// <summary>
    /// Throws when the plan has no such place.
    /// </summary>
    public MonoEntity this[InteractionPointType type, int id] => entities[new(type, id)];

    static void AddHeap(MonoEntity entity, float maxDanger, InteractionPointId[] bays) => entity
        .Add(new ActiveComponent())
        .Add(new CapacitanceComponent())
        .Add(new TransferRateComponent())
        .Add(new CityCleanupTrashpileComponent { MaxDanger = maxDanger })
        .Add(new CityCleanupTrashpileViewComponent())
        .Add(new CityCleanupSpeechBubbleComponent())
        .Add(new CityCleanupTurnComponent(bays));
}
