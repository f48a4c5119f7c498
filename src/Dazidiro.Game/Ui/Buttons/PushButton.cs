namespace Dazidiro.Ui;

/// <summary>The usual button: an icon, a text, or both.</summary>
public sealed class PushButton : ReactiveButton
{
    public PushButton(string text, ButtonStyle style = ButtonStyle.Green, string? icon = null)
    {
        Gradient = Rgba.Clear;
        (MinWidth, MinHeight) = (UiStyle.TouchTarget, UiStyle.TouchTarget);
        Face = Add(new ButtonFace(this, style) { Text = text, Icon = icon });
    }

    /// <summary>In the upper right corner of whatever can be closed.</summary>
    public static PushButton Close(ButtonStyle style = ButtonStyle.Red) =>
        new("×", style) { Name = "Close", Width = UiStyle.TouchTarget, Face = { TextStyle = new(64) } };

    public ButtonFace Face { get; }
    public string Text { get => Face.Text; set => Face.Text = value; }
    public string? Icon { get => Face.Icon; set => Face.Icon = value; }
}
