namespace Dazidiro.Analytics;

public interface IDataPlatformConfig
{
    /// <summary>Of the service that knows countries, if it wants one.</summary>
    string IpLookupAccessKey { get; }

    /// <summary>Whoever has less time left for an upload doesn't wait before he tries again.</summary>
    int TimerToleranceSeconds { get; }

    /// <summary>Attempts for one batch.</summary>
    int MaximumRetryCount { get; }

    /// <summary>As long as something is missing that events must say.</summary>
    int MetadataCheckIntervalSeconds { get; }

    /// <summary>In the profile.</summary>
    string EventCacheRelativeDirectory { get; }
    int EventCacheMaxBatchSize { get; }
    int SendEventsIntervalSeconds { get; }
    TimeSpan DefaultRetryMinimumBackoff { get; }
    TimeSpan DefaultRetryMaximumBackoff { get; }

    /// <summary>In the profile: where an older version of the game kept its events. Empty if there was none.</summary>
    string LegacyEventCacheFileName { get; }
}

public sealed record DataPlatformConfig(
    string IpLookupAccessKey, int TimerToleranceSeconds, int MaximumRetryCount, int MetadataCheckIntervalSeconds, string EventCacheRelativeDirectory,
    int EventCacheMaxBatchSize, int SendEventsIntervalSeconds, long DefaultRetryMinimumBackoffSeconds, long DefaultRetryMaximumBackoffSeconds,
    string LegacyEventCacheFileName) : IDataPlatformConfig
{
    public TimeSpan DefaultRetryMinimumBackoff => TimeSpan.FromSeconds(DefaultRetryMinimumBackoffSeconds);
    public TimeSpan DefaultRetryMaximumBackoff => TimeSpan.FromSeconds(DefaultRetryMaximumBackoffSeconds);
}

public interface IDataPlatformEndpointConfig
{
    /// <summary>Where it is described to which address events go; seen from the service behind the game.</summary>
    string GetEndpointUrl(bool useProductionBackend);
}

public sealed record DataPlatformEndpointConfig(string EndpointDebug, string EndpointRelease) : IDataPlatformEndpointConfig
{
    public string GetEndpointUrl(bool useProductionBackend) => useProductionBackend ? EndpointRelease : EndpointDebug;
}
