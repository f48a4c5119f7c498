using System.Numerics;

namespace Dazidiro.Engine.Interface;

/// <summary>
/// Children side by side. Each gets the room that it needs; what is left goes to those that grow, what is missing comes
/// from those that have no size of their own. It can have a fill, like any box.
/// </summary>
public abstract class RowOrColumn : Box
{
    readonly bool isColumn;
    float[] lengths = [];
    bool? takesTouches;

    private protected RowOrColumn(bool isColumn)
    {
        this.isColumn = isColumn;
        Gradient = Rgba.Clear;
        takesTouches = null;
    }

    /// <summary>If nobody says otherwise, it stops touches when it has a fill.</summary>
    public override bool TakesTouches { get => takesTouches ?? Gradient.TopLeft.A > 0; set => takesTouches = value; }

    /// <summary>Between two children.</summary>
    public float Spacing { get; set => Set(ref field, value); }
    public Edges Padding { get; set => Set(ref field, value); }

    /// <summary>Where the children stand together when there is more room than they need.</summary>
    public Align Justify { get; set => Set(ref field, value); }

    /// <summary>Where each child stands across the line.</summary>
    public Align Align { get; set => Set(ref field, value); }

    protected override float MeasureWidth()
    {
        var (sum, count, widest) = (0f, 0, 0f);
        foreach (var child in Children)
        {
            if (child is not { Active: true, InLayout: true }) continue;
            var width = child.NaturalWidth + child.Margin.Width;
            (sum, count, widest) = (sum + width, count + 1, MathF.Max(widest, width));
        }
        return Padding.Width + (isColumn ? widest : sum + Spacing * Math.Max(count - 1, 0));
    }

    protected override float MeasureHeight(float width)
    {
        var inner = width - Padding.Width;
        var (sum, count, highest) = (0f, 0, 0f);
        if (!isColumn) Share(new(inner, 0));
        for (var i = 0; i < Children.Count; i++)
        {
            var child = Children[i];
            if (child is not { Active: true, InLayout: true }) continue;
            var height = child.NaturalHeight(isColumn ? Across(child, inner) : lengths[i]) + child.Margin.Height;
            (sum, count, highest) = (sum + height, count + 1, MathF.Max(highest, height));
        }
        return Padding.Height + (isColumn ? sum + Spacing * Math.Max(count - 1, 0) : highest);
    }

    protected override void Arrange(Vector2 size)
    {
        var inner = new Vector2(size.X - Padding.Width, size.Y - Padding.Height);
        var left = Share(inner);
        var at = left * Justify.Share();
        for (var i = 0; i < Children.Count; i++)
        {
            var child = Children[i];
            if (!child.Active) continue;
            if (!child.InLayout)
            {
                Hang(child, size);
                continue;
            }
            var across = Across(child, isColumn ? inner.X : inner.Y, lengths[i]);
            var margin = child.Margin;
            var room = isColumn ? inner.X - margin.Width : inner.Y - margin.Height;
            var aside = (room - across) * (child.AlignSelf ?? Align).Share();
            if (isColumn) Place(child, Padding.Left + margin.Left + aside, Padding.Top + at + margin.Top, across, lengths[i]);
            else Place(child, Padding.Left + at + margin.Left, Padding.Top + margin.Top + aside, lengths[i], across);
            at += lengths[i] + (isColumn ? margin.Height : margin.Width) + Spacing;
        }
    }

    /// <summary>Finds the children's lengths along the line, and gives the room that nobody wants.</summary>
    float Share(Vector2 inner)
    {
        if (lengths.Length < Children.Count) lengths = new float[Children.Count + 4];
        var (left, grow, soft) = ((isColumn ? inner.Y : inner.X) + Spacing, 0f, 0f);
        for (var i = 0; i < Children.Count; i++)
        {
            var child = Children[i];
            if (child is not { Active: true, InLayout: true }) continue;
            lengths[i] = isColumn ? child.NaturalHeight(Across(child, inner.X)) : child.NaturalWidth;
            left -= lengths[i] + Spacing + (isColumn ? child.Margin.Height : child.Margin.Width);
            grow += child.Grow;
            soft += Softness(child, lengths[i]);
        }
        if (left > 0 ? grow == 0 : soft == 0) return MathF.Max(left, 0);
        for (var i = 0; i < Children.Count; i++)
        {
            var child = Children[i];
            if (child is not { Active: true, InLayout: true }) continue;
            lengths[i] += left > 0 ? left * child.Grow / grow : MathF.Max(left, -soft) * Softness(child, lengths[i]) / soft;
        }
        return 0;
    }

    /// <summary>How much a child can give when there is too little room.</summary>
    float Softness(UiNode child, float length) =>
        (isColumn ? child.Height : child.Width) is null ? MathF.Max(length - (isColumn ? child.MinHeight : child.MinWidth), 0) : 0;

    float Across(UiNode child, float room, float length = 0)
    {
        room -= isColumn ? child.Margin.Width : child.Margin.Height;
        if ((child.AlignSelf ?? Align) == Align.Stretch && (isColumn ? child.Width : child.Height) is null) return room;
        return MathF.Min(isColumn ? child.NaturalWidth : child.NaturalHeight(length), room);
    }
}
