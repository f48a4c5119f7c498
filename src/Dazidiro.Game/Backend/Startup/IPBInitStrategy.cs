namespace Dazidiro.Backend;

/// <summary>Who starts what talks to the service.</summary>
public enum InitType
{
    /// <summary>It starts by itself, see <see cref="PBAutoInitStrategy"/>.</summary>
    Auto = 0,

    /// <summary>The game does, and waits for it, see <see cref="PombrookInitializer"/>.</summary>
    Custom = 100,
}

public enum PombrookInitializationResult
{
    None = 0,
    Success = 1,
    NoNetworkError = 2,
    ServiceAccessError = 3,
    ServiceAccessTimeOut = 4,
}

/// <summary>Starts everything that talks to the live-operations service. After a failure it can be tried again.</summary>
public interface IPBInitStrategy
{
    /// <returns>Success when the game can begin.</returns>
    Task<PombrookInitializationResult> Initialize();
}
