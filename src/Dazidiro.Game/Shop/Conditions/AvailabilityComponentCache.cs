/*
 * Finds condition factories by name and holds the one shared instance of each Global condition.
 * The factories are indexed once at construction, while shared components come in later through
 * SafeCacheComponent, after they have been made. Both dictionaries go through the same lower-case
 * key, so a name matches in any letter case.
 */
using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Shop;

/// <summary>Knows every kind of condition, and keeps those that all packages share.</summary>
public interface IAvailabilityComponentCache
{
    bool TryGetFactory(string name, [NotNullWhen(true)] out IAvailabilityComponentFactory? factory);
    bool TryGetCachedComponent(string name, [NotNullWhen(true)] out IAvailabilityComponent? component);

    /// <summary>Nothing happens for a condition that is not shared.</summary>
    void SafeCacheComponent(string name, IAvailabilityComponent component);
}

public sealed class AvailabilityComponentCache(IReadOnlyList<IAvailabilityComponentFactory> factories, IRemoteShopLogger logger, IDisposer disposer)
    : IAvailabilityComponentCache
{
    /// <summary>
    /// ToDictionary throws on a repeated key, so two factories whose types differ only in letter
    /// case make the construction fail.
    /// </summary>
    readonly Dictionary<string, IAvailabilityComponentFactory> factories = factories.ToDictionary(factory => KeyOf(factory.Type));
    readonly Dictionary<string, IAvailabilityComponent> shared = [];

    public bool TryGetFactory(string name, [NotNullWhen(true)] out IAvailabilityComponentFactory? factory) =>
        factories.TryGetValue(KeyOf(name), out factory);

    public bool TryGetCachedComponent(string name, [NotNullWhen(true)] out IAvailabilityComponent? component) =>
        shared.TryGetValue(KeyOf(name), out component);

    public void SafeCacheComponent(string name, IAvailabilityComponent component)
    {
        if (component.Lifetime != AvailabilityComponentLifetime.Global) return;
        // The first component under a name stays and lives as long as the cache's disposer. A
        // second one is logged and does not get that parent.
        if (shared.TryAdd(KeyOf(name), component)) component.SetParentLifecycle(disposer);
        else logger.Error($"Ignored attempt to cache duplicate global IAvailabilityComponent: {KeyOf(name)}");
    }

    static string KeyOf(string name) => name.ToLowerInvariant();
}
