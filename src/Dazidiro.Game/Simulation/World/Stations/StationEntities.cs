/*
 * Builds an entity for each station of the level plan that is not a garage, on the station's
 * "Open" node. The constructor does this in one pass: it finds the nodes, adds the common
 * components, lets AddParts add those of the kind, and last puts an auto-registration on the node,
 * which ties the entity to the registry. From then on the indexer finds an entity by kind and id.
 */
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Entities;
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>The entity of every station. It is in the world while the station's node "Open" is active.</summary>
public interface IStationEntities
{
    /// <summary>Garages have none.</summary>
    MonoEntity this[StationType type, int id] { get; }
}

/// <summary>Makes the entities of a level's stations on the nodes that stand there.</summary>
public sealed class StationEntities : IStationEntities
{
    readonly Dictionary<(StationType, int), MonoEntity> entities = [];
    readonly GameClock clock;

    public StationEntities(LevelWorld level, IEntityRegistry registry, GameClock clock)
    {
        // Has to be set before the loop, because Smoke hands the clock to its emitters while the
        // constructor still runs.
        this.clock = clock;
        foreach (var station in level.Plan.Stations)
        {
            if (station.Kind == StationType.Garage) continue;
            var root = level.Station(station.Kind, station.Id);
            // The node may be switched off at this time, so inactive ones are searched, too.
            var open = root.Find(StationNodes.Open, inactive: true)!;
            var entity = new MonoEntity(open);
            entity.Add(new IdentifierComponent(station.Name)).Add(new TransformComponent(open));
            AddParts(entity, station, root);
            // Add throws on a second station with the same kind and id, so the pair must be unique
            // in the plan.
            entities.Add((station.Kind, station.Id), entity);
            // Comes last, so that the registry gets an entity with all its components.
            open.Add(new EntityAutoRegistration(entity, registry));
        }
    }

    /// <summary>
    /// Throws for a garage and for an id that the plan does not have.
    /// </summary>
    public MonoEntity this[StationType type, int id] => entities[(type, id)];

    /// <summary>
    /// The components decide which systems take up an entity, since systems filter by them. Leaving
    /// one out gives no error here; the station is just passed over by the systems that ask for it.
    /// </summary>
    void AddParts(MonoEntity entity, LevelStation station, SceneNode root)
    {
        // Workshops have no interaction point, so systems that filter by one, such as that of the
        // pit stop lift, pass them by.
        if (station.Kind != StationType.Recycle) entity.Add(new InteractionPointComponent(new(station.Kind.ToInteractionPointType(), station.Id)));
        switch (station.Kind)
        {
            case StationType.PickUp:
                // The animator gets the root of the station, not the "Open" node that the lift and
                // the smoke get.
                entity.Add(new PickUpStationTag()).Add(new TransferRateComponent()).Add(new PickUpStationAnimatorComponent(new(root)));
                break;
            case StationType.DropOff:
                // Capacitance, its visual and the timer together are what
                // CapacitanceVisualizationSystem filters by. Only the amount is named for
                // persistence.
                entity.Add(new DropOffStationTag()).Add(new CapacitanceComponent())
                    .Add(new CapacitanceVisualComponent(entity.Node.Find(StationNodes.Stock, inactive: true))).Add(new TimerComponent())
                    .Add(new PersistenceComponent((nameof(CapacitanceComponent), nameof(CapacitanceComponent.Amount))));
                break;
            case StationType.Maintenance:
                entity.Add(new MaintenanceStationTag())
                    .Add(new TransferRateComponent()).Add(new MaintenanceComponent()).Add(new TimerComponent()).Add(new PitStopLiftComponent(entity.Node));
                break;
            case StationType.Recycle:
                // Without the visual component CapacitanceVisualizationSystem leaves a workshop
                // alone; its stock is shown through the progress and reward components instead.
                // Besides the amount, the state of the batch is named for persistence: how much
                // has burned and whether it burns.
                entity.Add(new RecycleStationTag()).Add(new CapacitanceComponent()).Add(new TransferRateComponent()).Add(new TimerComponent())
                    .Add(new RecycleComponent { StationId = station.Id, RecycleType = station.Material })
                    .Add(new RecycleProgressUIComponent()).Add(new StationRewardComponent()).Add(Smoke(entity.Node))
                    .Add(new PersistenceComponent(
                        (nameof(CapacitanceComponent), nameof(CapacitanceComponent.Amount)),
                        (nameof(RecycleComponent), nameof(RecycleComponent.Burned)),
                        (nameof(RecycleComponent), nameof(RecycleComponent.IsBurning))));
                break;
        }
    }

    /// <summary>Each step of a workshop's growth has a chimney of its own.</summary>
    RecycleParticlesComponent Smoke(SceneNode open)
    {
        // Every step from 0 to Steps - 1 must have its smoke node, unlike the lifts, where
        // PitStopLiftComponent leaves out missing ones.
        var chimneys = Enumerable.Range(0, StationLayout.Steps).Select(step => open.Find($"{StationNodes.Step}{step}/{StationNodes.Smoke}", inactive: true)!);
        // The sparkles get a node of their own where the sign stands, so they do not depend on any
        // step of growth. Like the smoke, they start switched off.
        var cash = open.Add(new SceneNode("Cash") { LocalPosition = StationLayout.Sign(StationType.Recycle) });
        return new(
            [.. chimneys.Select(chimney => chimney.Add(new Emitter(clock, EmitterStyle.Smoke) { IsEmitting = false }))],
            cash.Add(new Emitter(clock, EmitterStyle.Sparkles) { IsEmitting = false }));
    }
}
