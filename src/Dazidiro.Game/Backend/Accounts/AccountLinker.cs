using System.Reactive.Linq;
using Dazidiro.Analytics;

namespace Dazidiro.Backend;

public interface IAccountLinker
{
    /// <summary>From now on it links by itself, whenever something has changed and it can.</summary>
    void Initialize();

    /// <returns>Whether the signed-in account is the player's afterwards.</returns>
    Task<bool> LinkAccounts();
}

public sealed class AccountLinker(IPombrookAPI pbApi, IPlatformAccountProvider platformAccountProvider, INetworkConnectionProvider network,
    IPlayerPrefs preferences, LoginReports logins, IPBLoggerProxy logger, IDisposer disposer, ILegacyPlatformAuthProvider? legacy = null)
    : IAccountLinker
{
    Task<bool>? linking;
    string? linkedAccountId;
    bool isLinking; // before there is a task, too: a service within the program answers during the call

    bool CanLink =>
        !isLinking && linkedAccountId != pbApi.Account.Id && network.IsConnected.Value && pbApi.Account.IsAuthenticated
            && platformAccountProvider.IsAuthenticated.Value && IsSameAccount;

    /// <summary>Another account than the last one is another player, which the next start settles.</summary>
    bool IsSameAccount => !preferences.HasPlatformId || preferences.PlatformId == platformAccountProvider.AuthenticationId.Value;

    public void Initialize() => network.IsConnected.MergeAsUnit(platformAccountProvider.IsAuthenticated).Merge(pbApi.Account.OnIdChanged)
        .Where(_ => CanLink)
        .Subscribe(() => LinkAccounts().Forget())
        .AddTo(disposer);

    /// <summary>Whoever asks while it runs gets the same answer.</summary>
    public Task<bool> LinkAccounts() => linking is { IsCompleted: false } ? linking : linking = Link();

    async Task<bool> Link()
    {
        isLinking = true;
        linkedAccountId = null;
        try
        {
            var older = legacy is { HasLegacyMode: true } ? legacy : null;
            // Linked to anybody else, the new account would never find its player again.
            if (older is not null && !await LinkLegacyAccount(older)) return false;
            var result = await pbApi.Account.LinkPlatformAccount(platformAccountProvider.AuthenticationId.Value, platformAccountProvider.AuthProvider,
                autoSwitchOnConflict: true);
            if (!result.IsSuccess) return false; // the client has logged why
            linkedAccountId = pbApi.Account.Id;
            older?.EndLegacyMode();
            return true;
        }
        catch (Exception e) when (e is PBException or ArgumentException)
        {
            logger.Error($"The account was not linked: {e.Message}", e);
            return false;
        }
        finally
        {
            isLinking = false;
        }
    }

    /// <summary>This device is the player's to whom the older account belongs.</summary>
    async Task<bool> LinkLegacyAccount(ILegacyPlatformAuthProvider older)
    {
        var linked = await logins.Report(LoginTrigger.LegacyLinkAttempt, LoginMethod.AuthSDKLogin,
            () => pbApi.Account.LinkPlatformAccount(older.LegacyAuthenticationId, older.LegacyAuthProvider, autoSwitchOnConflict: true),
            new() { ["From"] = older.LegacyAuthProvider.ToString(), ["To"] = platformAccountProvider.AuthProvider.ToString() });
        return linked.IsSuccess;
    }
}
