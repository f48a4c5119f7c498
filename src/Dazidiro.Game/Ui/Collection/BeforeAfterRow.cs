/*
 * Builds one line of a comparison in its constructor alone: icon, label, present value, a small
 * picture and the coming value. The label's Grow of 1 takes the spare width, which pushes both
 * values to the right.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What a number is, and what it will be.</summary>
public sealed class BeforeAfterRow : Row
{
    public BeforeAfterRow(string icon, string label, string now, string next)
    {
        (Gradient, Radius, MinHeight, Padding, Spacing) = (UiStyle.Row, UiStyle.RowRadius, 92, new(14, 8, 28, 8), 20);
        Children.Add([
            new IconTile(icon, 64),
            new Label(label, UiStyle.Dark(34) with { Color = UiStyle.SoftInk }) { Grow = 1 },
            new Label(now, UiStyle.Dark(40)),
            new Picture(PictureKeys.Next, 36) { Tint = UiStyle.PaleInk },
            new Label(next, UiStyle.Dark(46) with { Color = UiStyle.Good }),
        ]);
    }
}
