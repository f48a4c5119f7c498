/*
 * Gives typed access to the facts and debug switches kept on this computer, each property pairing
 * a key from PlayerPrefsKeys with a default for when nothing is stored. It keeps no values itself:
 * each read and write goes to PlayerPrefsStorage, so a change shows at the next read. Most debug
 * switches are read through Switch, which looks at the store only in a debug build. Their setters
 * write in either build, so a value stored by a released build takes effect only once a debug
 * build reads it.
 */
namespace Dazidiro.Common;

public sealed class PlayerPrefsService(PlayerPrefsStorage storage, IBuildInfoProvider buildInfo) : IPlayerPrefs, IDebugPlayerPrefs
{
    public int Language
    {
        // Spelled out because the storage would otherwise answer 0, which could not be told from a
        // chosen language with the number 0.
        get => storage.GetInt(PlayerPrefsKeys.Language, -1);
        set => storage.SetInt(PlayerPrefsKeys.Language, value);
    }

    /// <summary>
    /// Flags lie in the store as 1 or 0, and a number above 0 reads as true. A missing one is false
    /// unless the getter names another default.
    /// </summary>
    public bool IsSpender
    {
        get => storage.GetBool(PlayerPrefsKeys.IsSpender);
        set => storage.SetBool(PlayerPrefsKeys.IsSpender, value);
    }

    /// <summary>
    /// As long as nothing is stored this gives an empty text and not null, as do the other texts
    /// here.
    /// </summary>
    public string SavegameId
    {
        get => storage.GetString(PlayerPrefsKeys.SavegameId);
        set => storage.SetString(PlayerPrefsKeys.SavegameId, value);
    }

    public string AdvertisingId
    {
        get => storage.GetString(PlayerPrefsKeys.AdvertisingId);
        set => storage.SetString(PlayerPrefsKeys.AdvertisingId, value);
    }

    public string IsOrganicInstall
    {
        get => storage.GetString(PlayerPrefsKeys.IsOrganicInstall);
        set => storage.SetString(PlayerPrefsKeys.IsOrganicInstall, value);
    }

    public string MediaSource
    {
        get => storage.GetString(PlayerPrefsKeys.MediaSource);
        set => storage.SetString(PlayerPrefsKeys.MediaSource, value);
    }

    public bool HasPlatformId
    {
        get => storage.GetBool(PlayerPrefsKeys.HasPlatformId);
        set => storage.SetBool(PlayerPrefsKeys.HasPlatformId, value);
    }

    public string PlatformId
    {
        get => storage.GetString(PlayerPrefsKeys.PlatformId);
        set => storage.SetString(PlayerPrefsKeys.PlatformId, value);
    }

    public bool PlayGamesHasOptedOut
    {
        get => storage.GetBool(PlayerPrefsKeys.PlayGamesHasOptedOut);
        set => storage.SetBool(PlayerPrefsKeys.PlayGamesHasOptedOut, value);
    }

    public bool MusicMuted
    {
        get => storage.GetBool(PlayerPrefsKeys.MusicMuted);
        set => storage.SetBool(PlayerPrefsKeys.MusicMuted, value);
    }

    public bool SoundMuted
    {
        get => storage.GetBool(PlayerPrefsKeys.SoundMuted);
        set => storage.SetBool(PlayerPrefsKeys.SoundMuted, value);
    }

    public int CityCleanupStepIndex
    {
        get => storage.GetInt(PlayerPrefsKeys.CityCleanupStepIndex);
        set => storage.SetInt(PlayerPrefsKeys.CityCleanupStepIndex, value);
    }

    /// <summary>
    /// Kept as JSON text. A value that is missing or no date reads as default(DateTime), the first
    /// day of the year 1. The setter doesn't force a save as those of numbers, flags and texts do,
    /// so a crash right after it can lose the time.
    /// </summary>
    public DateTime EventDazidiroIdleBoltPopupLastShowTime
    {
        get => storage.GetDateTime(PlayerPrefsKeys.EventDazidiroIdleBoltPopupLastShowTime);
        set => storage.SetDateTime(PlayerPrefsKeys.EventDazidiroIdleBoltPopupLastShowTime, value);
    }

    public int GetEventDazidiroVisits(int id) => storage.GetInt(PlayerPrefsKeys.EventDazidiroVisits(id));

    /// <summary>
    /// A missing count reads as 0, so the first call stores 1 and the second 2.
    /// </summary>
    public void IncrementEventDazidiroVisits(int id) => storage.SetInt(PlayerPrefsKeys.EventDazidiroVisits(id), GetEventDazidiroVisits(id) + 1);

    /// <summary>
    /// Removes the key itself, after which GetEventDazidiroVisits gives 0 again.
    /// </summary>
    public void DeleteEventDazidiroVisits(int id) => storage.DeleteKey(PlayerPrefsKeys.EventDazidiroVisits(id));

    /// <summary>
    /// Read straight from the storage and not through Switch, because the stored value has to count
    /// in released builds too. It is on until somebody stores false.
    /// </summary>
    public bool IsDevicePlatformAuthEnabled
    {
        get => storage.GetBool(PlayerPrefsKeys.DebugIsDevicePlatformAuthEnabled, true);
        set => storage.SetBool(PlayerPrefsKeys.DebugIsDevicePlatformAuthEnabled, value);
    }

