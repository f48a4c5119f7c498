/*
 * Builds a dark rounded row with a clock picture and a label, every part but the spacing scaled
 * from one text size.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>How long something lasts, on a dark pill, usually with a clock.</summary>
public class TimePill : Row
{
    readonly Label label;

    public TimePill(string time, float size = 34, bool hasClock = true)
    {
        (Gradient, Radius, Padding, Spacing) = (UiStyle.Night, size * 0.9f, new(size * 0.45f, 0, size * 0.75f, 0), 10);
        // At the default size of 34 the pill is 61.2 high with a radius of 30.6, exactly half, so
        // its ends are round.
        Height = size * 1.8f;
        Add(new Picture(PictureKeys.Clock, size * 1.1f) { Tint = UiStyle.Gold, Active = hasClock });
        label = Add(new Label(time, UiStyle.Bright(size)));
    }

    public ReadOnlySpan<char> Time { set => label.SetText(value); }
}
