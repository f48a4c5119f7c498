namespace Dazidiro.Backend;

/// <summary>Makes the player of the service follow the account that is signed in.</summary>
public interface IDurnhalIdReconciliationService
{
    Task Reconcile();
}

public sealed class DurnhalIdReconciliationService(
    IDevicePlatformAuthService devicePlatformAuthService, IAccountService accountService, IPombrookAPI pbApi,
    IPlayerPrefs playerPrefs) : IDurnhalIdReconciliationService
{
    public async Task Reconcile()
    {
        var has = devicePlatformAuthService.IsAuthenticated.Value;
        var current = has ? devicePlatformAuthService.AuthenticationId.Value : "";
        if (playerPrefs.PlatformId == current) return;

        if (playerPrefs.HasPlatformId)
        {
            // What another account has, or had, is no longer this one's.
            pbApi.Account.ResetId();
            (playerPrefs.HasPlatformId, playerPrefs.PlatformId) = (false, "");
        }
        if (!(await accountService.Authenticate()).IsSuccess) return; // and try again
        playerPrefs.HasPlatformId = has;
        playerPrefs.PlatformId = current;
        if (has) await accountService.LinkAccounts();
    }
}
