/*
 * Builds the sign that floats over a point in the world and offers two separate tap areas, one on
 * the sign and one below it for the horse. It decides nothing itself: the owner subscribes to both
 * buttons and switches the whole widget on and off.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Over the golden horse, until he runs: a tap offers the boost.</summary>
public sealed class HorseSign : WorldWidget
{
    const float Side = 104, HorseHeight = 170;

    public HorseSign(Vector3 over) : base(ScreenAnchor.Of(over))
    {
        // Comes to 166 by 124: the plate takes the upper 104, and the remaining 20 leave room for
        // the tip below it.
        Size = new(Side + 62, Side + 20);
        Button = Add(new ReactiveButton(Rgba.Clear) { Name = "OfferBoost", Anchor = Anchor.Fill });
        var face = Button.Add(new UiNode { Anchor = Anchor.Fill });
        // The first box is a square turned by 45 degrees. It comes before the plate, which covers
        // its upper part and leaves a corner as the tip.
        face.Children.Add([
            new Box(Rgba.Of(0xF2AE22), 5) { Anchor = Anchor.Bottom, Size = new(34), Rotation = new(0, 0, 45), Position = new(0, -9), TakesTouches = false },
            new Box(FourCornerColor.Of(0xFFF3B8, 0xF2AE22), 40) { Anchor = Anchor.FillTop, Height = Side, Shadow = UiStyle.CardShadow, TakesTouches = false },
            new Box(FourCornerColor.Of(0xFFD860, 0xF29A1E), 32) { Anchor = Anchor.FillTop, Height = Side - 16, Margin = new(8, 8, 8, 0),
                TakesTouches = false, Children = { new ShinyEffectAnimationView(32) { Looping = true } } },
            new Row
            {
                Anchor = Anchor.FillTop, Height = Side, Justify = Align.Centre, Align = Align.Centre, Spacing = 2,
                Children = { new Picture(PictureKeys.Currency(CurrencyType.Cash, atEvent: true), 66),
                    new Label("×2", new TextStyle(54) { Outline = Rgba.Of(0x8A4A06), OutlineWidth = 0.14f }) },
            },
        ]);
        Button.Add(new ButtonAnimationComponent { ReactiveButton = Button, Face = face, Depth = 6 });
        // Begins at 124, just where the sign's own area ends, so the two do not overlap.
        Horse = Add(new ReactiveButton(Rgba.Clear) { Name = "GoldenHorse", Anchor = Anchor.FillTop, Height = HorseHeight, Position = new(0, Side + 20) });
        // The wiggle is given the button and not the whole widget, so the horse's tap area keeps
        // still.
        var hop = Add(new WigglePositionView(Button));
        hop.StartWiggle();
    }

    public ReactiveButton Button { get; }

    /// <summary>He himself, below it.</summary>
    public ReactiveButton Horse { get; }
}
