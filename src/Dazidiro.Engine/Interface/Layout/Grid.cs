/*
 * Measuring and arranging both go through Lay, so the height reported and the places given come
 * from the same walk over the rows.
 */
using System.Numerics;

namespace Dazidiro.Engine.Interface;

/// <summary>Children in rows of so many, all equally wide; each row is as high as its highest.</summary>
public class Grid : UiNode
{
    public int Columns { get; set => Set(ref field, value); } = 2;

    /// <summary>Between columns, and between rows.</summary>
    public Vector2 Spacing { get; set => Set(ref field, value); }
    public Edges Padding { get; set => Set(ref field, value); }

    protected override float MeasureWidth() =>
        Padding.Width + Spacing.X * (Columns - 1) + Columns * base.MeasureWidth();

    protected override float MeasureHeight(float width) => Lay(width, place: false);

    protected override void Arrange(Vector2 size) => Lay(size.X, place: true);

    float Lay(float width, bool place)
    {
        // With a width of 320, padding of 10 on each side, 20 between and 2 columns, a cell is
        // (320 - 20 - 20) / 2 = 140 wide.
        var cell = (width - Padding.Width - Spacing.X * (Columns - 1)) / Columns;
        var top = Padding.Top;
        for (var first = 0; first < Children.Count;)
        {
            var (end, count, height) = (first, 0, 0f);
            // Children that are inactive or out of the layout fall within the row's range but use
            // up no column.
            for (; end < Children.Count && count < Columns; end++)
                if (Children[end] is { Active: true, InLayout: true } child)
                    (count, height) = (count + 1, MathF.Max(height, child.NaturalHeight(cell)));
            if (place)
            {
                var column = 0;
                for (var i = first; i < end; i++)
                    if (Children[i] is { Active: true, InLayout: true } child)
                        Place(child, Padding.Left + column++ * (cell + Spacing.X), top, cell, height);
            }
            if (count > 0) top += height + Spacing.Y;
            first = end;
        }
        // Takes off the gap after the last row: rows of 40 and 60 with padding 10 and spacing 5
        // bring top from 10 to 55 to 120, so the result is 115 + 10 = 125. With no rows, the
        // maximum keeps the top padding whole.
        return MathF.Max(top - Spacing.Y, Padding.Top) + Padding.Bottom;
    }
}
