namespace Dazidiro.Entities;

/// <summary>Keeps something of a level's entities in one of its text blocks.</summary>
public interface IEntitiesPersistence
{
    /// <summary>Reads the block, before any entity enters the world.</summary>
    void Initialize();

    /// <summary>Writes the block.</summary>
    void Save();
}

public abstract class EntitiesPersistence : IEntitiesPersistence
{
    public abstract void Initialize();
    public abstract void Save();

    /// <summary>The fields of each line.</summary>
    protected static IEnumerable<string[]> Read(string block) =>
        block.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(line => line.Split('\t'));

    /// <returns>False for an entity without a name, of which nothing can be kept.</returns>
    protected static bool TryGetIdentifier(IEntity entity, out string id)
    {
        id = entity.TryGet<IIdentificationComponent>(out var identification) ? identification.Id : "";
        return identification is not null;
    }
}
