/*
 * Builds a worker's entity: his node, the components by which the worker systems find him, and the
 * boxes on his back. Each call of Create makes a new one that has no station or path yet; SendTo
 * gives him both, and the systems that serve him at either end read his station from there.
 */
using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>
/// Makes the workers of a kind of station. Whoever asks for one tells him where he works before he enters the world:
/// <c>entity.SendTo(station, id, path)</c>.
/// </summary>
public sealed class WorkerTemplate(StationType station) : IEntityTemplate
{
    const int Boxes = 2;
    /// <summary>
    /// Where the lower box lies; the second is one unit above it, at a height of 2.6.
    /// </summary>
    static readonly Vector3 Hands = new(0, 1.6f, 1.1f);

    public string Address => AddressOf(station);

    public static string AddressOf(StationType station) => $"Worker.{station}";

    public MonoEntity Create()
    {
        var node = new SceneNode(Address) { Model = ModelKeys.Worker(station) };
        var worker = new MonoEntity(node);
        worker.Add(new TransformComponent(node))
            .Add(new LifecycleComponent { UnregisterEntityOnComplete = true, DestroyGameObjectOnComplete = true })
            .Add(new WorkerAgentComponent { StationType = station })
            .Add(new WorkerAnimatorComponent())
            .Add(new WorkerBoxesComponent([.. Enumerable.Range(0, Boxes).Select(i => Box(node, i))]))
            .Add(new CapacitanceComponent())
            .Add(new TransferRateComponent());
        // He alone burns his own load. The component stays off until WorkerInteractionSystem finds
        // him loaded at the far end.
        if (station == StationType.Recycle)
            worker.Add(new RecycleComponent { Enabled = false })
                .Add(new TimerComponent()).Add(new RecycleProgressUIComponent()).Add(new StationRewardComponent());
        return worker;
    }

    static TransferBox Box(SceneNode worker, int number)
    {
        var place = Hands + new Vector3(0, number, 0);
        // Hidden at first, for he carries nothing. The same place goes into the TransferBox, so
        // that the box can return to it after a flight.
        return new(worker.Add(new SceneNode("Box") { Model = ModelKeys.WorkerBox, LocalPosition = place, Active = false }), place);
    }
}
