/*
 * Builds the panel on which a player chooses between the savegame here and the one in the cloud.
 * The constructor lays a shade over everything and puts a card on it with the title, the two item
 * views side by side, the promise and the cancel button, then ties the opening and closing
 * transitions to that card. The view decides nothing itself.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>Two yards, one choice. Both sides look alike and say the same things on the same lines; what is ahead is green.</summary>
public sealed class CloudSaveConflictView : PanelView
{
    public CloudSaveConflictView(CloudSaveItemView local, CloudSaveItemView cloud, string title, string promise)
    {
        Add(new Box(UiStyle.Shade) { Anchor = Anchor.Fill });
        var card = Add(new Column
        {
            Anchor = Anchor.Centre, Width = 1024, Padding = new(30, 44, 30, 36), Spacing = 26, Radius = UiStyle.PanelRadius,
                Gradient = FourCornerColor.Of(0xEAF5FF, 0xD3E3F8), Shadow = UiStyle.PanelShadow,
            Children =
            {
                new Label(title, UiStyle.Dark(58)) { Align = Align.Centre },
                new Row { Spacing = 24, Align = Align.Stretch, Children = { local, cloud } },
                new Row { Spacing = 16, Padding = new(24, 10, 30, 10), Radius = UiStyle.RowRadius, Gradient = Rgba.White.Fade(0.6f),
                    Children = { new Picture("Thing.Drawer", 120), new Label(promise, UiStyle.Dark(33) with { Color = UiStyle.SoftInk }) { Grow = 1,
                    Wraps = true } } },
                CancelButton,
            },
        });
        OpenTransition = PanelTransitions.RiseIn(this, card);
        CloseTransition = PanelTransitions.SinkOut(this, card);
    }

    /// <summary>
    /// Property initializers run before the constructor's body, so the button already exists when
    /// the card takes it among its children.
    /// </summary>
    public PushButton CancelButton { get; } = new(LocalizationService.Localize("Label.Cancel"), ButtonStyle.Gray) { Name = "Cancel", Height = 100,
        Width = 420, AlignSelf = Align.Centre };
}
