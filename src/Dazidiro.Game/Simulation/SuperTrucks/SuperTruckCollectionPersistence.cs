using Dazidiro.Engine.Composition;
using Dazidiro.Progression;
using Dazidiro.Savegames;

namespace Dazidiro.Simulation;

public interface ISuperTruckCollectionPersistence
{
    IReadOnlyCollection<IManagerPersistence> All { get; }

    /// <summary>Looking a classic up makes it part of the savegame.</summary>
    IManagerPersistence this[int id] { get; }

    /// <summary>For classics that leave with their event.</summary>
    bool TryRemove(int id);
}

public sealed class SuperTruckCollectionPersistence(SuperTruckCollectionSavegame savegame, IFactory<ManagerSavegame, ManagerPersistence> factory,
    ILogger logger)
    : KeyedCollectionPersistence<SuperTruckSavegame, IManagerPersistence>(savegame, factory, record => record.Id, id => new() { Id = id }, logger),
        ISuperTruckCollectionPersistence;
