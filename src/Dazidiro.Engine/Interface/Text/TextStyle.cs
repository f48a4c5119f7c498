namespace Dazidiro.Engine.Interface;

/// <summary>How a text is written.</summary>
/// <param name="Size">Of the font, in units.</param>
public sealed record TextStyle(float Size)
{
    public static readonly TextStyle Default = new(32);

    public FontFace Font { get; init; }
    public Rgba Color { get; init; } = Rgba.White;

    /// <summary>A line round each letter; its width is a share of the letters' distance field, 0 to 0.45.</summary>
    public Rgba Outline { get; init; } = Rgba.Black;
    public float OutlineWidth { get; init; }

    /// <summary>Distance of lines, 1 is the font's own.</summary>
    public float LineSpacing { get; init; } = 1;
}
