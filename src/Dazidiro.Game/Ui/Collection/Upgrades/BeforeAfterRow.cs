/*
 * Shows an icon, a label and a value with its successor, and is filled through its setters after
 * it has been made, so a running stat can rewrite the same row.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What a number is, and what it will be.</summary>
public sealed class BeforeAfterRow : Row
{
    readonly IconTile icon = new(null, 64);
    readonly Label label = new("", UiStyle.Dark(34) with { Color = UiStyle.SoftInk }) { Grow = 1 };
    /// <summary>
    /// The coming value is larger and in another colour, so that it stands out from the present
    /// one.
    /// </summary>
    readonly PushedLabel now = new(UiStyle.Dark(40)), next = new(UiStyle.Dark(46) with { Color = UiStyle.Good });
    readonly Picture arrow = new(PictureKeys.Next, 36) { Tint = UiStyle.PaleInk };

    public BeforeAfterRow()
    {
        (Gradient, Radius, MinHeight, Padding, Spacing) = (UiStyle.Row, UiStyle.RowRadius, 92, new(14, 8, 28, 8), 20);
        Children.Add([icon, label, now, arrow, next]);
    }

    public string Icon { set => icon.Key = value; }
    public string Label { set => label.Text = value; }
    public string Now { get => now.Text; set => now.Text = value; }

    /// <summary>Empty when nothing more can come.</summary>
    public string Next
    {
        get => next.Text;
        // "×1.25" shows the value and the arrow, and an empty text hides both, leaving just the
        // present value. Null is not allowed, since the length is read.
        set => (next.Text, next.Active, arrow.Active) = (value, value.Length > 0, value.Length > 0);
    }
}
