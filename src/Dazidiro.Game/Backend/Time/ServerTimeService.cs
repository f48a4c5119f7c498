using Dazidiro.Engine.Time;

namespace Dazidiro.Backend;

/// <summary>Runs on frame time between the answers of the service, so that no change of the computer's date moves it.</summary>
public sealed class ServerTimeService : IServerTimeService, IPBFeatureIntegration
{
    const double UpdateInterval = 60, Tolerance = 300, RetryDelay = 5; // seconds

    readonly IPBUtil pbUtil;
    readonly GameClock clock;
    readonly IDispatcher dispatcher;
    readonly PBLog log;
    readonly IDisposer disposer;
    readonly ReactiveProperty<bool> isInSync;
    double secondsUntilRequest;
    bool isAwaitingServerResponse;

    public ServerTimeService(IPombrookAPI pbApi, GameClock clock, IDispatcher dispatcher, PBLog log, IDisposer disposer)
    {
        pbUtil = pbApi.PBUtil;
        this.clock = clock;
        this.dispatcher = dispatcher;
        this.log = log;
        this.disposer = disposer;
        isInSync = new ReactiveProperty<bool>(false).AddTo(disposer);
    }

    public DateTime LastServerTime { get; private set; }
    public DateTime UtcNow { get; private set; }
    public DateTime LocalNow => UtcNow + clock.LocalNow.Offset;
    public IReadOnlyReactiveProperty<bool> IsInSync => isInSync;
    public bool IsInitialized { get; private set; }

    bool IsCachedTimeInTolerance => LastServerTime != DateTime.MinValue && Math.Abs((UtcNow - LastServerTime).TotalSeconds) < Tolerance;

    public async Task<FeatureStartResultDto> Start()
    {
        if (!IsInitialized)
        {
            dispatcher.EveryUpdate.Subscribe(OnUpdate).AddTo(disposer);
            dispatcher.OnAppPauseLeave().Subscribe(() => TrySyncNow().Forget()).AddTo(disposer);
            IsInitialized = true;
        }
        return FeatureStartResultDto.FromPBFeatureDto(await TrySyncNow());
    }

    public async Task<IPBFeatureDto> TrySyncNow()
    {
        if (!isAwaitingServerResponse) await UpdateFromServer();
        return new PBFeatureDto(isInSync.Value);
    }

    public void ForceSyncOnNextUpdate() => secondsUntilRequest = 0;

    void OnUpdate()
    {
        UtcNow = UtcNow.AddSeconds(clock.UnscaledDeltaTime);
        isInSync.Value = IsCachedTimeInTolerance;
        if (isAwaitingServerResponse) return;
        secondsUntilRequest -= clock.UnscaledDeltaTime;
        if (secondsUntilRequest <= 0) UpdateFromServer().Forget();
    }

    async Task UpdateFromServer()
    {
        secondsUntilRequest = UpdateInterval;
        isAwaitingServerResponse = true;
        try
        {
            var answer = await pbUtil.GetServerTime();
            if (answer.IsSuccess)
            {
                SetServerTime(answer.ServerTime);
                return;
            }
            secondsUntilRequest = RetryDelay; // a service that refuses would else be asked in every frame
            log.Error($"ServerTime request failed: {answer.RequestError?.HttpCode} {answer.RequestError?.Response} {answer.RequestError?.Message}");
        }
        finally
        {
            isAwaitingServerResponse = false;
        }
    }

    void SetServerTime(DateTime serverTime)
    {
        // The service tells whole seconds, so a smaller difference is none, and no countdown jumps.
        if (Math.Abs((UtcNow - serverTime).TotalSeconds) >= 1) UtcNow = serverTime;
        LastServerTime = serverTime;
        isInSync.Value = true;
    }
}
