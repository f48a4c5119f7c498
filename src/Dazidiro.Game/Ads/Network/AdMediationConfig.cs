namespace Dazidiro.Ads;

/// <param name="SdkKey">Of a network of others; the valley needs none.</param>
/// <param name="RetryInterval">Seconds until a load that failed is tried again.</param>
public sealed record AdMediationConfig(string SdkKey, int RetryInterval);
