using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>How far something is, with words on it if wanted.</summary>
public sealed class ProgressBar : Slider
{
    readonly Label label;

    public ProgressBar(FourCornerColor? fill = null, float height = 28)
    {
        TakesInput = TakesTouches = false;
        Height = height;
        Gradient = Rgba.Of(0xAEB9D4); // white words must stand out from it
        Radius = height / 2;
        Bar = new Box(fill ?? UiStyle.Green, height / 2) { MinWidth = height, TakesTouches = false };
        label = Add(new Label("", UiStyle.Bright(height * 0.9f) with { OutlineWidth = 0.15f }) { Anchor = Anchor.Fill, Margin = new(height / 4, 0),
            Align = Align.Centre });
    }

    public FourCornerColor Fill { set => ((Box)Bar!).Gradient = value; }
    public string Text { get => label.Text; set => label.Text = value; }
}
