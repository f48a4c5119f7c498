/*
 * Builds the frame of a stall popup from a title and a time text that are given once, at
 * construction. It makes the shade, the card with its awning, the close button and the time pill;
 * subclasses then add their content to Body, below the title.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>A small stall for a single offer: the awning is its heading, below it is room for goods and prices.</summary>
public abstract class StallPopupView : PanelView
{
    const float CardWidth = 940, AwningHeight = 168;

    protected StallPopupView(string title, string timeLeft)
    {
        var shade = new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill };
        var close = PushButton.Close();
        (close.Anchor, close.Position) = (Anchor.TopRight, new(-20, 18));
        // Starts the content at 168 + 18 = 186, below the awning that covers the top of the same
        // mask.
        Body = new() { Anchor = Anchor.FillTop, Padding = new(40, AwningHeight + 18, 40, 40), Spacing = 18 };
        Body.Add(new Label(title, UiStyle.Dark(64)) { Align = Align.Centre });
        var stall = new Mask
        {
            Anchor = Anchor.FillTop, Radius = UiStyle.PanelRadius,
            Children = { new StallWall { Anchor = Anchor.Fill }, Body, new StallAwning { Anchor = Anchor.FillTop, Height = AwningHeight } },
        };
        var timer = new TimePill(timeLeft, 34) { Anchor = Anchor.TopLeft, Position = new(24, 30) };
        Card = new(Rgba.White, UiStyle.PanelRadius) { Anchor = Anchor.Centre, Width = CardWidth, Shadow = UiStyle.PanelShadow,
            Children = { stall, close, timer } };
        Children.Add([shade, Card]);
        // The shade counts as a close button too, so a tap beside the card closes the panel.
        CloseButtons.AddRange([close, shade]);
        // Card has to be set before this, as both transitions take it.
        OpenTransition = PanelTransitions.RiseIn(this, Card);
        CloseTransition = PanelTransitions.SinkOut(this, Card);
    }

    protected Box Card { get; }
    protected Column Body { get; }
}
