/*
 * Builds the popup with two fixed places, an arrow between them, and the texts and button around.
 * The constructor sets up the layout once with empty texts, and each opening then fills in the
 * garage's name, the descriptions and, through Show, the two cards.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Asked before a garage changes its classic: the one who leaves is small and pale, the one who comes is large.</summary>
public sealed class TruckAssignmentPopupView : PopupView
{
    /// <summary>
    /// Size and paleness belong to the places and not to the cards, so they hold for whatever card
    /// Show puts in.
    /// </summary>
    readonly UiNode assigned = new() { Width = 300, Alpha = 0.6f }, selected = new() { Width = 360 };

    public TruckAssignmentPopupView() : base("", width: 940)
    {
        (Frame.Body.Padding, Frame.Body.Spacing) = (new(40, 30, 40, 40), 40);
        Frame.Body.Children.Add([
            DescriptionText,
            new Row
            {
                Justify = Align.Centre, Spacing = 26, Margin = new(0, 20, 0, 0),
                Children =
                {
                    new Column { Spacing = 12, Children = { assigned, CardText } },
                    new Box(UiStyle.Green, 48) { Size = new(96), Shadow = UiStyle.PillShadow, Outline = Rgba.White, OutlineWidth = 7,
                        Children = { new Picture(PictureKeys.Next, 58) { Anchor = Anchor.Centre } } },
                    selected,
                },
            },
            ConfirmButton,
        ]);
        // The frame's own close button serves as the no; there is no separate one in the body.
        CancelButton = Frame.CloseButton;
    }

    public string Garage { set => Frame.Title = value; }
    public Label DescriptionText { get; } = new("", UiStyle.Text) { Align = Align.Centre };

    /// <summary>Below the one who leaves.</summary>
    public Label CardText { get; } = new("", UiStyle.Small) { Align = Align.Centre };
    /// <summary>
    /// Its text is the same for each garage, so it is localized once, when the view is made.
    /// </summary>
    public PushButton ConfirmButton { get; } =
        new(LocalizationService.Localize("Popup.Assignment.Truck.Confirm")) { Name = "Confirm", Height = 128, Face = { TextStyle = new(52) } };
    public ReactiveButton CancelButton { get; }

    public void Show(CardFace leaves, CardFace comes)
    {
        foreach (var (place, card) in new[] { (assigned, leaves), (selected, comes) })
        {
            // The view is used again for later questions. Without this, the new card would be
            // added to the one from last time.
            place.Children.Clear();
            place.Add(new ManagerItemCardView(card) { Anchor = Anchor.FillTop });
        }
    }
}
