using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Simulation;

public sealed class LevelStatePersistence : AbstractPersistence, ILevelStatePersistence
{
    readonly LevelStateSavegame savegame;
    readonly Dictionary<StationType, IStationCollectionPersistence> stations;

    public LevelStatePersistence(LevelStateSavegame savegame, CustomFactory factory, ILogger logger, IDisposer disposer) : base(disposer)
    {
        this.savegame = savegame;
        stations = new()
        {
            [StationType.PickUp] = Stations<PickUpStationSavegame, PickUpStationPersistence>(savegame.PickUpStations, id => new(id)),
            [StationType.DropOff] = Stations<DropOffStationSavegame, DropOffStationPersistence>(savegame.DropOffStations, id => new(id)),
            [StationType.Maintenance] = Stations<MaintenanceStationSavegame, MaintenanceStationPersistence>(savegame.MaintenanceStations, id => new(id)),
            [StationType.Recycle] = Stations<RecycleStationSavegame, RecycleStationPersistence>(savegame.RecycleStations, id => new(id)),
            [StationType.Garage] = Stations<GarageStationSavegame, GarageStationPersistence>(savegame.GarageStations, id => new(id)),
        };
        InvestmentsPersistence = new InvestmentsPersistence(savegame.Investments, Disposer);

        IStationCollectionPersistence Stations<TSave, TPers>(CollectionSavegame<TSave> records, Func<int, TSave> create)
            where TSave : AbstractStationSavegame where TPers : class, IStationPersistence =>
            new StationCollectionPersistence<TSave, TPers>(records, new PersistenceFactory<TSave, TPers>(factory), create, logger);
    }

    public LevelId LevelId => savegame.LevelId;
    public IInvestmentsPersistence InvestmentsPersistence { get; }

    public string DynamicEntitiesState
    {
        get => savegame.DynamicEntitiesBlock ?? "";
        set => savegame.DynamicEntitiesBlock = value;
    }

    public string EntityComponentsState
    {
        get => savegame.EntityComponentsBlock ?? "";
        set => savegame.EntityComponentsBlock = value;
    }

    public IStationCollectionPersistence GetStations(StationType stationType) => stations[stationType];
    public IReadOnlyReactiveProperty<bool> IsUnlocked(StationType type, int id) => stations[type][id].IsUnlocked;
}
