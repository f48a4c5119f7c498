using System.Reactive.Subjects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Backend;

/// <summary>Measures the time between the answers of the service itself, pauses included, so that no change of the computer's date moves it.</summary>
public sealed class ServerTimeService : IServerTimeService, IPBFeatureIntegration
{
    const double RetryDelaySeconds = 5, JumpSeconds = 60;

    readonly IPBClientIntegrationOptions options;
    readonly IPBUtil pbUtil;
    readonly GameClock clock;
    readonly IDispatcher dispatcher;
    readonly ServiceReachability reachability;
    readonly IPBLoggerProxy logger;
    readonly IDisposer disposer;
    readonly ReactiveProperty<bool> isInSync;
    readonly Subject<TimeSpan> onDateSet;
    DateTime confirmed; // what it was when the service was last heard; before that, the computer's has to do
    TimeSpan heardAt;
    TimeSpan? doubted; // how far a date lay from ours that a second answer has yet to confirm
    double secondsUntilRequest;
    bool isAwaitingServerResponse, isToldNonsense;
    int? loggedFailure; // once is enough: the service may be away for days

    public ServerTimeService(
        IPBClientIntegrationOptions options, IPombrookAPI pbApi, GameClock clock, IDispatcher dispatcher, ServiceReachability reachability,
        IPBLoggerProxy logger, IDisposer disposer)
    {
        this.options = options;
        pbUtil = pbApi.PBUtil;
        this.clock = clock;
        this.dispatcher = dispatcher;
        this.reachability = reachability;
        this.logger = logger;
        this.disposer = disposer;
        isInSync = new ReactiveProperty<bool>(false).AddTo(disposer);
        onDateSet = new Subject<TimeSpan>().AddTo(disposer);
        (confirmed, heardAt) = (clock.UtcNow.UtcDateTime, clock.Monotonic);
    }

    public DateTime LastServerTime { get; private set; }
    public DateTime UtcNow => confirmed + (clock.Monotonic - heardAt);
    public DateTime LocalNow => UtcNow + clock.LocalNow.Offset;
    public IReadOnlyReactiveProperty<bool> IsInSync => isInSync;
    public IObservable<TimeSpan> OnDateSet => onDateSet;
    public bool IsInitialized { get; private set; }

    bool IsCachedTimeInTolerance => LastServerTime != DateTime.MinValue && (clock.Monotonic - heardAt).TotalSeconds < options.ServerTimeToleranceSeconds;

    public async Task<FeatureStartResultDto> Start()
    {
        if (!IsInitialized)
        {
            dispatcher.EveryUpdate.Subscribe(OnUpdate).AddTo(disposer);
            dispatcher.OnAppPauseLeave().Subscribe(() => TrySyncNow().Forget()).AddTo(disposer);
            reachability.Doubted.Subscribe(ForceSyncOnNextUpdate).AddTo(disposer);
            IsInitialized = true;
        }
        var result = await TrySyncNow();
        // Nobody waits for a service that answers without knowing the time.
        return isToldNonsense ? FeatureStartResultDto.Success : FeatureStartResultDto.FromPBFeatureDto(result);
    }

    public async Task<IPBFeatureDto> TrySyncNow()
    {
        if (!isAwaitingServerResponse) await UpdateFromServer();
        return new PBFeatureDto(isInSync.Value);
    }

    public void ForceSyncOnNextUpdate() => secondsUntilRequest = 0;

    void OnUpdate()
    {
        isInSync.Value = IsCachedTimeInTolerance;
        if (isAwaitingServerResponse) return;
        secondsUntilRequest -= clock.UnscaledDeltaTime;
        if (secondsUntilRequest <= 0) UpdateFromServer().Forget();
    }

    async Task UpdateFromServer()
    {
        secondsUntilRequest = options.ServerTimeUpdateIntervalSeconds;
        isAwaitingServerResponse = true;
        try
        {
            var answer = await pbUtil.GetServerTime();
            if (answer.IsSuccess)
            {
                SetServerTime(answer.ServerTime);
                loggedFailure = null;
                return;
            }
            isToldNonsense = answer.RequestError?.HttpCode.Is200Code() == true;
            secondsUntilRequest = RetryDelaySeconds; // a service that refuses would else be asked in every frame
            var failure = answer.RequestError?.HttpCode ?? 0;
            if (failure == loggedFailure) return;
            loggedFailure = failure;
            logger.Error($"ServerTime request failed: {failure} {answer.RequestError?.Response} {answer.RequestError?.Message}");
        }
        finally
        {
            isAwaitingServerResponse = false;
        }
    }

    /// <summary>One wrong date would end seasons and offers for good, so a jump counts when it is said twice.</summary>
    void SetServerTime(DateTime serverTime)
    {
        var difference = serverTime - UtcNow;
        var isJump = Math.Abs(difference.TotalSeconds) > JumpSeconds;
        if (isJump && LastServerTime != DateTime.MinValue && (doubted is not { } before || Math.Abs((difference - before).TotalSeconds) > JumpSeconds))
        {
            doubted = difference;
            if (!isInSync.Value) secondsUntilRequest = RetryDelaySeconds;
            return;
        }
        doubted = null;
        // The service tells whole seconds, so a smaller difference is none, and no countdown jumps.
        confirmed = Math.Abs((UtcNow - serverTime).TotalSeconds) < 1 ? UtcNow : serverTime;
        heardAt = clock.Monotonic;
        LastServerTime = serverTime;
        isInSync.Value = true;
        if (isJump) onDateSet.OnNext(difference);
    }
}
