/*
 * Passes the platform account of the connection on to the game and decides whether a login is
 * attempted at all.
 */
using System.Reactive.Linq;

namespace Dazidiro.Backend;

public sealed class DevicePlatformAuthService(
    IDevicePlatformAuthConnection connection, IDevicePlatformAuthAvailability availability, IDisposer disposer) : IDevicePlatformAuthService
{
    public IReadOnlyReactiveProperty<bool> IsAuthenticated { get; } =
        connection.AuthenticationId.Select(id => !string.IsNullOrWhiteSpace(id)).ToReactiveProperty().AddTo(disposer);

    public AuthenticationProvider AuthProvider => connection.AuthProvider;
    public IReadOnlyReactiveProperty<string> AuthenticationId => connection.AuthenticationId;

    /// <summary>
    /// Switched off, nothing is attempted. Otherwise an earlier opt-out stops only a silent
    /// attempt; one that the player asks for still reaches Login.
    /// </summary>
    public Task Authenticate(bool silent) =>
        !availability.IsEnabled || silent && GetHasUserOptedOut() ? Task.CompletedTask : connection.Login();

    public void Logout() => connection.Logout();
    public bool GetHasUserOptedOut() => connection.GetHasUserOptedOut();
}
