using System.Text;

namespace Dazidiro.Entities;

public interface IDynamicEntitiesPersistence : IEntitiesPersistence
{
    void Add(IEntity entity);
    void Remove(IEntity entity);
}

/// <summary>
/// Lists the entities that were made while playing, with the template each came from, and makes them anew with their
/// level. All stand on one tile.
/// </summary>
public sealed class DynamicEntitiesPersistence(IEntitiesState state, Lazy<IDynamicEntityResolver> entities) : EntitiesPersistence, IDynamicEntitiesPersistence
{
    const string Tile = """{"x":0,"y":0}""";

    readonly HashList<IEntity> registeredEntities = new(); // in their order they come back
    readonly List<(string Name, string PrefabAddress)> strangers = []; // of templates that only another build has

    public override void Initialize()
    {
        foreach (var line in Read(state.DynamicEntitiesState).DistinctBy(line => line.ElementAtOrDefault(1)))
            if (line is [_, var name, var prefabAddress, ..] && !SpawnEntity(name, prefabAddress)) strangers.Add((name, prefabAddress));
    }

    public void Add(IEntity entity)
    {
        if (entity.Get<IPersistenceComponent>().IsDynamicEntity && !registeredEntities.Contains(entity)) registeredEntities.Add(entity);
    }

    public void Remove(IEntity entity) => registeredEntities.Remove(entity);

    public override void Save()
    {
        var block = new StringBuilder();
        foreach (var entity in registeredEntities.Values)
            if (TryGetIdentifier(entity, out var id)) Write(id, entity.Get<IPersistenceComponent>().PrefabAddress);
        foreach (var (name, prefabAddress) in strangers) Write(name, prefabAddress);
        state.DynamicEntitiesState = block.ToString();

        void Write(string name, string prefabAddress) => block.Append(Tile).Append('\t').Append(name).Append('\t').Append(prefabAddress).Append('\n');
    }

    /// <summary>It gets its values back when it enters the world; its place is one of them, if it is to be kept.</summary>
    /// <returns>False if nobody knows how to make it.</returns>
    bool SpawnEntity(string name, string prefabAddress)
    {
        var isMade = false;
        entities.Value.Resolve(prefabAddress, setupCallback: entity =>
        {
            entity.Get<IdentifierComponent>().Id = name;
            Add(entity); // a save may come before it is in the world
            isMade = true;
        });
        return isMade;
    }
}
