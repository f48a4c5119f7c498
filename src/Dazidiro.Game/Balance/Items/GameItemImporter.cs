namespace Dazidiro.Balance;

/// <summary>One entry of the catalogue: what an item id in the balance sheets stands for.</summary>
public sealed record GameItem(int Id, GameItemType GameItemType, int SubType)
{
    public GameItemId ItemId => new(GameItemType, SubType);
}

/// <summary>The catalogue of all items. It never changes.</summary>
public interface IGameItemData
{
    IEnumerable<GameItem> All();
    GameItem Get(int id);

    /// <summary>The first item of this kind and sub type.</summary>
    int GetId(GameItemType gameItemType, int subType);

    IRewardItem CreateRewardItem(int id, double amount);

    /// <summary>What the sheet of item kinds says; the inventory makes its currencies from it.</summary>
    bool IsCurrency(GameItemType gameItemType);

    bool IsConsumable(GameItemType gameItemType);

    /// <summary>Whether there is more than one of this kind.</summary>
    bool HasSubType(GameItemType gameItemType);

    bool Has(int id);
}

/// <summary>The catalogue as the shop sees it.</summary>
public interface IShopPackageItemData
{
    int GetGameItemType(int id);
    int GetSubType(int id);
}

public sealed class GameItemImporter : IGameItemData, IShopPackageItemData
{
    readonly List<GameItem> inOrder;
    readonly Dictionary<int, GameItem> gameItems;
    readonly Dictionary<GameItemType, GameItemTypeDefinitionsSheet.Row> definitions;
    readonly Dictionary<GameItemType, bool> subTypeDefinitions;

    public GameItemImporter(ItemSheets sheets)
    {
        inOrder = [.. sheets.All.Select(row => new GameItem(row.Id, (GameItemType)row.GameItemType, row.SubType))];
        gameItems = inOrder.ToDictionary(item => item.Id);
        definitions = sheets.Definitions.Rows.ToDictionary(row => (GameItemType)row.GameItemType);
        subTypeDefinitions = inOrder.GroupBy(item => item.GameItemType)
            .ToDictionary(kind => kind.Key, kind => kind.DistinctBy(item => item.SubType).Count() > 1);
    }

    public IEnumerable<GameItem> All() => inOrder;
    public bool Has(int id) => gameItems.ContainsKey(id);
    public GameItem Get(int id) => gameItems.TryGetValue(id, out var item) ? item : throw new KeyNotFoundException($"No GameItem found with ID [{id}]");

    public int GetId(GameItemType gameItemType, int subType) =>
        inOrder.TryFindByColumn(item => item.ItemId, new(gameItemType, subType), out var found)
            ? found.Id
            : throw new KeyNotFoundException($"No GameItem found! TYPE [{gameItemType}] SUBTYPE [{subType}]");

    public IRewardItem CreateRewardItem(int id, double amount) => new RewardItem(Get(id).ItemId, amount);

    public bool IsConsumable(GameItemType gameItemType) => definitions[gameItemType].IsConsumable;
    public bool IsCurrency(GameItemType gameItemType) => definitions[gameItemType].IsCurrency;
    public bool HasSubType(GameItemType gameItemType) => subTypeDefinitions[gameItemType];

    int IShopPackageItemData.GetGameItemType(int id) => (int)Get(id).GameItemType;
    int IShopPackageItemData.GetSubType(int id) => Get(id).SubType;
}
