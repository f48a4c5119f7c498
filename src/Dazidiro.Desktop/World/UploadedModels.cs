using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.World;

/// <summary>How much of a model is drawn.</summary>
enum Detail
{
    Whole,

    /// <summary>For where it is small on the screen.</summary>
    Small,

    /// <summary>For the shadow of something small.</summary>
    Shadow,
}

/// <summary>Models by their key, made when first asked for and kept. A key that nobody knows is logged once and shows nothing.</summary>
sealed class UploadedModels(IModelLibrary recipes, ILogger logger) : IDisposable
{
    static readonly MeshData Nothing = new([], [], []);

    readonly Dictionary<string, MeshData> shapes = [];
    readonly Dictionary<(string Key, Detail Detail), GpuMesh> meshes = [];
    readonly Dictionary<(string Key, Detail Detail), Task<MeshData>> simplifying = [];

    /// <summary>Makes a model beside the main thread, which then has it at once.</summary>
    public void Prepare(string key) => recipes.Find(key);

    public MeshData Shape(string key)
    {
        if (shapes.TryGetValue(key, out var shape)) return shape;
        shape = recipes.Find(key);
        if (shape is null) logger.Error("There is no model {0}", key);
        return shapes[key] = shape ?? Nothing;
    }

    /// <summary>With less detail it is made beside the main thread; until then it is the whole model.</summary>
    public GpuMesh Mesh(string key, Detail detail = Detail.Whole)
    {
        if (meshes.TryGetValue((key, detail), out var mesh)) return mesh;
        var shape = Shape(key);
        if (detail != Detail.Whole)
        {
            if (!simplifying.TryGetValue((key, detail), out var simpler)) simplifying[(key, detail)] = simpler = Task.Run(() => SimpleShape.Of(shape, detail));
            if (!simpler.IsCompleted) return Mesh(key);
            simplifying.Remove((key, detail));
            shape = simpler.Result;
        }
        var vertices = new WorldVertex[shape.Positions.Length];
        for (var i = 0; i < vertices.Length; i++) vertices[i] = new(shape.Positions[i], shape.Normals[i], shape.Colours[i]);
        return meshes[(key, detail)] = new(vertices);
    }

    public void Dispose()
    {
        foreach (var mesh in meshes.Values) mesh.Dispose();
    }
}
