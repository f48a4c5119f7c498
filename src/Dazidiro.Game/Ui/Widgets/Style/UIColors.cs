namespace Dazidiro.Ui;

/// <summary>
/// Colours with a meaning, for texts and signs over the world and on dark ground. On light panels <see cref="UiStyle"/> has
/// their darker sisters.
/// </summary>
public static class UIColors
{
    public static readonly Rgba
        Green = Rgba.Of(0x9CFF5A), Red = Rgba.Of(0xE53C69), Yellow = Rgba.Of(0xFFD16D), Orange = Rgba.Of(0xFFAA18), Purple = Rgba.Of(0xA1B5FF),
        RedText = Rgba.Of(0xFC5A5A), Green_InWorld = Rgba.Of(0x00FF6D), NotInteractable = new(0.8f, 0.8f, 0.8f, 0.8f);

    public static Rgba White => Rgba.White;

    /// <summary>"#RRGGBB", as tags in texts want them.</summary>
    public static readonly string WhiteHex = Hex(White), GreenHex = Hex(Green), RedHex = Hex(Red), YellowHex = Hex(Yellow);

    static string Hex(Rgba color) => color.ToHexCode()[..7];
}
