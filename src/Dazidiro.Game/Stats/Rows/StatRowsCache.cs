namespace Dazidiro.Stats;

/// <summary>
/// A calculator's inputs as tables: one for each stat it computes, one row for each owner, at the same place in all of
/// them. Rows live from run to run; a run overwrites what it joins.
/// </summary>
public sealed class StatRowsCache<TRow> where TRow : struct, IStatRow
{
    const int Growth = 8;

    readonly Dictionary<int, int> ownerIdToIndex = [];
    readonly Dictionary<int, double> greatestOfTarget = [];
    IStatValueProvider valueProvider = null!;
    int capacity, highestIndex;

    public StatRowsCache(int capacity, params StatName[] statNames)
    {
        this.capacity = capacity;
        CachedStatNames = statNames;
        foreach (var statName in statNames) Rows[statName] = CreateRows(capacity);
    }

    public Dictionary<StatName, TRow[]> Rows { get; } = [];
    public StatName[] CachedStatNames { get; }

    /// <summary>Whom the following joins ask for values.</summary>
    public StatRowsCache<TRow> With(IStatValueProvider valueProvider)
    {
        this.valueProvider = valueProvider;
        return this;
    }

    /// <summary>Writes each stat into its own table, by category.</summary>
    public StatRowsCache<TRow> Join(StatFilterResult filterResults)
    {
        foreach (var statId in filterResults.FilteredStatIds)
            if (Rows.ContainsKey(statId.StatName))
                Write(statId.StatName, statId.OwnerId, statId.StatCategory, valueProvider.GetValue(statId));
        return this;
    }

    public StatRowsCache<TRow> JoinLevel(StatFilterResult levelStats) => JoinColumn(levelStats, StatNames.Shared.Level);

    /// <summary>Writes each stat into the same field of every table.</summary>
    public StatRowsCache<TRow> JoinColumn(StatFilterResult levelStats, StatName columnName)
    {
        foreach (var statId in levelStats.FilteredStatIds) WriteColumn(statId.OwnerId, columnName, valueProvider.GetValue(statId));
        return this;
    }

    /// <summary>Writes what references point at into the rows of their targets.</summary>
    public StatRowsCache<TRow> JoinReference(StatFilterResult filterResults, StatCategory overrideCategory = StatCategory.Any)
    {
        foreach (var statId in filterResults.FilteredStatIds)
            if (Rows.ContainsKey(statId.StatName))
            {
                var category = overrideCategory == StatCategory.Any ? statId.StatCategory : overrideCategory;
                Write(statId.StatName, statId.TargetOwnerId, category, valueProvider.GetReferenceValue(statId));
            }
        return this;
    }

    /// <summary>Writes what references point at into the same field of every table; where several have one target, the greatest counts.</summary>
    public StatRowsCache<TRow> JoinReferenceColumn(StatFilterResult filterResults, StatName columnName)
    {
        greatestOfTarget.Clear();
        foreach (var statId in filterResults.FilteredStatIds)
        {
            var (target, value) = (statId.TargetOwnerId, valueProvider.GetReferenceValue(statId));
            greatestOfTarget[target] = Math.Max(value, greatestOfTarget.GetValueOrDefault(target, value));
        }
        foreach (var (target, value) in greatestOfTarget) WriteColumn(target, columnName, value);
        return this;
    }

    /// <summary>The place of the owner's row in every table; -1 if nothing of him was ever joined.</summary>
    public int FindOwnerIndex(int ownerId) => ownerIdToIndex.GetValueOrDefault(ownerId, -1);

    /// <summary>Forgets all owners. The tables keep their size.</summary>
    public void Clear()
    {
        ownerIdToIndex.Clear();
        highestIndex = 0;
        foreach (var rows in Rows.Values)
        {
            Array.Clear(rows);
            Free(rows, 0);
        }
    }

    void Write(StatName statName, int ownerId, StatCategory category, double value)
    {
        foreach (ref var row in RowsOf(statName, ownerId)) StatRowMap<TRow>.Write(ref row, category, value);
    }

    void WriteColumn(int ownerId, StatName columnName, double value)
    {
        foreach (var statName in CachedStatNames)
            foreach (ref var row in RowsOf(statName, ownerId)) StatRowMap<TRow>.Write(ref row, columnName, value);
    }

    /// <summary>The owner's row of a table, or all rows for "any".</summary>
    Span<TRow> RowsOf(StatName statName, int ownerId)
    {
        if (ownerId < 0) return Rows[statName];
        var index = GetOwnerIndex(ownerId);
        return Rows[statName].AsSpan(index, 1);
    }

    int GetOwnerIndex(int ownerId)
    {
        if (FindOwnerIndex(ownerId) is >= 0 and var known) return known;
        var index = highestIndex++;
        ownerIdToIndex.Add(ownerId, index);
        if (index >= capacity) Grow();
        foreach (var rows in Rows.Values) rows[index].OwnerId = ownerId;
        return index;
    }

    void Grow()
    {
        var first = capacity;
        capacity += Growth;
        foreach (var statName in CachedStatNames)
        {
            var rows = Rows[statName];
            Array.Resize(ref rows, capacity);
            Free(rows, first);
            Rows[statName] = rows;
        }
    }

    static TRow[] CreateRows(int capacity)
    {
        var rows = new TRow[capacity];
        Free(rows, 0);
        return rows;
    }

    static void Free(TRow[] rows, int first)
    {
        for (var i = first; i < rows.Length; i++) rows[i].OwnerId = -1;
    }
}
