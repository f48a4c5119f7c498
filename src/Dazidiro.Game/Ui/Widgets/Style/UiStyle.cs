using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>
/// Colours, radii and type sizes of the whole interface, in units of the reference screen. Buttons have theirs in
/// <see cref="ButtonStyleConfig"/>.
/// </summary>
public static class UiStyle
{
    /// <summary>What a finger hits without looking.</summary>
    public const float TouchTarget = 88;

    /// <summary>Between the screen's edge and what lies on it, and between the things on a panel.</summary>
    public const float ScreenMargin = 28, Gap = 16;

    const float LeastBeside = 240; // less of it would only be two stripes

    public const float PanelRadius = 48, CardRadius = 28, RowRadius = 24, ButtonRadius = 28;

    public static readonly Rgba
        Ink = Rgba.Of(0x3A466B), SoftInk = Rgba.Of(0x4A5678), PaleInk = Rgba.Of(0x8C99B8), Shade = Rgba.Of(0x0B1430, 0.55f),
        Good = Rgba.Of(0x43B047), Bad = Rgba.Of(0xE2473F), Gold = Rgba.Of(0xFFE27A), Mint = Rgba.Of(0xB8F59A);

    public static readonly FourCornerColor
        Panel = FourCornerColor.Of(0xFFFEFA, 0xECEFF8),
        Header = FourCornerColor.Of(0x5AA7F5, 0x3C82DC),
        Row = FourCornerColor.Of(0xFFFFFF, 0xF4F6FC),
        Paper = FourCornerColor.Of(0xFFFDF6, 0xF1EBDC),
        Night = FourCornerColor.Vertical(Rgba.Of(0x2B3A63, 0.92f), Rgba.Of(0x1F2B4E, 0.92f)),
        Track = Rgba.Of(0xCBD2E4),
        Green = FourCornerColor.Of(0x8BE36A, 0x4DBB45),
        Amber = FourCornerColor.Of(0xFFD35A, 0xF59E2A),
        Blue = FourCornerColor.Of(0x6CC7F2, 0x3C9BDC),
        Purple = FourCornerColor.Of(0xC9A2FF, 0x8D61DC),
        Red = FourCornerColor.Of(0xFF7D72, 0xE2473F);

    public static readonly SoftShadow
        PanelShadow = SoftShadow.Of(32, 0.5f), CardShadow = SoftShadow.Of(16), PillShadow = SoftShadow.Of(10, 0.28f);

    /// <summary>White on colour, with a dark line that keeps it readable in sunlight.</summary>
    public static readonly TextStyle
        Title = Bright(48), Heading = Bright(40), Number = Bright(40), Caption = Bright(25);

    /// <summary>Dark on light.</summary>
    public static readonly TextStyle
        Strong = Dark(35), Text = Dark(31) with { Color = SoftInk }, Small = Dark(26) with { Color = SoftInk },
        Paragraph = Dark(31) with { Font = FontFace.Medium, LineSpacing = 1.1f };

    /// <summary>Of what reaches from edge to edge on a phone: in a wide window it is no wider, and stands in the middle.</summary>
    public static float FullWidth(float room) => room < UiTree.ReferenceSize.X + LeastBeside ? room : UiTree.ReferenceSize.X;

    public static TextStyle Bright(float size) => new(size) { Outline = Rgba.Of(0x1E2A4A), OutlineWidth = 0.09f };
    public static TextStyle Dark(float size) => new(size) { Color = Ink };
}
