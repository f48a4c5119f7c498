namespace Dazidiro.Backend;

/// <summary>A connection that knows an older account of the player, by which the service finds him when the new one is still unknown there.</summary>
public interface ILegacyPlatformAuthProvider
{
    /// <summary>Only if the player has said so, and until both accounts are linked.</summary>
    bool HasLegacyMode { get; }

    AuthenticationProvider LegacyAuthProvider { get; }
    string LegacyAuthenticationId { get; }
    void EndLegacyMode();
}
