namespace Dazidiro.Analytics;

/// <summary>Tells the attribution service how far players get who came through an advertisement. It sends numbers with five decimals at most.</summary>
public interface IAttributionKitAnalyticsProvider : IMarketingAnalyticsProvider;
