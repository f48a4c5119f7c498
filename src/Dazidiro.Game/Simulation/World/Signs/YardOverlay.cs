using Dazidiro.Engine.Interface;

namespace Dazidiro.Simulation;

/// <summary>What the interface hangs over the junkyard, from below: the upper ones cover the lower ones, for the finger, too.</summary>
public sealed class YardOverlay
{
    readonly UiNode world;
    readonly IDisposer disposer;

    public YardOverlay(UiTree tree, IDisposer disposer)
    {
        this.disposer = disposer;
        world = tree[UiLayer.World];
        (Buildings, Trucks, Signs, Marks) = (Hang(nameof(Buildings)), Hang(nameof(Trucks)), Hang(nameof(Signs)), Hang(nameof(Marks)));
    }

    /// <summary>What makes stations answer to taps.</summary>
    public UiNode Buildings { get; }

    /// <summary>What trucks and stations are busy with.</summary>
    public UiNode Trucks { get; }

    /// <summary>Prices and levels of the stations.</summary>
    public UiNode Signs { get; }

    /// <summary>What wants to be looked at.</summary>
    public UiNode Marks { get; }

    UiNode Hang(string name)
    {
        var node = world.Add(new UiNode { Name = name, Anchor = Anchor.Fill });
        disposer.OnDisposal(node.Destroy);
        return node;
    }
}
