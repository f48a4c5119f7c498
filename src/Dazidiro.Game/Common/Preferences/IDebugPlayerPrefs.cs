namespace Dazidiro.Common;

/// <summary>
/// Switches of the debug tools. Released builds always see the defaults, whatever somebody wrote into the file, except
/// for sign-in and the safe area, which the game itself sets.
/// </summary>
public interface IDebugPlayerPrefs
{
    bool UserInterfaceEnabled { get; set; }
    bool CheatViewsVisible { get; set; }
    bool IsDevicePlatformAuthEnabled { get; set; }
    bool ForceBlockCloudSaveConflictPanel { get; set; }
    bool ForceShowIdleCashCloseButton { get; set; }
    bool DisableAutomaticCloudSavePullOnGameStart { get; set; }
    bool ShouldShowSafeAreaOverlay { get; set; }
    float TopSafeArea { get; set; }
    float BottomSafeArea { get; set; }
    bool EnableFormattedTextsLiveRetranslation { get; set; }

    string GetQuickSave(int slot);
    void SetQuickSave(int slot, string save);

    bool IsPopupBlockingShopOffersEnabled { get; set; }
    bool IsPopupBlockingNewsEnabled { get; set; }
    bool IsPopupBlockingIdleCashEnabled { get; set; }
    bool IsForceOnlineOnGameLaunchSkipped { get; set; }
    bool AreInterstitialAdsDisabled { get; set; }
}
