using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public sealed class SavegameLoadingErrorPanelView : PanelView
{
    readonly Label descriptionText = new("", UiStyle.Paragraph) { Wraps = true };
    readonly PushButton contactUsButton = new(LocalizationService.ErrorEmailButton, ButtonStyle.Blue) { Name = "ContactUs" };

    public SavegameLoadingErrorPanelView()
    {
        Lifted = UiLayer.Loading; // the launch screen is still up when there is nothing to load
        Add(new Box(UiStyle.Shade) { Anchor = Anchor.Fill });
        var frame = Add(new PanelFrame(LocalizationService.ErrorTitleSavegameLoading) { Anchor = Anchor.Centre, Width = 900, Body = { Children = { descriptionText, contactUsButton } } });
        CloseButtons.Add(frame.CloseButton);
        OpenTransition = PanelTransitions.RiseIn(this, frame);
        CloseTransition = PanelTransitions.SinkOut(this, frame);
    }

    public string Description { set => descriptionText.Text = value; }
    public IReadOnlyButton ContactUsButton => contactUsButton;
}
