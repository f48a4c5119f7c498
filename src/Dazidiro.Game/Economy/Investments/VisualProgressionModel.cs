using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Engine.Objects;
using Dazidiro.Simulation;

namespace Dazidiro.Economy;

/// <summary>Lets the junkyard look as its projects have made it. What is bought now is left to those who show it.</summary>
public sealed class VisualProgressionModel
{
    readonly IGameBalanceProvider gameBalanceProvider;
    readonly IDazidiroVisualProgressionView view;

    public VisualProgressionModel(ILevelStatePersistence levelState, IGameBalanceProvider gameBalanceProvider, IDazidiroVisualProgressionView view)
    {
        this.gameBalanceProvider = gameBalanceProvider;
        this.view = view;
        LevelId = levelState.LevelId;
        var purchased = levelState.InvestmentsPersistence.PurchasedInvestments;
        OnInvestmentPurchased = purchased.ObserveAdd().Select(added => added.Value);
        // In the order of their purchase: a later one may take away what an earlier one has brought.
        foreach (var investment in purchased) ApplyInvestment(investment);
    }

    public LevelId LevelId { get; }
    public IObservable<int> OnInvestmentPurchased { get; }

    /// <summary>The groups of things that a project brings, and those that it takes away.</summary>
    public (IReadOnlyList<SceneNode> Added, IReadOnlyList<SceneNode> Removed) FindChanges(int investmentId)
    {
        var (enables, disables) = gameBalanceProvider.CurrentBalance.Value.InvestmentDataProvider.GetInvestmentViewStates((int)LevelId, investmentId);
        return (view.FindObjects(enables), view.FindObjects(disables));
    }

    void ApplyInvestment(int investmentId)
    {
        var (added, removed) = FindChanges(investmentId);
        foreach (var group in removed) group.Active = false;
        foreach (var group in added) group.Active = true;
    }
}
