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
            [StationType.PickUp] = new PickUpStationCollectionPersistence(savegame.PickUpStations, factory, logger),
            [StationType.DropOff] = new DropOffStationCollectionPersistence(savegame.DropOffStations, factory, logger),
            [StationType.Maintenance] = new MaintenanceStationCollectionPersistence(savegame.MaintenanceStations, factory, logger),
            [StationType.Recycle] = new RecycleStationCollectionPersistence(savegame.RecycleStations, factory, logger),
            [StationType.Garage] = new GarageStationCollectionPersistence(savegame.GarageStations, factory, logger),
        };
        InvestmentsPersistence = new InvestmentsPersistence(savegame.Investments, Disposer);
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
