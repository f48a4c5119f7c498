using System.Reactive.Concurrency;
using System.Reactive.Linq;

namespace Dazidiro.Backend;

/// <summary>
/// The game begins at once, and what needs the service starts as soon as that is there: for places without a certain
/// network. No savegame is fetched from the cloud unasked, as a game is being played already.
/// </summary>
public sealed class PBAutoInitStrategy(
    IAccountService accountService, IReadOnlyList<IPBFeatureIntegration> features, SilentSignIn signIn, INetworkConnectionProvider network,
    IDispatcher dispatcher, IScheduler scheduler, ILogger logger, IDisposer disposer) : IPBInitStrategy
{
    static readonly TimeSpan RetryInterval = TimeSpan.FromMinutes(1); // for a service that is there and refuses

    bool isInitializing;

    bool CanInitialize =>
        !isInitializing && network.IsConnected.Value && !accountService.IsInitializing && accountService is not { IsInitialized: true, IsAuthenticated: true };

    public Task<PombrookInitializationResult> Initialize()
    {
        network.IsConnected.MergeAsUnit(dispatcher.OnAppPauseLeave()).MergeAsUnit(Observable.Interval(RetryInterval, scheduler))
            .Where(_ => CanInitialize)
            .Subscribe(() => InitFeatures().Forget())
            .AddTo(disposer);
        return Task.FromResult(PombrookInitializationResult.Success);
    }

    /// <summary>Who the player is comes first. What the others start with does not depend on it, and they wait for him by themselves.</summary>
    async Task InitFeatures()
    {
        isInitializing = true;
        await Start(accountService);
        await signIn.AuthenticatePlayer();
        await Task.WhenAll(features.Where(feature => feature != accountService).Select(Start));
        isInitializing = false;
    }

    async Task Start(IPBFeatureIntegration feature)
    {
        var result = await FeatureStartResultDto.SafeRunTask(feature.Start);
        if (!result.IsSuccess) logger.Warning($"{feature.GetType().Name} has not started yet: {result.FormatError()}");
    }
}
