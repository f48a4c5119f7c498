using Dazidiro.Engine.Interface;
using Dazidiro.Progression;

namespace Dazidiro.Ui;

/// <summary>What may be in a box, for those who want to know before they take it.</summary>
public interface IGachaInfoPanelModel
{
    GachaToolboxDto? SelectedGacha { get; }

    /// <summary>Makes the button that sells it, which goes with the panel; null where nothing is sold.</summary>
    Func<IDisposer, UiNode>? PurchaseButton { get; }

    void Open(GachaToolboxDto gachaToolboxDto, Func<IDisposer, UiNode>? purchaseButton = null);
}

public sealed class GachaInfoPanelModel(IOpenPanelService openPanelService) : IGachaInfoPanelModel
{
    public GachaToolboxDto? SelectedGacha { get; private set; }
    public Func<IDisposer, UiNode>? PurchaseButton { get; private set; }

    public void Open(GachaToolboxDto gachaToolboxDto, Func<IDisposer, UiNode>? purchaseButton = null)
    {
        (SelectedGacha, PurchaseButton) = (gachaToolboxDto, purchaseButton);
        openPanelService.OpenPanel<GachaInfoPanelView>();
    }
}
