using Dazidiro.Economy;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>The button that leads to a section, as long as there is one.</summary>
public sealed class ShopSectionScrollController
{
    public ShopSectionScrollController(
        IRemoteShopSectionModel section, ShopPanelView panel, IDisposer disposer, IShopSectionScrollModel scrollModel, IShopSectionConfig config,
        IShopSectionCurrencyConfig currencies, IFreeOfferAvailabilityBadgeModel freeOffers, IFloatersParticleLocationRegistrar locations)
    {
        var icon = config.GetSection(section.Id).Icon;
        var view = panel.SectionButtonContainer.Add(new ShopSectionScrollView(icon, ButtonStyle.Blue) { Name = $"To{section.Id}" });
        // What has no counter above the stall, such as cash, flies here when it is bought.
        if (currencies.GetCurrencyType(section.Id) is { } currency)
            view.Tile.Add(new FloatersParticleRegistrationView(
                locations, ParticlesConfig.Get(currency.ToGameItemType().ToParticleType()).DefaultTargetPosition, priority: -1));
        view.AddTo(disposer);
        section.IsVisible.Subscribe(isVisible => view.Active = isVisible).AddTo(disposer);
        freeOffers.GetFreeOfferAvailability(section.Id).Subscribe(isFree => view.HasFreeOffer = isFree).AddTo(disposer);
        view.OnClickAsObservable().Subscribe(() =>
        {
            view.Hop();
            scrollModel.ScrollTo(section.Id);
        }).AddTo(disposer);
    }
}
