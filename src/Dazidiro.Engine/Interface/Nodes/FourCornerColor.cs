namespace Dazidiro.Engine.Interface;

/// <summary>A colour for each corner, mixed between them. A plain colour is the same in all.</summary>
public readonly record struct FourCornerColor(Rgba TopLeft, Rgba TopRight, Rgba BottomLeft, Rgba BottomRight)
{
    public static readonly FourCornerColor White = Rgba.White;

    public static FourCornerColor Vertical(Rgba top, Rgba bottom) => new(top, top, bottom, bottom);
    public static FourCornerColor Horizontal(Rgba left, Rgba right) => new(left, right, left, right);

    /// <summary>0xRRGGBB for top and bottom, as palettes are written down.</summary>
    public static FourCornerColor Of(uint top, uint bottom) => Vertical(Rgba.Of(top), Rgba.Of(bottom));

    /// <summary>The colour at a point from 0,0 (left top) to 1,1.</summary>
    public Rgba At(float x, float y) => Rgba.Lerp(Rgba.Lerp(TopLeft, TopRight, x), Rgba.Lerp(BottomLeft, BottomRight, x), y);

    public static FourCornerColor Lerp(FourCornerColor from, FourCornerColor to, float t) =>
        new(Rgba.Lerp(from.TopLeft, to.TopLeft, t), Rgba.Lerp(from.TopRight, to.TopRight, t),
            Rgba.Lerp(from.BottomLeft, to.BottomLeft, t), Rgba.Lerp(from.BottomRight, to.BottomRight, t));

    public static implicit operator FourCornerColor(Rgba all) => new(all, all, all, all);
}
