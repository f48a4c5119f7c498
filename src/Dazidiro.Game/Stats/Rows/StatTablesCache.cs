namespace Dazidiro.Stats;

/// <summary>
/// Like a <see cref="StatRowsCache{TRow}"/>, but for owners of many kinds: each kind has its own tables, in which an owner's id
/// is the place of its row. Ids must stay below the capacity.
/// </summary>
public sealed class StatTablesCache<TRow>(int capacity, params StatName[] statNames) where TRow : struct, IStatRow
{
    IStatValueProvider valueProvider = null!;

    public Dictionary<StatOwnerType, Dictionary<StatName, TRow[]>> Tables { get; } = [];
    public StatName[] CachedStatNames { get; } = statNames;

    /// <summary>Whom the following joins ask for values.</summary>
    public StatTablesCache<TRow> With(IStatValueProvider valueProvider)
    {
        this.valueProvider = valueProvider;
        return this;
    }

    /// <summary>Writes each stat into its own table, by category.</summary>
    public StatTablesCache<TRow> Join(StatFilterResult filterResults)
    {
        foreach (var statId in filterResults.FilteredStatIds)
            if (TableOf(statId.OwnerType).TryGetValue(statId.StatName, out var rows))
                foreach (ref var row in RowsOf(rows, statId.OwnerId)) StatRowMap<TRow>.Write(ref row, statId.StatCategory, valueProvider.GetValue(statId));
        return this;
    }

    /// <summary>Writes each stat into the same field of every table of its owner's kind.</summary>
    public StatTablesCache<TRow> JoinLevel(StatFilterResult levelStats, StatName columnName)
    {
        foreach (var statId in levelStats.FilteredStatIds)
            foreach (var rows in TableOf(statId.OwnerType).Values)
                foreach (ref var row in RowsOf(rows, statId.OwnerId)) StatRowMap<TRow>.Write(ref row, columnName, valueProvider.GetValue(statId));
        return this;
    }

    Dictionary<StatName, TRow[]> TableOf(StatOwnerType owner) => Tables.GetOrAdd(owner, CreateTable);

    Dictionary<StatName, TRow[]> CreateTable() =>
        CachedStatNames.ToDictionary(name => name, _ => Enumerable.Range(0, capacity).Select(id => new TRow { OwnerId = id }).ToArray());

    /// <summary>The owner's row, or all rows for "any".</summary>
    static Span<TRow> RowsOf(TRow[] rows, int ownerId) => ownerId < 0 ? rows : rows.AsSpan(ownerId, 1);
}
