/*
 * Indexes both sheets once, at construction, and answers from these dictionaries. Faulty rows show
 * at different times: a duplicate manager id, or a manager type or upgrade rarity that cannot be
 * parsed, throws while the GameBalance is being built, whereas a manager's own rarity is parsed
 * only when asked for.
 */
namespace Dazidiro.Balance;

public sealed class ManagerDataProvider(ManagerUpgradesSheet managerUpgradesSheet, ManagersSheet managersSheet, ILogger logger)
{
    readonly Dictionary<int, ManagersSheet.Row> managerRowByManagerId = managersSheet.Rows.ToDictionary(row => row.ManagerId);
    readonly Dictionary<int, StationType> stationTypesByManagerId =
        managersSheet.Rows.ToDictionary(row => row.ManagerId, row => Enum.Parse<StationType>(row.ManagerType));
    /// <summary>
    /// Takes one row for each rarity; a second one throws.
    /// </summary>
    readonly Dictionary<Rarity, ManagerUpgradesSheet.Row> rowByRarityCache =
        managerUpgradesSheet.Rows.ToDictionary(row => Enum.Parse<Rarity>(row.ManagerRarity));

    public int[] AllManagerIds { get; } = [.. managersSheet.Rows.Select(row => row.ManagerId)];

    public ManagerUpgradesSheet.Row? GetUpgradesRow(string rarity) => managerUpgradesSheet.Rows.FindByColumn(row => row.ManagerRarity, rarity);

    public StationType GetStationType(int managerId) => stationTypesByManagerId[managerId];
    public int GetStationId(int managerId) => managerRowByManagerId[managerId].ManagerSubtype;

    /// <summary>
    /// An unknown id or rarity is logged and gives Undefined. The methods that take a Rarity throw
    /// if the upgrades sheet has no row for it.
    /// </summary>
    public Rarity GetManagerRarity(int managerId)
    {
        if (managerRowByManagerId.TryGetValue(managerId, out var row) && Enum.TryParse<Rarity>(row.ManagerRarity, out var rarity)) return rarity;
        logger.Error("Couldn't parse Manager {0} rarity", managerId);
        return Rarity.Undefined;
    }

    /// <summary>A promotion is due after every so many levels.</summary>
    public int GetManagerPromotionThreshold(Rarity rarity) => rowByRarityCache[rarity].ManagerPromoLevel;

    public int GetMaxLevel(Rarity rarity) => rowByRarityCache[rarity].MaxLevel;

    public int GetCopiesNeededForPromotion(Rarity rarity, int promotionLevel)
    {
        var row = rowByRarityCache[rarity];
        // Level 0 means the first promotion: 0 reads SpecialCopies1, 3 reads SpecialCopies4, and
        // from 4 on it stays at SpecialCopies5.
        return promotionLevel switch
        {
            0 => row.SpecialCopies1,
            1 => row.SpecialCopies2,
            2 => row.SpecialCopies3,
            3 => row.SpecialCopies4,
            _ => row.SpecialCopies5,
        };
    }
}
