using System.Numerics;
using System.Runtime.InteropServices;
using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.World;

/// <summary>
/// Makes a model simpler for where it is small on the screen, as most of a yard is: nobody sees its underside and what lies
/// inside, nor whether a wheel is quite round.
/// </summary>
static class SimpleShape
{
    /// <summary>Pixels that a unit may have at most, so that nobody notices.</summary>
    public const float LargestUnit = 9;

    const float Reach = 0.15f, ReachOfShadow = 0.6f; // units: corners that are nearer to each other become one
    const float SameSide = 0.3f; // cosine; corners that look further apart are two sides of something thin, which stays
    const float Pitch = 32 * MathF.PI / 180; // of the camera over a yard
    const int Sides = 16;

    public static MeshData Of(MeshData shape, Detail detail)
    {
        var merged = Merged(shape, detail == Detail.Shadow ? ReachOfShadow : Reach);
        var looks = Enumerable.Range(0, Sides).Select(side => DownFrom(side * MathF.Tau / Sides));
        return merged.Only(SeenFaces.Find(merged.Positions, looks, pixel: Reach));
    }

    /// <summary>Whichever way the model turns, the camera over the yard looks down on it.</summary>
    static Vector3 DownFrom(float yaw) => new(MathF.Sin(yaw) * MathF.Cos(Pitch), -MathF.Sin(Pitch), MathF.Cos(yaw) * MathF.Cos(Pitch));

    /// <summary>Rounded edges become sharp, and what is flat then falls away. Faces keep their light and their colour.</summary>
    static MeshData Merged(MeshData shape, float reach)
    {
        var outward = new Dictionary<Vector3, Vector3>();
        for (var i = 0; i < shape.Positions.Length; i++)
            CollectionsMarshal.GetValueRefOrAddDefault(outward, shape.Positions[i], out _) += shape.Normals[i];

        var corners = new Dictionary<Vector3, Vector3>();
        var cubes = new Dictionary<(int X, int Y, int Z), List<Vector3>>();
        foreach (var (corner, normal) in outward) corners[corner] = Nearest(corner, Vector3.Normalize(normal));

        var moved = shape with { Positions = Array.ConvertAll(shape.Positions, corner => corners[corner]) };
        return moved.Only([.. Enumerable.Range(0, moved.Triangles).Where(IsFace)]);

        bool IsFace(int triangle)
        {
            var (a, b, c) = (moved.Positions[triangle * 3], moved.Positions[triangle * 3 + 1], moved.Positions[triangle * 3 + 2]);
            return Vector3.Dot(Vector3.Cross(b - a, c - a), moved.Normals[triangle * 3]) > reach * reach / 50;
        }

        Vector3 Nearest(Vector3 corner, Vector3 normal)
        {
            var (x, y, z) = ((int)MathF.Floor(corner.X / reach), (int)MathF.Floor(corner.Y / reach), (int)MathF.Floor(corner.Z / reach));
            var (found, distance) = (corner, reach * reach);
            for (var near = 0; near < 27; near++)
                foreach (var other in cubes.GetValueOrDefault((x + near % 3 - 1, y + near / 3 % 3 - 1, z + near / 9 - 1)) ?? [])
                    if (Vector3.DistanceSquared(other, corner) is var far
                        && far < distance && Vector3.Dot(Vector3.Normalize(outward[other]), normal) > SameSide)
                        (found, distance) = (other, far);
            if (found == corner) (CollectionsMarshal.GetValueRefOrAddDefault(cubes, (x, y, z), out _) ??= []).Add(corner);
            return found;
        }
    }
}
