namespace Dazidiro.Common;

/// <summary>How a shop package is paid.</summary>
public enum ShopPurchaseType
{
    Invalid = -1,
    InGameCurrency = 1,
    AdWatch = 2,
    Free = 100,
}
