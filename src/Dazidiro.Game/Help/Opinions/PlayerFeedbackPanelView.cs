/*
 * Builds the feedback card: a shade behind it, a speaker picture, a title, a description, a row of
 * items and the button that opens the feedback. The constructor leaves both texts empty, so
 * whoever opens the panel has to fill them through Message0 and Message1. The shade and the card's
 * own close button are both registered in CloseButtons.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>Marga has the oil ready and wants to hear where it squeaks.</summary>
public sealed class PlayerFeedbackPanelView : PanelView
{
    readonly PictureCard card;

    public PlayerFeedbackPanelView()
    {
        var shade = new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill };
        // OpenButton can be handed over here because property initialisers run before the
        // constructor body.
        card = new PictureCard(340, "", "", OpenButton) { Anchor = Anchor.Centre }.With(PictureKeys.Speaker("Marga", "Explaining"), shines: true);
        card.Middle.Add(GameItemContainer);
        Children.Add([shade, card]);
        var close = card.Add(PushButton.Close());
        (close.InLayout, close.Anchor, close.Position) = (false, Anchor.TopRight, new(22, -22));
        CloseButtons.AddRange([shade, close]);
        OpenTransition = PanelTransitions.RiseIn(this, card);
        CloseTransition = PanelTransitions.SinkOut(this, card);
    }

    public PushButton OpenButton { get; } =
        new(LocalizationService.Localize("Panel.PlayerFeedback.Open"), ButtonStyle.Green, PictureKeys.Link) { Name = "Open" };

    /// <summary>What there is for an answer.</summary>
    public GameItemContainerView GameItemContainer { get; } = new() { MaxScalingType = GameItemStepScalingType.M, Captions = UiStyle.Dark(26) };

    public string Message0 { set => card.TitleText.Text = value; }
    public string Message1 { set => card.DescriptionText.Text = value; }
}
