/*
 * Holds a world's entities and keeps, for each filter array, the set of those that match. GetBy
 * scans everything on the first question; from then on Add and Remove keep the set current, and
 * later questions cost one lookup. Matching is tested at those moments only, so a component added
 * to an entity afterwards does not bring it into a set.
 */
namespace Dazidiro.Entities;

sealed record EntityQueryResult(Type[] Filter, HashSet<IEntity> Entities)
{
    public bool Matches(IEntity entity)
    {
        foreach (var type in Filter)
            if (!entity.Has(type)) return false;
        return true;
    }
}

/// <summary>All entities of a world and the answers to the questions asked so far, kept up to date.</summary>
sealed class EntitiesRepository
{
    readonly HashSet<IEntity> entities = [];
    /// <summary>
    /// Arrays are compared by reference, so an equal filter in another array gets a query of its
    /// own.
    /// </summary>
    readonly Dictionary<Type[], EntityQueryResult> queries = [];

    public IReadOnlyCollection<IEntity> All => entities;

    public HashSet<IEntity> GetBy(Type[] filter)
    {
        if (queries.TryGetValue(filter, out var known)) return known.Entities;
        var query = new EntityQueryResult(filter, []);
        foreach (var entity in entities)
            if (query.Matches(entity)) query.Entities.Add(entity);
        queries.Add(filter, query);
        return query.Entities;
    }

    public void Add(IEntity entity)
    {
        if (!entities.Add(entity)) return;
        foreach (var query in queries.Values)
            if (query.Matches(entity)) query.Entities.Add(entity);
    }

    public void Remove(IEntity entity)
    {
        if (!entities.Remove(entity)) return;
        foreach (var query in queries.Values) query.Entities.Remove(entity);
    }

    public void Clear()
    {
        entities.Clear();
        // Sets handed out earlier are no longer updated after this.
        queries.Clear();
    }
}
