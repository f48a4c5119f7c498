namespace Dazidiro.Backend;

/// <summary>The account by which the service recognises the player on another computer.</summary>
[ClientImplementation]
public interface IPlatformAccountProvider
{
    IReadOnlyReactiveProperty<bool> IsAuthenticated { get; }
    AuthenticationProvider AuthProvider { get; }

    /// <summary>Empty while signed out.</summary>
    IReadOnlyReactiveProperty<string> AuthenticationId { get; }
}

public interface ICloudSaveDeviceAuthService
{
    /// <param name="silent">Without asking the player anything.</param>
    Task Authenticate(bool silent);
}

public interface IDevicePlatformAuthService : IPlatformAccountProvider, ICloudSaveDeviceAuthService
{
    void Logout();

    /// <summary>Then nobody signs him in unasked.</summary>
    bool GetHasUserOptedOut();
}
