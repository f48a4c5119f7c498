/*
 * Lays out a popup for one box: its picture before rays, its name, the guaranteed items, the bonus
 * items and a place for a purchase button. The constructor builds all this once, and the
 * controller fills the exposed nodes at each opening.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A box with all that may be in it: what always is, and what needs luck.</summary>
public sealed class GachaInfoPanelView : PopupView
{
    const float BoxSize = 380;

    readonly Column bonus;

    /// <summary>
    /// The property initialisers have run before this body, so their nodes can be placed here. The
    /// bonus section is kept in a field because HasBonus has to hide its title along with its
    /// items.
    /// </summary>
    public GachaInfoPanelView() : base("", width: 900)
    {
        (Frame.Body.Padding, Frame.Body.Spacing) = (new(40, 24, 40, 40), 26);
        Frame.Body.Children.Add([
            new UiNode
            {
                // The place is 340 high and the picture 380, so it stands out by 20 above and
                // below. It is a sibling of the mask, not its child, and so is not cut off.
                Height = BoxSize - 40,
                Children =
                {
                    new Mask
                    {
                        Anchor = Anchor.Fill, Radius = UiStyle.CardRadius,
                        Children =
                        {
                            new Box(FourCornerColor.Of(0x9AD3F5, 0x5BA4E6)) { Anchor = Anchor.Fill },
                            new RaysImage(620) { Color = Rgba.White.Fade(0.3f) },
                        },
                    },
                    BoxImage,
                },
            },
            NameText,
            Section("Panel.GachaInfo.Guaranteed", GuaranteedItemsContainer),
            bonus = Section("Panel.GachaInfo.Bonus", BonusItemsContainer),
            PurchasePlace,
        ]);
    }

    public string HeaderText { set => Frame.Title = value; }
    public Picture BoxImage { get; } = new(null, BoxSize) { Anchor = Anchor.Centre };
    public Label NameText { get; } = new("", UiStyle.Dark(52)) { Align = Align.Centre };
    public GameItemContainerView GuaranteedItemsContainer { get; } = new();
    public GameItemContainerView BonusItemsContainer { get; } = new();
    public bool HasBonus { set => bonus.Active = value; }

    /// <summary>For the button that sells it.</summary>
    public Column PurchasePlace { get; } = new();

    static Column Section(string term, GameItemContainerView items)
    {
        var title = new Label("", UiStyle.Dark(36) with { Color = UiStyle.SoftInk }) { Align = Align.Centre };
        title.SetText(() => LocalizationService.Localize(term));
        return new() { Spacing = 14, Padding = new(20, 18, 20, 24), Gradient = UiStyle.Row, Radius = UiStyle.CardRadius, Children = { title, items } };
    }
}
