using System.Drawing;
using System.Numerics;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Engine.Interface;

// How it looks and what a finger finds. A node's own space has its left top corner at 0,0.
public partial class UiNode
{
    public Vector2 Scale { get; set; } = Vector2.One;

    /// <summary>Degrees: Z turns clockwise, X and Y tip it over its own axes.</summary>
    public Vector3 Rotation { get; set; }

    /// <summary>The node's own point round which it scales and turns, from 0,0 (left top) to 1,1; its middle if nobody says otherwise.</summary>
    public Vector2 Origin { get; set; } = new(0.5f);

    /// <summary>From 0 to 1, for the node and all below it.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Whether the node itself stops a touch. What shows nothing usually lets it through.</summary>
    public virtual bool TakesTouches { get; set; }

    /// <summary>False lets touches through the node and all below it.</summary>
    public bool Touchable { get; set; } = true;

    /// <summary>Another layer for the node and all below it, in which it lies over the layer's own nodes; null for its place in the tree.</summary>
    public UiLayer? Lifted
    {
        get;
        set
        {
            if (field is not null) Tree?.Drop(this);
            field = value;
            if (value is not null) Tree?.Lift(this);
        }
    }

    /// <summary>Among the lifted nodes of a layer the higher one lies in front.</summary>
    public int Order { get; set; }

    /// <summary>From the node's own space to window pixels.</summary>
    public Matrix3x2 ToWindow
    {
        get
        {
            Settle();
            return WindowMatrix();
        }
    }

    /// <summary>Upright rectangle round the node, in window pixels.</summary>
    public RectangleF WindowBounds
    {
        get
        {
            var at = ToWindow;
            Vector2 a = Vector2.Transform(default, at), b = Vector2.Transform(new(size.X, 0), at);
            Vector2 c = Vector2.Transform(size, at), d = Vector2.Transform(new(0, size.Y), at);
            Vector2 min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
            return new(min.X, min.Y, max.X - min.X, max.Y - min.Y);
        }
    }

    /// <summary>The node's middle in window pixels.</summary>
    public Vector2 WindowCentre => Vector2.Transform(Size / 2, ToWindow);

    /// <summary>Where a finger goes that looks for it, in window pixels.</summary>
    public virtual Vector2 TouchPoint => WindowCentre;

    /// <summary>A point of the window in the node's own space.</summary>
    public Vector2 FromWindow(Vector2 point) => Matrix3x2.Invert(ToWindow, out var back) ? Vector2.Transform(point, back) : new(float.NaN);

    /// <summary>Shows the node itself; what it holds comes after it. The size is that of the layout.</summary>
    protected virtual void Paint(UiPainter painter, Vector2 size) { }

    /// <summary>What lies over the children.</summary>
    protected virtual void PaintOver(UiPainter painter, Vector2 size) { }

    /// <summary>Whether a point in the node's own space is on it.</summary>
    protected virtual bool Contains(Vector2 point, Vector2 size) => point.X >= 0 && point.Y >= 0 && point.X < size.X && point.Y < size.Y;

    /// <summary>Corner radius of the window through which its children show; null if they may show everywhere.</summary>
    private protected virtual float? MaskRadius => null;

    /// <summary>Where its left top corner lies in its parent, before scaling and turning.</summary>
    private protected virtual Vector2 Corner => corner + Position;

    internal void Draw(UiPainter painter)
    {
        if (!Active || Alpha <= 0 || Scale.X == 0 || Scale.Y == 0) return;
        var before = painter.State;
        painter.State.At = ToParent() * before.At;
        painter.State.Alpha *= Alpha;
        if (Enabled) Paint(painter, size);
        if (Children.Count > 0)
        {
            var around = painter.State;
            if (MaskRadius is { } radius) painter.Mask(new(0, 0, size.X, size.Y), radius);
            if (!painter.State.IsEmpty)
                for (var i = 0; i < Children.Count; i++)
                    if (Children[i].Lifted is null)
                        Children[i].Draw(painter);
            painter.State = around;
        }
        if (Enabled) PaintOver(painter, size);
        painter.State = before;
    }

    /// <summary>Collects what lies under a point of the parent's space, front to back.</summary>
    internal void Find(Vector2 point, UiLayer layer, List<UiHit> hits)
    {
        if (!Active || !Touchable || !Matrix3x2.Invert(ToParent(), out var back)) return;
        point = Vector2.Transform(point, back);
        var isInside = Contains(point, size);
        if (MaskRadius is null || isInside)
            for (var i = Children.Count - 1; i >= 0; i--)
                if (Children[i].Lifted is null)
                    Children[i].Find(point, layer, hits);
        if (isInside && TakesTouches && Enabled) hits.Add(new(this, layer));
    }

    internal Matrix3x2 WindowMatrix() => Parent is null ? ToParent() : ToParent() * Parent.WindowMatrix();

    /// <summary>All parents' part in its transparency.</summary>
    internal float AlphaAround() => Parent is null ? 1 : Parent.Alpha * Parent.AlphaAround();

    Matrix3x2 ToParent()
    {
        var place = Corner;
        if (Scale == Vector2.One && Rotation == Vector3.Zero) return Matrix3x2.CreateTranslation(place);
        var turned = Turned();
        turned.Translation = place + Origin * size - Vector2.Transform(Origin * size, turned);
        return turned;
    }

    Matrix3x2 Turned()
    {
        if (Rotation == Vector3.Zero) return Matrix3x2.CreateScale(Scale);
        var angles = Rotation * (MathF.PI / 180);
        // Seen from straight ahead, so the third dimension only makes things narrower.
        var turn = Matrix4x4.CreateRotationX(angles.X) * Matrix4x4.CreateRotationY(angles.Y) * Matrix4x4.CreateRotationZ(angles.Z);
        return Matrix3x2.CreateScale(Scale) * new Matrix3x2(turn.M11, turn.M12, turn.M21, turn.M22, 0, 0);
    }
}
