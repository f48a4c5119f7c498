/*
 * Lays out the help panel in its constructor: a shade over all, a frame, and in the frame the
 * speaker with a greeting, the scrolling questions and the ask button. Questions starts empty and
 * AskButton has no action here; whoever uses the panel fills the one and listens to the other. The
 * frame is also what the two transitions move.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>Marga has heard every question before. One is open at a time; its answer has a picture and the way there.</summary>
public sealed class HelpPanelView : PanelView
{
    public HelpPanelView(string title, string greeting)
    {
        Add(new Box(UiStyle.Shade) { Anchor = Anchor.Fill });
        // As wide as the reference screen less a margin on both sides, and starting below the
        // counters and the income tag of the main HUD.
        var frame = Add(new PanelFrame(title, FourCornerColor.Of(0xFFB55A, 0xEE8438)) { Anchor = Anchor.FillCentre,
            Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin, Margin = new(0, MainHudView.CountersHeight + MainHudView.IncomeTagHeight, 0, 10) });
        CloseButtons.Add(frame.CloseButton);
        frame.Body.Padding = new(28, 0, 28, 24);
        frame.Body.Children.Add([
            new Row
            {
                Height = 244, Spacing = 24, Align = Align.End,
                Children =
                {
                    new Picture(PictureKeys.Speaker("Marga", "Default"), 226),
                    new SpeechBubble(new(greeting, UiStyle.Dark(42)) { Wraps = true }, Anchor.Left) { Grow = 1, MinHeight = 130, Margin = new(0, 0, 0, 44) },
                },
            },
            new Scroll(Questions) { Grow = 1, Radius = UiStyle.RowRadius },
            new Row { Spacing = 20, Margin = new(0, 8, 0, 0), Children = { AskButton } },
        ]);
        OpenTransition = PanelTransitions.RiseIn(this, frame);
        CloseTransition = PanelTransitions.SinkOut(this, frame);
    }

    /// <summary>
    /// Set before the constructor body runs, which already puts it into the Scroll.
    /// </summary>
    public Column Questions { get; } = new() { Spacing = 14 };
    public PushButton AskButton { get; } = new(LocalizationService.Localize("Panel.Help.Write"), ButtonStyle.Blue, PictureKeys.Letter) { Name = "Ask",
        Grow = 1, Height = 112 };
}
