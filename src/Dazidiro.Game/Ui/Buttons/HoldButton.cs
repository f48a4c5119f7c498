/*
 * Joins the press-and-hold repeats of its base class with a ButtonFace, which holds the text and
 * icon, and a sound component that watches this same button.
 */
namespace Dazidiro.Ui;

/// <summary>Looks like any other, and goes on while it is held.</summary>
public sealed class HoldButton : LongPressReactiveButton
{
    /// <summary>
    /// No cycles provider is passed on, so the base class ramps with its default of 6.
    /// </summary>
    public HoldButton(string text, ButtonStyle style = ButtonStyle.Green, string? icon = null)
    {
        Gradient = Rgba.Clear;
        (MinWidth, MinHeight) = (UiStyle.TouchTarget, UiStyle.TouchTarget);
        Face = Add(new ButtonFace(this, style) { Text = text, Icon = icon });
        Add(new LongPressButtonSoundComponent { LongPressReactiveButton = this, SoundOnLongPress = SoundEffectId.ButtonUpgrade });
    }

    public ButtonFace Face { get; }
    public string Text { get => Face.Text; set => Face.Text = value; }
    public string? Icon { get => Face.Icon; set => Face.Icon = value; }
}
