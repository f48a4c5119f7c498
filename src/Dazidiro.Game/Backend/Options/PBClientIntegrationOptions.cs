namespace Dazidiro.Backend;

/// <summary>How closely the game keeps to the service.</summary>
public interface IPBClientIntegrationOptions
{
    InitType InitType { get; }
    float ServerTimeUpdateIntervalSeconds { get; }

    /// <summary>So long after its last answer the time is still certain.</summary>
    float ServerTimeToleranceSeconds { get; }

    /// <inheritdoc cref="IPBDataSyncOptions.DataCacheInMemoryOnly"/>
    bool DataCacheInMemoryOnly { get; }
}

public sealed record PBClientIntegrationOptions(
    InitType InitType, float ServerTimeUpdateIntervalSeconds, float ServerTimeToleranceSeconds, bool DataCacheInMemoryOnly = false)
    : IPBClientIntegrationOptions;
