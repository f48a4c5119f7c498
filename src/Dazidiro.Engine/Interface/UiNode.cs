using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Engine.Interface;

/// <summary>
/// A part of the interface: a place on the screen with what belongs to it. What shows or does something derives from it,
/// whole views included: they build their children in the constructor. The callbacks of life come while it is in a tree
/// and active with all its parents.
/// </summary>
public partial class UiNode : ITweenOwner
{
    readonly Callbacks wants;
    readonly UiTree? rootOf;
    readonly bool keepsInsets;
    DisposalScope? lifetime;
    UiTree? home;
    bool created;

    public UiNode()
    {
        wants = Callbacks.Of(GetType());
        Children = new(this);
    }

    internal UiNode(UiTree tree, bool keepsInsets) : this()
    {
        Tree = rootOf = tree;
        this.keepsInsets = keepsInsets;
        Origin = default;
    }

    /// <summary>By which it is found, "Upgrade" in "StationUpgrade/Upgrade".</summary>
    public string Name { get; set; } = "";

    public UiNode? Parent { get; internal set; }

    /// <summary>Back to front, and in the order of a row or column.</summary>
    public UiChildren Children { get; }

    /// <summary>The tree in which the node is there and active, else null.</summary>
    public UiTree? Tree { get; private set; }

    /// <summary>The node's own switch, for itself and all below it.</summary>
    public bool Active
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Parent?.InvalidateLayout();
            Refresh();
        }
    } = true;

    /// <summary>The switch for what the node itself shows and does; its children go on without it.</summary>
    public bool Enabled
    {
        get;
        set
        {
            field = value;
            RefreshLife();
        }
    } = true;

    public bool IsLive => Enabled && Tree is not null;
    public bool IsDestroyed { get; private set; }

    /// <summary>What ends with the node: subscriptions, tweens, timers.</summary>
    public IDisposer Lifetime
    {
        get
        {
            lifetime ??= new();
            if (IsDestroyed) lifetime.Dispose();
            return lifetime;
        }
    }

    /// <summary>Puts the child in front of the others.</summary>
    public T Add<T>(T child) where T : UiNode
    {
        Children.Add(child);
        return child;
    }

    /// <summary>Ends the node and all below it, for good.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        Refresh();
        while (Children.Count > 0) Children[^1].Destroy();
        Parent?.Children.Remove(this);
        if (created) Tell(static node => node.OnDestroyed());
        lifetime?.Dispose();
    }

    /// <summary>Over its brothers and sisters.</summary>
    public void BringToFront() => Parent?.Children.Add(this);

    /// <summary>The nearest such node, this one or one above it.</summary>
    public T? GetAbove<T>() where T : class => this as T ?? Parent?.GetAbove<T>();

    /// <summary>Whether the other one is this node or somewhere below it.</summary>
    public bool IsAround(UiNode? other) => other is not null && (other == this || IsAround(other.Parent));

    /// <summary>All such nodes here and below, parents first. Branches that are switched off only count when asked for.</summary>
    public IEnumerable<T> GetAll<T>(bool inactive = false) where T : class => SelfAndBelow(inactive).OfType<T>();

    /// <summary>
    /// A node by its name, "Upgrade", or by a few on the way to it, "StationUpgrade/Upgrade": each is looked for anywhere
    /// below the one before.
    /// </summary>
    public UiNode? Find(string path, bool inactive = false)
    {
        var slash = path.IndexOf('/');
        var first = slash < 0 ? path : path[..slash];
        var found = SelfAndBelow(inactive).Where(node => node != this && node.Name == first);
        return slash < 0 ? found.FirstOrDefault() : found.Select(node => node.Find(path[(slash + 1)..], inactive)).FirstOrDefault(node => node is not null);
    }

    public override string ToString() => Name.Length > 0 ? $"{GetType().Name} {Name}" : GetType().Name;

    /// <summary>Once, when the node is in a tree and active for the first time.</summary>
    protected virtual void OnCreated() { }

    /// <summary>Every time it comes to life, also after <see cref="OnCreated"/>.</summary>
    protected virtual void OnEnabled() { }
    protected virtual void OnUpdate() { }

    /// <summary>After all updates and tweens.</summary>
    protected virtual void OnLateUpdate() { }
    protected virtual void OnDisabled() { }

    /// <summary>Once, and only if <see cref="OnCreated"/> was called.</summary>
    protected virtual void OnDestroyed() { }

    internal static void Update(UiNode node) => node.OnUpdate();
    internal static void LateUpdate(UiNode node) => node.OnLateUpdate();

    /// <summary>Compares where it should be with where it is. Callbacks may change both.</summary>
    internal void Refresh()
    {
        var tree = Active && !IsDestroyed ? rootOf ?? Parent?.Tree : null;
        if (tree == Tree) return;
        if (Lifted is not null) Tree?.Drop(this);
        Tree = tree;
        if (Lifted is not null) Tree?.Lift(this);
        RefreshLife();
        for (var i = 0; i < Children.Count; i++) Children[i].Refresh();
    }

    void RefreshLife()
    {
        if (home is not null == IsLive) return;
        if (home is not null)
        {
            if (wants.Update) home.Updates.Remove(this);
            if (wants.LateUpdate) home.LateUpdates.Remove(this);
            home = null;
            Tell(static node => node.OnDisabled());
            return;
        }
        if (!created)
        {
            created = true;
            Tell(static node => node.OnCreated());
            if (home is not null || !IsLive) return;
        }
        home = Tree!;
        if (wants.Update) home.Updates.Add(this);
        if (wants.LateUpdate) home.LateUpdates.Add(this);
        Tell(static node => node.OnEnabled());
    }

    void Tell(Action<UiNode> call) => LiveList<UiNode>.Guard(this, call);

    IEnumerable<UiNode> SelfAndBelow(bool inactive) =>
        Active || inactive ? Children.SelectMany(child => child.SelfAndBelow(inactive)).Prepend(this) : [];
}
