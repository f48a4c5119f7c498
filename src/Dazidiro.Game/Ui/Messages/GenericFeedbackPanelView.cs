/*
 * Builds a card with icon, title, text and a close button above a shade, and closes on a press of
 * either the button or the shade. The controller sets Message at each opening, before the player
 * reads the card.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A message with one button.</summary>
public sealed class GenericFeedbackPanelView : PanelView
{
    readonly Picture icon = new(null) { Anchor = Anchor.Fill };
    readonly PictureCard card;

    public GenericFeedbackPanelView()
    {
        var shade = new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill };
        var close = new PushButton("", ButtonStyle.Green) { Name = "Close" };
        close.Face.SetText(() => LocalizationService.Localize("Label.Close"));
        card = new PictureCard("", "", close) { Anchor = Anchor.Centre };
        card.Put(icon);
        Children.Add([shade, card]);
        CloseButtons.AddRange([shade, close]);
        OpenTransition = PanelTransitions.RiseIn(this, card);
        CloseTransition = PanelTransitions.SinkOut(this, card);
    }

    public GenericFeedbackPanelDto Message
    {
        // Each set overwrites all that the last message left. An empty text hides the description,
        // and a null icon becomes the info picture.
        set
        {
            (card.TitleText.Text, card.DescriptionText.Text, card.DescriptionText.Active) = (value.Title, value.Message, value.Message.Length > 0);
            icon.Key = value.Icon ?? PictureKeys.Info;
        }
    }
}
