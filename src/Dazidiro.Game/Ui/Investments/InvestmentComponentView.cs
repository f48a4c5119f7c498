/*
 * The card of one project, from top to bottom: picture, title, description, and then either the
 * price button or a check mark. IsBought swaps those two. The card only holds the nodes; its
 * texts, picture and clicks come from outside.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A project that is offered: what it is, what it brings, what it costs.</summary>
public sealed class InvestmentComponentView : Column
{
    const float IconSize = 190, TitleHeight = 88;

    public InvestmentComponentView()
    {
        (Padding, Spacing) = (18, 12);
        (Radius, Gradient, Shadow) = (UiStyle.CardRadius, UiStyle.Row, UiStyle.PillShadow);
        // A corner radius of half the size makes it a circle.
        CheckmarkContainer = new(UiStyle.Green, UiStyle.TouchTarget / 2)
        {
            Size = new(UiStyle.TouchTarget), AlignSelf = Align.Centre, TakesTouches = false,
                Children = { new Picture(PictureKeys.Check, 60) { Anchor = Anchor.Centre } },
        };
        BuyButton.KnownAs(ArrowLocation.InvestmentPurchaseButton);
        Children.Add([IconImage, HeaderText, DescriptionText, BuyButton, CheckmarkContainer]);
        // Must come after CheckmarkContainer has been created, because the setter touches it.
        IsBought = false;
    }

    public Picture IconImage { get; } = new(null, IconSize) { AlignSelf = Align.Centre };
    /// <summary>
    /// The fixed height keeps descriptions and buttons level across neighbouring cards, whether a
    /// title wraps or not.
    /// </summary>
    public Label HeaderText { get; } = new("", UiStyle.Strong) { Wraps = true, Align = Align.Centre, Height = TitleHeight };
    public Label DescriptionText { get; } = new("", UiStyle.Text) { Align = Align.Centre };
    public PushButton BuyButton { get; } = new("", ButtonStyle.Green) { Name = "Buy", Height = 104, HasPrice = true };
    public Box CheckmarkContainer { get; }

    public bool IsBought { set => (BuyButton.Active, CheckmarkContainer.Active) = (!value, value); }
}
