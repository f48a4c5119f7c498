/*
 * Lays out the assignment screen from plain values, without any model behind it. The constructor
 * sets the garage's name and picture for good and places the still empty Stats row and Cards grid.
 * The caller then fills these with AddStat and AddCard, in the order in which they shall appear,
 * and subscribes to the buttons itself.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Which classic works for a garage: the garage with its trucks above, everybody who could help below.</summary>
sealed class AssignmentView : UiNode
{
    const float StageHeight = 540, Side = 24;

    /// <param name="garage">Its name.</param>
    /// <param name="picture">The garage from outside, with who works there.</param>
    public AssignmentView(string garage, string picture)
    {
        Anchor = Anchor.Fill;
        Frame = Add(new PanelFrame(garage) { Anchor = Anchor.FillCentre, Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin,
            Margin = new(0, 132, 0, UiStyle.ScreenMargin) });
        // Previous has to go in first, so that Next finds index 2 and both stand behind the
        // heading's first child.
        Frame.Heading.Children.Insert(1, Previous);
        Frame.Heading.Children.Insert(2, Next);
        (Frame.Body.Padding, Frame.Body.Spacing) = (0, 0);
        // From top to bottom. The stage has a fixed height, and the scroll with the cards grows
        // into what the other rows leave.
        Frame.Body.Children.Add([
            new Mask { Height = StageHeight, Children = { new Picture(picture, 1200) { Anchor = Anchor.Centre, Position = new(84, 10) } } },
            Trucks, Stats,
            new Scroll(Cards) { Grow = 1, Height = 100, Radius = UiStyle.PanelRadius },
        ]);
    }

    public PanelFrame Frame { get; }
    public PushButton Previous { get; } = new("", ButtonStyle.Blue, PictureKeys.Back) { Name = "Previous", Width = UiStyle.TouchTarget };
    public PushButton Next { get; } = new("", ButtonStyle.Blue, PictureKeys.Next) { Name = "Next", Width = UiStyle.TouchTarget };
    public GarageUpgradeComponentView Trucks { get; } = new() { Margin = new(Side, 16, Side, 0) };

    /// <summary>What the garage's trucks can do.</summary>
    public Row Stats { get; } = new() { Padding = new(Side, 14, Side, 0), Spacing = 14 };
    /// <summary>
    /// The 8 on top of Side gives 32 at the left and right, which leaves room for the green border
    /// that stands out by 10 around a card.
    /// </summary>
    public Grid Cards { get; } = new() { Columns = 3, Spacing = new(22, 50), Padding = new(Side + 8, 50, Side + 8, 50) };

    /// <param name="boost">What the classic makes of it.</param>
    public void AddStat(string icon, string value, string? boost = null) => Stats.Add(new Row
    {
        Grow = 1, Height = 92, Padding = new(12, 0), Spacing = 10, Justify = Align.Centre, Radius = UiStyle.RowRadius,
        Gradient = boost is null ? UiStyle.Row : UiStyle.Green, Shadow = SoftShadow.Of(8, 0.18f),
        Children =
        {
            boost is null ? new IconTile(icon, 54) : new Picture(icon, 50),
            new Label(value, boost is null ? UiStyle.Dark(38) : UiStyle.Bright(40)),
            new Label(boost ?? "", UiStyle.Bright(32) with { Color = UiStyle.Gold }) { Active = boost is not null },
        },
    });

    /// <param name="card">Who works somewhere can be taken out.</param>
    /// <param name="isHere">Works for this garage.</param>
    public PushButton AddCard(CardFace card, bool isHere = false)
    {
        // Read from the card, while isHere comes from the caller, so the two have to agree. A
        // classic that works for another garage gets the red button but no border; one that works
        // here gets both.
        var isTaken = card.WorksAt is not null;
        var view = new UiNode { Children = { new CollectionCardView(card) { Anchor = Anchor.FillTop } } };
        // Goes in at index 0 to lie behind the card. The negative margin makes it larger than the
        // card, so that only a rim of 10 is seen; the column's spacing of 14 keeps it off the
        // button.
        if (isHere) view.Children.Insert(0, new Box(UiStyle.Green, 46) { Anchor = Anchor.Fill, Margin = -10 });
        var button = new PushButton(LocalizationService.Localize(isTaken ? "Label.Unassign" : "Label.Assign"),
            isTaken ? ButtonStyle.Red : ButtonStyle.Green) { Height = 96 };
        Cards.Add(new Column { Spacing = 14, Children = { view, button } });
        // The caller's only direct hold on this card: the click has to be bound to it, as nothing
        // is subscribed here.
        return button;
    }
}
