using System.Numerics;

namespace Dazidiro.Engine.Interface;

// Places and sizes, in units of the reference screen, y down. Nothing is measured or arranged twice as long as nothing
// changes; a moved, scaled or turned node needs no new layout at all.
public partial class UiNode
{
    float? naturalWidth;
    (float Width, float Height)? naturalHeight;
    bool isArranged;
    Vector2 corner, size; // where the layout puts it in its parent, before Position

    /// <summary>Where it hangs in its parent. Rows and columns place their children themselves.</summary>
    public Anchor Anchor { get => new(AnchorMin, AnchorMax, Pivot); set => (AnchorMin, AnchorMax, Pivot) = value; }

    public Vector2 AnchorMin { get; set => Set(ref field, value); }
    public Vector2 AnchorMax { get; set => Set(ref field, value); }

    /// <summary>The node's own point that hangs on the anchor, from 0,0 (left top) to 1,1.</summary>
    public Vector2 Pivot { get; set => Set(ref field, value); }

    /// <summary>Away from where anchors or layout put it.</summary>
    public Vector2 Position { get; set; }

    /// <summary>Without a width it is as wide as what it holds. Where it stretches with its parent, <see cref="Margin"/> counts instead.</summary>
    public float? Width { get; set => Set(ref field, value); }

    /// <inheritdoc cref="Width"/>
    public float? Height { get; set => Set(ref field, value); }

    /// <summary>As it has come out of the layout. Setting it sets width and height.</summary>
    public Vector2 Size
    {
        get
        {
            Settle();
            return size;
        }
        set => (Width, Height) = (value.X, value.Y);
    }

    /// <summary>Room kept free round it, towards its parent's sides and towards its neighbours in a row or column.</summary>
    public Edges Margin { get; set => Set(ref field, value); }

    public float MinWidth { get; set => Set(ref field, value); }
    public float MinHeight { get; set => Set(ref field, value); }

    /// <summary>Its share of the room that is left over in a row or column; 0 takes none.</summary>
    public float Grow { get; set => Set(ref field, value); }

    /// <summary>How it stands across a row or column, if not like the others.</summary>
    public Align? AlignSelf { get; set => Set(ref field, value); }

    /// <summary>False for what hangs on its anchors even in a row or column, and adds nothing to its parent's size.</summary>
    public bool InLayout { get; set => Set(ref field, value); } = true;

    /// <summary>The width it would like to have.</summary>
    public float NaturalWidth => naturalWidth ??= MathF.Max(MinWidth, Width ?? MeasureWidth());

    /// <summary>The height it would like to have when it is so wide.</summary>
    public float NaturalHeight(float width)
    {
        if (naturalHeight is { } known && known.Width == width) return known.Height;
        var height = MathF.Max(MinHeight, Height ?? MeasureHeight(width));
        naturalHeight = (width, height);
        return height;
    }

    /// <summary>Measures and arranges again before the next look at it.</summary>
    public void InvalidateLayout()
    {
        // Whoever has neither been arranged nor measured since the last change has told its parents already.
        for (var node = this; node is not null && (node.isArranged || node.naturalWidth is not null || node.naturalHeight is not null); node = node.Parent)
        {
            node.isArranged = false;
            node.naturalWidth = null;
            node.naturalHeight = null;
        }
    }

    /// <summary>Width of what it holds: by default room for its largest child.</summary>
    protected virtual float MeasureWidth()
    {
        var width = 0f;
        foreach (var child in Children)
            if (child is { Active: true, InLayout: true })
                width = MathF.Max(width, child.NaturalWidth + child.Margin.Width);
        return width;
    }

    /// <summary>Height of what it holds when it is so wide.</summary>
    protected virtual float MeasureHeight(float width)
    {
        var height = 0f;
        foreach (var child in Children)
            if (child is { Active: true, InLayout: true })
                height = MathF.Max(height, child.NaturalHeight(child.HangingWidth(width)) + child.Margin.Height);
        return height;
    }

    /// <summary>Gives the children their places, with <see cref="Place"/> or <see cref="Hang"/>.</summary>
    protected virtual void Arrange(Vector2 size)
    {
        foreach (var child in Children)
            if (child.Active)
                Hang(child, size);
    }

    protected static void Place(UiNode child, float left, float top, float width, float height)
    {
        child.corner = new(left, top);
        child.Resize(new(width, height));
    }

    /// <summary>Puts the child where its anchors say.</summary>
    protected static void Hang(UiNode child, Vector2 size)
    {
        var width = child.HangingWidth(size.X);
        var span = (child.AnchorMax.Y - child.AnchorMin.Y) * size.Y;
        var height = span != 0 ? span - child.Margin.Height : child.NaturalHeight(width);
        var left = child.AnchorMin.X * size.X
            + (child.AnchorMax.X != child.AnchorMin.X ? child.Margin.Left : float.Lerp(child.Margin.Left, -child.Margin.Right - width, child.Pivot.X));
        var top = child.AnchorMin.Y * size.Y + (span != 0 ? child.Margin.Top : float.Lerp(child.Margin.Top, -child.Margin.Bottom - height, child.Pivot.Y));
        Place(child, left, top, width, height);
    }

    /// <summary>Brings the layout of the whole tree up to date.</summary>
    internal void Settle()
    {
        var top = this;
        while (top.Parent is not null) top = top.Parent;
        if (top.isArranged && top.rootOf is null) return;
        var room = top.rootOf is { } tree ? top.Cover(tree) : new(top.NaturalWidth, top.NaturalHeight(top.NaturalWidth));
        // What hears of its new size may ask for another one.
        for (var i = 0; i < 3 && (!top.isArranged || top.size != room); i++) top.Resize(room);
    }

    /// <summary>Lies over the window, and says how much room it has there.</summary>
    Vector2 Cover(UiTree tree)
    {
        var insets = keepsInsets ? tree.Insets : default;
        (Scale, Position) = (new(tree.Scale), new(insets.Left, insets.Top));
        return tree.Size - new Vector2(insets.Width, insets.Height) / tree.Scale;
    }

    private protected Vector2 LayoutSize => size;

    float HangingWidth(float parentWidth)
    {
        var span = (AnchorMax.X - AnchorMin.X) * parentWidth;
        return span != 0 ? MathF.Max(span - Margin.Width, MinWidth) : NaturalWidth;
    }

    void Resize(Vector2 newSize)
    {
        if (isArranged && newSize == size) return;
        size = newSize;
        isArranged = true;
        Arrange(size);
    }

    /// <summary>For properties that the layout depends on.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        InvalidateLayout();
        Parent?.InvalidateLayout();
    }
}
