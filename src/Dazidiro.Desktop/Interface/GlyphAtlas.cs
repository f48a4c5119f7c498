using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Interface;
using Raylib_cs;

namespace Dazidiro.Desktop.Interface;

/// <summary>Where a letter's distance field lies in the atlas, and where it belongs: in font sizes from the pen on the baseline, y down.</summary>
readonly record struct GlyphImage(Vector4 Source, Vector2 Min, Vector2 Max)
{
    public bool IsBlank => Source == default;
}

/// <summary>The letters used so far, as distance fields in one texture; each is made when it is first written.</summary>
sealed unsafe class GlyphAtlas : IDisposable
{
    /// <summary>What the field covers on both sides of a letter's edge, as a share of the font size.</summary>
    public const float Reach = 1 / 8f;

    const int Side = 2048, FontSize = 64, Sharpness = 2;

    readonly Dictionary<(FontMetrics Font, int Letter), GlyphImage> glyphs = [];
    readonly Shelves shelves = new(Side, Side);

    public GlyphAtlas()
    {
        Texture = Rlgl.LoadTexture(null, Side, Side, PixelFormat.UncompressedGrayscale, 1);
        Rlgl.TextureParameters(Texture, 0x2801, 0x2601); // smaller and larger than life: between the pixels
        Rlgl.TextureParameters(Texture, 0x2800, 0x2601);
    }

    public uint Texture { get; }

    public GlyphImage Find(int font, int letter)
    {
        var metrics = FontMetrics.Of((FontFace)font).For(letter);
        return glyphs.TryGetValue((metrics, letter), out var glyph) ? glyph : glyphs[(metrics, letter)] = Make(metrics, letter);
    }

    public void Dispose() => Rlgl.UnloadTexture(Texture);

    GlyphImage Make(FontMetrics metrics, int letter)
    {
        const float em = FontSize * Sharpness;
        const int reach = (int)(em * Reach);
        GlyphInfo* info;
        fixed (byte* data = metrics.File) info =
            Raylib.LoadFontData(data, metrics.File.Length, (int)MathF.Round(em * metrics.LineHeight), &letter, 1, FontType.Default);
        if (info is null) return default;
        try
        {
            var ink = info->Image;
            if (ink.Data is null || ink.Width == 0 || letter <= ' ') return default;
            var (field, width, height) = DistanceField.Of(new(ink.Data, ink.Width * ink.Height), ink.Width, ink.Height, reach, Sharpness);
            if (shelves.Place(width + 1, height + 1) is not var (x, y))
            {
                shelves.Clear(); // more letters than any language needs: start again with those in use
                glyphs.Clear();
                return default;
            }
            fixed (byte* pixels = field) Rlgl.UpdateTexture(Texture, x, y, width, height, PixelFormat.UncompressedGrayscale, pixels);
            var corner = new Vector2(info->OffsetX - reach, info->OffsetY - (int)(em * metrics.Ascent) - reach) / em;
            return new(new Vector4(x, y, x + width, y + height) / Side, corner, corner + new Vector2(width, height) / FontSize);
        }
        finally
        {
            Raylib.UnloadFontData(info, 1);
        }
    }
}
