namespace Dazidiro.Shop;

/// <summary>A screen that some packages show before they are bought. It has a purchase button of its own.</summary>
public interface IPurchaseConfirmationPanelModel
{
    /// <summary>Who is asked first.</summary>
    int Priority { get; }
    bool ShouldShowConfirmationPanel(IShopPackageModel model);
    void ShowConfirmationPanel(IShopPackageModel model);
}

public interface IPurchaseConfirmationModel
{
    /// <returns>Whether a screen took over.</returns>
    bool TryConfirmPurchase(IShopPackageModel model);
}

public sealed class PurchaseConfirmationModel(IReadOnlyList<IPurchaseConfirmationPanelModel> panels) : IPurchaseConfirmationModel
{
    readonly IPurchaseConfirmationPanelModel[] orderedPanels = [.. panels.OrderByDescending(panel => panel.Priority)];

    public bool TryConfirmPurchase(IShopPackageModel model)
    {
        var panel = orderedPanels.FirstOrDefault(panel => panel.ShouldShowConfirmationPanel(model));
        panel?.ShowConfirmationPanel(model);
        return panel is not null;
    }
}
