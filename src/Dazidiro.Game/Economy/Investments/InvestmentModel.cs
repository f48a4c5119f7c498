/*
 * Offers one investment of the current level for purchase. The constructor reads price and rewards
 * from the balance once and derives two reactive flags from the stored purchases and the amount of
 * investment currency. TryPurchase spends the currency, records the purchase and hands out
 * workers; the record then drives HasBeenPurchased, which in turn switches CanPurchase off.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Inventory;
using Dazidiro.Simulation;

namespace Dazidiro.Economy;

public sealed class InvestmentModel : IInvestmentModel
{
    readonly IInvestmentsPersistence persistence;
    readonly IGameItemModel ideas;
    readonly IDazidiroWorkersModel workers;

    public InvestmentModel(
        int id, IInvestmentsPersistence persistence, IGameItemCollectionModel gameItems, ICurrentStage currentStage, IDazidiroWorkersModel workers,
        IGameBalanceProvider gameBalanceProvider, ILevelIdProvider levelIdProvider, IDisposer disposer)
    {
        Id = id;
        this.persistence = persistence;
        this.workers = workers;
        ideas = gameItems[GameItemType.InvestmentCurrency, (int)currentStage.CurrentId.Value];
        (Cost, IncomeBoost, WorkersReward, InvestmentType, LocaKey) =
            gameBalanceProvider.CurrentBalance.Value.InvestmentDataProvider.GetInvestmentData((int)levelIdProvider.Id, id);
        // Passing true emits the present count at once, so an investment bought in an earlier
        // session counts as purchased from the start.
        HasBeenPurchased = persistence.PurchasedInvestments.ObserveCountChanged(true)
            .Select(_ => persistence.PurchasedInvestments.Contains(id)).ToReactiveProperty().AddTo(disposer);
        CanPurchase = ideas.Amount.Select(amount => amount >= Cost).CombineUsingAnd(HasBeenPurchased.Negate()).ToReactiveProperty().AddTo(disposer);
    }

    public int Id { get; }
    public int Cost { get; }
    public double IncomeBoost { get; }
    public int WorkersReward { get; }
    public InvestmentType InvestmentType { get; }
    public string LocaKey { get; }
    public IReadOnlyReactiveProperty<bool> CanPurchase { get; }
    public IReadOnlyReactiveProperty<bool> HasBeenPurchased { get; }

    public bool TryPurchase()
    {
        // The purchased check stands before the deduction, so a repeated call returns false
        // without touching the currency.
        if (HasBeenPurchased.Value || !ideas.TryDeductAmount(Cost)) return false;
        persistence.PurchaseInvestment(Id);
        if (WorkersReward > 0) workers.ReceiveWorkers(WorkersReward);
        return true;
    }
}
