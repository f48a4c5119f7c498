/*
 * Draws a CardFace as layers on an inner node of fixed size, which Arrange then scales into
 * whatever room the card gets. Setting Card to a different face clears that node and draws it all
 * again, so nothing inside it may be kept from outside. The state decides how much is told: owned
 * cards show level and marks, reachable ones a name and a lock, unknown ones a silhouette and a
 * question mark.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>
/// A manager or a classic as a card: who it is, how rare, how far. It is drawn once for one size and scaled to the room
/// that it gets, so it looks the same in the collection, in a list and as a prize.
/// </summary>
public sealed class ManagerItemCardView : UiNode
{
    /// <summary>
    /// Margins and font sizes in Draw are meant for this size, so changing it means going through
    /// them too.
    /// </summary>
    public static readonly Vector2 DesignSize = new(320, 404);

    /// <summary>
    /// The background is inset by Rim and its radius is smaller by as much, 40 - 9 = 31, which
    /// keeps both curves parallel.
    /// </summary>
    const float Radius = 40, Rim = 9, PlateHeight = 112;

    static readonly Rgba Silhouette = Rgba.Of(0x000000, 0.42f); // black is the only tint that leaves nothing but the outline

    readonly UiNode face = new() { Size = DesignSize };

    public ManagerItemCardView(CardFace card)
    {
        // Added once and kept; only its children change with the card.
        Add(face);
        Card = card;
    }

    /// <summary>Another one, or news of the same.</summary>
    public CardFace Card
    {
        get;
        set
        {
            // Equal faces are not drawn again, so ObserveFace may repeat itself at no cost.
            if (field == value) return;
            field = value;
            face.Children.Clear();
            Draw(value);
        }
    }

    protected override float MeasureWidth() => DesignSize.X;
    /// <summary>
    /// Keeps the proportions: a width of 160 gives a height of 202.
    /// </summary>
    protected override float MeasureHeight(float width) => width * DesignSize.Y / DesignSize.X;

    protected override void Arrange(Vector2 size)
    {
        // The face keeps its full size and is centred, even if that starts outside. In a room of
        // 160 by 202 the corner is at (-80, -101) and the scale 0.5.
        var corner = (size - DesignSize) / 2;
        Place(face, corner.X, corner.Y, DesignSize.X, DesignSize.Y);
        // The tighter side wins, so nothing is stretched: 320 by 202 also gives 0.5.
        face.Scale = new(MathF.Min(size.X / DesignSize.X, size.Y / DesignSize.Y));
    }

    void Draw(CardFace card)
    {
        var isOwned = card.State == CardState.Owned;
        var colors = CardColors.Of(card);
        // Later ones lie on top: frame, background, glow, picture, and then the plate that covers
        // the picture's lower end.
        face.Children.Add([
            new Box(colors.Frame, Radius) { Anchor = Anchor.Fill, TakesTouches = false, Shadow = isOwned ? SoftShadow.Of(20, 0.42f) : default },
            new Box(colors.Background, Radius - Rim) { Anchor = Anchor.Fill, Margin = Rim, TakesTouches = false },
            new Box(Rgba.Clear, 60) { Anchor = Anchor.Top, Margin = new(0, 70), Size = new(120), Shadow = new(90, colors.Glow.Fade(0.9f)),
                TakesTouches = false },
            PictureOf(card),
            new Box(isOwned ? UiStyle.Panel : CardColors.LockedPlate, Radius - Rim) { HasFlatTop = true, Anchor = Anchor.FillBottom, Margin = Rim,
                Height = PlateHeight - Rim, TakesTouches = false },
        ]);
        // Name and sign would tell who it is, so unknown cards go without.
        if (card.State != CardState.Unknown)
            face.Children.Add([Sign(card), NameOf(card, isOwned ? UiStyle.Dark(35) : UiStyle.Dark(35) with { Color = Rgba.Of(0xC6D3EA) })]);
        if (isOwned)
        {
            face.Add(new Row
            {
                Anchor = Anchor.Bottom, Margin = new(0, 0, 0, 15), Height = 40, Spacing = 10,
                Children = { new Label(LocalizationService.Level(card.Level), UiStyle.Dark(29) with { Color = UiStyle.SoftInk }),
                    new StarsView(card.Rank, 30) { Active = card.Rank > 0 } },
            });
            // Station and amount share one spot, and the station wins. An amount of 1 is not worth
            // a tag.
            if (card.WorksAt is { } place) face.Add(Place(place));
            else if (card.Amount > 1) face.Add(Place(LocalizationService.AmountTimesX(card.Amount)));
            if (card.IsNew) face.Add(New());
            if (card.Mark != CardMark.None) face.Add(new ManagerArrowComponentView(card.Mark) { Anchor = Anchor.TopRight, Margin = new(0, -20, -16, 0) });
        }
        else face.Add(new Picture(card.State == CardState.Reachable ? PictureKeys.Lock : PictureKeys.Question, card.State == CardState.Reachable ? 44 : 62)
        {
            Anchor = Anchor.Bottom, Margin = new(0, 0, 0, card.State == CardState.Reachable ? 12 : 26), Tint = Rgba.Of(0x9FB2D6),
        });
    }

    /// <summary>Hats stand out over the frame, and the plate hides where the shoulders end.</summary>
    static Picture PictureOf(CardFace card)
    {
        // Classics are told apart by their picture key alone, so a new key for one needs this
        // prefix to get the right size and position.
        var isClassic = card.Picture.StartsWith("Picture.", StringComparison.Ordinal);
        // The plate's upper edge is 112 above the bottom. Classics start at 98 and managers at 70,
        // so 14 or 42 of the picture are hidden behind it.
        return new(card.Picture, isClassic ? 312 : 356)
        {
            Anchor = Anchor.Bottom, Margin = new(0, 0, 0, PlateHeight - (isClassic ? 14 : 42)),
                Tint = card.State == CardState.Unknown ? Silhouette : Rgba.White,
        };
    }

    static Label NameOf(CardFace card, TextStyle style) =>
        new(card.Name, style) { Anchor = Anchor.FillBottom, Margin = new(18, 0, 18, 54), Align = Align.Centre };

    /// <summary>What he is good at. With a number it hangs over the right edge, where classics leave room.</summary>
    static Row Sign(CardFace card)
    {
        var sign = new Row { Anchor = Anchor.TopLeft, Margin = new(18, 18, 0, 0), Height = 56, Padding = new(8, 0), Radius = 20, Gradient = card.SignColors,
            TakesTouches = false, Children = { new Picture(card.Sign, 40) } };
        // Without a boost the sign stays inside the upper left corner.
        if (card.Boost is null) return sign;
        (sign.Anchor, sign.Margin, sign.Padding, sign.Spacing, sign.Shadow) = (Anchor.TopRight, new(0, -24, -10, 0), new(8, 0, 16, 0), 4, UiStyle.PillShadow);
        sign.Add(new Label(card.Boost, UiStyle.Bright(32)));
        return sign;
    }

    /// <summary>
    /// Sits 6 above the plate, at 118 from the bottom. It is unrelated to the inherited Place that
    /// Arrange calls.
    /// </summary>
    static Row Place(string name) => new()
    {
        Anchor = Anchor.BottomRight, Margin = new(0, 0, 18, PlateHeight + 6), Height = 46, Padding = new(16, 0), Radius = 23, Gradient = UiStyle.Night,
            TakesTouches = false,
        Children = { new Label(name, UiStyle.Bright(25) with { Color = UIColors.Yellow }) },
    };

    static Row New() => new()
    {
        Anchor = Anchor.TopRight, Margin = new(0, -18, -22, 0), Height = 52, MinWidth = 118, Padding = new(14, 0), Justify = Align.Centre,
            Align = Align.Centre, Rotation = new(0, 0, 9), Radius = 22, Gradient = UiStyle.Red, Shadow = UiStyle.PillShadow, Outline = Rgba.White,
            OutlineWidth = 4, TakesTouches = false,
        Children = { new Label(LocalizationService.Localize("Panel.Toolbox.New"), UiStyle.Bright(32)) },
    };
}
