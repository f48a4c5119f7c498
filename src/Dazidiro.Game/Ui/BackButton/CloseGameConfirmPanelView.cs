/*
 * Builds the question whether to leave the game: a card with Quit and Stay over a shade that fills
 * the screen. Only Quit is handed out, for the controller to act on.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Marga has a cup of tea left and keeps nobody.</summary>
public sealed class CloseGameConfirmPanelView : PanelView
{
    readonly PushButton quitButton = new(Text("Quit"), ButtonStyle.Red) { Name = "Quit" };

    public CloseGameConfirmPanelView()
    {
        var shade = new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill };
        var stay = new PushButton(Text("Stay")) { Name = "Stay" };
        var card = new PictureCard(Text("Title"), Text("Description"), quitButton, stay) { Anchor = Anchor.Centre }
            .With(PictureKeys.Speaker("Marga", "Default"));
        Children.Add([shade, card]);
        // A click beside the card counts as Stay, because the shade is a button too.
        CloseButtons.AddRange([shade, stay]);
        OpenTransition = PanelTransitions.RiseIn(this, card);
        CloseTransition = PanelTransitions.SinkOut(this, card);
    }

    public IReadOnlyButton QuitButton => quitButton;

    /// <summary>
    /// Completes the key: "Quit" is looked up as "Panel.CloseGame.Quit".
    /// </summary>
    static string Text(string name) => LocalizationService.Localize($"Panel.CloseGame.{name}");
}
