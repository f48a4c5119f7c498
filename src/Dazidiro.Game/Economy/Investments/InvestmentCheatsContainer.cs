/*
 * Shows the state of the projects in the debug tools and can buy the next one without the player
 * having earned the ideas.
 */
using System.ComponentModel;

namespace Dazidiro.Economy;

[Category("Investments")]
public sealed class InvestmentCheatsContainer(IInvestmentCollectionModel investments, IStageCurrencyProvider currencies, ILogger logger) : ICheatContainer
{
    [Sort(0)] public int TierIndex => investments.TierIndex.Value;
    [Sort(1)] public int SpentInvestmentCoins => investments.SpentInvestmentCoins.Value;
    [Sort(2)] public double CurrentIncomeBoost => investments.CurrentIncomeBoost.Value;
    [Sort(3)] public string Investment0 => Describe(0);
    [Sort(4)] public string Investment1 => Describe(1);
    [Sort(5)] public string Investment2 => Describe(2);

    [Sort(6)]
    public void PurchaseNextInvestment()
    {
        if (investments.AvailableInvestments.FirstOrDefault() is not { } next)
        {
            logger.Error("There is no project left");
            return;
        }
        // The full cost is added first, so that the purchase cannot fail for lack of ideas: with 3
        // in hand and a cost of 5 there are 8. InvestmentCoinsSynchronisationModel sets the amount
        // anew when earned or spent ideas change, so the gift does not last.
        currencies[CurrencyType.InvestmentCurrency].Add(next.Cost, EconomyTransactionSource.Untracked);
        if (!next.TryPurchase()) logger.Error("Purchasing investment failed!");
    }

    /// <summary>
    /// Near the end fewer than three are offered; with one left, only Investment0 describes a
    /// project.
    /// </summary>
    string Describe(int place) => investments.AvailableInvestments.ElementAtOrDefault(place) is { } offered
        ? $"Cost: {offered.Cost}, CanPurchase: {offered.CanPurchase.Value}, IsPurchased: {offered.HasBeenPurchased.Value}"
        : "";
}
