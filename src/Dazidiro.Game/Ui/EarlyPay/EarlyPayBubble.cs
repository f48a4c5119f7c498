using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Early Pay comes in from the side, says how much, and goes again if nobody wants it.</summary>
public sealed class EarlyPayBubble : ReactiveButton
{
    public EarlyPayBubble(string amount)
    {
        (Gradient, Radius, HasFlatBottom) = (FourCornerColor.Of(0xFFFDF6, 0xF7E9C6), 44, false);
        (Size, Shadow, Outline, OutlineWidth) = (new(214, 168), UiStyle.CardShadow, UiStyle.Gold, 6);
        Children.Add([
            new Picture(PictureKeys.EarlyPay, 172) { Anchor = Anchor.Top, Position = new(-16, -58) },
            new Row { Anchor = Anchor.FillBottom, Margin = new(14, 0, 40, 14), Height = 54, Radius = 27, Gradient = UiStyle.Night, Justify = Align.Centre,
                TakesTouches = false, Children = { new Label("+" + amount, UiStyle.Bright(36) with { Color = UiStyle.Gold }) } },
        ]);
    }
}
