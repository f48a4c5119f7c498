using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Progression;

public interface IManagerCollectionPersistence
{
    IEnumerable<IManagerPersistence> All { get; }

    /// <summary>Looking a manager up makes him part of the savegame.</summary>
    IManagerPersistence this[int id] { get; }

    /// <summary>For managers who leave with their event.</summary>
    bool TryRemove(int id);
}

public sealed class ManagerCollectionPersistence : IManagerCollectionPersistence
{
    readonly ManagerCollectionSavegame savegame;
    readonly IFactory<ManagerSavegame, ManagerPersistence> factory;
    readonly Dictionary<int, IManagerPersistence> persistences = [];

    public ManagerCollectionPersistence(ManagerCollectionSavegame savegame, IFactory<ManagerSavegame, ManagerPersistence> factory, ILogger logger)
    {
        this.savegame = savegame;
        this.factory = factory;
        foreach (var record in savegame.Savegames)
            if (!persistences.TryAdd(record.Id, factory.Create(record)))
                logger.Error("Manager {0} stands twice in the savegame, the first record counts", record.Id);
    }

    public IEnumerable<IManagerPersistence> All => persistences.Values;
    public IManagerPersistence this[int id] => persistences.TryGetValue(id, out var found) ? found : Add(new() { Id = id });

    public bool TryRemove(int id)
    {
        if (savegame.Savegames.Find(record => record.Id == id) is not { } record) return false;
        savegame.Savegames.Remove(record);
        return persistences.Remove(id);
    }

    IManagerPersistence Add(ManagerSavegame record)
    {
        savegame.Savegames.Add(record);
        return persistences[record.Id] = factory.Create(record);
    }
}
