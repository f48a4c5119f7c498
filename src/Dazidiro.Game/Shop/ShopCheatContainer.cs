/*
 * Gives the cheat menu a few shop commands, which pass a typed package id, a request for the
 * status or a switch on to the debug services.
 */
using System.ComponentModel;

namespace Dazidiro.Shop;

/// <summary>Buys offers without a screen, and keeps them from coming up by themselves.</summary>
[Category("Shop")]
public sealed class ShopCheatContainer(IDebugRemoteShop shop, IDebugPlayerPrefs debugPrefs, ILogger logger) : ICheatContainer
{
    [DisplayName("Package Id")]
    public string PackageId { get; set; } = "gems-free";

    public void Purchase() => shop.Purchase(PackageId);

    [DisplayName("Inventory to Log")]
    public void LogInventory() => logger.Log(LogLevel.Information, shop.GetFullStatusLog());

    [DisplayName("Block Popups")]
    public bool BlockPopups
    {
        // Nothing is kept here, so the switch shows what the preferences hold, even if it was
        // changed elsewhere.
        get => debugPrefs.IsPopupBlockingShopOffersEnabled;
        set => debugPrefs.IsPopupBlockingShopOffersEnabled = value;
    }
}
