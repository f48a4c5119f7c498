using Dazidiro.Engine.Interface;

namespace Dazidiro.Tutorial;

/// <summary>Who talks: the key of portraits and name, and the colours of name plate and background.</summary>
sealed record Speaker(string Key, FourCornerColor Plate, FourCornerColor Ground)
{
    public static readonly Speaker
        Marga = new("Marga", FourCornerColor.Of(0xFFB35A, 0xF08A3C), FourCornerColor.Of(0xBFE3F7, 0x8CC6EE)),
        Kito = new("Kito", FourCornerColor.Of(0x5CC4BC, 0x2F948D), FourCornerColor.Of(0xFFE9A8, 0xFFD36B)),
        Gloss = new("Gloss", FourCornerColor.Of(0x7FA6EE, 0x4E73C8), FourCornerColor.Of(0xE3C9F5, 0xC09BE4));

    public static readonly Speaker[] All = [Marga, Kito, Gloss];

    public string Name => LocalizationService.Localize($"Name.Speaker.{Key}");
}
