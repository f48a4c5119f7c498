namespace Dazidiro.Backend;

/// <summary>Everything that the maker delivers from afar, in one place.</summary>
public interface IRemoteDataOrchestrator
{
    IRemoteDataSynchronizer Config { get; }
    IRemoteDataSynchronizer Events { get; }
    IRemoteDataSynchronizer Offers { get; }
    IRemoteDataSynchronizer Messages { get; }

    /// <summary>Now, again and again, and whenever the game is back on the screen.</summary>
    void StartSyncAll();

    void StopSyncAll();

    /// <returns>What came of each, in the order configuration, events, messages, offers.</returns>
    Task<IPBFeatureDto[]> SyncAllNow();
}

public sealed class RemoteDataOrchestrator(IPombrookAPI pbApi, IDispatcher dispatcher, ICustomLifecycle lifecycle)
    : IRemoteDataOrchestrator, IPBFeatureIntegration
{
    public IRemoteDataSynchronizer Config => pbApi.RemoteConfig;
    public IRemoteDataSynchronizer Events => pbApi.RemoteEvents;
    public IRemoteDataSynchronizer Offers => pbApi.RemoteOffers;
    public IRemoteDataSynchronizer Messages => pbApi.RemoteMessages;
    public bool IsInitialized { get; private set; }

    IRemoteDataSynchronizer[] All => [Config, Events, Messages, Offers];

    public Task<FeatureStartResultDto> Start()
    {
        if (!IsInitialized)
        {
            if (!pbApi.Account.IsAuthenticated) return Task.FromResult(new FeatureStartResultDto(FeatureStartResult.Error_Service));
            StartSyncAll();
            IsInitialized = true;
        }
        return Task.FromResult(FeatureStartResultDto.Success);
    }

    public void StartSyncAll()
    {
        foreach (var synchronizer in All) synchronizer.StartSync(0);
        lifecycle.Reset();
        dispatcher.OnAppPauseLeave().Subscribe(() => RefreshAll().Forget()).AddTo(lifecycle);
    }

    public void StopSyncAll()
    {
        foreach (var synchronizer in All) synchronizer.StopSync();
        lifecycle.Reset();
    }

    public Task<IPBFeatureDto[]> SyncAllNow() => Task.WhenAll(All.Select(synchronizer => synchronizer.TrySyncNow()));

    async Task RefreshAll()
    {
        try
        {
            await SyncAllNow();
        }
        catch (PBException)
        {
            // Without a network it waits for the next time.
        }
    }
}
