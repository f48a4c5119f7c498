/*
 * Drives a fixed number of truck models round a closed stretch of road at constant speed.
 * Initialize finds the loop, measures it and only then adds trucks, so without a loop the length
 * stays zero and there is nothing to move. Each FixedTick advances one shared distance, from which
 * every truck's place follows.
 */
using System.Numerics;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.App;

/// <summary>Trucks that only go round, for a level whose trucks are not simulated yet.</summary>
public sealed class TrucksOnRails(LevelWorld world, GameClock clock) : IInitializable, IFixedTickable
{
    const int Trucks = 4;
    const float Speed = 9; // units a second

    readonly List<Vector3> loop = [];
    readonly List<SceneNode> trucks = [];
    float length, driven;

    public void Initialize()
    {
        FindLoop();
        // The modulo adds the closing stretch from the last point back to the first.
        for (var i = 0; i < loop.Count; i++) length += Vector3.Distance(loop[i], loop[(i + 1) % loop.Count]);
        for (var i = 0; i < Trucks && length > 0; i++)
            trucks.Add(world.Root.Add(new SceneNode($"Truck.{i}") { Model = PictureKeys.Truck((TruckArchetype)i, i) })); // whole, with its load
    }

    public void FixedTick()
    {
        driven += Speed * clock.FixedDeltaTime;
        for (var i = 0; i < trucks.Count; i++)
        {
            const float axles = 3; // both keep to the road, so the truck turns smoothly
            // Spaces the trucks evenly: on a loop of 100, four trucks start at 0, 25, 50 and 75.
            var place = driven + i * length / trucks.Count;
            Vector3 back = At(place - axles), front = At(place + axles);
            trucks[i].LocalPosition = (back + front) / 2;
            trucks[i].LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(front.X - back.X, front.Z - back.Z));
        }
    }

    /// <summary>Follows the road from a garage until it comes round.</summary>
    void FindLoop()
    {
        var point = world.Roads.Points.FirstOrDefault(candidate => candidate.Kind == RoadPointKind.Start)?.Id;
        var passed = new List<int>();
        while (point is { } next && !passed.Contains(next))
        {
            passed.Add(next);
            // An edge without For wins over one that has it; a point without edges ends the walk
            // with null.
            point = world.Roads.Edges.Where(edge => edge.From == next).OrderBy(edge => edge.For is null ? 0 : 1).FirstOrDefault()?.To;
        }
        // Drops the approach to the loop: 0, 1, 2, 3 and back to 1 leaves 1, 2, 3. Points are
        // indexed by id, so an id must equal its position in the list.
        if (point is { } start) loop.AddRange(passed.SkipWhile(id => id != start).Select(id => world.Roads.Points[id].Position));
    }

    Vector3 At(float distance)
    {
        // Brings negatives into range too: the first truck's back axle starts near -3, which
        // becomes 97 on a loop of 100.
        distance = (distance % length + length) % length;
        for (var i = 0; ; i = (i + 1) % loop.Count)
        {
            Vector3 from = loop[i], to = loop[(i + 1) % loop.Count];
            var stretch = Vector3.Distance(from, to);
            if (distance <= stretch) return Vector3.Lerp(from, to, stretch > 0 ? distance / stretch : 0);
            distance -= stretch;
        }
    }
}
