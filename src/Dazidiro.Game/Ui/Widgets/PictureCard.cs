using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A small dialog with one thought: something to look at that stands out over its top, a title, a sentence, buttons.</summary>
public sealed class PictureCard : Column
{
    const float CardWidth = 900, PictureSize = 300, Raised = 170;

    readonly float size;

    public PictureCard(string title, string text, params UiNode[] buttons) : this(PictureSize, title, text, buttons) { }

    public PictureCard(float size, string title, string text, params UiNode[] buttons)
    {
        this.size = size;
        (Width, Padding, Spacing) = (CardWidth, new(48, size - Raised + 18, 48, 44), 16);
        (Radius, Gradient, Shadow) = (UiStyle.PanelRadius, UiStyle.Panel, UiStyle.PanelShadow);
        TitleText = new(title, UiStyle.Dark(56)) { Align = Align.Centre };
        DescriptionText = new(text, UiStyle.Dark(35) with { Color = UiStyle.SoftInk, Font = FontFace.Medium, LineSpacing = 1.1f }) { Align = Align.Centre,
            Wraps = true };
        Children.Add([
            TitleText,
            DescriptionText,
            Middle,
            new Row { Spacing = 20, Margin = new(0, 14, 0, 0), Justify = Align.Centre, Children = { buttons } },
        ]);
        foreach (var button in buttons) (button.Grow, button.Width, button.Height) = (1, 200, 120);
    }

    public Label TitleText { get; }
    public Label DescriptionText { get; }

    /// <summary>Between the sentence and the buttons.</summary>
    public Column Middle { get; } = new() { Spacing = 16 };

    /// <summary>Puts a picture on the card's upper edge, with light behind it if it is good news.</summary>
    public PictureCard With(string picture, bool shines = false, float aside = 0, float scale = 1)
    {
        Put(picture, shines, aside, scale);
        return this;
    }

    /// <inheritdoc cref="With"/>
    public UiNode Put(string picture, bool shines = false, float aside = 0, float scale = 1) =>
        Put(new Picture(picture) { Anchor = Anchor.Fill }, shines, aside, scale);

    /// <inheritdoc cref="With"/>
    public UiNode Put(Picture picture, bool shines = false, float aside = 0, float scale = 1)
    {
        var place = new UiNode { InLayout = false, Anchor = Anchor.Top, Size = new(size * scale), Margin = new(0, -Raised + size * (1 - scale), 0, 0),
            Position = new(aside, 0) };
        if (shines) place.Add(new RaysImage(size * 1.15f) { Color = UiStyle.Gold.Fade(0.6f) });
        place.Add(picture);
        Children.Insert(0, place);
        return place;
    }
}
