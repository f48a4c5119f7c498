/*
 * Runs the backend's initialisation again and again until it succeeds or a debug preference lets
 * the game go on without it. Only then is the milestone published and the game scene loaded.
 * Exceptions become ordinary failure results, so they lead to another try instead of ending the
 * launch.
 */
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.App;

/// <summary>Starts the backend, however long it takes, and then the game.</summary>
public sealed class GameRootSceneInitializer(
    ISceneManagementService sceneManagementService, IPombrookInitializationPanel pombrookInitializationPanel, IPBInitStrategy initStrategy,
    GameLaunchProgressEventBus gameLaunchProgressEventBus, IDebugPlayerPrefs debugPreferences, ILogger logger) : IInitializable
{
    const float RetryDelay = 10, SilentRetryDelay = 3; // seconds
    const int SilentRetries = 3;

    /// <summary>
    /// Counts failures other than a missing network, and is not reset between tries.
    /// </summary>
    int retriesCount;

    public void Initialize() => TrySynchroniseAndLoadGame().ForgetLaunchStep();

    async Task TrySynchroniseAndLoadGame()
    {
        await Wait.Until(() => !sceneManagementService.IsLoading.Value); // this scene is still on its way
        await InitializePombrooks();
        gameLaunchProgressEventBus.Publish(GameLaunchProgressMilestone.PombrookInitializationCompleted);
        sceneManagementService.LoadGame();
    }

    async Task InitializePombrooks()
    {
        for (var result = await TryInitialize(); result != PombrookInitializationResult.Success; result = await TryInitialize())
        {
            // Leaves the loop although the backend failed; the panel is still removed and the game
            // still loads.
            if (debugPreferences.IsForceOnlineOnGameLaunchSkipped) break;
            if (result == PombrookInitializationResult.NoNetworkError)
            {
                logger.Error(nameof(PombrookInitializationResult.NoNetworkError));
                await pombrookInitializationPanel.Show(result, RetryDelay);
                // Skips the count below, so being offline uses up none of the silent retries.
                continue;
            }
            // The first three failures each wait 3 seconds unseen; from the fourth on the panel is
            // shown with a delay of 10.
            if (retriesCount >= SilentRetries) await pombrookInitializationPanel.Show(result, RetryDelay);
            else await Wait.Seconds(SilentRetryDelay);
            retriesCount++;
        }
        pombrookInitializationPanel.Hide();
        pombrookInitializationPanel.Destroy();
    }

    async Task<PombrookInitializationResult> TryInitialize()
    {
        try
        {
            return await initStrategy.Initialize();
        }
        catch (Exception e)
        {
            logger.Error("The backend failed to start", e);
            return PombrookInitializationResult.ServiceAccessError;
        }
    }
}
