using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public sealed class SavegameLoadingErrorPanelView : DialogView
{
    readonly Label descriptionText = new("", UiStyle.Paragraph) { Wraps = true };
    readonly Label newGameDescription = new(LocalizationService.ErrorNewGameDescription, UiStyle.Paragraph) { Wraps = true };

    public SavegameLoadingErrorPanelView() : base(LocalizationService.ErrorTitleSavegameLoading, closesOutside: false)
    {
        Lifted = UiLayer.Loading; // the launch screen is still up when there is nothing to load
        Frame.Body.Children.Add([descriptionText, ContactUsButton, newGameDescription, NewGameButton]);
        OffersNewGame = false;
    }

    public string Description { set => descriptionText.Text = value; }
    public PushButton ContactUsButton { get; } = new(LocalizationService.ErrorEmailButton, ButtonStyle.Blue) { Name = "ContactUs" };
    public PushButton NewGameButton { get; } = new(LocalizationService.ErrorNewGameButton, ButtonStyle.Green) { Name = "NewGame" };

    public bool OffersNewGame { set => newGameDescription.Active = NewGameButton.Active = value; }
}
