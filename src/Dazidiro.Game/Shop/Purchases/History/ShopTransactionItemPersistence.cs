using Dazidiro.Savegames;

namespace Dazidiro.Shop;

/// <summary>Something that a package held when it was bought, as it is stored.</summary>
public interface IShopTransactionItemPersistence
{
    int Id { get; }
    double Amount { get; }
    int GameItemType { get; }
    int Subtype { get; }
}

public sealed class ShopTransactionItemPersistence(ShopTransactionItemSavegame record) : IShopTransactionItemPersistence
{
    public int Id => record.Id;
    public double Amount => record.Amount;
    public int GameItemType => record.GameItemType;
    public int Subtype => record.Subtype;
}
