namespace Dazidiro.Savegames;

public sealed class LevelStateCollectionSavegame : CollectionSavegame<LevelStateSavegame>;

public sealed class LevelStateSavegame
{
    public LevelId LevelId;
    public CollectionSavegame<RecycleStationSavegame> RecycleStations = new();
    public CollectionSavegame<DropOffStationSavegame> DropOffStations = new();
    public CollectionSavegame<PickUpStationSavegame> PickUpStations = new();
    public CollectionSavegame<MaintenanceStationSavegame> MaintenanceStations = new();
    public CollectionSavegame<GarageStationSavegame> GarageStations = new();
    public InvestmentsSavegame Investments = new();

    /// <summary>Values of entity components, a line each.</summary>
    public string? EntityComponentsBlock;

    /// <summary>Entities that were made while the level ran, a line each.</summary>
    public string? DynamicEntitiesBlock;
}

public sealed class InvestmentsSavegame
{
    public List<int> PurchasedInvestments = [];
}
