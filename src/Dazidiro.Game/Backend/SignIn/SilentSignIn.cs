namespace Dazidiro.Backend;

/// <summary>Signs the player in once in a run, without asking him, and settles who he is for the service.</summary>
public sealed class SilentSignIn(
    IDevicePlatformAuthService devicePlatformAuthService, IDurnhalIdReconciliationService reconciliationService, IAccountService accountService, ILogger logger)
{
    bool isResolved;

    /// <summary>Whatever comes of it, nobody needs it to play.</summary>
    public async Task AuthenticatePlayer()
    {
        if (isResolved || !accountService.IsAuthenticated) return;
        try
        {
            await devicePlatformAuthService.Authenticate(silent: true);
            await reconciliationService.Reconcile();
        }
        catch (Exception e)
        {
            logger.Error("Platform authentication failed", e);
        }
        isResolved = accountService.IsAuthenticated; // else the service has yet to make him a player
    }
}
