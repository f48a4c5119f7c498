using Dazidiro.Savegames;

namespace Dazidiro.Economy;

public interface IInvestmentsPersistence
{
    /// <summary>In the order of their purchase.</summary>
    IReadOnlyReactiveCollection<int> PurchasedInvestments { get; }

    /// <summary>Nothing happens for one that is bought already.</summary>
    void PurchaseInvestment(int investmentId);
}

/// <summary>The projects that the player has bought in one level.</summary>
public sealed class InvestmentsPersistence : AbstractPersistence, IInvestmentsPersistence
{
    readonly ReactiveCollection<int> purchasedInvestments;

    public InvestmentsPersistence(InvestmentsSavegame savegame, IDisposer disposer) : base(disposer)
    {
        savegame.PurchasedInvestments = [.. savegame.PurchasedInvestments.Distinct()];
        purchasedInvestments = CreateSyncedCollection(savegame.PurchasedInvestments);
    }

    public IReadOnlyReactiveCollection<int> PurchasedInvestments => purchasedInvestments;

    public void PurchaseInvestment(int investmentId)
    {
        if (!purchasedInvestments.Contains(investmentId)) purchasedInvestments.Add(investmentId);
    }
}
