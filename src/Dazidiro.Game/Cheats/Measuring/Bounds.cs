using System.Numerics;
using Dazidiro.Engine.Meshes;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Cheats;

/// <summary>The room that something takes up in the world: its middle, and half its size along each axis.</summary>
public readonly record struct Bounds(Vector3 Center, Vector3 HalfSize)
{
    /// <summary>Corners that differ in one axis.</summary>
    static readonly (int From, int To)[] EdgeCorners =
        [.. Enumerable.Range(0, 8).SelectMany(corner => new[] { 1, 2, 4 }.Where(axis => (corner & axis) == 0).Select(axis => (corner, corner | axis)))];

    public IReadOnlyList<(Vector3 From, Vector3 To)> Edges
    {
        get
        {
            var bounds = this;
            return Array.ConvertAll(EdgeCorners, edge => (bounds.Corner(edge.From), bounds.Corner(edge.To)));
        }
    }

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

    /// <param name="number">From 0 to 7; each bit is the side of an axis.</param>
    public Vector3 Corner(int number) =>
        Center + HalfSize * new Vector3((number & 1) == 0 ? -1 : 1, (number & 2) == 0 ? -1 : 1, (number & 4) == 0 ? -1 : 1);

    public bool IsHitBy(Ray ray) => ray.Hits(Center - HalfSize, Center + HalfSize);
}
