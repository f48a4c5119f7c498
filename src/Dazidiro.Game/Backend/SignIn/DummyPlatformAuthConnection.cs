using Dazidiro.Engine.Storage;

namespace Dazidiro.Backend;

/// <summary>An account id that whoever starts the game has chosen for this profile.</summary>
/// <param name="FormerId">Whose player the account shall be, too.</param>
public sealed record ChosenAccount(string Id, string? FormerId = null);

/// <summary>
/// In place of a game service there is an id that is kept in the profile. At first it is that of the device; two computers
/// with the same id play for one player.
/// </summary>
public sealed class DummyPlatformAuthConnection : IDevicePlatformAuthConnection, ILegacyPlatformAuthProvider
{
    const string AccountKey = "Game.Account", FormerAccountKey = "Game.FormerAccount";

    readonly IKeyValueStore storage;
    readonly IPlayerPrefs preferences;
    readonly INativeDeviceId device;
    readonly ReactiveProperty<string> authenticationId;

    public DummyPlatformAuthConnection(
        IKeyValueStore storage, IPlayerPrefs preferences, INativeDeviceId device, IDisposer disposer, ChosenAccount? chosen = null)
    {
        this.storage = storage;
        this.preferences = preferences;
        this.device = device;
        authenticationId = new ReactiveProperty<string>("").AddTo(disposer);
        if (chosen is null) return;
        Choose(chosen);
        preferences.PlayGamesHasOptedOut = false;
    }

    public AuthenticationProvider AuthProvider => AuthenticationProvider.testing;
    public IReadOnlyReactiveProperty<string> AuthenticationId => authenticationId;

    public bool HasLegacyMode => LegacyAuthenticationId.Length > 0;
    public AuthenticationProvider LegacyAuthProvider => AuthProvider;
    public string LegacyAuthenticationId => storage.GetString(FormerAccountKey);

    public Task Login()
    {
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

    public void EndLegacyMode()
    {
        storage.Delete(FormerAccountKey);
        storage.Save();
    }

    /// <summary>From the next start on the profile has an account that nobody knows; that of the device would lead back to its player.</summary>
    public void Renew() => Choose(new(Guid.NewGuid().ToString()));

    /// <summary>Both ids reach the disk together: without the older one the account would get a player of its own, and keep him.</summary>
    void Choose(ChosenAccount account)
    {
        storage.SetString(AccountKey, account.Id);
        if (account.FormerId is { } former) storage.SetString(FormerAccountKey, former);
        else storage.Delete(FormerAccountKey);
        storage.Save();
    }
}
