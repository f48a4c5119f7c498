using System.Text;

namespace Dazidiro.Entities;

public interface IDynamicEntitiesPersistence
{
    void Save();
    void Add(IEntity entity);
    void Remove(IEntity entity);
}

/// <summary>Lists the entities that were made while playing, with the template each came from. All stand on one tile.</summary>
public sealed class DynamicEntitiesPersistence(IEntitiesState state) : IDynamicEntitiesPersistence
{
    const string Tile = """{"x":0,"y":0}""";

    readonly HashSet<IEntity> registeredEntities = [];

    public void Add(IEntity entity)
    {
        if (entity.Get<IPersistenceComponent>().IsDynamicEntity) registeredEntities.Add(entity);
    }

    public void Remove(IEntity entity) => registeredEntities.Remove(entity);

    public void Save()
    {
        var block = new StringBuilder();
        foreach (var entity in registeredEntities)
        {
            var id = entity.TryGet<IIdentificationComponent>(out var identification) ? identification.Id : "";
            block.Append(Tile).Append('\t').Append(id).Append('\t').Append(entity.Get<IPersistenceComponent>().PrefabAddress).Append('\n');
        }
        state.DynamicEntitiesState = block.ToString();
    }
}
