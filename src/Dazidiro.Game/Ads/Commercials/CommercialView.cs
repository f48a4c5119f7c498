/*
 * Builds the whole scene in its constructor and runs it in Play: the sheet drops, the time counts
 * down, the sheet is pulled up and the view destroys itself. OnUpdate turns the clock into
 * SecondsLeft, whose setter writes the time and dims the garland. Closing only raises isOver; Play
 * sees it and ends. Without Play the countdown never begins, so the view can be shown as a still.
 */
using System.Numerics;
using System.Reactive;
using System.Text.RegularExpressions;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

/// <summary>
/// The village cinema: a bed sheet on a washing line, a thing that turns on a small stage, one line, and heads in front.
/// It lies over everything, also over the panel that asked for it.
/// </summary>
public sealed partial class CommercialView : UiNode
{
    const float SheetTop = 296;
    const float DropSeconds = 0.35f, PullSeconds = 0.25f, FadeSeconds = 0.2f;

    /// <summary>
    /// Numbers of the "Behind." pictures, in the order in which they are added to the row.
    /// </summary>
    static readonly int[] Audience = [8, 4, 2, 14, 11];

    readonly Garland garland = new() { Anchor = Anchor.FillTop };
    readonly TimePill clock = new("", 41) { Anchor = Anchor.TopLeft, Position = new(UiStyle.ScreenMargin, 28) };
    readonly TextBuffer clockText = new(16); // it is written in every frame
    readonly Box sheet;
    readonly double seconds;
    /// <summary>
    /// In unscaled clock time. Null until the sheet has dropped, and OnUpdate leaves SecondsLeft
    /// alone for so long.
    /// </summary>
    double? end;
    /// <summary>
    /// Raised by closing early, and by Play itself once the waiting is done; either way the
    /// countdown stops.
    /// </summary>
    bool isOver;

    public CommercialView(Commercial film)
    {
        (Name, Anchor, seconds) = ("Commercial", Anchor.Fill, film.Seconds);
        (CloseButton.Anchor, CloseButton.Position) = (Anchor.TopRight, new(-UiStyle.ScreenMargin, 22));
        var light = new UiNode { Anchor = Anchor.At(0.5f, 0.36f), Size = new(10), Children = { new RaysImage(1000) { Color = Rgba.White.Fade(0.3f) } } };
        var colours = film.SheetColour;
        // Kept as a Box but made as a ReactiveButton, to which Clicks casts it back. The origin at
        // the top edge makes the change of scale in Play roll it down from the line and up again.
        sheet = new ReactiveButton(colours, 20)
        {
            Anchor = Anchor.Fill, Margin = new(56, SheetTop, 56, 250), Origin = new(0.5f, 0),
            Outline = Rgba.Of(0xFFF9EC), OutlineWidth = 14, Shadow = new(150, colours.TopLeft.Fade(0.55f)),
            Children =
            {
                new Mask { Anchor = Anchor.Fill, Margin = 14, Radius = 10, Children = { light } },
                Peg(0.05f), Peg(0.35f), Peg(0.65f), Peg(0.95f),
                new Picture(film.Key, 900) { Anchor = Anchor.At(0.5f, 0.24f) },
                new Label(BreakAfterSentence(LocalizationService.Localize(film.Key)), UiStyle.Bright(78))
                {
                    Anchor = Anchor.FillBottom, Height = 258, Margin = new(60, 0, 60, 107), Align = Align.Centre, Wraps = true,
                },
            },
        };
        Children.Add([
            new Box(FourCornerColor.Of(0x4A4C8C, 0x191D3C)) { Anchor = Anchor.Fill },
            new SafeAreaUIFixer
            {
                Children =
                {
                    garland,
                    new Box(Rgba.Of(0x11152C), 4) { Anchor = Anchor.FillTop, Height = 8, Margin = new(-20, SheetTop - 22, -20, 0), TakesTouches = false },
                    sheet,
                },
            },
            Heads(),
            new SafeAreaUIFixer { Children = { clock, CloseButton } },
        ]);
        CloseButton.OnClickAsObservable().Subscribe(CloseEarly).AddTo(Lifetime);
        // Comes last because the setter needs the length of the film, the clock and the garland.
        SecondsLeft = seconds;
    }

    /// <summary>There from the first moment, and quiet.</summary>
    public PushButton CloseButton { get; } = PushButton.Close(ButtonStyle.DarkGray);

    /// <summary>Somebody wants to know more about what is shown.</summary>
    public IObservable<Unit> Clicks => ((ReactiveButton)sheet).OnClickAsObservable();

    public double SecondsLeft
    {
        get;
        set
        {
            // The length must be above zero, since it divides below; Commercial.ReadAll admits 3
            // to 5.
            field = Math.Clamp(value, 0, seconds);
            // Rounded up, so 2.1 shows as 3, and 0 appears only when the time is really over.
            clock.Time = clockText.Clear().Number((int)Math.Ceiling(field)).Append('\u00A0').Term("Suffix.Seconds").Buffer;
            garland.ShareLeft = (float)(field / seconds);
        }
    }

