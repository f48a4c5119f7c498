using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A bubble that explains something: put it into what it belongs to. It lies over everything, with its tip on that thing.</summary>
public sealed class TooltipComponentView : UiNode
{
    public enum TipDirection
    {
        TopCenter = 0,
        TopLeft = 1,
        BottomCenter = 10,
        RightCenter = 20,
    }

    const float TipSide = 34;

    readonly TipDirection direction;
    readonly Box tip = new(UiStyle.Paper, 6) { Size = new(TipSide), Rotation = new(0, 0, 45), TakesTouches = false };

    /// <param name="direction">Side of the bubble that has the tip: with the tip on top it hangs below.</param>
    /// <param name="content">What it says; a column, usually.</param>
    public TooltipComponentView(TipDirection direction, params UiNode[] content)
    {
        this.direction = direction;
        InLayout = false;
        Anchor = Anchor.Fill;
        Lifted = UiLayer.Effects;
        Body = new() { Padding = new(28, 22), Spacing = 8, Radius = UiStyle.CardRadius, Gradient = UiStyle.Paper, Shadow = UiStyle.CardShadow,
            Children = { content } };
        // A button that does nothing: the tap that hides the bubble must not reach its owner, which would show it again.
        ScaledTransform = Add(new Button(Rgba.Clear) { Anchor = Anchor.Fill, Active = false, Children = { Body, tip } });
        PositionTip();
    }

    /// <summary>Comes and goes by its size.</summary>
    public UiNode ScaledTransform { get; set; }
    public Column Body { get; }

    /// <summary>Hides it; without one, every tap does.</summary>
    public IButton? HideButton { get; init; }

    /// <summary>Distance of tip and body from the anchor.</summary>
    public float TipOffset { get; init; } = TipSide / 2;

    /// <summary>Seconds until it stands.</summary>
    public float ScaleDuration { get; init; } = 0.2f;

    /// <summary>Puts the tip on its side of the bubble, and the bubble beside its owner. It grows out of the tip.</summary>
    public void PositionTip()
    {
        var (owner, body, away) = direction switch
        {
            TipDirection.TopCenter => (new Vector2(0.5f, 1), new Vector2(0.5f, 0), new Vector2(0, 1)),
            TipDirection.TopLeft => (new(0.5f, 1), new(0, 0), new(0, 1)),
            TipDirection.BottomCenter => (new(0.5f, 0), new(0.5f, 1), new(0, -1)),
            TipDirection.RightCenter => (new(0, 0.5f), new(1, 0.5f), new(-1, 0)),
            _ => throw new ArgumentOutOfRangeException(nameof(direction), direction, "No such side"),
        };
        ScaledTransform.Origin = owner;
        (tip.Anchor, tip.Position) = (new(owner, owner, new(0.5f)), away * TipOffset);
        (Body.Anchor, Body.Position) = (new(owner, owner, body), away * TipOffset);
        if (direction == TipDirection.TopLeft) Body.Position -= new Vector2(2 * TipOffset, 0);
        tip.Gradient = direction == TipDirection.BottomCenter ? UiStyle.Paper.BottomLeft : UiStyle.Paper.TopLeft;
        if (Tree is not null && direction != TipDirection.RightCenter) KeepOnScreen(Tree, owner.X, body.X);
    }

    protected override void OnEnabled() => PositionTip();

    /// <summary>The tip stays where it is; the bubble moves aside.</summary>
    void KeepOnScreen(UiTree tree, float owner, float body)
    {
        var (width, room) = (Body.NaturalWidth, tree.Size.X - 2 * UiStyle.ScreenMargin);
        var left = WindowBounds.X / tree.Scale + owner * Size.X + Body.Position.X - body * width;
        if (width < room) Body.Position += new Vector2(Math.Clamp(left, UiStyle.ScreenMargin, UiStyle.ScreenMargin + room - width) - left, 0);
    }
}
