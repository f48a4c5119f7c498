using Dazidiro.Engine.Meshes;

namespace Dazidiro.Desktop.World;

/// <summary>Models by their key, made when first asked for and kept. A key that nobody knows is logged once and shows nothing.</summary>
sealed class UploadedModels(IModelLibrary recipes, ILogger logger) : IDisposable
{
    static readonly MeshData Nothing = new([], [], []);

    readonly Dictionary<string, MeshData> shapes = [];
    readonly Dictionary<string, GpuMesh> meshes = [];

    public MeshData Shape(string key)
    {
        if (shapes.TryGetValue(key, out var shape)) return shape;
        shape = recipes.Find(key);
        if (shape is null) logger.Error("There is no model {0}", key);
        return shapes[key] = shape ?? Nothing;
    }

    public GpuMesh Mesh(string key)
    {
        if (meshes.TryGetValue(key, out var mesh)) return mesh;
        var shape = Shape(key);
        var vertices = new WorldVertex[shape.Positions.Length];
        for (var i = 0; i < vertices.Length; i++) vertices[i] = new(shape.Positions[i], shape.Normals[i], shape.Colours[i]);
        return meshes[key] = new(vertices);
    }

    public void Dispose()
    {
        foreach (var mesh in meshes.Values) mesh.Dispose();
    }
}
