/*
 * Holds the store keys that PlayerPrefsService reads and writes: constants for single facts, and
 * methods that append an id or slot where a fact is kept several times. PlayerPrefsStorage.GetAll
 * walks the public fields by reflection and reads each as a constant string, so a public field
 * that is no const string would break it. Keys built by the methods are not among those fields and
 * don't turn up in its result.
 */
using System.Globalization;

namespace Dazidiro.Common;

/// <summary>The names under which facts of this computer are stored. Changing one forgets what players have.</summary>
public static class PlayerPrefsKeys
{
    /// <summary>
    /// Part of the constants below and of the keys from ApplicationTime and EventDazidiroVisits, so
    /// a change here moves them all at once.
    /// </summary>
    public const string Root = "Game.";
    public const string Language = Root + "Language";
    public const string IsSpender = Root + "IsSpender";
    public const string SavegameId = Root + "SavegameId";
    public const string AdvertisingId = Root + "AdvertisingId";
    public const string IsOrganicInstall = Root + "IsOrganicInstall";
    public const string MediaSource = Root + "MediaSource";
    public const string HasPlatformId = Root + "HasPlatformId";
    public const string PlatformId = Root + "PlatformId";
    public const string PlayGamesHasOptedOut = Root + "PlayGamesHasOptedOut";
    public const string MusicMuted = Root + "MusicMuted";
    public const string SoundMuted = Root + "SoundMuted";
    public const string CityCleanupStepIndex = Root + "CityCleanupStepIndex";
    public const string EventDazidiroIdleBoltPopupLastShowTime = Root + "EventDazidiroIdleBoltPopupLastShowTime";

    public const string DebugShowUserInterface = "Debug.ShowUserInterface";
    public const string DebugCheatViewsVisible = "Debug.CheatViewsVisible";
    public const string DebugIsDevicePlatformAuthEnabled = "Debug.IsDevicePlatformAuthEnabled";
    public const string ForceBlockCloudSaveConflictPanel = "Debug.ForceBlockCloudSaveConflictPanel";
    public const string ForceShowIdleCashCloseButton = "Debug.ForceShowIdleCashCloseButton";
    public const string DisableAutomaticCloudSavePullOnGameStart = "Debug.DisableAutomaticCloudSavePullOnGameStart";
    public const string DebugShouldShowSafeAreaOverlay = "Debug.ShouldShowSafeAreaOverlay";
    public const string DebugTopSafeArea = "Debug.TopSafeArea";
    public const string DebugBottomSafeArea = "Debug.BottomSafeArea";
    public const string DebugEnableFormattedTextsLiveRetranslation = "Debug.EnableFormattedTextsLiveRetranslation";
    /// <summary>
    /// Only the stem: QuickSaveOf adds a colon and the slot, so slot 2 lies under
    /// "Debug.QuickSave:2".
    /// </summary>
    public const string QuickSave = "Debug.QuickSave";
    public const string Debug_PopupBlocking_ShopOffers = "Debug.PopupBlocking.ShopOffers";
    public const string Debug_PopupBlocking_News = "Debug.PopupBlocking.News";
    public const string Debug_PopupBlocking_IdleCash = "Debug.PopupBlocking.IdleCash";
    /// <summary>
    /// The stored name differs from that of the constant; go by the text when searching the store.
    /// </summary>
    public const string Debug_ForceOnlineOnGameLaunchSkipped = "Debug.OnlineCheckSkipped";
    public const string Debug_AreInterstitialAdsDisabled = "Debug.AreInterstitialAdsDisabled";

    public static string ApplicationTime(string savegameId) => $"{Root}ApplicationTime.{savegameId}";

    /// <summary>
    /// Invariant, so that an id gives the same key under whatever culture the game runs: 7 becomes
    /// "Game.EventDazidiroVisits.7".
    /// </summary>
    public static string EventDazidiroVisits(int id) => string.Create(CultureInfo.InvariantCulture, $"{Root}EventDazidiroVisits.{id}");

    public static string QuickSaveOf(int slot) => string.Create(CultureInfo.InvariantCulture, $"{QuickSave}:{slot}");
}
