/*
 * Decides how a press of the purchase button is carried out. A single unit at the normal reward
 * goes to the package's own Purchase; other amounts and multipliers are handled here by purchase
 * type. PurchaseMultiple then notes one transaction for each unit, gives the rewards of them all
 * in one call and marks the transactions as paid out. For currency the price comes first, so that
 * a refused deduction leaves neither a transaction nor a reward.
 */
using Dazidiro.Economy;
using Dazidiro.Inventory;

namespace Dazidiro.Shop;

/// <summary>What the purchase button calls.</summary>
public interface IShopPurchaseModel
{
    /// <param name="model">What is bought.</param>
    /// <param name="amount">How many; each is paid.</param>
    /// <param name="rewardMultiplier">How many the player gets for each that he pays.</param>
    /// <param name="skipPurchasableValidation">Also if it could not be bought any more.</param>
    void Purchase(IShopPackageModel model, int amount, int rewardMultiplier, bool skipPurchasableValidation);
}

public sealed class ShopPurchaseModel(
    IStageCurrencyProvider stageCurrencyProvider, IShopOfferDataService offerData, IGameItemProcessorFacade gameItemProcessor,
    IEconomyTransactionEventBus economyEventBus, IShopEconomyTransactionPayloadFactory payloadFactory, IRemoteShopPackageCollectionModel packages,
    IRemoteShopPurchaseHistoryModel history, IShopPurchaseIdGenerator ids, IShopTimeService time, IRemoteShopEventBus eventBus, ILogger logger)
    : IShopPurchaseModel
{
    public void Purchase(IShopPackageModel model, int amount, int rewardMultiplier, bool skipPurchasableValidation)
    {
        if ((amount, rewardMultiplier) == (1, 1))
        {
            model.Purchase(skipPurchasableValidation);
            return;
        }
        switch (model.Purchasing.PurchaseType)
        {
            case ShopPurchaseType.Free:
                PurchaseMultiple(model, amount, rewardMultiplier);
                economyEventBus.Publish(payloadFactory.CreateShopPurchasePayload(model, amount, rewardMultiplier));
                break;
            case ShopPurchaseType.AdWatch:
                PurchaseMultiple(model, amount, rewardMultiplier);
                break;
            case ShopPurchaseType.InGameCurrency:
                if (TryDeductCurrency(model, amount, rewardMultiplier)) PurchaseMultiple(model, amount, rewardMultiplier);
                break;
            case var type:
                logger.Error("[{0}] Remote purchase is not supported for purchase type {1}", RemoteShopConstants.PackageName, type);
                // What is bought here is one unit at the normal reward, whatever was asked for,
                // and it is validated even if the caller wanted to skip that.
                model.Purchase(skipPurchasableValidation: false);
                break;
        }
    }

    /// <summary>
    /// The multiplier raises the rewards but not the price: at a cost of 30, amount 4 and
    /// rewardMultiplier 2, the player pays 120 and gets the items eight times. The report travels
    /// with the deduction.
    /// </summary>
    bool TryDeductCurrency(IShopPackageModel model, int amount, int rewardMultiplier) =>
        stageCurrencyProvider[model.Purchasing.CurrencyType.ToCurrencyType()].TryDeduct(
            model.Purchasing.CurrencyCost * amount, payloadFactory.GetEconomyTransactionSource(model),
            payloadFactory.CreateShopPurchasePayload(model, amount, rewardMultiplier));

    void PurchaseMultiple(IShopPackageModel model, int amount, int rewardMultiplier)
    {
        var hasAppearance = offerData.TryGetDto(model.PackageId, out var appearance);
        // Offers linked to this one add their items to what is given. An id that is not in the
        // collection adds nothing.
        var linkedItems = (appearance.LinkedRemoteOffers?.LinkedOffers ?? [])
            .SelectMany(id => packages.TryGet(id, out var linked) ? linked.Content.PackageItems : []);
        IRewardItem[] rewards = [.. model.Content.PackageItems.Concat(linkedItems).Select(item =>
        {
            // Linked items are multiplied like the package's own: 5 of an item with amount 3 and
            // rewardMultiplier 2 become 30.
            var reward = new RewardItem(item.GameItemType, item.Subtype, item.Amount * amount * rewardMultiplier);
            reward.SetFeedbackPayload(new PurchasePayload(model.Purchasing.CurrencyType));
            return reward;
        })];
        // Collected into an array so that every unit is noted before the rewards are given; a lazy
        // sequence would do it only in the loop below. OfType drops the nulls of units that the
        // history refused.
        IShopTransactionModel[] transactions = [.. amount.TimesSelect(() => TrackShopPurchase(model)).OfType<IShopTransactionModel>()];
        gameItemProcessor.Process(new(hasAppearance ? appearance.FeedbackType : RewardFeedbackType.Fullscreen, rewards));
        // This comes after the rewards, so if giving them throws, the transactions are still
        // pending and ShopPurchasePayoutProcessor can find them in the history.
        foreach (var transaction in transactions) transaction.PaidOut();
    }

    IShopTransactionModel? TrackShopPurchase(IShopPackageModel model)
    {
        if (!history.TryAdd(ShopTransactionCreationRequest.Create(ids.CreateId(), time.UtcNow, default, model), out var transaction)) return null;
        transaction.Consume();
        eventBus.PublishPurchaseSuccess(model);
        return transaction;
    }
}
