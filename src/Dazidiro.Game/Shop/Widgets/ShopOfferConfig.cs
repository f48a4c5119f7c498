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

/// <summary>What the corner of an offer can be like.</summary>
public sealed record BadgeColorMapping(OfferBadgeColorType Type, FourCornerColor BackgroundGradient);

/// <summary>What the ground of a large card can be like.</summary>
public sealed record BackgroundColorGradientMapping(BackgroundColorGradientType Type, FourCornerColor Gradient);

public sealed class ShopOfferConfig : IShopOfferConfig
{
    /// <summary>Of a large card whose maker wants no other colour.</summary>
    public static readonly FourCornerColor UsualGround = FourCornerColor.Of(0x64B4F8, 0x3478D4);

    static readonly BadgeColorMapping[] BadgeColorMappings =
    [
        new(OfferBadgeColorType.Green, UiStyle.Green),
        new(OfferBadgeColorType.Red, UiStyle.Red),
        new(OfferBadgeColorType.Blue, UiStyle.Blue),
        new(OfferBadgeColorType.Yellow, FourCornerColor.Of(0xFFE27A, 0xF0B23C)),
        new(OfferBadgeColorType.Purple, UiStyle.Purple),
    ];

    static readonly BackgroundColorGradientMapping[] BackgroundColorGradientMappings =
    [
        new(BackgroundColorGradientType.Orange, FourCornerColor.Of(0xFFB356, 0xE8752E)),
        new(BackgroundColorGradientType.Purple, FourCornerColor.Of(0xA98BF5, 0x6B4BC8)),
    ];

    static readonly OfferTitleColorSettings Paper = new(UiStyle.Paper, IsTextBright: false);

    public FourCornerColor? GetBackgroundGradient(OfferBadgeColorType type) =>
        Array.Find(BadgeColorMappings, mapping => mapping.Type == type)?.BackgroundGradient;

    public FourCornerColor GetBackgroundColorGradient(BackgroundColorGradientType type) =>
        Array.Find(BackgroundColorGradientMappings, mapping => mapping.Type == type)?.Gradient ?? UsualGround;

    public OfferTitleColorSettings GetOfferTitleColorSettings(OfferTitleColorType type) =>
        GetBackgroundGradient((OfferBadgeColorType)type) is { } colour ? new(colour, IsTextBright: true) : Paper; // they have the same numbers
}
