using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Progression;

public interface IManagerCollectionPersistence
{
    IReadOnlyCollection<IManagerPersistence> All { get; }

    /// <summary>Looking a manager up makes him part of the savegame.</summary>
    IManagerPersistence this[int id] { get; }

    /// <summary>For managers who leave with their event.</summary>
    bool TryRemove(int id);
}

public sealed class ManagerCollectionPersistence(ManagerCollectionSavegame savegame, IFactory<ManagerSavegame, ManagerPersistence> factory, ILogger logger)
    : KeyedCollectionPersistence<ManagerSavegame, IManagerPersistence>(savegame, factory, record => record.Id, id => new() { Id = id }, logger),
        IManagerCollectionPersistence;
