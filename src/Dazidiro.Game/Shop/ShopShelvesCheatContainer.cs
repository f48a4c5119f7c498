using System.ComponentModel;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Shop;

/// <summary>Finds offers in the stall.</summary>
[Category("Remote Shop")]
public sealed class ShopShelvesCheatContainer(RemoteShopCheatContainer chosen, ShopPanelController stall, IShopPanelModel shop, ILogger logger)
    : ICheatContainer
{
    /// <summary>Opens the shop at the card of the offer whose id stands above, and lets it hop.</summary>
    [Sort(11), DisplayName("Show Package Id")] public void ShowPackage() => Show(chosen.PackageId).Forget();

    async Task Show(string packageId)
    {
        shop.OpenShop(scrollToFirstFreeOfferIfAvailable: false);
        await Wait.Until(() => !shop.IsPanelLoading);
        var offers = stall.SectionControllers.SelectMany(section => section.OfferControllers);
        if (offers.FirstOrDefault(offer => offer.Key.PackageId == packageId).Value?.OfferController?.View is { IsLive: true } card)
        {
            var panel = card.GetAbove<ShopPanelView>()!;
            panel.ShopSectionContainer.Offset = panel.OffsetOf(card); // above the console
            await card.PunchScale(0.1f, 0.6f, vibrato: 4);
        }
        else logger.Error("{0} is on no shelf now: Log Package Id tells why", packageId);
    }
}
