/*
 * Builds a picture of the raffle for one given moment: standing, turning or won. The constructor
 * does nearly all the work: it stacks scene, wheel, bulbs, pointer and desk, then lets Show set
 * the lights, the angle and the confetti. The wheel is one board, joined while turning by a trail
 * of fainter copies that the Turn setter keeps behind it. Nothing here draws a prize or runs a
 * spin; the moment and the won index come from the caller.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The raffle wheel on its little stage, and below it all that one can do with it.</summary>
public sealed class RaffleView : UiNode
{
    public enum Moment
    {
        Still,
        Turning,
        Won,
    }

    const float Side = 1000, BoardShare = 0.885f, Middle = 800;
    const int Bulbs = 24, Blur = 8;

    static readonly Rgba Dark = Rgba.Of(0x1E0616, 0.82f);

    readonly RaffleBoard board;
    readonly List<RaffleBoard> trail = [];
    readonly RaffleBulb[] bulbs;
    readonly Picture pointer;

    public RaffleView(IReadOnlyList<PrizeFace> prizes, Moment moment, int won = 0)
    {
        Anchor = Anchor.Fill;
        Add(new Box(FourCornerColor.Of(0x5A1830, 0x3A1026)) { Anchor = Anchor.Fill });
        Add(new WidePicture("Scene.Raffle", 1080, 1920, aside: "Scene.Raffle.Aside"));
        // Two shades beside the scene: 1300 wide and centred 1190 from the middle, each begins at
        // 540, the edge of the 1080 wide picture, and darkens outwards.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            Add(new Box(side < 0 ? FourCornerColor.Horizontal(Dark, Dark.Fade(0))
                : FourCornerColor.Horizontal(Dark.Fade(0), Dark)) { Anchor = Anchor.FillCentre, Width = 1300, Position = new(side * (540 + 650), 0),
                TakesTouches = false });

        var wheel = Add(new UiNode { Anchor = Anchor.Top, Size = new(Side), Position = new(0, Middle - Side / 2) });
        wheel.Add(new Box(Rgba.Clear, Side / 2) { Anchor = Anchor.Fill, Margin = 20, Shadow = new(70, Rgba.Of(0x2A0818, 0.75f)), TakesTouches = false });
        // Fast, it is seen in many places at once, in each as clearly as in the others.
        for (var i = 1; i < (moment == Moment.Turning ? Blur : 1); i++) trail.Add(wheel.Add(Board(prizes, 1f / i)));
        // Drawn over seven copies with alpha 1, 1/2 … 1/7, this one has 1/8. Each layer thins
        // those below it, so all eight end up with an equal share of 1/8. Without a trail the
        // alpha is 1.
        board = wheel.Add(Board(prizes, 1f / (trail.Count + 1)));
        wheel.Add(new Picture("Flat.Wheel.Ring", Side));
        bulbs = [.. Enumerable.Range(0, Bulbs).Select(i => wheel.Add(new RaffleBulb { Anchor = Anchor.Centre, Position = OnRing(i) }))];
        wheel.Add(new Picture("Flat.Hub", 190) { Anchor = Anchor.Centre });
        pointer = wheel.Add(new Picture("Flat.Pointer", 150) { Anchor = Anchor.Top, Position = new(0, -46), Origin = new(0.5f, 0.25f) });

        // Field 0 lies at the top, so the disc turns back by the won field's angle: field 2 of 8
        // gives -90 degrees. This has to come before Show, which replaces the angle while turning.
        Turn = won * -360f / prizes.Count;
        Show(moment, won);
        Add(Counters);
        CloseButton = Add(PushButton.Close());
        (CloseButton.Anchor, CloseButton.Position) = (Anchor.TopRight, new(-UiStyle.ScreenMargin, 24));
        if (moment == Moment.Turning)
            Add(new Label(LocalizationService.Localize("Label.Hurry"), UiStyle.Bright(44)) { Anchor = Anchor.Top, Position = new(0, Middle + Side / 2 + 44) });
        Add(new Label(LocalizationService.Localize("Name.LuckyWheel"), new TextStyle(84) { Outline = Rgba.Of(0x7A1E2C),
            OutlineWidth = 0.16f }) { Anchor = Anchor.FillTop, Position = new(0, 138), Height = 100, Align = Align.Centre,
                Gradient = FourCornerColor.Of(0xFFFFFF, 0xFFE2A0) });
        Desk = Add(new RaffleDesk { TurnButton = { Interactable = moment == Moment.Still }, Anchor = Anchor.Bottom, Width = 1080 });
    }

    public Row Counters { get; } = new() { Position = new(UiStyle.ScreenMargin, 28), Spacing = 18 };
    public RaffleDesk Desk { get; }
    public PushButton CloseButton { get; }

    /// <summary>Degrees, with the clock.</summary>
    public float Turn
    {
        // The trail lags by 2.2 degrees a copy: with seven copies the first and most opaque is
        // 15.4 degrees behind, the last 2.2. The value is not kept, only handed to the discs.
        set
        {
            board.Rotation = new(0, 0, value);
            for (var i = 0; i < trail.Count; i++) trail[i].Rotation = new(0, 0, value - 2.2f * (trail.Count - i));
        }
    }

    void Show(Moment moment, int won)
    {
        // Standing, every other bulb is lit, beginning with bulb 0.
        for (var i = 0; i < Bulbs; i++)
            bulbs[i].State = moment switch { Moment.Won => RaffleBulb.Light.Glow, Moment.Turning => RaffleBulb.Light.On,
                _ => i % 2 == 0 ? RaffleBulb.Light.On : RaffleBulb.Light.Off };
        pointer.Rotation = new(0, 0, moment == Moment.Turning ? -24 : 0);
        if (moment == Moment.Turning) Turn = 17;
        // What follows belongs to a win; at other moments the board is not told of a won field.
        if (moment != Moment.Won) return;
        board.Won = won;
        var confetti = Add(new Particles(Confetti.Style with { Burst = 120, Rate = 60, Duration = 0, Speed = (500, 1500),
            Spread = 120 }) { Anchor = Anchor.Top, Position = new(0, 420), Size = new(200, 4) });
        confetti.Play();
    }

    static RaffleBoard Board(IReadOnlyList<PrizeFace> prizes, float alpha) => new(prizes, Side * BoardShare) { Anchor = Anchor.Centre, Alpha = alpha };

    static System.Numerics.Vector2 OnRing(int bulb)
    {
        // The half step keeps the top free of a bulb: 24 bulbs stand 15 degrees apart, the first
        // at 7.5. Sine for x and minus cosine for y count from the top and with the clock.
        var (sin, cos) = MathF.SinCos((bulb + 0.5f) * MathF.Tau / Bulbs);
        return new System.Numerics.Vector2(sin, -cos) * Side * 0.4685f / 1.04f;
    }
}
