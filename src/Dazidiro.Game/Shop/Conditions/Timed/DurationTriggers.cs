using System.Reactive.Linq;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>Says when the time of an offer may begin.</summary>
public interface IDurationConstraintTriggerStrategy
{
    IObservable<bool> GetCanTrigger(string packageId);
}

/// <summary>The player looks into the shop.</summary>
public sealed class ShopOpenedDurationConstraintTriggerStrategy(IPanelManagementService panels, INetworkConnectionProvider network)
    : IDurationConstraintTriggerStrategy
{
    public IObservable<bool> GetCanTrigger(string packageId) => panels.IsPanelOpened<ShopPanelView>().CombineUsingAnd(network.IsConnected);
}

/// <summary>The offer has come up by itself, or from its bubble.</summary>
public sealed class ShopPopupDurationConstraintTriggerStrategy(IShopPackagePopupPanelModel popups, IPanelManagementService panels)
    : IDurationConstraintTriggerStrategy
{
    public IObservable<bool> GetCanTrigger(string packageId) => popups.OnOpenPopup.Select(_ => popups.PackageModel?.PackageId == packageId)
        .Merge(panels.IsAnyOpenPanelContainedBy(typeof(ShopPackagePopupPanelView)).Where(isOpen => !isOpen)).StartWith(false);
}
