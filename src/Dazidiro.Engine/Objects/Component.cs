namespace Dazidiro.Engine.Objects;

/// <summary>
/// Something that a node does or is. What it needs comes by constructor, its <see cref="Node"/> stands before the first
/// callback. The callbacks of life come while its node is in a scene and active with all its parents.
/// </summary>
public abstract class Component
{
    Scene? home;
    bool created, live;

    protected Component() => Wants = Callbacks.Of(GetType());

    public SceneNode Node { get; internal set; } = null!;
    public bool IsDestroyed { get; private set; }

    /// <summary>The component's own switch, beside that of its node.</summary>
    public bool Enabled
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = true;

    internal Callbacks Wants { get; }
    internal bool HasStarted { get; private set; }

    /// <summary>Once, when the node is in a scene and active for the first time.</summary>
    protected virtual void OnCreated() { }

    /// <summary>Every time it comes to life, also after <see cref="OnCreated"/>.</summary>
    protected virtual void OnEnabled() { }

    /// <summary>Once, before the first update or fixed step.</summary>
    protected virtual void OnStarted() { }

    protected virtual void OnFixedUpdate() { }
    protected virtual void OnUpdate() { }
    protected virtual void OnLateUpdate() { }
    protected virtual void OnDisabled() { }

    /// <summary>Once, and only if <see cref="OnCreated"/> was called.</summary>
    protected virtual void OnDestroyed() { }

    /// <summary>Takes the component from its node, for good.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        Refresh();
        Node?.Drop(this);
        if (created) LiveList<Component>.Guard(this, static component => component.OnDestroyed());
    }

    /// <summary>Compares what it should be with what it is, and tells it the difference. Callbacks may change both.</summary>
    internal void Refresh()
    {
        if (live == ShouldLive) return;
        if (live)
        {
            live = false;
            home!.Remove(this);
            LiveList<Component>.Guard(this, static component => component.OnDisabled());
            return;
        }
        if (!created)
        {
            created = true;
            LiveList<Component>.Guard(this, static component => component.OnCreated());
            if (live || !ShouldLive) return;
        }
        live = true;
        home = Node.Scene!;
        home.Add(this);
        LiveList<Component>.Guard(this, static component => component.OnEnabled());
    }

    internal static void FixedUpdate(Component component) => component.OnFixedUpdate();
    internal static void Update(Component component) => component.OnUpdate();
    internal static void LateUpdate(Component component) => component.OnLateUpdate();

    internal void Start()
    {
        if (HasStarted || !live) return;
        HasStarted = true;
        LiveList<Component>.Guard(this, static component => component.OnStarted());
    }

    bool ShouldLive => Enabled && !IsDestroyed && Node?.Scene is not null;
}
