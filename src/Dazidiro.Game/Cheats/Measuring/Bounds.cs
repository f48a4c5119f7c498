using System.Numerics;
using Dazidiro.Engine.Meshes;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Cheats;

/// <summary>The room that something takes up in the world: its middle, and half its size along each axis.</summary>
public readonly record struct Bounds(Vector3 Center, Vector3 HalfSize)
{
    static readonly Vector3[] Axes = [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];

    /// <summary>Of a cube from 0 to 1: from each corner along the axes that do not yet lead to it.</summary>
    static readonly (Vector3 From, Vector3 To)[] CubeEdges = [.. Axes.PowerSet().SelectMany(way =>
    {
        var corner = way.Aggregate(Vector3.Zero, Vector3.Add);
        return Axes.Except(way).Select(axis => (corner, corner + axis));
    })];

    public IReadOnlyList<(Vector3 From, Vector3 To)> Edges
    {
        get
        {
            var (lowest, size) = (Center - HalfSize, 2 * HalfSize);
            return Array.ConvertAll(CubeEdges, edge => (lowest + edge.From * size, lowest + edge.To * size));
        }
    }

    /// <summary>The middle of its upper side.</summary>
    public Vector3 Top => Center + HalfSize.WithX(0).WithZ(0);

    public float Volume => 8 * HalfSize.X * HalfSize.Y * HalfSize.Z;

    /// <summary>Those of a model where it stands.</summary>
    public static Bounds Of(MeshData mesh, SceneNode node)
    {
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var position in mesh.Positions)
        {
            var corner = Vector3.Transform(position, node.World);
            (min, max) = (Vector3.Min(min, corner), Vector3.Max(max, corner));
        }
        return new((min + max) / 2, (max - min) / 2);
    }

    public bool IsHitBy(Ray ray) => ray.Hits(Center - HalfSize, Center + HalfSize);
}
