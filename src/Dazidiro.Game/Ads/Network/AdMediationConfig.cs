namespace Dazidiro.Ads;

public interface IAdMediationConfig
{
    /// <summary>Of a network of others; the valley needs none.</summary>
    string SdkKey { get; }

    /// <summary>Seconds until a load that failed is tried again.</summary>
    int RetryInterval { get; }
}

public sealed record AdMediationConfig(string SdkKey, int RetryInterval) : IAdMediationConfig;
