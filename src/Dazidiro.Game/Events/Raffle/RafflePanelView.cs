/*
 * Builds the raffle screen: scene, wheel, title, close button and desk, with the transitions for
 * opening and closing. LuckyWheelPanelController drives the wheel through BoardView and the
 * controls through Desk. HandOver is the last act of a win, when a copy of the prize leaves the
 * wheel and flies to the middle.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The raffle wheel on its little stage, and below it all that one can do with it.</summary>
public sealed class RafflePanelView : LuckyWheelPanelView
{
    /// <summary>
    /// Distance of the wheel's centre from the top. BoardView and SkipText are both placed by it,
    /// so they move together.
    /// </summary>
    const float Middle = 800;

    static readonly Rgba Dark = Rgba.Of(0x1E0616, 0.82f);

    public RafflePanelView()
    {
        Add(new Box(FourCornerColor.Of(0x5A1830, 0x3A1026)) { Anchor = Anchor.Fill });
        Add(new WidePicture("Scene.Raffle", 1080, 1920, aside: "Scene.Raffle.Aside"));
        // Shades for screens wider than the picture. Half of 1080 plus half of 1300 puts the inner
        // edge of each shade on the picture's edge, where it is clear, and it darkens outwards.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            Add(new Box(side < 0 ? FourCornerColor.Horizontal(Dark, Dark.Fade(0))
                : FourCornerColor.Horizontal(Dark.Fade(0), Dark)) { Anchor = Anchor.FillCentre, Width = 1300, Position = new(side * (540 + 650), 0),
                TakesTouches = false });
        var close = PushButton.Close();
        (close.Anchor, close.Position) = (Anchor.TopRight, new(-UiStyle.ScreenMargin, 24));
        // Entered in CloseButtons as well as in Children: the one makes it close the panel, the
        // other makes it seen.
        CloseButtons.Add(close.KnownAs(ArrowLocation.FullScreenPanelBackButton));
        var title = new Label("", new TextStyle(84) { Outline = Rgba.Of(0x7A1E2C), OutlineWidth = 0.16f })
        {
            Anchor = Anchor.FillTop, Position = new(0, 138), Height = 100, Align = Align.Centre, Gradient = FourCornerColor.Of(0xFFFFFF, 0xFFE2A0),
        };
        title.SetText(() => LocalizationService.Localize("Name.LuckyWheel"));
        SkipText.SetText(() => LocalizationService.Localize("Label.Hurry"));
        Children.Add([BoardView, SkipText, title, close, Desk]);
        // Needs BoardView, which its initialiser has made before this body runs.
        OpenTransition = PanelTransitions.RiseIn(this, BoardView);
        CloseTransition = PanelTransitions.FadeOut(this);
    }

    /// <summary>Keys of those that take a moment.</summary>
    public static IReadOnlyList<string> LargePictures { get; } = ["Scene.Raffle", "Flat.Wheel", "Flat.Wheel.Ring", "Flat.Wheel.Slot"];

    public LuckyWheelBoardView BoardView { get; } = new() { Anchor = Anchor.Top, Margin = new(0, Middle - LuckyWheelBoardView.Side / 2, 0, 0) };
    public RaffleDesk Desk { get; } = new() { Anchor = Anchor.Bottom, Width = 1080 };

    /// <summary>As long as it turns.</summary>
    public Label SkipText { get; } = new("", UiStyle.Bright(44))
    {
        Anchor = Anchor.Top, Position = new(0, Middle + LuckyWheelBoardView.Side / 2 + 44), Active = false,
    };

    /// <summary>The prize flies from the wheel to the middle of the screen, where the player gets it.</summary>
    public Tween HandOver(float seconds)
    {
        // Key, size and place are read from the prize on the board, so the copy can start exactly
        // where that one is.
        var prize = BoardView.TakePrize();
        var side = prize.Size.X;
        // FromWindow brings the centre into the panel's own coordinates, and half a side less
        // gives the corner that Position wants. The scale of 1.22 is the one that RaffleBoard
        // gives the won prize, so its size does not jump.
        var flying = Add(new Picture(prize.Key, side) { Position = FromWindow(prize.WindowCentre) - new Vector2(side / 2), Scale = new(1.22f) });
        flying.ScaleTo(1.9f, seconds).Ease(Ease.OutBack);
        // The goal is the corner of a centred picture: in a panel of 1080 by 1920, a side of 100
        // ends at 490, 910. The tween given back is the flight; the fade of 0.3 seconds begins
        // after it and removes the copy, so whoever awaits the flight does not wait for that.
        return flying.MoveTo((Size - new Vector2(side)) / 2, seconds).Ease(Ease.InOutCubic)
            .OnCompleted(() => flying.FadeTo(0, 0.3f).Ease(Ease.InQuad).OnCompleted(flying.Destroy));
    }
}
