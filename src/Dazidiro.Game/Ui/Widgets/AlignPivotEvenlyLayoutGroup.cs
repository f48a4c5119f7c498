/*
 * Places children at even fractions of the padded room along one axis, and at its start, middle or
 * end across it. Measuring along that axis and arranging both go through Present, so a child that
 * is inactive or out of the layout takes no share. Each child keeps its natural size.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Spreads its children so that their pivots, not their edges, are equally far from each other and from both ends.</summary>
public sealed class AlignPivotEvenlyLayoutGroup : UiNode
{
    public enum Direction
    {
        Horizontal = 0,
        Vertical = 1,
    }

    public Direction Along { get; set => Set(ref field, value); }
    public Edges Padding { get; set => Set(ref field, value); }

    /// <summary>Where each child stands across the group.</summary>
    public Align ChildAlignment { get; set => Set(ref field, value); }

    protected override float MeasureWidth() => Along == Direction.Vertical ? base.MeasureWidth() : Present.Sum(child => child.NaturalWidth);

    protected override float MeasureHeight(float width) =>
        Along == Direction.Horizontal ? base.MeasureHeight(width) : Present.Sum(child => child.NaturalHeight(child.NaturalWidth));

    protected override void Arrange(Vector2 size)
    {
        Vector2 start = new(Padding.Left, Padding.Top), room = size - new Vector2(Padding.Width, Padding.Height);
        var children = Present.ToArray();
        for (var i = 0; i < children.Length; i++)
        {
            var child = children[i];
            var own = new Vector2(child.NaturalWidth, child.NaturalHeight(child.NaturalWidth));
            // Three children get 1/4, 2/4 and 3/4, so the ends are as far off as the neighbours.
            var gap = (i + 1f) / (children.Length + 1);
            // This too places the pivot, not the edge.
            var aside = ChildAlignment switch { Align.Centre => 0.5f, Align.End => 1, _ => 0 };
            var share = Along == Direction.Horizontal ? new Vector2(gap, aside) : new(aside, gap);
            // With room 400, no padding and one child 100 wide with pivot 0.5, the pivot stands at
            // 200 and the corner at 150.
            var corner = start + room * share - own * child.Pivot;
            Place(child, corner.X, corner.Y, own.X, own.Y);
        }
    }

    IEnumerable<UiNode> Present => Children.Where(child => child is { Active: true, InLayout: true });
}
