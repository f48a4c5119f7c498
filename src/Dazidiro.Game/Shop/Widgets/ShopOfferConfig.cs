using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>The colours that offers can ask for by name.</summary>
public interface IShopOfferConfig
{
    /// <returns>Null for none, and for one that nobody knows.</returns>
    FourCornerColor? GetBackgroundGradient(OfferBadgeColorType type);
    FourCornerColor GetBackgroundColorGradient(BackgroundColorGradientType type);
    OfferTitleColorSettings GetOfferTitleColorSettings(OfferTitleColorType type);
}

/// <summary>How the label with an offer's name looks.</summary>
/// <param name="Gradient">Its ground.</param>
public readonly record struct OfferTitleColorSettings(FourCornerColor Gradient, bool IsTextBright);

public sealed class ShopOfferConfig : IShopOfferConfig
{
    /// <summary>Of a large card whose maker wants no other colour.</summary>
    public static readonly FourCornerColor UsualGround = FourCornerColor.Of(0x64B4F8, 0x3478D4);

    static readonly OfferTitleColorSettings Paper = new(UiStyle.Paper, IsTextBright: false);

    public FourCornerColor? GetBackgroundGradient(OfferBadgeColorType type) => ColourOf((OfferTitleColorType)type); // they have the same numbers

    public FourCornerColor GetBackgroundColorGradient(BackgroundColorGradientType type) => type switch
    {
        BackgroundColorGradientType.Orange => FourCornerColor.Of(0xFFB356, 0xE8752E),
        BackgroundColorGradientType.Purple => FourCornerColor.Of(0xA98BF5, 0x6B4BC8),
        _ => UsualGround,
    };

    public OfferTitleColorSettings GetOfferTitleColorSettings(OfferTitleColorType type) =>
        ColourOf(type) is { } colour ? new(colour, IsTextBright: true) : Paper;

    static FourCornerColor? ColourOf(OfferTitleColorType type) => type switch
    {
        OfferTitleColorType.Green => UiStyle.Green,
        OfferTitleColorType.Red => UiStyle.Red,
        OfferTitleColorType.Blue => UiStyle.Blue,
        OfferTitleColorType.Yellow => FourCornerColor.Of(0xFFE27A, 0xF0B23C),
        OfferTitleColorType.Purple => UiStyle.Purple,
        _ => null,
    };
}