    public bool ShouldShowSafeAreaOverlay
    {
        get => storage.GetBool(PlayerPrefsKeys.DebugShouldShowSafeAreaOverlay);
        set => storage.SetBool(PlayerPrefsKeys.DebugShouldShowSafeAreaOverlay, value);
    }

    /// <summary>
    /// Bypasses Switch like the overlay flag and the bottom area. Being floats, both areas reach
    /// the disk a little after the setter returns.
    /// </summary>
    public float TopSafeArea
    {
        get => storage.GetFloat(PlayerPrefsKeys.DebugTopSafeArea);
        set => storage.SetFloat(PlayerPrefsKeys.DebugTopSafeArea, value);
    }

    public float BottomSafeArea
    {
        get => storage.GetFloat(PlayerPrefsKeys.DebugBottomSafeArea);
        set => storage.SetFloat(PlayerPrefsKeys.DebugBottomSafeArea, value);
    }

    /// <summary>
    /// On unless a debug build finds it switched off; a released build shows the interface whatever
    /// is stored.
    /// </summary>
    public bool UserInterfaceEnabled
    {
        get => Switch(PlayerPrefsKeys.DebugShowUserInterface, true);
        set => storage.SetBool(PlayerPrefsKeys.DebugShowUserInterface, value);
    }

    public bool CheatViewsVisible
    {
        get => Switch(PlayerPrefsKeys.DebugCheatViewsVisible);
        set => storage.SetBool(PlayerPrefsKeys.DebugCheatViewsVisible, value);
    }

    public bool ForceBlockCloudSaveConflictPanel
    {
        get => Switch(PlayerPrefsKeys.ForceBlockCloudSaveConflictPanel);
        set => storage.SetBool(PlayerPrefsKeys.ForceBlockCloudSaveConflictPanel, value);
    }

    public bool ForceShowIdleCashCloseButton
    {
        get => Switch(PlayerPrefsKeys.ForceShowIdleCashCloseButton);
        set => storage.SetBool(PlayerPrefsKeys.ForceShowIdleCashCloseButton, value);
    }

    public bool DisableAutomaticCloudSavePullOnGameStart
    {
        get => Switch(PlayerPrefsKeys.DisableAutomaticCloudSavePullOnGameStart);
        set => storage.SetBool(PlayerPrefsKeys.DisableAutomaticCloudSavePullOnGameStart, value);
    }

    /// <summary>
    /// Besides UserInterfaceEnabled the only switch here that passes true to Switch, and so is on
    /// by default and in released builds.
    /// </summary>
    public bool EnableFormattedTextsLiveRetranslation
    {
        get => Switch(PlayerPrefsKeys.DebugEnableFormattedTextsLiveRetranslation, true);
        set => storage.SetBool(PlayerPrefsKeys.DebugEnableFormattedTextsLiveRetranslation, value);
    }

    public bool IsPopupBlockingShopOffersEnabled
    {
        get => Switch(PlayerPrefsKeys.Debug_PopupBlocking_ShopOffers);
        set => storage.SetBool(PlayerPrefsKeys.Debug_PopupBlocking_ShopOffers, value);
    }

    public bool IsPopupBlockingNewsEnabled
    {
        get => Switch(PlayerPrefsKeys.Debug_PopupBlocking_News);
        set => storage.SetBool(PlayerPrefsKeys.Debug_PopupBlocking_News, value);
    }

    public bool IsPopupBlockingIdleCashEnabled
    {
        get => Switch(PlayerPrefsKeys.Debug_PopupBlocking_IdleCash);
        set => storage.SetBool(PlayerPrefsKeys.Debug_PopupBlocking_IdleCash, value);
    }

    public bool IsForceOnlineOnGameLaunchSkipped
    {
        get => Switch(PlayerPrefsKeys.Debug_ForceOnlineOnGameLaunchSkipped);
        set => storage.SetBool(PlayerPrefsKeys.Debug_ForceOnlineOnGameLaunchSkipped, value);
    }

    public bool AreInterstitialAdsDisabled
    {
        get => Switch(PlayerPrefsKeys.Debug_AreInterstitialAdsDisabled);
        set => storage.SetBool(PlayerPrefsKeys.Debug_AreInterstitialAdsDisabled, value);
    }

    public string GetQuickSave(int slot) => storage.GetString(PlayerPrefsKeys.QuickSaveOf(slot));

    public void SetQuickSave(int slot, string save) => storage.SetString(PlayerPrefsKeys.QuickSaveOf(slot), save);

    /// <summary>
    /// The one default serves two ends: it is the answer of a released build, and that of a debug
    /// build with nothing stored. With 0 stored and released set to true, a debug build gets false
    /// and a released one true. A new debug switch should be read through here, or players could
    /// turn it on in the store.
    /// </summary>
    bool Switch(string key, bool released = false) => buildInfo.IsDebugBuild ? storage.GetBool(key, released) : released;
}
