/*
 * Puts a title above the unlock button and registers the button as an arrow target; both texts
 * start empty and have to be filled from outside.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The price of a station that nobody has opened yet.</summary>
public sealed class StationUnlockComponentView : Column
{
    public StationUnlockComponentView()
    {
        Name = "Unlock";
        Spacing = UiStyle.Gap;
        Children.Add([TitleText, UnlockButton.KnownAs(ArrowLocation.UnlockStationButton)]);
    }

    public Label TitleText { get; } = new("", UiStyle.Text) { Align = Align.Centre };
    public PushButton UnlockButton { get; } = new("", ButtonStyle.Green) { Name = "Open", Height = 124 };
}
