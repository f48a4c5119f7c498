namespace Dazidiro.Stats;

/// <summary>The pattern with which a calculator asks for its inputs.</summary>
public readonly record struct StatFilter(StatId RequiredStatId)
{
    public StatFilter(StatOwnerType ownerType, int ownerId, StatName statName, StatCategory statCategory)
        : this(new StatId(ownerType, ownerId, statName, statCategory)) { }

    public StatFilter(
        StatOwnerType ownerType, int ownerId, StatName statName, StatCategory statCategory, StatOwnerType targetOwnerType, int targetOwnerId)
        : this(new StatId(ownerType, ownerId, statName, statCategory, targetOwnerType, targetOwnerId)) { }

    public bool Matches(StatId statId) => RequiredStatId.Matches(statId);
    public bool Matches(Stat stat) => RequiredStatId.Matches(stat.Id);

    /// <summary>The keys that pass now; only for filters that a registered calculator declares.</summary>
    public IReadOnlyList<StatId> Filter(StatRegistryCache cache) => cache.FilteredStats(this);
}

/// <summary>The keys that pass one filter of a calculator. It is the live list: read it, never keep a copy of its size.</summary>
public readonly record struct StatFilterResult(List<StatId> FilteredStatIds);
