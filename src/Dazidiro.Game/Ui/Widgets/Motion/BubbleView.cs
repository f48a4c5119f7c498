using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Something on the HUD that comes when there is news and can be tapped.</summary>
public class BubbleView : UiNode
{
    readonly ReactiveButton button;

    public BubbleView(ReactiveButton button)
    {
        this.button = button;
        Add(button);
    }

    public virtual IButton Button => button;
    public bool IsVisible { set => Active = value; }
}
