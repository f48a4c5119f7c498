using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>
/// What the HUD has only at the event. One bar over the whole width says how far the next prize is; everything else keeps
/// the place that it has in every yard.
/// </summary>
public sealed class EventMilestoneBar : Row
{
    const float BarHeight = 44, Side = 112;

    readonly ProgressBar bar = new(UiStyle.Amber, BarHeight) { Gradient = Rgba.Of(0x141B36) };
    readonly Label number;

    public EventMilestoneBar(int milestone, string amount, float progress, PrizeFace next)
    {
        (Gradient, Radius, Shadow) = (UiStyle.Night, 42, UiStyle.CardShadow);
        (Height, Padding, Spacing, Align) = (84, new(8, 0, 0, 0), 14, Align.Centre);
        Add(new Box(UiStyle.Amber, 34) { Size = new(68), TakesTouches = false,
            Children = { (number = new Label($"{milestone}", UiStyle.Bright(38)) { Anchor = Anchor.Fill, Align = Align.Centre }) } });
        (bar.Value, bar.Text) = (progress, amount);
        Add(new UiNode { Grow = 1, Height = BarHeight, Children = { bar } });
        bar.Anchor = Anchor.Fill;
        bar.Height = null;
        // The prize is larger than the bar that leads to it.
        Prize = Add(new ReactiveButton(Rgba.Clear) { Name = "OpenMilestones", Size = new(Side), Margin = new(0, -14, -12, -14) });
        Prize.Add(new GameItemView(next.Icon, next.Rarity) { Anchor = Anchor.Fill, Text = next.Amount });
    }

    public ReactiveButton Prize { get; }
}
