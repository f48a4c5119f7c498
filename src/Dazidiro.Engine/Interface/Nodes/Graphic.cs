namespace Dazidiro.Engine.Interface;

/// <summary>How a node's gradient meets its tint.</summary>
public enum BlendMode
{
    Multiply,
    Add,
    Overwrite,
}

/// <summary>A node that shows something of its own, in a colour.</summary>
public abstract class Graphic : UiNode
{
    public Rgba Tint { get; set; } = Rgba.White;
    public FourCornerColor Gradient { get; set; } = FourCornerColor.White;
    public BlendMode BlendMode { get; set; }

    /// <summary>Shows also where a mask above it ends.</summary>
    public bool IgnoresMasks { get; set; }

    /// <summary>Tint and gradient together.</summary>
    protected FourCornerColor Colors => Blend(Gradient, Tint);

    /// <summary>The gradient, or a part of it, over a colour.</summary>
    protected FourCornerColor Blend(in FourCornerColor gradient, Rgba color) => BlendMode == BlendMode.Overwrite
        ? gradient
        : new(Blend(gradient.TopLeft, color), Blend(gradient.TopRight, color), Blend(gradient.BottomLeft, color), Blend(gradient.BottomRight, color));

    Rgba Blend(Rgba corner, Rgba color) => BlendMode == BlendMode.Add
        ? new(color.R + corner.R, color.G + corner.G, color.B + corner.B, color.A + corner.A)
        : color.Times(corner);
}
