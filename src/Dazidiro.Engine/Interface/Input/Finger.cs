using System.Numerics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Engine.Interface;

/// <summary>Taps as a player does, but finds its aim by name. For tests and the command line.</summary>
public sealed class Finger(UiTree tree, Scene scene, UserInput input)
{
    readonly List<UiHit> hits = [];

    /// <summary>Names of everything in the interface that would answer now.</summary>
    public IReadOnlyList<string> Tappable =>
        [.. Enum.GetValues<UiLayer>().SelectMany(layer => tree[layer].GetAll<UiNode>())
            .Where(node => node is IPressTarget && node.Name.Length > 0 && IsReachable(node)).Select(node => node.Name)];

    /// <summary>Something in the interface, else in the world. Fails if there is nothing of this name, or something lies over it.</summary>
    public void Tap(string name)
    {
        if (tree.Find(name) is { } node)
        {
            if (!IsReachable(node)) throw new InvalidOperationException(
                $"{name} cannot be tapped: {(hits.Count > 0 ? $"{hits[0].Node} lies over it" : "it takes no touches there")}");
            Tap(node.TouchPoint);
        }
        else if (scene.Root.Find(name) is { } thing)
        {
            var place = tree.Camera.WorldToScreen(thing.Position);
            tree.HitsAt(place, hits);
            if (hits is [{ Layer: > UiLayer.World } above, ..]) throw new InvalidOperationException($"{name} cannot be tapped: {above.Node} lies over it");
            Tap(place);
        }
        else throw new ArgumentException($"There is no {name}, neither on the screen nor in the world");
    }

    /// <param name="place">In window pixels.</param>
    public void Tap(Vector2 place)
    {
        input.Press(place);
        input.Release(place);
    }

    bool IsReachable(UiNode node)
    {
        tree.HitsAt(node.TouchPoint, hits);
        return hits.Count > 0 && node.IsAround(hits[0].Node);
    }
}
