using System.Numerics;
using System.Runtime.InteropServices;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Desktop.World;

/// <summary>All that may move: one draw call for each model, however many of it there are.</summary>
sealed class MovingWorld(UploadedModels models)
{
    const float ShadowLength = 20; // what stands this far outside the view may still throw its shadow into it

    readonly Dictionary<string, Crowd> crowds = [];
    readonly List<WorldInstance> instances = [];
    ViewVolume view;
    WorldCamera? camera;
    float pixels; // a unit's size at distance 1

    /// <summary>The space that all of it takes up together; null if there is nothing.</summary>
    public Box? Bounds { get; private set; }

    public void Begin(WorldCamera camera, in ViewVolume view)
    {
        this.view = view;
        this.camera = camera;
        pixels = camera.UnitAt(depth: 1);
        Bounds = null;
        foreach (var crowd in crowds.Values) crowd.Clear();
    }

    public void Add(SceneNode node)
    {
        if (!crowds.TryGetValue(node.Model!, out var crowd)) crowds[node.Model!] = crowd = new(models.Mesh(node.Model!));
        var world = node.World;
        var size = MathF.Sqrt(MathF.Max(Length(world.M11, world.M12, world.M13),
            MathF.Max(Length(world.M21, world.M22, world.M23), Length(world.M31, world.M32, world.M33))));
        var (centre, radius) = (Vector3.Transform(crowd.Mesh.Bounds.Centre, world), crowd.Mesh.Bounds.Radius * size);
        if (!view.Shows(centre, radius + ShadowLength)) return;
        crowd.Members.Add(new(world, node.Tint.Packed, node.Stride));
        crowd.Unit = MathF.Max(crowd.Unit, size * pixels / MathF.Max(1, camera!.DepthOf(centre)));
        var own = new Box(centre - new Vector3(radius), centre + new Vector3(radius));
        Bounds = Bounds?.With(own) ?? own;
    }

    /// <summary>Sends all instances to the graphics card; the first one is for meshes that are drawn as they are.</summary>
    public void Upload(VertexStream<WorldInstance> stream)
    {
        instances.Clear();
        instances.Add(WorldInstance.AsItIs);
        foreach (var crowd in crowds.Values)
        {
            crowd.First = instances.Count;
            instances.AddRange(CollectionsMarshal.AsSpan(crowd.Members));
        }
        stream.Write(CollectionsMarshal.AsSpan(instances));
    }

    /// <param name="stream">Has the instances.</param>
    /// <param name="small">What is enough for things that are small on the screen.</param>
    public void Draw(VertexStream<WorldInstance> stream, Detail small = Detail.Whole)
    {
        foreach (var (key, crowd) in crowds)
            if (crowd.Members.Count > 0)
                models.Mesh(key, crowd.Unit < SimpleShape.LargestUnit ? small : Detail.Whole).Draw(stream, crowd.First, crowd.Members.Count);
    }

    static float Length(float x, float y, float z) => x * x + y * y + z * z;

    sealed class Crowd(GpuMesh mesh)
    {
        public readonly GpuMesh Mesh = mesh;
        public readonly List<WorldInstance> Members = [];
        public int First;

        /// <summary>In pixels, where the nearest of them is.</summary>
        public float Unit;

        public void Clear()
        {
            Members.Clear();
            Unit = 0;
        }
    }
}
