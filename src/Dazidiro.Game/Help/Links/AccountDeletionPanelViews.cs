/*
 * Holds the common shape of the two deletion panels: a card with a picture, a cancel and a confirm
 * button, over a shade. The two sealed classes differ only in their picture. All texts start
 * empty, so whoever uses a panel must set them before it is seen.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>A question before the end of an account. Staying is as easy as going on.</summary>
public abstract class AccountDeletionPanelView : PanelView
{
    readonly PictureCard card;
    readonly PushButton confirmButton = new("", ButtonStyle.Red) { Name = "Confirm" }, cancelButton = new("", ButtonStyle.Gray) { Name = "Cancel" };

    protected AccountDeletionPanelView(string picture)
    {
        // A button over the whole screen, added before the card so that it lies behind it: a press
        // beside the card cancels.
        var shade = new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill };
        card = new PictureCard("", "", cancelButton, confirmButton) { Anchor = Anchor.Centre }.With(picture);
        Children.Add([shade, card]);
        CloseButtons.AddRange([shade, cancelButton]);
        OpenTransition = PanelTransitions.RiseIn(this, card);
        CloseTransition = PanelTransitions.SinkOut(this, card);
    }

    /// <summary>
    /// Not among the CloseButtons: what confirming does, closing included, is left to the
    /// controller.
    /// </summary>
    public IReadOnlyButton ConfirmButton => confirmButton;
    public string TitleText { set => card.TitleText.Text = value; }
    public string DescriptionText { set => card.DescriptionText.Text = value; }
    public string ConfirmButtonText { set => confirmButton.Text = value; }
    public string CancelButtonText { set => cancelButton.Text = value; }
}

public sealed class AccountDeletionLegalPanelView() : AccountDeletionPanelView(PictureKeys.Speaker("Kito", "Shocked"));

public sealed class AccountDeletionConsequencesPanelView() : AccountDeletionPanelView(PictureKeys.Drawer);
