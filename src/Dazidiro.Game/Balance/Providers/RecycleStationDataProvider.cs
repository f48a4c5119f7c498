/*
 * Answers from two dictionaries, filled once on construction: which row an item name has, and how
 * fast a type of junk burns. To get from an item to its multiplier, the RecType of its row goes
 * through ToEnum and then into the second dictionary.
 */
namespace Dazidiro.Balance;

/// <summary>What items and types of junk mean for a recycling station.</summary>
public sealed class RecycleStationDataProvider(RecycleItemsSheet recycleItemsSheet, RecycleTypesSheet recycleTypesSheet)
{
    /// <summary>
    /// Two rows with the same RecName make ToDictionary throw.
    /// </summary>
    readonly Dictionary<string, RecycleItemsSheet.Row> recycleItemByRecycleNameCache = recycleItemsSheet.Rows.ToDictionary(row => row.RecName);
    /// <summary>
    /// A RecType that is repeated or can't be parsed throws on construction; case counts.
    /// </summary>
    readonly Dictionary<RecycleType, double> burnMultiplierByRecycleTypeCache =
        recycleTypesSheet.Rows.ToDictionary(row => ToEnum(row.RecType), row => row.RecWeight);

    public RecycleItemsSheet.Row GetRecycleItemData(string itemName) => recycleItemByRecycleNameCache[itemName];
    public double GetRecycleTypeBurnMultiplierByItemName(string itemName) => GetRecycleTypeBurnMultiplierByType(ToEnum(GetRecycleItemData(itemName).RecType));
    public double GetRecycleTypeBurnMultiplierByType(RecycleType type) => burnMultiplierByRecycleTypeCache[type];

    public static RecycleType ToEnum(string type) => Enum.Parse<RecycleType>(type);

    /// <summary>What recycling station 0, 1, 2 and so on takes in every junkyard.</summary>
    public static RecycleType JunkOf(int stationId) => stationId switch
    {
        0 => RecycleType.Paper,
        1 or 4 => RecycleType.Plastic,
        2 or 5 => RecycleType.Metal,
        _ => RecycleType.Glass,
    };
}
