using System.Numerics;

namespace Dazidiro.Engine.Objects;

/// <summary>
/// A thing in the world: where it stands, whether it is there, and which model shows it. Y is up and a model's
/// front looks along +Z; lengths are world units (a truck is 10 long). The renderer only reads it. What it does is in
/// its components.
/// </summary>
public sealed class SceneNode(string name)
{
    readonly List<SceneNode> children = [];
    readonly List<Component> components = [];
    readonly Scene? rootOf;
    Vector3 position, scale = Vector3.One;
    Quaternion rotation = Quaternion.Identity;
    Matrix4x4 world = Matrix4x4.Identity;
    bool moved = true;

    internal SceneNode(string name, Scene scene) : this(name) => Scene = rootOf = scene;

    public string Name { get; } = name;
    public SceneNode? Parent { get; private set; }
    public IReadOnlyList<SceneNode> Children => children;

    /// <summary>The node's own switch; it shows only while all its parents are on, too.</summary>
    public bool Active
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = true;

    public bool ActiveInHierarchy => Active && (Parent?.ActiveInHierarchy ?? true);

    /// <summary>The scene in which the node is there and active, else null.</summary>
    public Scene? Scene { get; private set; }
    public bool IsDestroyed { get; private set; }

    /// <summary>Key of a model, null for a node that only carries others.</summary>
    public string? Model { get; set; }
    public Rgba Tint { get; set; } = Rgba.White;

    /// <summary>Of somebody who walks: how far one foot is before the other, from -1 to 1. The renderer moves his legs.</summary>
    public float Stride { get; set; }

    /// <summary>Never moves after the level is built, so that the renderer may bake it into one mesh with its like.</summary>
    public bool IsStatic { get; init; }

    /// <summary>Moves only for moments, as a building that swells when it gets better, so that the renderer may bake it where it rests.</summary>
    public bool IsMostlyStill { get; init; }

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

    public SceneNode Add(SceneNode child)
    {
        ObjectDisposedException.ThrowIf(IsDestroyed || child.IsDestroyed, this);
        child.Parent?.children.Remove(child);
        child.Parent = this;
        children.Add(child);
        child.Moved();
        child.Refresh();
        return child;
    }

    /// <summary>Takes the child out of the scene; it can be added again.</summary>
    public void Remove(SceneNode child)
    {
        if (!children.Remove(child)) return;
        child.Parent = null;
        child.Moved();
        child.Refresh();
    }

    public T Add<T>(T component) where T : Component
    {
        ObjectDisposedException.ThrowIf(IsDestroyed || component.IsDestroyed, this);
        if (component.Node is not null) throw new InvalidOperationException($"{component} already belongs to {component.Node.Name}");
        component.Node = this;
        components.Add(component);
        component.Refresh();
        return component;
    }

    /// <summary>Ends the node with its components and all below it.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        Refresh();
        foreach (var child in children.ToArray()) child.Destroy();
        foreach (var component in components.ToArray()) component.Destroy();
        Parent?.Remove(this);
    }

    /// <summary>The first component of a class or with an interface on this node.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found)
                return found;
        return null;
    }

    /// <summary>All such components here and below, parents first. Branches that are switched off only count when asked for.</summary>
    public IEnumerable<T> GetAll<T>(bool inactive = false) where T : class =>
        SelfAndBelow(inactive).SelectMany(node => node.components.OfType<T>());

    /// <summary>A node by its name, "Garage.0", or by a few on the way to it, "Garage.0/Door": each is looked for anywhere below the one before.</summary>
    public SceneNode? Find(string path, bool inactive = false)
    {
        var slash = path.IndexOf('/');
        var first = slash < 0 ? path : path[..slash];
        var found = SelfAndBelow(inactive).Where(node => node != this && node.Name == first);
        return slash < 0 ? found.FirstOrDefault() : found.Select(node => node.Find(path[(slash + 1)..], inactive)).FirstOrDefault(node => node is not null);
    }

    internal void Drop(Component component) => components.Remove(component);

    IEnumerable<SceneNode> SelfAndBelow(bool inactive) =>
        Active || inactive ? children.SelectMany(child => child.SelfAndBelow(inactive)).Prepend(this) : [];

    void Refresh()
    {
        var scene = Active && !IsDestroyed ? rootOf ?? Parent?.Scene : null;
        if (scene == Scene) return;
        Scene = scene;
        foreach (var component in components.ToArray()) component.Refresh();
        foreach (var child in children.ToArray()) child.Refresh();
    }

    void Moved()
    {
        // A moved node has only moved children: reading a child's place reads its parents' first.
        if (moved) return;
        moved = true;
        foreach (var child in children) child.Moved();
    }
}
