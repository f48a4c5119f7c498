using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A card in the middle of the screen, with everything behind it in the shade.</summary>
public abstract class DialogView : PanelView
{
    protected DialogView(string title, float width = 900)
    {
        Frame = new(title) { Anchor = Anchor.Centre, Width = width };
        Children.Add([new Box(UiStyle.Shade) { Anchor = Anchor.Fill }, Frame]);
        CloseButtons.Add(Frame.CloseButton);
        OpenTransition = PanelTransitions.RiseIn(this, Frame);
        CloseTransition = PanelTransitions.SinkOut(this, Frame);
    }

    protected PanelFrame Frame { get; }
}
