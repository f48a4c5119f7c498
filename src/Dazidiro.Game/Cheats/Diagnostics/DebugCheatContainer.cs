using System.ComponentModel;
using Dazidiro.App;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

[Category("Debug")]
public sealed class DebugCheatContainer(
    IHideUICheatModifier hideUI, IDebugPlayerPrefs preferences, PlayerPrefsStorage storage, ICheatBuildInfoUpdater buildInfo,
    IColorizeLogsProvider logs, IDebugRandomRangeProvider chance) : ICheatContainer
{
    /// <summary>F1 brings it back.</summary>
    [DisplayName("Toggle Debug UI")] public void ToggleDebugUI() => hideUI.ToggleDebug();

    /// <summary>Ways into the tools and the frame rate, over the game.</summary>
    [DisplayName("Show Overlay")]
    public bool CheatViewsVisible { get => preferences.CheatViewsVisible; set => preferences.CheatViewsVisible = value; }

    /// <summary>Words such as "Savegame" have a colour of their own in the terminal. On a light one some can hardly be read.</summary>
    public bool ColorizeLogs
    {
        get;
        set => logs.SetUseColorize(field = value);
    } = true;

    /// <summary>
    /// Always first: a box holds all that can be in it, the raffle wheel stops at its first prize, and commercials come in the order of their
    /// file. Always last: a box holds only what is sure, and the wheel stops at its last prize.
    /// </summary>
    public Draws Draws { get => chance.Draws; set => chance.Draws = value; }

    /// <summary>In place of the game's own; empty for that.</summary>
    public string CheatVersion { get => buildInfo.CheatVersion; set => buildInfo.CheatVersion = value; }

    /// <summary>The savegame stays, the player's account and all his settings are gone.</summary>
    [DisplayName("Clear All Playerprefs")] public void ClearAllPlayerPrefs() => storage.DeleteAll();

    /// <summary>The game then starts also when the service behind it does not answer.</summary>
    public bool SkipForceOnlineOnGameLaunch
    {
        get => preferences.IsForceOnlineOnGameLaunchSkipped;
        set => preferences.IsForceOnlineOnGameLaunchSkipped = value;
    }
}
