/*
 * Builds the bare entity of a truck: a scene node, the components that the simulation reads and
 * writes, and the list of values to be stored. Create leaves the identifier, the truck's number,
 * its look and its starting place unset; the callback given to the entity resolver fills them in.
 * Trucks made by one template share its horn and have the other components to themselves.
 */
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Sound;
using Dazidiro.Engine.Time;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>
/// Makes trucks. Whoever asks for one gives it its identifier and its look before it enters the world:
/// <c>entity.Get&lt;TruckLookComponent&gt;().ShowWorker(archetype, garage)</c>.
/// </summary>
public sealed class TruckTemplate(GameClock clock, IAudioPlayer sound) : IEntityTemplate
{
    public const string Name = "Truck";

    /// <summary>
    /// Shared on purpose: its place in the tune moves on from truck to truck, while a horn for each
    /// would begin the tune anew.
    /// </summary>
    readonly TruckHonkComponent horn = new(sound);

    public string Address => Name;

    public MonoEntity Create()
    {
        var node = new SceneNode(Name);
        var truck = new MonoEntity(node);
        // The stored values are named by component and property. Capacity, transfer rate and
        // durability are not among them, because they are written again from the stats whenever
        // the truck is made.
        truck.Add(new IdentifierComponent())
            .Add(new TransformComponent(node))
            .Add(new ActiveComponent())
            .Add(new LifecycleComponent { UnregisterEntityOnComplete = true, DestroyGameObjectOnComplete = true, DestroyPersistenceOnComplete = true })
            .Add(new PersistenceComponent(
                (nameof(CapacitanceComponent), nameof(CapacitanceComponent.Amount)),
                (nameof(DurabilityComponent), nameof(DurabilityComponent.AccumulatedDamage)),
                (nameof(DurabilityComponent), nameof(DurabilityComponent.IsBroken)),
                (nameof(NavigationAgentComponent), nameof(NavigationAgentComponent.Position)),
                (nameof(NavigationAgentComponent), nameof(NavigationAgentComponent.MovementDirection)),
                (nameof(NavigationIntentComponent), nameof(NavigationIntentComponent.Direction)),
                (nameof(NavigationIntentComponent), nameof(NavigationIntentComponent.Path))))
            .Add(new TruckTag())
            .Add(new CapacitanceComponent())
            .Add(new TransferRateComponent())
            .Add(new DurabilityComponent())
            .Add(new TruckSpeedBoostEffectComponent())
            .Add(new MaintenanceSpeedBoostComponent())
            .Add(new NavigationAgentComponent())
            .Add(new NavigationIntentComponent())
            .Add(new NavigationDrivingComponent())
            .Add(new TruckAnimatorComponent())
            .Add(new TruckLookComponent(node, clock))
            .Add(new TruckProgressUIComponent())
            .Add(new DurabilityUIComponent())
            .Add(new TruckEmotionUIComponent())
            .Add(horn);
        return truck;
    }
}
