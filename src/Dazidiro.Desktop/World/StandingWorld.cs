using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Desktop.World;

/// <summary>
/// All that stands still, baked into one mesh for each square of ground. When something in a square appears, vanishes or
/// changes its model, only that square is baked anew.
/// </summary>
sealed class StandingWorld(UploadedModels models) : IDisposable
{
    const float SquareSize = 64;
    const int FramesOfRest = 30;

    readonly Dictionary<(int X, int Z), Square> squares = [];
    readonly List<WorldVertex> vertices = [];
    readonly List<SceneNode> nodes = [];
    readonly ConditionalWeakTable<SceneNode, Rest> rests = [];
    int lastLook;

    public bool IsEmpty => nodes.Count == 0;

    public void Begin() => nodes.Clear();

    /// <returns>False if it must be drawn as something that moves: alone, or over its own picture at rest while it swells.</returns>
    public bool TryAdd(SceneNode node)
    {
        if (!node.IsStatic && !node.IsMostlyStill) return false;
        nodes.Add(node);
        return node.IsStatic || rests.GetValue(node, static node => new(node.World)).IsWhere(node.World);
    }

    /// <summary>Bakes what has changed since the last frame, and says whether anything has.</summary>
    public bool Update()
    {
        var look = new HashCode();
        foreach (var node in nodes) look.Add(LookOf(node));
        if (look.ToHashCode() is var now && now == lastLook) return false;
        lastLook = now;

        foreach (var square in squares.Values) square.Nodes.Clear();
        foreach (var node in nodes)
        {
            var place = ((int)MathF.Floor(node.Position.X / SquareSize), (int)MathF.Floor(node.Position.Z / SquareSize));
            (CollectionsMarshal.GetValueRefOrAddDefault(squares, place, out _) ??= new()).Nodes.Add(node);
        }
        foreach (var square in squares.Values) Bake(square);
        return true;
    }

    /// <summary>Expects the first of the instances to be a mesh as it is.</summary>
    public void Draw(VertexStream<WorldInstance> instances, in ViewVolume view)
    {
        foreach (var square in squares.Values)
            if (square.Mesh is { } mesh && view.Shows(mesh.Bounds.Centre, mesh.Bounds.Radius))
                mesh.Draw(instances, 0, 1);
    }

    public void Dispose()
    {
        foreach (var square in squares.Values) square.Mesh?.Dispose();
    }

    void Bake(Square square)
    {
        var look = new HashCode();
        foreach (var node in square.Nodes) look.Add(LookOf(node));
        if (look.ToHashCode() is var now && now == square.Look) return;
        square.Look = now;

        vertices.Clear();
        foreach (var node in square.Nodes)
        {
            var shape = models.Shape(node.Model!);
            var (world, tint) = (PlaceOf(node), node.Tint);
            for (var i = 0; i < shape.Positions.Length; i++)
                vertices.Add(new(Vector3.Transform(shape.Positions[i], world), Vector3.Normalize(Vector3.TransformNormal(shape.Normals[i], world)),
                    Tinted(shape.Colours[i], tint)));
        }
        square.Mesh?.Dispose();
        square.Mesh = vertices.Count > 0 ? new(CollectionsMarshal.AsSpan(vertices)) : null;
    }

    int LookOf(SceneNode node) => HashCode.Combine(RuntimeHelpers.GetHashCode(node), node.Model, node.Tint, node.IsStatic ? 0 : PlaceOf(node).GetHashCode());

    Matrix4x4 PlaceOf(SceneNode node) => rests.TryGetValue(node, out var rest) ? rest.Place : node.World;

    static uint Tinted(uint colour, Rgba tint) => tint == Rgba.White ? colour :
        new Rgba((colour & 255) / 255f * tint.R, (colour >> 8 & 255) / 255f * tint.G, (colour >> 16 & 255) / 255f * tint.B, (colour >> 24) / 255f).Packed;

    sealed class Square
    {
        public readonly List<SceneNode> Nodes = [];
        public GpuMesh? Mesh;
        public int Look;
    }
    /// <summary>Where something stands that seldom moves.</summary>
    sealed class Rest(Matrix4x4 place)
    {
        Matrix4x4 last = place;
        int frames;

        public Matrix4x4 Place { get; private set; } = place;

        /// <summary>It has a new place once it has stayed there for a while.</summary>
        public bool IsWhere(in Matrix4x4 now)
        {
            frames = now == last ? frames + 1 : 0;
            last = now;
            if (frames > FramesOfRest) Place = now;
            return now == Place;
        }
    }
}
