using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public sealed class CloseGameConfirmPanelView : DialogView
{
    readonly PushButton quitButton = new(Text("Quit"), ButtonStyle.Red) { Name = "Quit", Grow = 1 };

    public CloseGameConfirmPanelView() : base(Text("Title"))
    {
        var stay = new PushButton(Text("Stay")) { Name = "Stay", Grow = 1 };
        Frame.Body.Children.Add([
            new Label(Text("Description"), UiStyle.Paragraph) { Wraps = true, Margin = new(8, 12) },
            new Row { Spacing = UiStyle.Gap, Children = { quitButton, stay } },
        ]);
        CloseButtons.Add(stay);
    }

    public IReadOnlyButton QuitButton => quitButton;

    static string Text(string name) => LocalizationService.Localize($"Panel.CloseGame.{name}");
}
