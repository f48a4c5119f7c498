/*
 * Gives access to all that is stored of one level. The constructor wraps each station list of the
 * savegame in a collection of its own kind, and GetStations picks one of them by station type.
 * PreloadAllStationPersistence brings the records in line with the stations the level has, and
 * must run before models are built from them; LevelPersistenceInitializer calls it. The two entity
 * states are passed straight through to the savegame as text.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Simulation;

public sealed class LevelStatePersistence : AbstractPersistence, ILevelStatePersistence
{
    readonly LevelStateSavegame savegame;

    public LevelStatePersistence(LevelStateSavegame savegame, CustomFactory factory, ILogger logger, IDisposer disposer) : base(disposer)
    {
        this.savegame = savegame;
        RecycleCollectionPersistence = new RecycleStationCollectionPersistence(savegame.RecycleStations, factory, logger);
        DropOffCollectionPersistence = new DropOffStationCollectionPersistence(savegame.DropOffStations, factory, logger);
        PickUpCollectionPersistence = new PickUpStationCollectionPersistence(savegame.PickUpStations, factory, logger);
        MaintenanceCollectionPersistence = new MaintenanceStationCollectionPersistence(savegame.MaintenanceStations, factory, logger);
        GarageCollectionPersistence = new GarageStationCollectionPersistence(savegame.GarageStations, factory, logger);
        InvestmentsPersistence = new InvestmentsPersistence(savegame.Investments, Disposer);
    }

    public LevelId LevelId => savegame.LevelId;
    public IRecycleStationCollectionPersistence RecycleCollectionPersistence { get; }
    public IDropOffStationCollectionPersistence DropOffCollectionPersistence { get; }
    public IPickUpStationCollectionPersistence PickUpCollectionPersistence { get; }
    public IMaintenanceStationCollectionPersistence MaintenanceCollectionPersistence { get; }
    public IGarageStationCollectionPersistence GarageCollectionPersistence { get; }
    public IInvestmentsPersistence InvestmentsPersistence { get; }

    public string DynamicEntitiesState
    {
        // A record without a block reads as an empty text, so callers need no null check; reading
        // does not write that text back.
        get => savegame.DynamicEntitiesBlock ?? "";
        set => savegame.DynamicEntitiesBlock = value;
    }

    public string EntityComponentsState
    {
        get => savegame.EntityComponentsBlock ?? "";
        set => savegame.EntityComponentsBlock = value;
    }

    /// <summary>
    /// A new station type needs a branch here: preloading goes through the types of the enum and
    /// would end in the exception.
    /// </summary>
    public IStationCollectionPersistence GetStations(StationType stationType) => stationType switch
    {
        StationType.PickUp => PickUpCollectionPersistence,
        StationType.DropOff => DropOffCollectionPersistence,
        StationType.Maintenance => MaintenanceCollectionPersistence,
        StationType.Recycle => RecycleCollectionPersistence,
        StationType.Garage => GarageCollectionPersistence,
        _ => throw new ArgumentOutOfRangeException(nameof(stationType), stationType, null),
    };

    public void PreloadAllStationPersistence(IDazidiroStationData stationData)
    {
        foreach (var type in EnumHelper<StationType>.Iterator)
        {
            var (stations, count) = (GetStations(type), stationData.GetStationsCount(type));
            // With 3 stations in the level and records for 0, 1 and 4, this sets 4 aside; the loop
            // below then finds 0 and 1 and makes 2.
            stations.LeaveUnknownAlone(count);
            // Reading is enough, since the indexer makes a missing record; the result itself is
            // not needed.
            for (var id = 0; id < count; id++) _ = stations[id];
        }
    }

    /// <summary>
    /// This goes through the same indexer, so asking about a station without a record creates one.
    /// The returned property is the stored one and follows later purchases.
    /// </summary>
    public IReadOnlyReactiveProperty<bool> IsUnlocked(StationType type, int id) => GetStations(type)[id].IsUnlocked;
}
