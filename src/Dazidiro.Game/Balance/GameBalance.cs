/*
 * Couples one full set of sheets with the lookup objects built over them, so that readers get both
 * from the same instance. GameBalanceProvider builds an instance for each change and publishes it
 * through CurrentBalance. Nothing in here is refreshed in place, so a provider kept from an
 * earlier instance goes on answering from the earlier sheets. The constructor hands the sheets
 * straight to the providers, hence the overlays must have been merged into the data before.
 */
namespace Dazidiro.Balance;

/// <summary>The balance in force: its sheets, and providers that answer questions about them. Every change brings a new one.</summary>
public sealed class GameBalance
{
    readonly Dictionary<Type, Sheet> additionalSheets;

    public GameBalance(GameBalanceData data, IEnumerable<Sheet> additionalSheets, ILogger logger)
    {
        // The key is the runtime type, so two additional sheets of one type make ToDictionary
        // throw and no balance comes about.
        this.additionalSheets = additionalSheets.ToDictionary(sheet => sheet.GetType());
        Data = data;
        RecycleItemDataProvider = new(data.RecycleItemsSheet);
        ManagerDataProvider = new(data.ManagerUpgradesSheet, data.ManagersSheet, logger);
        RecycleStationDataProvider = new(data.RecycleItemsSheet, data.RecycleTypesSheet);
        TruckStationUnlocksProvider = new(data.TruckStationUnlocksSheet, logger);
        WorkerStationUnlocksProvider = new WorkerStationUnlocksProvider(data.WorkerUnlocksSheet, logger);
        SuperTruckDataProvider = new SuperTruckDataProvider(data.SuperTrucksSheet, logger);
        InvestmentDataProvider = new(data.InvestmentsSheet, logger);
    }

    public GameBalanceData Data { get; }

    /// <summary>What the stage brings besides; empty for most.</summary>
    public IReadOnlyDictionary<Type, Sheet> AdditionalSheets => additionalSheets;

    public RecycleItemDataProvider RecycleItemDataProvider { get; }
    public ManagerDataProvider ManagerDataProvider { get; }
    public RecycleStationDataProvider RecycleStationDataProvider { get; }
    public TruckStationUnlocksProvider TruckStationUnlocksProvider { get; }
    public IWorkerStationUnlocksProvider WorkerStationUnlocksProvider { get; }
    public ISuperTruckDataProvider SuperTruckDataProvider { get; }
    public InvestmentDataProvider InvestmentDataProvider { get; }

    /// <summary>
    /// The type must match exactly: asking for a base class of a stored sheet finds nothing and
    /// throws.
    /// </summary>
    public T GetAdditionalSheet<T>() where T : Sheet =>
        additionalSheets.TryGetValue(typeof(T), out var sheet)
            ? (T)sheet
            : throw new ArgumentOutOfRangeException(null, $"Current Game Balance doesn't contain additional sheet of type {typeof(T).FullName}");

    /// <summary>For those who can do without: an empty one if the stage brings none.</summary>
    public T GetAdditionalSheetOrEmpty<T>() where T : Sheet, new() => additionalSheets.TryGetValue(typeof(T), out var sheet) ? (T)sheet : new();
}
