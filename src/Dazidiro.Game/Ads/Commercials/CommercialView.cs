using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

/// <summary>
/// The village cinema: a bed sheet on a washing line, a thing that turns on a small stage, one line, and heads in front.
/// It lies over everything, also over the panel that asked for it.
/// </summary>
public sealed class CommercialView : UiNode
{
    const float SheetTop = 296;

    static readonly int[] Audience = [8, 4, 2, 14, 11];

    public CommercialView(string thing, string line, FourCornerColor sheet, string secondsLeft, float shareLeft)
    {
        Anchor = Anchor.Fill;
        (CloseButton.Anchor, CloseButton.Position) = (Anchor.TopRight, new(-UiStyle.ScreenMargin, 22));
        var light = new UiNode { Anchor = Anchor.At(0.5f, 0.36f), Size = new(10), Children = { new RaysImage(1000) { Color = Rgba.White.Fade(0.3f) } } };
        Children.Add([
            new Box(FourCornerColor.Of(0x4A4C8C, 0x191D3C)) { Anchor = Anchor.Fill },
            new Garland(shareLeft) { Anchor = Anchor.FillTop },
            new Box(Rgba.Of(0x11152C), 4) { Anchor = Anchor.FillTop, Height = 8, Margin = new(-20, SheetTop - 22, -20, 0), TakesTouches = false },
            new Box(sheet, 20)
            {
                Anchor = Anchor.Fill, Margin = new(56, SheetTop, 56, 250),
                Outline = Rgba.Of(0xFFF9EC), OutlineWidth = 14, Shadow = new(150, sheet.TopLeft.Fade(0.55f)),
                Children =
                {
                    new Mask { Anchor = Anchor.Fill, Margin = 14, Radius = 10, Children = { light } },
                    Peg(0.05f), Peg(0.35f), Peg(0.65f), Peg(0.95f),
                    new Picture(thing, 900) { Anchor = Anchor.At(0.5f, 0.24f) },
                    new Label(line, UiStyle.Bright(78))
                    {
                        Anchor = Anchor.FillBottom, Height = 200, Margin = new(60, 0, 60, 165), Align = Align.Centre, Wraps = true,
                    },
                },
            },
            Heads(),
            new TimePill(secondsLeft, 41) { Anchor = Anchor.TopLeft, Position = new(UiStyle.ScreenMargin, 28) },
            CloseButton,
        ]);
    }

    /// <summary>There from the first moment, and quiet.</summary>
    public PushButton CloseButton { get; } = PushButton.Close(ButtonStyle.DarkGray);

    /// <summary>Those who came early, from behind, in the light of the sheet.</summary>
    static Row Heads()
    {
        var row = new Row { Anchor = Anchor.Bottom, Height = 440, Align = Align.End };
        for (var i = 0; i < Audience.Length; i++)
            row.Add(new Picture($"Behind.{Audience[i]}", 420) { Tint = Rgba.Of(0x6A6FA8), Margin = new(-62, 0, -62, -120 + i % 2 * 36) });
        return row;
    }

    static Box Peg(float x) =>
        new(FourCornerColor.Of(0xEBC08C, 0xB27C4B), 7) { Anchor = Anchor.At(x, 0), Size = new(24, 76), Position = new(0, -40), TakesTouches = false };

    /// <summary>Bulbs on a line that hangs a little through. They go out one after the other: the film ends with the last.</summary>
    sealed class Garland : UiNode
    {
        const int Bulbs = 9, Pieces = 24;

        static readonly uint[] Colours = [0xFFE27A, 0xFF9C7A, 0x9BE3C8];

        public Garland(float shareLeft)
        {
            for (var i = 0; i < Pieces; i++) Add(new Box(Rgba.Of(0x11152C), 3) { Origin = new(0, 0.5f), TakesTouches = false });
            for (var i = 0; i < Bulbs; i++)
            {
                var colour = Rgba.Of(Colours[i % Colours.Length]);
                var isLit = i >= Bulbs * (1 - shareLeft);
                var glow = isLit ? new SoftShadow(50, colour.Fade(0.7f)) : default;
                Add(new Box(isLit ? colour : Rgba.Of(0x2A2E58), 16) { Size = new(32, 38), Shadow = glow, TakesTouches = false });
            }
        }

        protected override void Arrange(Vector2 size)
        {
            for (var i = 0; i < Pieces; i++)
            {
                Vector2 from = OnLine((float)i / Pieces), to = OnLine((i + 1f) / Pieces);
                Place(Children[i], from.X, from.Y - 3, Vector2.Distance(from, to) + 2, 6);
                Children[i].Rotation = new(0, 0, MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI);
            }
            for (var i = 0; i < Bulbs; i++)
            {
                var at = OnLine((i + 0.5f) / Bulbs);
                Place(Children[Pieces + i], at.X - 16, at.Y, 32, 38);
            }

            Vector2 OnLine(float share) => new(share * size.X, 118 + 76 * (1 - MathF.Pow(2 * share - 1, 2)));
        }
    }
}
