using System.Numerics;

namespace Dazidiro.Engine.Objects;

/// <summary>
/// A thing in the world: where it stands, whether it is there, and which model shows it. Y is up and a model's
/// front looks along +Z; lengths are world units (a truck is 10 long). The renderer only reads it.
/// </summary>
public sealed class SceneNode(string name)
{
    readonly List<SceneNode> children = [];
    Vector3 position, scale = Vector3.One;
    Quaternion rotation = Quaternion.Identity;
    Matrix4x4 world = Matrix4x4.Identity;
    bool moved = true;

    public string Name { get; } = name;
    public SceneNode? Parent { get; private set; }
    public IReadOnlyList<SceneNode> Children => children;

    /// <summary>The node's own switch; it shows only while all its parents are on, too.</summary>
    public bool Active { get; set; } = true;
    public bool ActiveInHierarchy => Active && (Parent?.ActiveInHierarchy ?? true);

    /// <summary>Key of a model, null for a node that only carries others.</summary>
    public string? Model { get; set; }
    public Rgba Tint { get; set; } = Rgba.White;

    /// <summary>Never moves after the level is built, so that the renderer may bake it into one mesh with its like.</summary>
    public bool IsStatic { get; init; }

    public Vector3 LocalPosition { get => position; set { position = value; Moved(); } }
    public Quaternion LocalRotation { get => rotation; set { rotation = value; Moved(); } }
    public Vector3 LocalScale { get => scale; set { scale = value; Moved(); } }

    /// <summary>From the node's own space to the world's.</summary>
    public Matrix4x4 World
    {
        get
        {
            if (!moved) return world;
            var local = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(rotation) * Matrix4x4.CreateTranslation(position);
            world = Parent is null ? local : local * Parent.World;
            moved = false;
            return world;
        }
    }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = Parent is not null && Matrix4x4.Invert(Parent.World, out var back) ? Vector3.Transform(value, back) : value;
    }

    public Quaternion Rotation
    {
        get => Parent is null ? rotation : Quaternion.Normalize(Parent.Rotation * rotation);
        set => LocalRotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public SceneNode Add(SceneNode child)
    {
        child.Parent?.children.Remove(child);
        child.Parent = this;
        children.Add(child);
        child.Moved();
        return child;
    }

    public void Remove(SceneNode child)
    {
        if (!children.Remove(child)) return;
        child.Parent = null;
        child.Moved();
    }

    void Moved()
    {
        // A moved node has only moved children: reading a child's place reads its parents' first.
        if (moved) return;
        moved = true;
        foreach (var child in children) child.Moved();
    }
}
