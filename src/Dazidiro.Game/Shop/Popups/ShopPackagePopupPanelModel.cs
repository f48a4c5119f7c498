using System.Reactive.Subjects;

namespace Dazidiro.Shop;

/// <summary>The offer that has come up, for the screens that show one.</summary>
public interface IShopPackagePopupPanelModel
{
    /// <summary>Null before the first one.</summary>
    IShopPackageModel? PackageModel { get; }

    /// <summary>Which screen is to open.</summary>
    IObservable<ShopPackageCustomPopupType> OnOpenPopup { get; }

    /// <summary>Nothing happens for an offer without a popup.</summary>
    void OpenPopupPanel(IShopPackageModel model);
}

public sealed class ShopPackagePopupPanelModel(IShopOfferDataService offerData) : IShopPackagePopupPanelModel
{
    readonly Subject<ShopPackageCustomPopupType> onOpenPopup = new();

    public IShopPackageModel? PackageModel { get; private set; }
    public IObservable<ShopPackageCustomPopupType> OnOpenPopup => onOpenPopup;

    public void OpenPopupPanel(IShopPackageModel model)
    {
        if (!offerData.TryGetDto(model.PackageId, out var appearance) || !appearance.PopupDto.HasPopup) return;
        PackageModel = model;
        onOpenPopup.OnNext(appearance.PopupDto.PopupType ?? ShopPackageCustomPopupType.Generic);
    }
}

/// <summary>A switch that offers can depend on.</summary>
public sealed class PopupPanelFeatureModel : ITogglableFeature
{
    readonly ReactiveProperty<bool> isEnabled = new(true);

    public TogglableFeatureId FeatureId => TogglableFeatureId.PopupPanelFeature;
    public IReadOnlyReactiveProperty<bool> Enabled => isEnabled;
    public void SetIsEnabled(bool value) => isEnabled.Value = value;
}
