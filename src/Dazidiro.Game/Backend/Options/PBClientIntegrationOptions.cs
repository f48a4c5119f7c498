namespace Dazidiro.Backend;

/// <summary>How closely the game follows the clock of the service.</summary>
public interface IPBClientIntegrationOptions
{
    float ServerTimeUpdateIntervalSeconds { get; }

    /// <summary>So long after its last answer the time is still certain.</summary>
    float ServerTimeToleranceSeconds { get; }
}

public sealed record PBClientIntegrationOptions(float ServerTimeUpdateIntervalSeconds = 60, float ServerTimeToleranceSeconds = 300)
    : IPBClientIntegrationOptions;
