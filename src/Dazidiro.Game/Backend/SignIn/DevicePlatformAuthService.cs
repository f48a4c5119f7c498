using System.Reactive.Linq;

namespace Dazidiro.Backend;

/// <summary>An account id that whoever starts the game has chosen for this profile.</summary>
public sealed record ChosenAccount(string Id);

/// <summary>
/// Signs in with an id that is kept in the profile. At first it is that of the device; two computers with the same id play
/// for one player.
/// </summary>
public sealed class DevicePlatformAuthService : IDevicePlatformAuthService
{
    public const string AccountKey = "Game.Account";

    readonly IDevicePlatformAuthAvailability availability;
    readonly PlayerPrefsStorage storage;
    readonly IPlayerPrefs preferences;
    readonly INativeDeviceId device;
    readonly ReactiveProperty<string> authenticationId;

    public DevicePlatformAuthService(
        IDevicePlatformAuthAvailability availability, PlayerPrefsStorage storage, IPlayerPrefs preferences, INativeDeviceId device, IDisposer disposer,
        ChosenAccount? chosen = null)
    {
        this.availability = availability;
        this.storage = storage;
        this.preferences = preferences;
        this.device = device;
        if (chosen is not null)
        {
            storage.SetString(AccountKey, chosen.Id);
            preferences.PlayGamesHasOptedOut = false;
        }
        authenticationId = new ReactiveProperty<string>("").AddTo(disposer);
        IsAuthenticated = authenticationId.Select(id => !string.IsNullOrWhiteSpace(id)).ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> IsAuthenticated { get; }
    public AuthenticationProvider AuthProvider => AuthenticationProvider.testing;
    public IReadOnlyReactiveProperty<string> AuthenticationId => authenticationId;

    public Task Authenticate(bool silent)
    {
        if (!availability.IsEnabled || silent && GetHasUserOptedOut()) return Task.CompletedTask;
        preferences.PlayGamesHasOptedOut = false;
        authenticationId.Value = storage.GetString(AccountKey, device.GetNativeId());
        return Task.CompletedTask;
    }

    public void Logout()
    {
        preferences.PlayGamesHasOptedOut = true;
        authenticationId.Value = "";
    }

    public bool GetHasUserOptedOut() => preferences.PlayGamesHasOptedOut;
}
