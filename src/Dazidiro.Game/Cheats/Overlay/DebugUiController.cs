/*
 * Builds the debug overlay once, in Initialize, and connects it to the rest of the game. The
 * buttons get their actions here, while the tools, the frame rate and the marks each get a
 * condition that is polled to show or hide them. Only the colour of the savegame button follows an
 * event stream instead.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Savegames;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>
/// Fills the overlay. The tools in it come with <see cref="IDebugPlayerPrefs.CheatViewsVisible"/>, or where no key opens the
/// console; the marks come by themselves.
/// </summary>
public sealed class DebugUiController(
    UiTree tree, DebugConsoleController console, CheatSavegamesController savegames, ISavegameStateModel saving, IDebugPlayerPrefs preferences,
    ICheatBackendInfoUpdater buildInfo, IRuntimePlatformService platform, IFpsProfiler fps, IClientInfoService clientInfo, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        var view = new DebugUiView();
        tree[UiLayer.Debug].Children.Insert(0, view); // the console lies over it
        view.AddTo(disposer);
        view.ConsoleButton.Clicked = console.Toggle;
        view.CheatSavegameButton.Clicked = () => savegames.Open();
        ShowWhile(view.Tools, () => preferences.CheatViewsVisible || platform.IsMobilePlatform);
        // Created hidden, because switching it on is what starts the measuring. Unlike the tools
        // it does not appear merely because the platform is mobile.
        ShowWhile(view.Add(new FpsProfilerView(fps, clientInfo.Build) { Active = false, Position = new(UiStyle.ScreenMargin, 0) }),
            () => preferences.CheatViewsVisible);
        ShowWhile(view.ForceOnlineSkippedIndicator, () => preferences.IsForceOnlineOnGameLaunchSkipped);
        // One mark stands for three switches; any one of them is enough.
        ShowWhile(view.PopupBlockedIndicator, () =>
            preferences.IsPopupBlockingNewsEnabled || preferences.IsPopupBlockingIdleCashEnabled || preferences.IsPopupBlockingShopOffersEnabled);
        ShowWhile(view.ForceProductionBackendIndicator, () => buildInfo.ForceProduction);
        // The button turns to the warning colour while saving is off.
        saving.Enabled.Subscribe(isSaving => view.CheatSavegameButton.Gradient = isSaving ? ConsoleStyle.Control : ConsoleStyle.Warning).AddTo(disposer);
    }

    /// <summary>
    /// The new object need not be kept: its timer is handed to the disposer, which ends it.
    /// </summary>
    void ShowWhile(UiNode indicator, Func<bool> condition) => new BoolDebugInfoIndicatorController(condition, indicator, disposer);
}
