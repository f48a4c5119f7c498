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
    protected FourCornerColor Colors => BlendMode == BlendMode.Overwrite
        ? Gradient
        : new(Blend(Gradient.TopLeft), Blend(Gradient.TopRight), Blend(Gradient.BottomLeft), Blend(Gradient.BottomRight));

    Rgba Blend(Rgba corner) => BlendMode == BlendMode.Add
        ? new(Tint.R + corner.R, Tint.G + corner.G, Tint.B + corner.B, Tint.A + corner.A)
        : new(Tint.R * corner.R, Tint.G * corner.G, Tint.B * corner.B, Tint.A * corner.A);
}
