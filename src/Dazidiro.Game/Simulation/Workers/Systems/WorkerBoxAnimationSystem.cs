/*
 * Compares each worker's load with the boxes shown on his back and starts a flight for each box
 * that must come or go. A box's two flags say that it flies and which way; while one is set, a
 * change of the load waits until it lands. BoxTarget, the other end of the flight, is read anew
 * each frame, as is the worker's own place.
 */
using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Shows a worker's load as boxes on his back, and lets each fly in or out when the load changes.</summary>
public sealed class WorkerBoxAnimationSystem : PerEntitySystem
{
    const float FlightTime = 1 / 3f; // seconds
    const float Arc = 10; // four times as high as it flies

    public override Type[] Filter { get; } = [typeof(WorkerBoxesComponent), typeof(CapacitanceComponent), typeof(TransformComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var carried = entity.Get<WorkerBoxesComponent>();
        var load = entity.Get<CapacitanceComponent>();
        var worker = entity.Get<TransformComponent>().Transform;
        var fill = load.Amount / load.Capacity;
        // Rounds down, but any load shows a box: of two boxes, a fill of 0.1 or 0.75 shows one, a
        // full load both. With neither load nor capacity, 0 / 0 is NaN, which is not above 0, so
        // none shows.
        var count = fill > 0 ? Math.Max(1, (int)Math.Min(carried.Boxes.Count, fill * carried.Boxes.Count)) : 0;
        for (var i = 0; i < carried.Boxes.Count; i++)
        {
            var box = carried.Boxes[i];
            if (!box.ShouldSend && !box.ShouldReceive && i < count != box.Node.Active)
            {
                box.ShouldReceive = i < count;
                box.ShouldSend = i >= count;
                box.Flight = 0;
                box.Node.Active = true;
            }
            if (!box.ShouldSend && !box.ShouldReceive) continue;

            box.Flight += elapsedSeconds;
            var part = carried.BoxTarget is null ? 1 : MathF.Min(1, box.Flight / FlightTime);
            var (home, away) = (Vector3.Transform(box.Place, worker.World), carried.BoxTarget?.Position ?? default);
            var (from, to) = box.ShouldSend ? (home, away) : (away, home);
            var place = Vector3.Lerp(from, to, part);
            // Height is counted from the goal's and replaces Lerp's: midway it is 10 * (0.5 -
            // 0.25) = 2.5 above.
            place.Y = to.Y + Arc * (part - part * part);
            if (part < 1)
            {
                box.Node.Position = place;
                continue;
            }
            box.Node.Active = !box.ShouldSend;
            // Back on its place it goes along with him again, even when hidden, ready for the next
            // flight.
            box.Node.LocalPosition = box.Place;
            box.ShouldSend = box.ShouldReceive = false;
        }
    }
}
