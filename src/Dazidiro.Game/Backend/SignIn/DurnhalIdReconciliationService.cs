/*
 * Compares the platform account that is signed in with the id stored at the last reconciliation,
 * and stops if they match. If an account was stored, the local player id is reset first; then the
 * player is authenticated, the new id stored and the accounts linked. Each outcome adds a line to
 * a short log in the preferences.
 */
namespace Dazidiro.Backend;

/// <summary>Makes the player of the service follow the account that is signed in.</summary>
public interface IDurnhalIdReconciliationService
{
    Task Reconcile();

    /// <summary>What the last starts have changed, without any id.</summary>
    string GetReconciliationLog();

    void ResetReconciliationLog();
}

public sealed class DurnhalIdReconciliationService(
    IDevicePlatformAuthService devicePlatformAuthService, IAccountService accountService, IPombrookAPI pbApi,
    IPlayerPrefs playerPrefs, PlayerPrefsStorage storage, ITimeService time) : IDurnhalIdReconciliationService
{
    const string LogKey = "Game.ReconciliationLog";
    const int LongestLog = 20;

    public async Task Reconcile()
    {
        var has = devicePlatformAuthService.IsAuthenticated.Value;
        var current = has ? devicePlatformAuthService.AuthenticationId.Value : "";
        if (playerPrefs.PlatformId == current) return;

        if (playerPrefs.HasPlatformId)
        {
            Note(has ? "another account signed in" : "signed out");
            // What another account has, or had, is no longer this one's.
            pbApi.Account.ResetId();
            (playerPrefs.HasPlatformId, playerPrefs.PlatformId) = (false, "");
        }
        // Must follow the reset, so that the service is not asked with the old player's id. After
        // a failure a signed-in id stays unstored, so the next call still sees a difference and
        // tries again.
        if (!(await accountService.Authenticate()).IsSuccess)
        {
            Note("the service has made no player yet");
            return;
        }
        playerPrefs.HasPlatformId = has;
        playerPrefs.PlatformId = current;
        if (has) Note(await accountService.LinkAccounts() ? "linked the account that is signed in" : "the account that is signed in could not be linked");
    }

    public string GetReconciliationLog() => storage.GetString(LogKey);
    public void ResetReconciliationLog() => storage.DeleteKey(LogKey);

    void Note(string what)
    {
        // Keeps the last 19 lines, which makes 20 with the new one.
        var lines = GetReconciliationLog().Split('\n', StringSplitOptions.RemoveEmptyEntries).TakeLast(LongestLog - 1);
        storage.SetString(LogKey, lines.Append($"{time.UtcNow:u} {what}").ToMultiLineString());
    }
}
