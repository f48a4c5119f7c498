/*
 * Answers from a list of mappings whether a kind of price may show its discount and which button
 * style it gets.
 */
using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>How the purchase button looks for each kind of price.</summary>
public interface IShopPurchaseConfig
{
    float StrikeThroughPriceOpacity { get; }

    /// <summary>Whether the higher price stands beside it.</summary>
    bool CanShowDiscount(ShopPurchaseType type);
    ButtonStyle GetButtonStyle(ShopPurchaseType type);
}

public sealed record ShopPurchaseConfig(float StrikeThroughPriceOpacity, IReadOnlyList<ShopPurchaseTypeMapping> ShopPurchaseTypeMapping) : IShopPurchaseConfig
{
    public bool CanShowDiscount(ShopPurchaseType type) => Find(type)?.CanShowDiscount == true;
    public ButtonStyle GetButtonStyle(ShopPurchaseType type) => Find(type)?.PurchaseButtonStyle ?? ButtonStyle.Green;

    /// <summary>
    /// The first mapping of a type wins, so a later duplicate has no effect. A type without one
    /// gives null, which the callers turn into no discount and a green button.
    /// </summary>
    ShopPurchaseTypeMapping? Find(ShopPurchaseType type) => ShopPurchaseTypeMapping.FirstOrDefault(mapping => mapping.Type == type);
}

public sealed record ShopPurchaseTypeMapping(ShopPurchaseType Type, bool CanShowDiscount, ButtonStyle PurchaseButtonStyle);
