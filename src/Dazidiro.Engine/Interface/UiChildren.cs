/*
 * Keeps the ordered children of one owner and each child's Parent in step with that list. Insert
 * does the adding and first detaches the child from its old place; Remove detaches only. Both mark
 * the layout of the nodes concerned as outdated and call the child's Refresh last, once list and
 * Parent agree.
 */
using System.Collections;

namespace Dazidiro.Engine.Interface;

/// <summary>The nodes in a node. Adding one that is elsewhere takes it from there.</summary>
public sealed class UiChildren : IReadOnlyList<UiNode>
{
    readonly UiNode owner;
    readonly List<UiNode> nodes = [];

    internal UiChildren(UiNode owner) => this.owner = owner;

    public int Count => nodes.Count;
    public UiNode this[int index] => nodes[index];

    /// <summary>In front of the others.</summary>
    public void Add(UiNode child) => Insert(child.Parent == owner ? nodes.Count - 1 : nodes.Count, child);

    public void Add(IEnumerable<UiNode> children)
    {
        foreach (var child in children) Add(child);
    }

    /// <summary>
    /// For a node that is already a child, the index counts without it: in A, B, C, inserting A at
    /// 2 gives B, C, A.
    /// </summary>
    public void Insert(int index, UiNode child)
    {
        ObjectDisposedException.ThrowIf(owner.IsDestroyed, owner);
        ObjectDisposedException.ThrowIf(child.IsDestroyed, child);
        // Starts at the owner itself, and runs before anything changes, so a refused child stays
        // where it was.
        for (var above = owner; above is not null; above = above.Parent)
            if (above == child)
                throw new InvalidOperationException($"{child} cannot be part of itself");
        // Within the same owner Parent never becomes null; from another one, Take also invalidates
        // the layout there.
        if (child.Parent == owner) nodes.Remove(child);
        else child.Parent?.Children.Take(child);
        child.Parent = owner;
        nodes.Insert(index, child);
        owner.InvalidateLayout();
        child.Refresh();
    }

    /// <summary>Takes the child out of the tree; it can be added again.</summary>
    public void Remove(UiNode child)
    {
        if (child.Parent != owner) return;
        Take(child);
        child.Refresh();
    }

    /// <summary>Destroys all.</summary>
    public void Clear()
    {
        while (nodes.Count > 0) nodes[^1].Destroy();
    }

    public List<UiNode>.Enumerator GetEnumerator() => nodes.GetEnumerator();

    IEnumerator<UiNode> IEnumerable<UiNode>.GetEnumerator() => nodes.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => nodes.GetEnumerator();

    /// <summary>
    /// Null for the first child and for a node that is not in the list.
    /// </summary>
    internal UiNode? Before(UiNode child) => nodes.IndexOf(child) is > 0 and var index ? nodes[index - 1] : null;

    /// <summary>Changes the order of two without a new layout.</summary>
    internal void Swap(UiNode a, UiNode b)
    {
        // Both must be children here, as an index of -1 would throw.
        var (first, second) = (nodes.IndexOf(a), nodes.IndexOf(b));
        (nodes[first], nodes[second]) = (b, a);
    }

    /// <summary>
    /// Leaves Refresh to the caller, since Insert gives the child a new parent first.
    /// </summary>
    void Take(UiNode child)
    {
        nodes.Remove(child);
        child.Parent = null;
        owner.InvalidateLayout();
    }
}
