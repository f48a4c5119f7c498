using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A card in the middle of the screen, with everything behind it in the shade.</summary>
public abstract class PopupView : PanelView
{
    /// <param name="title">At its top.</param>
    /// <param name="width">Of the card.</param>
    /// <param name="closesOutside">Whether a tap beside the card closes it.</param>
    protected PopupView(string title, float width = 900, bool closesOutside = true)
    {
        Frame = new(title) { Anchor = Anchor.Centre, Width = width };
        var shade = new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill };
        Children.Add([shade, Frame]);
        CloseButtons.Add(Frame.CloseButton);
        if (closesOutside) CloseButtons.Add(shade);
        OpenTransition = PanelTransitions.RiseIn(this, Frame);
        CloseTransition = PanelTransitions.SinkOut(this, Frame);
    }

    protected PanelFrame Frame { get; }
}
