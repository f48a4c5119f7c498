/*
 * Finds condition factories by name and keeps the global conditions made so far. PopupDtoFactory
 * asks first for a kept condition, then for a factory, and hands a new global condition back to be
 * kept. Names are put in lower case on every way in, so case makes no difference.
 */
using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Shop;

/// <summary>Knows every kind of condition, and keeps those that all offers share.</summary>
public interface IPopupConditionCache
{
    bool TryGetFactory(string typeName, [NotNullWhen(true)] out IPopupConditionFactory? factory);
    bool TryGetCachedCondition(string typeName, [NotNullWhen(true)] out IPopupCondition? condition);
    void SafeCacheCondition(string typeName, IPopupCondition condition);
}

public sealed class PopupConditionCache(IReadOnlyList<IPopupConditionFactory> factories, ILogger logger) : IPopupConditionCache
{
    /// <summary>
    /// Two factories whose types differ only in case make ToDictionary throw, and the cache is not
    /// built.
    /// </summary>
    readonly Dictionary<string, IPopupConditionFactory> factories = factories.ToDictionary(factory => factory.Type.ToLowerInvariant());
    readonly Dictionary<string, IPopupCondition> shared = [];

    public bool TryGetFactory(string typeName, [NotNullWhen(true)] out IPopupConditionFactory? factory) =>
        factories.TryGetValue(typeName.ToLowerInvariant(), out factory);

    public bool TryGetCachedCondition(string typeName, [NotNullWhen(true)] out IPopupCondition? condition) =>
        shared.TryGetValue(typeName.ToLowerInvariant(), out condition);

    public void SafeCacheCondition(string typeName, IPopupCondition condition)
    {
        // The first condition under a name stays and a second is only logged, so offers go on
        // sharing one instance.
        if (!shared.TryAdd(typeName.ToLowerInvariant(), condition))
            logger.Error("Ignored attempt to cache duplicate global IPopupCondition: {0}", typeName.ToLowerInvariant());
    }
}
