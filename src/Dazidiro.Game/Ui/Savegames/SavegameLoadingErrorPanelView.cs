/*
 * Lays out the error card: a description, a mail button, and the offer of a new game with a text
 * of its own. The controller sets the description and decides on the offer for each error. A tap
 * beside the card does not close it, since closing may end the program.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public sealed class SavegameLoadingErrorPanelView : PopupView
{
    readonly Label descriptionText = new("", UiStyle.Paragraph) { Wraps = true };
    readonly Label newGameDescription = new("", UiStyle.Paragraph) { Wraps = true };

    public SavegameLoadingErrorPanelView() : base("", closesOutside: false)
    {
        Lifted = UiLayer.Loading; // the launch screen is still up when there is nothing to load
        Frame.Body.Children.Add([descriptionText, ContactUsButton, newGameDescription, NewGameButton]);
        Frame.TitleText.SetText(() => LocalizationService.ErrorTitleSavegameLoading);
        newGameDescription.SetText(() => LocalizationService.ErrorNewGameDescription);
        ContactUsButton.Face.SetText(() => LocalizationService.ErrorEmailButton);
        NewGameButton.Face.SetText(() => LocalizationService.ErrorNewGameButton);
        // Stays hidden until the controller has an error that allows it.
        OffersNewGame = false;
    }

    public string Description { set => descriptionText.Text = value; }
    public PushButton ContactUsButton { get; } = new("", ButtonStyle.Blue) { Name = "ContactUs" };
    public PushButton NewGameButton { get; } = new("", ButtonStyle.Green) { Name = "NewGame" };

    /// <summary>
    /// Text and button are switched together, so that neither stands there without the other.
    /// </summary>
    public bool OffersNewGame { set => newGameDescription.Active = NewGameButton.Active = value; }
}
