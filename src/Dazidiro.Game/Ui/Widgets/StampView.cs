using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A postage stamp; what is added to it stands on its coloured ground.</summary>
public class StampView : UiNode
{
    readonly Box ground;
    readonly Label label;

    public StampView(float size, FourCornerColor ground)
    {
        Size = new(size);
        Children.Add([
            new Picture("Flat.Stamp", size) { Position = new(0, size * 0.04f), Tint = Rgba.Of(0x0B1430, 0.28f) },
            new Picture("Flat.Stamp", size),
            this.ground = new(ground, size * 0.06f) { Anchor = Anchor.Fill, Margin = size * 0.15f, TakesTouches = false },
            label = new("", UiStyle.Bright(size * 0.42f)) { Anchor = Anchor.Fill, Margin = size * 0.17f, Align = Align.Centre },
        ]);
    }

    /// <param name="text">A number, or how many it is worth.</param>
    /// <param name="share">Height of the letters, of the whole.</param>
    public StampView(string text, float size, FourCornerColor ground, float share = 0.42f) : this(size, ground) =>
        (label.Text, label.Style) = (text, UiStyle.Bright(size * share));

    public string Text { set => label.Text = value; }
    public FourCornerColor Ground { set => ground.Gradient = value; }
}
