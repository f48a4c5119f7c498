using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public interface IFloatersParticleLocationRegistrar
{
    void RegisterLocation(FloatersParticleLocation location, UiNode node, int priority);
    void UnregisterLocation(FloatersParticleLocation location, UiNode node);
}

public interface IFloatersParticleLocationsProvider
{
    /// <summary>Of those that are on the screen the one with the highest priority, the first of equals.</summary>
    ScreenAnchor GetFloatersParticleEffectLocation(FloatersParticleLocation location);
}

public sealed class FloatersParticleLocationsModel(UiTree tree) : IFloatersParticleLocationRegistrar, IFloatersParticleLocationsProvider
{
    readonly List<Entry> entries = [];

    public void RegisterLocation(FloatersParticleLocation location, UiNode node, int priority) => entries.Add(new(location, node, priority));

    public void UnregisterLocation(FloatersParticleLocation location, UiNode node) =>
        entries.RemoveAll(entry => entry.Location == location && entry.Node == node);

    public ScreenAnchor GetFloatersParticleEffectLocation(FloatersParticleLocation location)
    {
        var there = entries.Where(entry => entry.Location == location).ToArray();
        var node = there.Where(entry => entry.Node.Tree is not null).MaxBy(entry => entry.Priority)?.Node ?? there.FirstOrDefault()?.Node;
        // What is hidden has no place of its own: then the nearest part of the screen that holds it will do.
        while (node is { Tree: null }) node = node.Parent;
        return ScreenAnchor.Of(node ?? tree[UiLayer.Effects]);
    }

    sealed record Entry(FloatersParticleLocation Location, UiNode Node, int Priority);
}
