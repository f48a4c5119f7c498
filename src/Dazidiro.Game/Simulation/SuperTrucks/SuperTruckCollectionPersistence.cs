using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Simulation;

public interface ISuperTruckCollectionPersistence
{
    IReadOnlyCollection<ISuperTruckPersistence> All { get; }

    /// <summary>Looking a classic up makes it part of the savegame.</summary>
    ISuperTruckPersistence this[int id] { get; }

    /// <summary>For classics that leave with their event.</summary>
    bool TryRemove(int id);
}

public sealed class SuperTruckCollectionPersistence(
    SuperTruckCollectionSavegame savegame, IFactory<SuperTruckSavegame, SuperTruckPersistence> factory, ILogger logger)
    : KeyedCollectionPersistence<SuperTruckSavegame, ISuperTruckPersistence>(savegame, factory, record => record.Id, id => new() { Id = id }, logger),
        ISuperTruckCollectionPersistence;
