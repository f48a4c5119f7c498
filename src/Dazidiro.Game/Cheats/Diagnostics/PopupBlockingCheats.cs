using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>Keeps what would come up by itself from doing so.</summary>
[ColorCategory("Popup Blocking", CategoryColors.Utilities)]
public sealed class PopupBlockingCheats(IDebugPlayerPrefs preferences, IPanelManagementService panels) : ICheatContainer
{
    public bool ShopOffers
    {
        get => preferences.IsPopupBlockingShopOffersEnabled;
        set => preferences.IsPopupBlockingShopOffersEnabled = value;
    }

    public bool News
    {
        get => preferences.IsPopupBlockingNewsEnabled;
        set => preferences.IsPopupBlockingNewsEnabled = value;
    }

    public bool IdleCash
    {
        get => preferences.IsPopupBlockingIdleCashEnabled;
        set => preferences.IsPopupBlockingIdleCashEnabled = value;
    }

    /// <summary>They come when nothing else is open.</summary>
    public int WaitingPanels => panels.QueueCount;
}
