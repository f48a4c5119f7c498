/*
 * Turns a purchase request into a new savegame record. Items and price are copied, so that a later
 * change to the package does not alter what was bought.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Shop;

public interface IRemoteShopSavegameFactory
{
    /// <summary>A copy of what the package is now.</summary>
    ShopTransactionSavegame CreateShopTransactionSavegame(IShopTransactionCreationRequest request);
}

public sealed class RemoteShopSavegameFactory : IRemoteShopSavegameFactory
{
    /// <summary>
    /// The payout starts as pending even if ConsumedAtUtc is already set, and has to be cleared
    /// once the goods are given. Item types are stored as numbers, so renumbering GameItemType
    /// would change the meaning of old records.
    /// </summary>
    public ShopTransactionSavegame CreateShopTransactionSavegame(IShopTransactionCreationRequest request) => new()
    {
        PurchaseId = request.PurchaseId,
        PackageId = request.PackageModel.PackageId,
        PurchasedAtUtc = request.PurchasedAtUtc,
        ConsumedAtUtc = request.ConsumedAtUtc,
        Items = [.. request.PackageModel.Content.PackageItems.Select(item => new ShopTransactionItemSavegame
        {
            Id = item.Id, Amount = item.Amount, GameItemType = (int)item.GameItemType, Subtype = item.Subtype,
        })],
        PurchaseType = request.PackageModel.Purchasing.PurchaseType,
        CurrencyType = request.PackageModel.Purchasing.CurrencyType,
        CurrencyCost = request.PackageModel.Purchasing.CurrencyCost,
        IsPayoutPending = true,
    };
}
