namespace Dazidiro.Shop;

/// <summary>Makes what was once bought look like what is for sale, so that both are given in the same way.</summary>
public sealed class TransactionItemAdapter(IShopTransactionItemPersistence item) : IShopPackageItem
{
    public int Id => item.Id;
    public double Amount => item.Amount;
    public GameItemType GameItemType => item.GameItemType.ToGameItemType();
    public int Subtype => item.Subtype;
}
