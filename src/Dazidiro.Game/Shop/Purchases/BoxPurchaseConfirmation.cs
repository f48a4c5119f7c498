/*
 * Shows the contents of a box, with a purchase button, before the package is bought.
 * ShouldShowConfirmationPanel picks packages that hold a box and have no popup of their own;
 * ShowConfirmationPanel then opens the info panel, which closes once the package is bought or
 * gone.
 */
using System.Reactive.Linq;
using Dazidiro.Progression;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Tells what may be in a box before it is bought.</summary>
public sealed class BoxPurchaseConfirmation(
    IGachaDataProvider boxes, IGachaInfoPanelModel info, IShopPurchaseButtonControllerFactory buttons, IShopOfferDataService offerData,
    IRemoteShopEventBus eventBus, IClosePanelService panels) : IPurchaseConfirmationPanelModel
{
    public int Priority => 0;

    /// <summary>An offer that comes up by itself has shown it.</summary>
    public bool ShouldShowConfirmationPanel(IShopPackageModel model) =>
        BoxIn(model) is not null && offerData.TryGetDto(model.PackageId, out var appearance) && !appearance.PopupDto.HasPopup;

    /// <summary>
    /// Ask ShouldShowConfirmationPanel first: without a box in the package, BoxIn gives null here.
    /// </summary>
    public void ShowConfirmationPanel(IShopPackageModel model) => info.Open(BoxIn(model)!, lifecycle =>
    {
        // This button must buy at once; if it could trigger a confirmation, it would lead back to
        // this panel.
        var button = new ShopPurchaseButtonView { CanTriggerPurchaseConfirmation = false, IsLarge = true };
        buttons.Create(button, model, lifecycle);
        model.OnGone().MergeAsUnit(eventBus.OnPurchaseSuccess.Where(purchase => purchase.PackageId == model.PackageId))
            .Subscribe(() => panels.ClosePanel<GachaInfoPanelView>()).AddTo(lifecycle);
        return button;
    });

    /// <summary>
    /// Only the first box of a package counts.
    /// </summary>
    GachaToolboxDto? BoxIn(IShopPackageModel model) =>
        model.Content.PackageItems.FirstOrDefault(item => item.GameItemType == GameItemType.Gacha) is { } box ? boxes.GetToolbox(box.Subtype) : null;
}
