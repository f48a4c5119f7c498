/*
 * Lays out the savegame panel: a row of buttons, the button to keep the game, a message line and a
 * scrolling list. The buttons are public so that the controller can subscribe to them, while Show
 * takes the savegames and a callback for the chosen one. The view loads nothing itself.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

public sealed class CheatSavegamesView : PanelView
{
    const float ListHeight = 900;

    readonly Column entriesParent = new() { Spacing = UiStyle.Gap };
    /// <summary>
    /// Inactive until Message is given a text; setting it to null hides the label again.
    /// </summary>
    readonly Label messageText = new("", UiStyle.Strong) { Active = false, Align = Align.Centre };

    public CheatSavegamesView()
    {
        Lifted = UiLayer.Debug;
        Add(new Box(Rgba.Of(0x0B1430, 0.55f)) { Anchor = Anchor.Fill });
        var frame = Add(new PanelFrame("Savegames", UiStyle.Amber)
        {
            Anchor = Anchor.Centre,
            Width = 980,
            Body = { Children = { new Row { Spacing = UiStyle.Gap, Children = { QuickSaveButton, QuickLoadButton, ResetButton } }, CreateNewButton, messageText,
            new Scroll(entriesParent) { Height = ListHeight } } },
        });
        CloseButtons.Add(frame.CloseButton);
        OpenTransition = PanelTransitions.FadeIn(this);
    }

    /// <summary>
    /// Property initializers run before the constructor body, which therefore can already place
    /// these buttons in the frame.
    /// </summary>
    public PushButton QuickSaveButton { get; } = new("Quick save") { Name = "QuickSave", Grow = 1 };
    public PushButton QuickLoadButton { get; } = new("Quick load", ButtonStyle.Blue) { Name = "QuickLoad", Grow = 1 };
    public PushButton ResetButton { get; } = new("New game", ButtonStyle.Red) { Name = "Reset", Grow = 1 };

    public PushButton CreateNewButton { get; } = new("Keep this game", ButtonStyle.Gray) { Name = "CreateNew" };

    /// <summary>Null for none.</summary>
    public string? Message { set => (messageText.Text, messageText.Active) = (value ?? "", value is not null); }

    public void Show(IEnumerable<CheatSavegameEntryConfig> savegames, Action<CheatSavegameEntryConfig> load)
    {
        // Show is called again while the panel is open, after a game was kept, so the old groups
        // must go first.
        entriesParent.Children.Clear();
        // GroupBy keeps the order in which the versions first appear, so the caller's sorting
        // decides that of the groups: 1.1, 1.0, 1.0 gives two groups, 1.1 on top.
        foreach (var version in savegames.GroupBy(savegame => savegame.Version))
        {
            var group = new Column { Spacing = UiStyle.Gap };
            foreach (var savegame in version)
                group.Add(new PushButton(savegame.Name, ButtonStyle.Gray) { Name = savegame.Name }).OnClickAsObservable().Subscribe(() => load(savegame));
            entriesParent.Add(new ExpandComponentView("", $"Version {version.Key}", group)).SetInstantaneousOpened();
        }
    }
}
