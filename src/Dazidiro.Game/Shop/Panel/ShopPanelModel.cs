/*
 * Turns a wish to see the shop, be it for a currency, a section or a free offer, into one section
 * id that ends up in OpenForSectionId(string). There an open panel is scrolled by way of the
 * scroll model; otherwise the id goes out through OnOpenShop to whoever opens the panel.
 * IsPanelLoading is shared with the section controllers, which hold back their scrolling while it
 * is true.
 */
using System.Reactive.Subjects;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>The way into the shop for everybody.</summary>
public interface IShopPanelModel : ITogglableFeature
{
    /// <summary>The shop is to open, at this section unless it is empty.</summary>
    IObservable<string> OnOpenShop { get; }

    /// <summary>Where one gets a currency.</summary>
    void OpenFor(CurrencyType currency);
    void OpenForSectionId(string sectionId);
    void OpenForSectionId(ShopSectionId sectionId);
    void OpenShop(bool scrollToFirstFreeOfferIfAvailable);

    /// <summary>Its shutter is down.</summary>
    bool IsPanelLoading { get; set; }
}

public sealed class ShopPanelModel(
    IRemoteShopSectionCollectionModel sections, IShopSectionCurrencyConfig currencies, IPanelManagementService panels, IShopSectionScrollModel scrollModel)
    : IShopPanelModel
{
    /// <summary>
    /// A plain Subject replays nothing, so whoever opens the panel must have subscribed before a
    /// request is made.
    /// </summary>
    readonly Subject<string> onOpenShop = new();
    readonly ReactiveProperty<bool> enabled = new(true);

    public TogglableFeatureId FeatureId => TogglableFeatureId.ShopPanel;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;
    public void SetIsEnabled(bool value) => enabled.Value = value;

    public IObservable<string> OnOpenShop => onOpenShop;
    public bool IsPanelLoading { get; set; }

    public void OpenFor(CurrencyType currency) => OpenForSectionId(sections.FindFor(currency, currencies) ?? "");
    public void OpenForSectionId(ShopSectionId sectionId) => OpenForSectionId(sectionId.ToString());

    public void OpenForSectionId(string sectionId)
    {
        if (panels.IsPanelOpen(typeof(ShopPanelView))) scrollModel.ScrollTo(sectionId);
        else onOpenShop.OnNext(sectionId);
    }

    public void OpenShop(bool scrollToFirstFreeOfferIfAvailable)
    {
        // Free offers in hidden sections are passed over. Without a match the null becomes an
        // empty id, so the request still goes out.
        var free = scrollToFirstFreeOfferIfAvailable
            ? sections.OrderedShopSections.FirstOrDefault(section => section.IsVisible.Value && section.Packages.Value.Any(package => package.IsFree()))
            : null;
        OpenForSectionId(free?.Id ?? "");
    }
}
