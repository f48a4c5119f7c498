/*
 * Lays out the next junkyard's panel: a framed card with picture, name, description and button. It
 * sets only the fixed texts itself; the picture, name, description and the button's state are left
 * to the controller, through the public properties.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Says whether the next junkyard can be entered, and leads there.</summary>
public sealed class NextDazidiroPanelView : PanelView
{
    const float PictureSize = 520;

    public NextDazidiroPanelView()
    {
        // The properties below are initialised before this body runs, so the button already exists
        // here. Texts are given as functions, not as finished strings.
        NextButton.Face.SetText(() => LocalizationService.Localize("Panel.NextDazidiro.Go"));
        var frame = Add(new PanelFrame("") { Anchor = Anchor.Centre, Width = 900 });
        frame.TitleText.SetText(() => LocalizationService.Localize("Panel.NextDazidiro.Title"));
        OpenCards = [frame];
        CloseButtons.Add(frame.CloseButton);
        // Order counts: from top to bottom on the card, and the rays come before the picture they
        // surround.
        frame.Body.Children.Add([
            new UiNode { Height = PictureSize, Children = { new RaysImage(PictureSize * 0.6f) { Color = UiStyle.Gold.Fade(0.4f) }, DazidiroImage } },
            DazidiroName, DescriptionText, NextButton,
        ]);
        OpenTransition = PanelTransitions.RiseIn(this, frame);
        CloseTransition = PanelTransitions.SinkOut(this, frame);
    }

    public Picture DazidiroImage { get; } = new(null, PictureSize) { Anchor = Anchor.Centre };
    public Label DazidiroName { get; } = new("", UiStyle.Dark(52)) { Align = Align.Centre };
    public Label DescriptionText { get; } = new("", UiStyle.Paragraph) { Align = Align.Centre, Wraps = true };
    public PushButton NextButton { get; } = new("", ButtonStyle.Green) { Name = "Go", Height = 124, Margin = new(0, 12, 0, 0) };
}
