namespace Dazidiro.Backend;

/// <summary>Knows the player by an account of his. Another one would be the way to a game service of the system.</summary>
public interface IDevicePlatformAuthConnection
{
    AuthenticationProvider AuthProvider { get; }

    /// <summary>Empty while signed out.</summary>
    IReadOnlyReactiveProperty<string> AuthenticationId { get; }

    /// <summary>Whoever cannot be signed in stays signed out.</summary>
    Task Login();
    void Logout();

    /// <summary>Then nobody signs him in unasked.</summary>
    bool GetHasUserOptedOut();
}
