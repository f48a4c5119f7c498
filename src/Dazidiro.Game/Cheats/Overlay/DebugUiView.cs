/*
 * Lays out a column at the bottom left with three warning marks and, below them, a row of two
 * buttons. It decides nothing itself: marks and tools start hidden, and DebugUiController shows
 * them and gives the buttons their actions.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>Small things over the running game: ways into the tools, and marks for switches that change how the game behaves.</summary>
public sealed class DebugUiView : UiNode
{
    public DebugUiView()
    {
        Name = "DebugUi";
        Anchor = Anchor.Fill;
        // The property initializers below have run before this body, so the marks and the row
        // already exist. The negative offset lifts the column above the main navigation.
        Add(new Column
        {
            Anchor = Anchor.BottomLeft,
            Position = new(UiStyle.ScreenMargin, -MainHudView.NavigationHeight - UiStyle.Gap),
            Spacing = 8,
            Align = Align.Start,
            Children = { ForceOnlineSkippedIndicator, PopupBlockedIndicator, ForceProductionBackendIndicator, Tools },
        });
        Tools.Children.Add([ConsoleButton, CheatSavegameButton]);
    }

    public Row Tools { get; } = new() { Spacing = 8, Active = false };
    /// <summary>
    /// The empty action only fills the constructor's parameter; Clicked is set later.
    /// </summary>
    internal ConsoleButton ConsoleButton { get; } = new("Cheats", () => { }, 150) { Name = "OpenCheats" };
    internal ConsoleButton CheatSavegameButton { get; } = new("Savegames", () => { }, 200) { Name = "OpenSavegames" };

    public UiNode ForceOnlineSkippedIndicator { get; } = Mark("Starts without the service");
    public UiNode PopupBlockedIndicator { get; } = Mark("Popups blocked");
    public UiNode ForceProductionBackendIndicator { get; } = Mark("Players' backend");

    /// <summary>
    /// Takes no touches, so that a mark does not catch taps meant for what lies under it.
    /// </summary>
    static Row Mark(string text) => new()
    {
        Gradient = ConsoleStyle.Warning, Radius = 18, Padding = new(14, 4), Active = false, TakesTouches = false,
        Children = { new Label(text, ConsoleStyle.Mark) },
    };
}
