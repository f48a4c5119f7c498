using Dazidiro.Engine.Time;

namespace Dazidiro.Engine.Objects;

/// <summary>The world: all that hangs below <see cref="Root"/> is there, its components live with the frames.</summary>
public sealed class Scene
{
    readonly LiveList<Component> fixedUpdates = new(), updates = new(), lateUpdates = new();
    readonly Queue<Component> starting = new();

    public Scene(FrameLoop loop)
    {
        Shown = Root = new("Scene", this);
        loop.On(FramePhase.FixedStep, () => Run(fixedUpdates, Component.FixedUpdate));
        loop.On(FramePhase.Update, () => Run(updates, Component.Update));
        loop.On(FramePhase.LateUpdate, () => Run(lateUpdates, Component.LateUpdate));
    }

    public SceneNode Root { get; }

    /// <summary>What is drawn: everything, but for a story that is told on a set of its own.</summary>
    public SceneNode Shown { get; set; }

    /// <summary>Whoever builds a level sets its hour.</summary>
    public Atmosphere Atmosphere { get; set; } = Atmosphere.Noon;

    internal void Add(Component component)
    {
        if (!component.HasStarted) starting.Enqueue(component);
        if (component.Wants.FixedUpdate) fixedUpdates.Add(component);
        if (component.Wants.Update) updates.Add(component);
        if (component.Wants.LateUpdate) lateUpdates.Add(component);
    }

    internal void Remove(Component component)
    {
        if (component.Wants.FixedUpdate) fixedUpdates.Remove(component);
        if (component.Wants.Update) updates.Remove(component);
        if (component.Wants.LateUpdate) lateUpdates.Remove(component);
    }

    void Run(LiveList<Component> components, Action<Component> call)
    {
        while (starting.TryDequeue(out var component)) component.Start();
        components.Run(call);
    }
}
