/*
 * Holds the stat values and tells the cache of each change, so that dependent work is queued. The
 * store changes first, then the cache hears of it. A reference is stored with a value of its own,
 * but GetReferenceValue reads the stat it points at.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Dazidiro.Stats;

public sealed class StatRegistry(StatRegistryCache cache, ILogger logger) : IStatRegistry
{
    readonly Dictionary<StatId, Stat> allStats = [];

    public IReadOnlyDictionary<StatId, Stat> AllStats => allStats;

    public void RegisterStat(StatId statId, double value)
    {
        if (!allStats.TryAdd(statId, new(statId, value)))
        {
            logger.Error("Couldn't register Stat Id {0}, it's already registered.", statId);
            return;
        }
        cache.OnStatRegister(statId);
    }

    public void UpdateOrRegisterStat(StatId statId, double value)
    {
        // The ref points into the dictionary and must not be used once RegisterStat has added an
        // entry.
        ref var stat = ref CollectionsMarshal.GetValueRefOrNullRef(allStats, statId);
        if (Unsafe.IsNullRef(ref stat))
        {
            RegisterStat(statId, value);
            return;
        }
        if (DoubleExtensions.AlmostEqual(stat.Value, value)) return;
        stat = new(statId, value);
        cache.OnStatValueUpdate(statId);
    }

    public void UnregisterStat(StatId statId)
    {
        if (!allStats.Remove(statId)) return;
        // Copied because each nested call removes its reference from the live list.
        foreach (var reference in cache.GetReferences(statId).ToArray()) UnregisterStat(reference);
        cache.OnStatUnregister(statId);
    }

    public double GetValue(StatId statId) =>
        allStats.TryGetValue(statId, out var stat) ? stat.Value : throw new KeyNotFoundException($"There is no stat {statId}");

    public double GetReferenceValue(StatId statId) => allStats.TryGetValue(statId.Dereference(), out var stat) ? stat.Value : 0;
}
