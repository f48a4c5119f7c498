namespace Dazidiro.Analytics;

/// <summary>What a marketing event says, in the words of those who receive it.</summary>
public static class MarketingEventContextKeys
{
    public const string Revenue = "Revenue";
    public const string Value = "value";
    public const string Currency = "currency";
    public const string AttributionKitRevenue = "ak_revenue";
    public const string AttributionKitCurrency = "ak_currency";
    public const string AttributionKitPlayTime = "ak_{0}min_totalplaytime";
    public const string AdPlatform = "ad_platform";
    public const string AdSource = "ad_source";
    public const string AdUnitName = "ad_unit_name";
}
