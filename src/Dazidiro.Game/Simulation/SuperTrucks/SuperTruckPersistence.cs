/*
 * Stores a classic the way ManagerPersistence stores a manager, under a type of its own.
 */
using Dazidiro.Progression;
using Dazidiro.Savegames;

namespace Dazidiro.Simulation;

public interface ISuperTruckPersistence : IManagerPersistence;

public sealed class SuperTruckPersistence(SuperTruckSavegame savegame, IDisposer disposer) : ManagerPersistence(savegame, disposer), ISuperTruckPersistence;
