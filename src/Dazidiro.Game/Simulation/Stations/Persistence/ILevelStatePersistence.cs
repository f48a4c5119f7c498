using Dazidiro.Economy;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>What the savegame keeps of one level. In the level's own context it can be asked for directly.</summary>
public interface ILevelStatePersistence : IEntitiesState, IStationUnlocks
{
    LevelId LevelId { get; }
    IRecycleStationCollectionPersistence RecycleCollectionPersistence { get; }
    IDropOffStationCollectionPersistence DropOffCollectionPersistence { get; }
    IPickUpStationCollectionPersistence PickUpCollectionPersistence { get; }
    IMaintenanceStationCollectionPersistence MaintenanceCollectionPersistence { get; }
    IGarageStationCollectionPersistence GarageCollectionPersistence { get; }
    IInvestmentsPersistence InvestmentsPersistence { get; }
    IStationCollectionPersistence GetStations(StationType stationType);

    /// <summary>Every station that the level has now gets its record; what is stored of others stays as it is.</summary>
    void PreloadAllStationPersistence(IDazidiroStationData stationData);
}

public interface ILevelStateCollectionPersistence
{
    /// <summary>A level that was never visited gets a record.</summary>
    ILevelStatePersistence this[LevelId levelId] { get; }

    IReadOnlyCollection<ILevelStatePersistence> All { get; }

    /// <summary>The level starts afresh the next time it is entered.</summary>
    void ResetLevelProgress(LevelId levelId);
}
