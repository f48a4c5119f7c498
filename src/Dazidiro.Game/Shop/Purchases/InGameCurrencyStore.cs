/*
 * Takes the price of a package from the currencies of the junkyard being played. TryGetNow looks a
 * currency up in the current stage, and both public methods rest on it. TryPurchase deducts from
 * what it finds at once, while TryGet hands out a model that follows the player from stage to
 * stage. Exceptions from lookup or deduction are logged and come back as false.
 */
using System.Diagnostics.CodeAnalysis;
using System.Reactive.Linq;
using Dazidiro.Economy;

namespace Dazidiro.Shop;

/// <summary>What the player has of a currency.</summary>
public interface IInGameCurrencyModel
{
    /// <summary>In the junkyard that is being played.</summary>
    IObservable<double> Amount { get; }
}

/// <summary>Where one pays with what the game itself gives.</summary>
public interface IInGameCurrencyStore
{
    bool TryGet(int currencyType, [NotNullWhen(true)] out IInGameCurrencyModel? currencyModel);

    /// <returns>Whether the price was taken; if not, nothing was.</returns>
    bool TryPurchase(IShopPackageModel package);
}

public sealed class InGameCurrencyStore(
    IStageCurrencyProvider stageCurrencyProvider, ICurrentStage currentStage, IShopEconomyTransactionPayloadFactory payloadFactory, ILogger logger)
    : IInGameCurrencyStore
{
    public bool TryGet(int currencyType, [NotNullWhen(true)] out IInGameCurrencyModel? currencyModel)
    {
        // The lookup only tests that the currency can be had now; its result is dropped, because
        // the model looks it up afresh for each stage.
        currencyModel = TryGetNow(currencyType, out _) ? new CurrencyOfCurrentStage(this, currencyType) : null;
        return currencyModel is not null;
    }

    public bool TryPurchase(IShopPackageModel package)
    {
        if (!TryGetNow(package.Purchasing.CurrencyType, out var currency)) return false;
        try
        {
            // A refused deduction returns false without a log entry; only an exception is logged.
            return currency.TryDeduct(
                package.Purchasing.CurrencyCost, payloadFactory.GetEconomyTransactionSource(package), payloadFactory.CreateShopPurchasePayload(package, 1, 1));
        }
        catch (Exception e)
        {
            logger.Critical("InGameCurrency Purchase Failed! {0} | {1} {2}", e, package.IdsToString(), "CurrencyType", package.Purchasing.CurrencyType);
            return false;
        }
    }

    bool TryGetNow(int currencyType, [NotNullWhen(true)] out ICurrencyModel? currency)
    {
        currency = null;
        // A number that is no defined CurrencyType is turned away silently; a defined one for
        // which the provider throws is logged below.
        if (!Enum.IsDefined(currencyType.ToCurrencyType())) return false;
        try
        {
            currency = stageCurrencyProvider[currencyType.ToCurrencyType()];
            return true;
        }
        catch (Exception e)
        {
            logger.Critical("Cannot find {0} for Type: {1}", e, nameof(ICurrencyModel), currencyType);
            return false;
        }
    }

    /// <summary>Each junkyard has its own, and packages outlive a change of junkyards.</summary>
    sealed class CurrencyOfCurrentStage(InGameCurrencyStore store, int currencyType) : IInGameCurrencyModel
    {
        /// <summary>
        /// Each stage id brings a new lookup, and Switch lets go of the former stage's amounts. A
        /// stage without the currency counts as 0: with 50 in one junkyard and none known in the
        /// next, observers get 50, then 0, and the stream goes on.
        /// </summary>
        public IObservable<double> Amount => store.CurrentStageId
            .Select(_ => store.TryGetNow(currencyType, out var currency) ? currency.Amount : Observable.Return(0.0)).Switch();
    }

    /// <summary>
    /// Lets the nested class reach the stage through its store, as a primary constructor parameter
    /// is not a member.
    /// </summary>
    IObservable<StageId> CurrentStageId => currentStage.CurrentId;
}
