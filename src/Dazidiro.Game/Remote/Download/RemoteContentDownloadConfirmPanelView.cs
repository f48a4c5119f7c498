/*
 * Builds a shaded panel with one card, whose two buttons the controller listens to. Show fills the
 * card and can be called again for another pack.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Remote;

/// <summary>What can be fetched, and how much it is.</summary>
public sealed class RemoteContentDownloadConfirmPanelView : PanelView
{
    readonly PictureCard card;
    /// <summary>
    /// What the last Show put on the card, null before the first; kept so that the next Show can
    /// destroy it instead of adding a second picture.
    /// </summary>
    UiNode? picture;

    public RemoteContentDownloadConfirmPanelView()
    {
        ConfirmButton.Face.SetText(() => LocalizationService.Localize("Panel.RemoteContent.Download.Fetch"));
        CancelButton.Face.SetText(() => LocalizationService.Localize("Label.Cancel"));
        // The buttons exist already, as property initialisers run before the constructor's body.
        card = new(360, "", "", CancelButton, ConfirmButton) { Anchor = Anchor.Centre };
        Children.Add([new Box(UiStyle.Shade) { Anchor = Anchor.Fill }, card]);
        OpenTransition = PanelTransitions.RiseIn(this, card);
        CloseTransition = PanelTransitions.SinkOut(this, card);
    }

    public PushButton ConfirmButton { get; } = new("", ButtonStyle.Green) { Name = "Confirm" };
    public PushButton CancelButton { get; } = new("", ButtonStyle.Gray) { Name = "Cancel" };

    public void Show(string picture, string header, string description)
    {
        this.picture?.Destroy();
        this.picture = card.Put(picture, shines: true);
        (card.TitleText.Text, card.DescriptionText.Text) = (header, description);
    }
}
