namespace Dazidiro.Backend;

public enum PombrookInitializationResult
{
    None = 0,
    Success = 1,
    NoNetworkError = 2,
    ServiceAccessError = 3,
    ServiceAccessTimeOut = 4,
}

/// <summary>Starts everything that talks to the live-operations service. After a failure it can be tried again.</summary>
public interface IPombrookInitializer
{
    Task<PombrookInitializationResult> Initialize();
}
