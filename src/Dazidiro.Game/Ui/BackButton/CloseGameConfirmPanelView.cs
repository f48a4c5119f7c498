using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public sealed class CloseGameConfirmPanelView : PanelView
{
    readonly PushButton quitButton = new(LocalizationService.Localize("Panel.CloseGame.Quit"), ButtonStyle.Red) { Name = "Quit", Grow = 1 };

    public CloseGameConfirmPanelView()
    {
        var stay = new PushButton(LocalizationService.Localize("Panel.CloseGame.Stay")) { Name = "Stay", Grow = 1 };
        var frame = new PanelFrame(LocalizationService.Localize("Panel.CloseGame.Title"))
        {
            Anchor = Anchor.Centre, Width = 860,
            Body =
            {
                Children =
                {
                    new Label(LocalizationService.Localize("Panel.CloseGame.Description"), UiStyle.Paragraph) { Wraps = true, Margin = new(8, 12) },
                    new Row { Spacing = UiStyle.Gap, Children = { quitButton, stay } },
                },
            },
        };
        Children.Add([new Box(UiStyle.Shade) { Anchor = Anchor.Fill }, frame]);
        CloseButtons.AddRange([frame.CloseButton, stay]);
        OpenTransition = PanelTransitions.RiseIn(this, frame);
        CloseTransition = PanelTransitions.SinkOut(this, frame);
    }

    public IReadOnlyButton QuitButton => quitButton;
}