    /// <summary>From the first picture until the sheet is gone.</summary>
    /// <returns>Whether the player has stayed to the end.</returns>
    public async Task<bool> Play()
    {
        (Alpha, sheet.Scale) = (0, new(1, 0.02f));
        // Not awaited, so that it runs together with the drop of the sheet.
        _ = this.FadeTo(1, FadeSeconds);
        await sheet.ScaleTo(Vector2.One, DropSeconds).Ease(Ease.OutBack);
        // Counted from here, so the drop doesn't shorten the film; unscaled, so a changed game
        // speed doesn't matter.
        end = Tree?.Clock.UnscaledTime + seconds;
        // Returns at once if he closed while the sheet was still dropping. IsDestroyed ends the
        // wait when the view is removed from elsewhere.
        await Wait.Until(() => isOver || SecondsLeft <= 0 || IsDestroyed);
        // Must be read before isOver is set below. A press on close during the pull no longer
        // changes the result.
        var hasStayed = !isOver;
        // Keeps OnUpdate from writing SecondsLeft again, which would put out the bulbs that the
        // next line lights.
        isOver = true;
        if (hasStayed) garland.ShareLeft = 1;
        await sheet.ScaleTo(new Vector2(1, 0.02f), PullSeconds).Ease(Ease.InQuad);
        await this.FadeTo(0, FadeSeconds);
        Destroy();
        return hasStayed;
    }

    public void CloseEarly() => isOver = true;

    protected override void OnUpdate()
    {
        if (Tree!.Input.WasPressed(Key.Escape)) CloseEarly();
        if (!isOver && end is { } time) SecondsLeft = time - Tree.Clock.UnscaledTime;
    }

    /// <summary>Those who came early, from behind, in the light of the sheet.</summary>
    static Row Heads()
    {
        var row = new Row { Anchor = Anchor.Bottom, Height = 440, Align = Align.End };
        // The negative side margins make neighbours overlap, and the lower margin alternates
        // between -120 and -84 so that the heads don't form a straight line.
        for (var i = 0; i < Audience.Length; i++)
            row.Add(new Picture($"Behind.{Audience[i]}", 420) { Tint = Rgba.Of(0x6A6FA8), Margin = new(-62, 0, -62, -120 + i % 2 * 36) });
        return row;
    }

    /// <summary>
    /// Breaks once only: "One. Two. Three." becomes two lines, the second "Two. Three."
    /// </summary>
    static string BreakAfterSentence(string text) => EndOfSentence.Replace(text, "$0\n", count: 1);

    /// <summary>
    /// Matches the space after a Latin mark, or the full-width mark itself unless it ends the text.
    /// A single sentence therefore gets no empty second line.
    /// </summary>
    [GeneratedRegex("(?<=[.?!]) |[。？！](?!$)")] private static partial Regex EndOfSentence { get; }

    static Box Peg(float x) =>
        new(FourCornerColor.Of(0xEBC08C, 0xB27C4B), 7) { Anchor = Anchor.At(x, 0), Size = new(24, 76), Position = new(0, -40), TakesTouches = false };

    /// <summary>Bulbs on a line that hangs a little through. They go out one after the other: the film ends with the last.</summary>
    sealed class Garland : UiNode
    {
        const int Bulbs = 9, Pieces = 24;

        static readonly uint[] Colours = [0xFFE27A, 0xFF9C7A, 0x9BE3C8];

        public Garland()
        {
            // The pieces of the line must be added before the bulbs: ShareLeft and Arrange find
            // bulb i at Pieces + i.
            for (var i = 0; i < Pieces; i++) Add(new Box(Rgba.Of(0x11152C), 3) { Origin = new(0, 0.5f), TakesTouches = false });
            for (var i = 0; i < Bulbs; i++) Add(new Box(Rgba.Clear, 16) { Size = new(32, 38), TakesTouches = false });
        }

        public float ShareLeft
        {
            set
            {
                for (var i = 0; i < Bulbs; i++)
                {
                    var colour = Rgba.Of(Colours[i % Colours.Length]);
                    // They go out from the left. At 0.7 the limit is 9 * 0.3 = 2.7, so bulbs 0 to
                    // 2 are dark and six are lit; at 1 all are lit, at 0 none.
                    var isLit = i >= Bulbs * (1 - value);
                    var bulb = (Box)Children[Pieces + i];
                    (bulb.Gradient, bulb.Shadow) = isLit ? (colour, new(50, colour.Fade(0.7f))) : (Rgba.Of(0x2A2E58), default(SoftShadow));
                }
            }
        }

        protected override void Arrange(Vector2 size)
        {
            for (var i = 0; i < Pieces; i++)
            {
                Vector2 from = OnLine((float)i / Pieces), to = OnLine((i + 1f) / Pieces);
                // Each piece is a straight bar from one point of the curve to the next, turned
                // about its left end. The 3 is half its thickness, and the 2 extra units cover the
                // joints.
                Place(Children[i], from.X, from.Y - 3, Vector2.Distance(from, to) + 2, 6);
                Children[i].Rotation = new(0, 0, MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI);
            }
            for (var i = 0; i < Bulbs; i++)
            {
                // Each bulb hangs at the middle of its ninth of the width, so none sits at the
                // very end; the 16 below is half its width.
                var at = OnLine((i + 0.5f) / Bulbs);
                Place(Children[Pieces + i], at.X - 16, at.Y, 32, 38);
            }

            // A parabola: 118 at both ends and 118 + 76 = 194 in the middle.
            Vector2 OnLine(float share) => new(share * size.X, 118 + 76 * (1 - MathF.Pow(2 * share - 1, 2)));
        }
    }
}
