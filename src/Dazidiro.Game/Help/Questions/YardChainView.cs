using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>The links of the yard as the player has built them. What holds the others up wears its mark.</summary>
public sealed class YardChainView : Row
{
    const float Widest = 140, Room = 600;

    public YardChainView() => (Grow, Justify, Align, Spacing) = (1, Align.Centre, Align.Centre, 4);

    public void Show(IReadOnlyList<(string Picture, bool IsWeak)> links)
    {
        while (Children.Count > 0) Children[^1].Destroy();
        foreach (var (picture, isWeak) in links)
        {
            if (Children.Count > 0) Add(new Label("›", UiStyle.Dark(64) with { Color = UiStyle.PaleInk }));
            var link = Add(new Picture(picture, MathF.Min(Widest, Room / links.Count - 30)));
            if (isWeak) link.Add(new AlertBadge());
        }
    }
}
