namespace Dazidiro.Ads;

public interface IAdMediationConfig
{
    /// <summary>Of a network of others; the valley needs none.</summary>
    string SdkKey { get; }

    /// <summary>Seconds until a load that failed is tried again.</summary>
    int RetryInterval { get; }
}

/// <param name="KnowsPlayers">Whether the network may recognise players who allow it; the valley has no need to.</param>
public sealed record AdMediationConfig(string SdkKey, int RetryInterval, bool KnowsPlayers = false) : IAdMediationConfig;
