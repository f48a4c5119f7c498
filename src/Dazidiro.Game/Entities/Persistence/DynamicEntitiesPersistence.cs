using System.Text;

namespace Dazidiro.Entities;

public interface IDynamicEntitiesPersistence : IEntitiesPersistence
{
    void Add(IEntity entity);
    void Remove(IEntity entity);
}

/// <summary>Lists the entities that were made while playing, with the template each came from. All stand on one tile.</summary>
public sealed class DynamicEntitiesPersistence(IEntitiesState state) : EntitiesPersistence, IDynamicEntitiesPersistence
{
    const string Tile = """{"x":0,"y":0}""";

    readonly HashSet<IEntity> registeredEntities = [];

    public void Add(IEntity entity)
    {
        if (entity.Get<IPersistenceComponent>().IsDynamicEntity) registeredEntities.Add(entity);
    }

    public void Remove(IEntity entity) => registeredEntities.Remove(entity);

    public override void Save()
    {
        var block = new StringBuilder();
        foreach (var entity in registeredEntities)
        {
            TryGetIdentifier(entity, out var id);
            block.Append(Tile).Append('\t').Append(id).Append('\t').Append(entity.Get<IPersistenceComponent>().PrefabAddress).Append('\n');
        }
        state.DynamicEntitiesState = block.ToString();
    }
}
