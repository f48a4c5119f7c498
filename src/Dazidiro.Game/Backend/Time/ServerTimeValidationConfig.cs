namespace Dazidiro.Backend;

public interface IServerTimeValidationConfig
{
    /// <summary>So long the last answer of the service is enough to be certain of the time.</summary>
    int MaxTimeUntilValidationIsRequiredInSeconds { get; }
}

public sealed record ServerTimeValidationConfig(int MaxTimeUntilValidationIsRequiredInSeconds) : IServerTimeValidationConfig;
