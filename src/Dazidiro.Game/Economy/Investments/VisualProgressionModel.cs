using Dazidiro.Balance;
using Dazidiro.Simulation;

namespace Dazidiro.Economy;

/// <summary>Lets the junkyard look as its projects have made it.</summary>
public sealed class VisualProgressionModel
{
    readonly IGameBalanceProvider gameBalanceProvider;
    readonly IDazidiroVisualProgressionView view;
    readonly LevelId level;

    public VisualProgressionModel(ILevelStatePersistence levelState, IGameBalanceProvider gameBalanceProvider, IDazidiroVisualProgressionView view, IDisposer disposer)
    {
        this.gameBalanceProvider = gameBalanceProvider;
        this.view = view;
        level = levelState.LevelId;
        // In the order of their purchase: a later one may take away what an earlier one has brought.
        levelState.InvestmentsPersistence.PurchasedInvestments.ObserveAdd(true).Subscribe(added => ApplyInvestment(added.Value)).AddTo(disposer);
    }

    void ApplyInvestment(int investmentId)
    {
        var (enables, disables) = gameBalanceProvider.CurrentBalance.Value.InvestmentDataProvider.GetInvestmentViewStates((int)level, investmentId);
        foreach (var group in view.FindObjects(disables)) group.Active = false;
        foreach (var group in view.FindObjects(enables)) group.Active = true;
    }
}
