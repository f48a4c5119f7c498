using System.Numerics;

namespace Dazidiro.Engine.Interface;

/// <summary>
/// A node that stays over a place in the world, with its pivot on it. It belongs into a parent that is not scaled, like the
/// layer <see cref="UiLayer.World"/>.
/// </summary>
public class WorldWidget : UiNode
{
    public WorldWidget(ScreenAnchor pin)
    {
        Pin = pin;
        Pivot = Origin = new(0.5f, 1);
    }

    public ScreenAnchor Pin { get; set; }

    /// <summary>Distance from the eye at which it has its own size; nearer it is larger, as things are. 0 keeps the size.</summary>
    public float FullSizeAt { get; set; }

    /// <summary>How much larger it becomes near the eye: 1 as things do, less for what must not cover them.</summary>
    public float Growth { get; set; } = 1;

    float Depth => Pin.DepthIn(Tree!);

    protected override void OnLateUpdate()
    {
        if (FullSizeAt > 0) Scale = new(MathF.Pow(FullSizeAt / Depth, Growth));
        // Near ones lie over far ones. One step in a frame is enough: things move slowly past each other.
        if (Parent!.Children.Before(this) is WorldWidget { IsLive: true } behind && behind.Depth < Depth) Parent.Children.Swap(behind, this);
    }

    private protected override Vector2 Corner
    {
        get
        {
            if (Tree is null || !Matrix3x2.Invert(Parent!.WindowMatrix(), out var back)) return base.Corner;
            return Vector2.Transform(Pin.In(Tree), back) - Pivot * LayoutSize + Position;
        }
    }
}
