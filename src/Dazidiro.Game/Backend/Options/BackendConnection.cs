namespace Dazidiro.Backend;

/// <summary>
/// The way to the live-operations service and what proves to it that the game asks. Whoever starts the game binds one: a
/// service within the process, or one behind an address.
/// </summary>
public sealed class BackendConnection
{
    /// <summary>What stands before the paths of the protocol.</summary>
    public required Uri Address { get; init; }

    public required string ApiKey { get; init; }

    /// <summary>Signs savegames; none is signed without it.</summary>
    public string AuthSalt { get; init; } = "";

    public int HashIterations { get; init; } = 1000;

    /// <summary>Ends with whoever made it, as it may serve more than one game.</summary>
    public required HttpMessageHandler Handler { get; init; }

    /// <summary>What the player would remove to get the service within the process back; nothing if he has that.</summary>
    public string? Setting { get; init; }

    /// <summary>Whether the build knows one service for players and another one for tests, so that there is something to choose.</summary>
    public bool HasTwoTargets { get; init; }
}
