using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>How much the player has of something: its icon and a number on a dark pill.</summary>
public sealed class CounterPill : Row
{
    const float PillHeight = 74, IconSize = 66;

    public CounterPill(string icon)
    {
        Gradient = UiStyle.Night;
        Radius = PillHeight / 2;
        Shadow = UiStyle.PillShadow;
        Height = PillHeight;
        Padding = new(6, 0, 28, 0);
        Spacing = 10;
        Icon = Add(new Picture(icon, IconSize));
        Number = Add(new Label("", UiStyle.Number) { Grow = 1 });
    }

    public Picture Icon { get; }

    /// <summary>Write a running number with <see cref="Label.SetText"/>: it makes no new strings.</summary>
    public Label Number { get; }
}
