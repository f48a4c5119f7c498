using Dazidiro.Engine.Interface;

namespace Dazidiro.Shop;

/// <summary>The last shelf is not for sale.</summary>
public sealed class StallCat : UiNode
{
    public StallCat()
    {
        Height = 250;
        Children.Add([new StallPlank { Anchor = Anchor.FillBottom }, new Picture("Stall.Cat", 330) { Anchor = Anchor.Bottom, Margin = new(0, 0, 0, -34) }]);
    }
}
