/*
 * Shows commercials for a reward through the ad network and reports the steps of a request. Show
 * announces the request, refuses it unless State is Ready, and otherwise waits for a result, mutes
 * the game and asks the network. A request ends in Finish when a result comes, in Fail when the
 * network refuses or stays silent, or when the network leaves Started; these paths meet in
 * AfterVideo. They share the field running, which is set from Show until AfterVideo and shows late
 * callbacks that their request is over.
 */
using System.Reactive;
using System.Reactive.Disposables;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

public sealed class RewardedVideoService : IRewardedVideoService, ICheatRewardedVideoService
{
    /// <summary>What the network has not reported itself.</summary>
    const string OwnErrorCode = "-1";

    /// <summary>
    /// Counted from the subscription in Show to the first result; when it runs out, Fail gets the
    /// timeout as its error.
    /// </summary>
    static readonly TimeSpan ResultTimeout = TimeSpan.FromSeconds(60);

    readonly IAdNetwork network;
    readonly IRewardedVideoAudioService audio;
    readonly ILogger logger;
    /// <summary>
    /// Null means that no cheat is on and the state of the network counts.
    /// </summary>
    readonly ReactiveProperty<RewardedVideoState?> cheatState;
    readonly Subject<RewardedVideoWatchedEvent> onVideoWatched;
    readonly Subject<RewardedVideoSkippedEvent> onVideoSkipped;
    readonly Subject<RewardedVideoPreStartEvent> videoPreStart;
    readonly Subject<RewardedVideoRequestedEvent> videoRequested;
    readonly Subject<RewardedVideoLoadFailedEvent> onVideoLoadFailed;
    /// <summary>
    /// Setting a new wait disposes the one before, so at most one result is waited for.
    /// </summary>
    readonly SerialDisposable result;
    /// <summary>
    /// Null while no request is under way.
    /// </summary>
    Request? running;

