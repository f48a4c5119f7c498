namespace Dazidiro.Balance;

/// <summary>What each type of junk becomes, in the order of the sheet.</summary>
public sealed class RecycleItemDataProvider(RecycleItemsSheet recycleItemsSheet)
{
    readonly Dictionary<RecycleType, string[]> map = recycleItemsSheet.Rows.GroupBy(row => Enum.Parse<RecycleType>(row.RecType))
        .ToDictionary(type => type.Key, type => type.Select(row => row.RecName).ToArray());

    public string[] GetAllItemIds(RecycleType type) => map[type];

    /// <summary>What a station makes of its junk.</summary>
    public string GetDefaultItemId(RecycleType type) => map[type][0];
}
