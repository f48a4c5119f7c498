namespace Dazidiro.Engine.Meshes;

/// <summary>The shapes of everything that can be seen, by key. A shape is made when first asked for, and kept.</summary>
public interface IModelLibrary
{
    /// <summary>Null for a key that nobody knows.</summary>
    MeshData? Find(string key);
}
