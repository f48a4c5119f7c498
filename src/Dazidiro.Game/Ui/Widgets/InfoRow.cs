using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A fact on a panel: icon, name, value, and what the next step adds to it.</summary>
public class InfoRow : Row
{
    const float RowHeight = 80, IconSize = 58, ValueWidth = 170;

    readonly Label value, gain;

    public InfoRow(string? icon, string text, string value = "", string gain = "")
    {
        Gradient = UiStyle.Row;
        Radius = UiStyle.RowRadius;
        MinHeight = RowHeight;
        Padding = new(icon is null ? 28 : 12, 8, 28, 8);
        Spacing = 20;
        Icon = Add(new IconTile(icon, IconSize) { Active = icon is not null });
        Label = Add(new Label(text, UiStyle.Text) { Grow = 1 });
        this.value = Add(new Label(value, UiStyle.Strong) { Align = Align.End });
        this.gain = Add(new Label(gain, UiStyle.Strong with { Color = UiStyle.Good }) { Align = Align.End, MinWidth = ValueWidth });
        Gain = gain;
    }

    public IconTile Icon { get; }
    public Label Label { get; }
    public string Value { get => value.Text; set => this.value.Text = value; }

    /// <summary>Empty for none; it then takes no room.</summary>
    public string Gain
    {
        get => gain.Text;
        set => (gain.Text, gain.Active) = (value, value.Length > 0);
    }
}