    public RewardedVideoService(IAdNetwork network, IRewardedVideoAudioService audio, ILogger logger, IDisposer disposer)
    {
        this.network = network;
        this.audio = audio;
        this.logger = logger;
        cheatState = new ReactiveProperty<RewardedVideoState?>(null).AddTo(disposer);
        onVideoWatched = new Subject<RewardedVideoWatchedEvent>().AddTo(disposer);
        onVideoSkipped = new Subject<RewardedVideoSkippedEvent>().AddTo(disposer);
        videoPreStart = new Subject<RewardedVideoPreStartEvent>().AddTo(disposer);
        videoRequested = new Subject<RewardedVideoRequestedEvent>().AddTo(disposer);
        onVideoLoadFailed = new Subject<RewardedVideoLoadFailedEvent>().AddTo(disposer);
        result = new SerialDisposable().AddTo(disposer);
        // A cheat wins over the network: Ready with a cheat of Unavailable gives Unavailable, and
        // with null it stays Ready. Show asks this value, so a cheat also decides what is refused.
        State = network.State.CombineLatest(cheatState, (state, cheat) => cheat ?? state).ToReactiveProperty().AddTo(disposer);
        // The network knows the ad but not the request, so place, funnel id and context come from
        // running; they are null if a video opens without one.
        VideoStarted = network.VideoOpened.Select(ad => new RewardedVideoStartedEvent(
            running?.AdPlacement, ad.AdUnitIdentifier, ad.NetworkName, ad.CreativeIdentifier, running?.AdFunnelId, running?.Context));
        VideoFailedToStart = network.AdFailedToLoad.MergeAsUnit(network.AdFailedToDisplay);
        // Whoever has waited for a film starts it before anybody else hears that it is ready: then one start follows the other.
        network.State.Pairwise().Where(change => change is { Previous: RewardedVideoState.Started, Current: not RewardedVideoState.Started })
            .Where(_ => running is not null).SubscribeBlind(AfterVideo).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<RewardedVideoState> State { get; }
    public IObservable<RewardedVideoWatchedEvent> OnVideoWatched => onVideoWatched;
    public IObservable<RewardedVideoSkippedEvent> OnVideoSkipped => onVideoSkipped;
    public IObservable<RewardedVideoPreStartEvent> VideoPreStart => videoPreStart;
    public IObservable<RewardedVideoRequestedEvent> VideoRequested => videoRequested;
    public IObservable<RewardedVideoStartedEvent> VideoStarted { get; }
    public IObservable<IAdInfo> VideoReady => network.VideoReady;
    public IObservable<IAdInfo> VideoOpened => network.VideoOpened;
    public IObservable<Unit> VideoClosed => network.VideoClosed;
    public IObservable<Unit> VideoFailedToStart { get; }
    public IObservable<RewardedVideoLoadFailedEvent> OnVideoLoadFailed => onVideoLoadFailed;

    public IPromise<AdResponse> Show(string adPlacement, IReadOnlyDictionary<string, object>? context)
    {
        // The new Guid is the funnel id that all events of this request carry.
        var request = new Request(adPlacement, Guid.NewGuid().ToString(), context);
        videoRequested.OnNext(new(request.AdPlacement, request.AdFunnelId, context));
        var failed = new AdResponse(RewardedVideoResult.Failed, request.AdFunnelId);
        // A refusal is an ordinary answer, not a rejected promise. It raises no load failure,
        // mutes nothing and leaves running as it was.
        if (State.Value != RewardedVideoState.Ready) return Promise.Resolve(failed);

        // Set before the network is asked, since VideoStarted and Fail read it while the video is
        // being shown.
        running = request;
        // It may come while the network is still being asked.
        result.Disposable = network.OnRewardedVideoResult.Take(1).Timeout(ResultTimeout, MainThread.UnscaledScheduler)
            .Subscribe(payload => Finish(request, payload), error => Fail(request, error));
        audio.TemporaryMute();
        // Must come before ShowVideo: RewardedVideoAnalyticsService writes its crash record on
        // this event, and a crash during the video would otherwise leave no trace.
        videoPreStart.OnNext(new(request.AdPlacement, request.AdFunnelId, context));
        // A rejection becomes a Failed answer, so the caller need not handle an error from the
        // network. The answer is the same if Fail finds the request already over.
        return network.ShowVideo(request.AdPlacement, request.AdFunnelId).Catch(error =>
        {
            Fail(request, error);
            return failed;
        });
    }

    /// <summary>
    /// The token goes to the conversion alone; Show does not learn of it.
    /// </summary>
    public Task<AdResponse> ShowAsync(string adPlacement, IReadOnlyDictionary<string, object>? context, CancellationToken cancellationToken = default) =>
        Show(adPlacement, context).ToTask(cancellationToken);

    public void Skip(string adPlacement, string skipReason, IReadOnlyDictionary<string, object>? context) =>
        onVideoSkipped.OnNext(new(adPlacement, skipReason, context));

    RewardedVideoState? ICheatRewardedVideoService.OverriddenState => cheatState.Value;
    void ICheatRewardedVideoService.OverrideRewardedVideoState(RewardedVideoState state) => cheatState.Value = state;
    void ICheatRewardedVideoService.RemoveVideoStateOverride() => cheatState.Value = null;

    void Finish(Request request, INetworkAdCallbackPayload payload)
    {
        // Finished counts as watched only with ad data. Finished without data and without error
        // info is reported as a failure with code "-1" and an empty message.
        if (payload is { VideoResult: RewardedVideoResult.Finished, NetworkData: { } ad })
            onVideoWatched.OnNext(new(request.AdPlacement, ad, request.AdFunnelId, request.Context));
        else EmitVideoLoadFailEvent(request, payload.ErrorInfo?.ErrorCode ?? OwnErrorCode, payload.ErrorInfo?.ErrorMessage ?? "");
        // Comes last, so listeners to the outcome are called while the game is still muted.
        AfterVideo();
    }

    void Fail(Request request, Exception error)
    {
        // A timeout and a rejection can both arrive for one request; the second finds running
        // cleared and is dropped. Records compare by value, but the Guid keeps two requests from
        // being equal.
        if (running != request) return;
        logger.Critical("Showing video failed", error);
        EmitVideoLoadFailEvent(request, OwnErrorCode, error.Message);
        AfterVideo();
    }

    void EmitVideoLoadFailEvent(Request request, string errorCode, string errorMessage) =>
        onVideoLoadFailed.OnNext(new(request.AdPlacement, request.AdFunnelId, errorCode, errorMessage, request.Context));

    /// <summary>
    /// The first path to get here disposes the wait for a result, with its timeout, and clears
    /// running, which holds back the others. Sound must be restored on each way out, or the game
    /// would stay mute.
    /// </summary>
    void AfterVideo()
    {
        result.Disposable = null;
        running = null;
        audio.RestoreSettings();
    }

    sealed record Request(string AdPlacement, string AdFunnelId, IReadOnlyDictionary<string, object>? Context);
}
