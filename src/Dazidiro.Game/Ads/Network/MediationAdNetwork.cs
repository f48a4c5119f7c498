/*
 * Drives the ad kit from its start to the answer for each request. Initialize waits for privacy
 * and segments, then StartKit configures the kit and asks for the first load, and FollowKit
 * attaches the handlers that turn kit events into State and the observables. ShowVideo stores its
 * caller in pending, and HandleVideoResult, which every outcome passes through, empties that slot
 * and answers. After a commercial has gone or could not be displayed, the next one is loaded.
 */
using System.Diagnostics;
using System.Reactive;
using System.Reactive.Disposables;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Analytics;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ads;

/// <summary>Keeps one commercial of the kit loaded, and turns what the kit says into answers to whoever asked.</summary>
public sealed class MediationAdNetwork : IAdNetwork, IInitializable
{
    /// <summary>
    /// CommercialFeedback compares against this code to tell a player who left early from other
    /// failures.
    /// </summary>
    public const string ClosedEarlyErrorCode = "ClosedEarly";

    const string NotReadyMessage = "Trying to show Finished Video when it's not ready!";

    /// <summary>The reward may come a little after the commercial has gone.</summary>
    static readonly TimeSpan RewardGrace = TimeSpan.FromSeconds(0.2);

    static readonly TimeSpan ResumeDelay = TimeSpan.FromSeconds(1);

    readonly IAdKit kit;
    readonly IAdMediationConfig config;
    readonly IAdMediationSegmentProvider segments;
    readonly IDispatcher dispatcher;
    readonly ILogger logger;
    readonly IDisposer disposer;
    readonly INetworkConnectionProvider connection;
    readonly IInterruptedRewardedAdPersistence interruptedAd;
    readonly IDataPrivacyService privacy;
    readonly IDataPrivacyState privacyState;
    readonly IDataPrivacyConfig privacyConfig;
    readonly IAdMediationUserIdProvider? userId;
    readonly ReactiveProperty<RewardedVideoState> state;
    readonly Subject<INetworkAdCallbackPayload> onRewardedVideoResult;
    readonly Subject<IAdInfo> videoReady, videoOpened;
    readonly Subject<IAdErrorInfo> adFailedToLoad, adFailedToDisplay;
    readonly Subject<Unit> videoClosed;
    /// <summary>
    /// Assigning to either one disposes what it held, so at most one load is waiting and at most
    /// one grace timer runs. They are separate so that loading the next commercial does not stop
    /// the grace of the last.
    /// </summary>
    readonly SerialDisposable nextLoad, grace;
    /// <summary>
    /// The unit of the latest load, and the one that ShowVideo shows; empty until the first load.
    /// </summary>
    string loadingAdUnit = "";
    /// <summary>
    /// Null while nobody waits. There is room for one request only.
    /// </summary>
    ResultHandlerWrapper? pending;

    public MediationAdNetwork(
        IAdKit kit, IAdMediationConfig config, IAdMediationSegmentProvider segments, IDispatcher dispatcher, ILogger logger, IDisposer disposer,
        INetworkConnectionProvider connection, IInterruptedRewardedAdPersistence interruptedAd, IDataPrivacyService privacy, IDataPrivacyState privacyState,
        IDataPrivacyConfig privacyConfig, IAdMediationUserIdProvider? userId = null)
    {
        this.kit = kit;
        this.config = config;
        this.segments = segments;
        this.dispatcher = dispatcher;
        this.logger = logger;
        this.disposer = disposer;
        this.connection = connection;
        this.interruptedAd = interruptedAd;
        this.privacy = privacy;
        this.privacyState = privacyState;
        this.privacyConfig = privacyConfig;
        this.userId = userId;
        state = new ReactiveProperty<RewardedVideoState>(RewardedVideoState.Unavailable).AddTo(disposer);
        onRewardedVideoResult = new Subject<INetworkAdCallbackPayload>().AddTo(disposer);
        (videoReady, videoOpened) = (new Subject<IAdInfo>().AddTo(disposer), new Subject<IAdInfo>().AddTo(disposer));
        (adFailedToLoad, adFailedToDisplay) = (new Subject<IAdErrorInfo>().AddTo(disposer), new Subject<IAdErrorInfo>().AddTo(disposer));
        videoClosed = new Subject<Unit>().AddTo(disposer);
        (nextLoad, grace) = (new SerialDisposable().AddTo(disposer), new SerialDisposable().AddTo(disposer));
    }

    public IObservable<INetworkAdCallbackPayload> OnRewardedVideoResult => onRewardedVideoResult;
    public IReadOnlyReactiveProperty<RewardedVideoState> State => state;
    public IObservable<IAdInfo> VideoReady => videoReady;
    public IObservable<IAdErrorInfo> AdFailedToLoad => adFailedToLoad;
    public IObservable<IAdErrorInfo> AdFailedToDisplay => adFailedToDisplay;
    public IObservable<IAdInfo> VideoOpened => videoOpened;
    public IObservable<Unit> VideoClosed => videoClosed;

    bool PersonalizedDataAllowed => privacy.GetConsentStatus(privacyConfig.AdMediationKit);
    bool DataSellingAllowed => PersonalizedDataAllowed; // the player is asked for both in one
    bool IsAnyDataRestricted => !privacyState.GetHasConsentOrRegulation(privacyConfig.AdMediationKit, DataPrivacyRegulation.CCPA);

    /// <summary>
    /// Asks the kit afresh and yields only Ready or Unavailable; Started is set by ShowVideo alone.
    /// </summary>
    RewardedVideoState CurrentVideoState =>
        loadingAdUnit.Length > 0 && kit.Rewarded.IsReady(loadingAdUnit) ? RewardedVideoState.Ready : RewardedVideoState.Unavailable;

    /// <summary>Nothing reaches the kit before data may be shared and the player's audience is known.</summary>
    public void Initialize()
    {
        // StartWith has the present state tested at once, so no change need come when sharing is
        // already allowed.
        var mayShare = privacy.OnPrivacyStateChanged.StartWith(Unit.Default).Where(_ => !privacy.DataSharingDisabledByRemote).FirstToPromise();
        mayShare.CombineWith(segments.SegmentsReady.IfTrue().FirstToPromise()).CreateDisposablePromise().AddTo(disposer).Then(_ => StartKit());
    }

    public IPromise<AdResponse> ShowVideo(string adPlacement, string adFunnelId) => Promise.Create<AdResponse>(resolver =>
    {
        if (pending is var (interrupted, _))
            logger.Verbose_Critical(new StackTrace(fNeedFileInfo: true), "{0} takes the place of {1}", adFunnelId, interrupted);
        // Must come before pending is replaced, or the new request would be failed instead of the
        // old. It also stops a grace timer still running for the old one; with nobody waiting it
        // does nothing more.
        HandleVideoResult(RewardedVideoResult.Failed, null, new AdErrorInfo("-1", "Another video was asked for"));
        // Stored before Show, so that an event raised during that call already finds its request.
        pending = new(adFunnelId, resolver);
        if (CurrentVideoState == RewardedVideoState.Ready)
        {
            state.Value = RewardedVideoState.Started;
            kit.Rewarded.Show(loadingAdUnit, adPlacement);
            return;
        }
        logger.Error(NotReadyMessage);
        // The refusal takes the same way as other results, so listeners of OnRewardedVideoResult
        // hear of it too.
        HandleVideoResult(RewardedVideoResult.Failed, null, new AdErrorInfo("-1", NotReadyMessage));
    });

    void StartKit()
    {
        // A kit that is already running will not announce its start to us, so its events are
        // followed directly.
        if (kit.IsInitialized)
        {
            FollowKit();
            LoadRewardedAd();
            return;
        }
        kit.SetSegments(segments.Segments);
        // Attached before Initialize, so the announcement is not missed even if it comes within
        // that call.
        kit.Initialized += FollowKit;
        disposer.OnDisposal(() => kit.Initialized -= FollowKit);
        kit.SetAppKey(config.SdkKey);
        // Set here as well as in FollowKit, because that runs only once the kit has started.
        kit.SetDoNotSell(!DataSellingAllowed);
        kit.Initialize();
        LoadRewardedAd();
    }

    void FollowKit()
    {
        // Passes on the present consent at once and again after each change. The two negations
        // cancel out: with consent or regulation given, IsAnyDataRestricted is false and the kit
        // is told true.
        privacy.OnPrivacyStateChanged.StartWith(Unit.Default).Subscribe(() =>
        {
            kit.SetHasUserConsent(!IsAnyDataRestricted);
            kit.SetDoNotSell(!DataSellingAllowed);
        }).AddTo(disposer);
        userId?.OnIdChanged.StartWith(Unit.Default).Subscribe(() => kit.SetUserId(userId.UserId)).AddTo(disposer);

        var ads = kit.Rewarded;
        ads.Loaded += OnLoaded;
        ads.LoadFailed += OnLoadFailed;
        ads.Displayed += OnDisplayed;
        ads.DisplayFailed += OnDisplayFailed;
        ads.Hidden += OnHidden;
        ads.RewardReceived += OnRewardReceived;
        ads.RevenuePaid += OnRevenuePaid;
        // The kit may outlive this object, so each handler attached above has its counterpart
        // here. A handler added to one list belongs in the other.
        disposer.OnDisposal(() =>
        {
            ads.Loaded -= OnLoaded;
            ads.LoadFailed -= OnLoadFailed;
            ads.Displayed -= OnDisplayed;
            ads.DisplayFailed -= OnDisplayFailed;
            ads.Hidden -= OnHidden;
            ads.RewardReceived -= OnRewardReceived;
            ads.RevenuePaid -= OnRevenuePaid;
        });
        // A commercial that was interrupted goes on, and still counts.
        dispatcher.OnAppPauseLeave().Delay(ResumeDelay, MainThread.UnscaledScheduler).Where(_ => !ads.IsShowing)
            .Subscribe(() => state.Value = CurrentVideoState).AddTo(disposer);
    }

    /// <summary>Now, or as soon as there is a network.</summary>
    void LoadRewardedAd()
    {
        // Drops a waiting retry or connection listener, so that a load begun for another reason is
        // not followed by a second one.
        nextLoad.Disposable = null;
        if (!connection.IsConnected.Value)
        {
            nextLoad.Disposable = connection.IsConnected.IfTrue().SubscribeBlindOnce(LoadRewardedAd);
            return;
        }
        // Read anew for each load, so a changed unit counts from the next load on. An empty one
        // loads nothing and leaves CurrentVideoState at Unavailable.
        loadingAdUnit = segments.AdUnitId;
        logger.Verbose_Debug("Loads {0}", loadingAdUnit);
        if (loadingAdUnit.Length > 0) kit.Rewarded.Load(loadingAdUnit);
    }

    void OnLoaded(string adUnit, IAdInfo ad)
    {
        logger.Verbose_Info("{0} has {1}", adUnit, ad);
        state.Value = RewardedVideoState.Ready;
        videoReady.OnNext(ad);
    }

    void OnLoadFailed(string adUnit, IAdErrorInfo error)
    {
        logger.Verbose_Warning("{0} could not be loaded, and is tried again in {1} s: {2}", adUnit, config.RetryInterval, error.ErrorMessage);
        adFailedToLoad.OnNext(error);
        // The retry goes through LoadRewardedAd, so without a network it turns into waiting for
        // the connection. Any load started earlier replaces this timer.
        nextLoad.Disposable = Observable.Timer(TimeSpan.FromSeconds(config.RetryInterval), MainThread.UnscaledScheduler).SubscribeBlind(LoadRewardedAd);
    }

    void OnDisplayed(string adUnit, IAdInfo ad)
    {
        logger.Verbose_Trace("{0} is on the screen", adUnit);
        videoOpened.OnNext(ad);
    }

    void OnDisplayFailed(string adUnit, IAdErrorInfo error, IAdInfo ad)
    {
        logger.Verbose_Warning("{0} could not be shown: {1}", adUnit, error.ErrorMessage);
        adFailedToDisplay.OnNext(error);
        // The error goes to the listeners first and then to the caller who waits, who is thus
        // answered without waiting for the commercial to be hidden.
        HandleVideoResult(RewardedVideoResult.Failed, ad, error);
        LoadRewardedAd();
    }

    void OnRewardReceived(string adUnit, string label, int amount, IAdInfo ad)
    {
        if (pending is null) logger.Verbose_Error("{0} was watched to its end, and nobody waits for the reward any more", adUnit);
        // Coming before OnHidden, this empties pending, and the later grace timer finds nobody to
        // answer.
        HandleVideoResult(RewardedVideoResult.Finished, ad, null);
    }

    void OnHidden(string adUnit, IAdInfo ad)
    {
        logger.Verbose_Trace("{0} has gone", adUnit);
        videoClosed.OnNext(Unit.Default);
        // If the reward comes 0.1 s after this, HandleVideoResult stops the timer and answers
        // Finished. If it comes after 0.3 s, the caller was told Failed at 0.2 s, and the reward
        // is only logged.
        grace.Disposable = Observable.Timer(RewardGrace, MainThread.UnscaledScheduler).SubscribeBlind(() =>
            HandleVideoResult(RewardedVideoResult.Failed, ad, new AdErrorInfo(ClosedEarlyErrorCode, "The video was closed before its end")));
        LoadRewardedAd();
    }

    /// <summary>
    /// Adds the revenue to the stored details by writing a changed copy. If no details are stored,
    /// nothing is written.
    /// </summary>
    void OnRevenuePaid(string adUnit, IAdInfo ad) => interruptedAd.InterruptedRewardedAd.IfPresent(details =>
        interruptedAd.InterruptedRewardedAd = Optional.Of(details with { Revenue = ad.Revenue }));

    void HandleVideoResult(RewardedVideoResult result, IAdInfo? ad, IAdErrorInfo? error)
    {
        grace.Disposable = null;
        // The pattern matches only a request that is not null, so a second result for the same
        // commercial ends here.
        if (pending is not var (funnelId, resolver)) return;
        // Emptied before anyone is told, so that a listener who asks for another video at once
        // does not have his new request wiped out.
        pending = null;
        logger.Verbose_Info("{0}: {1}", funnelId, result);
        onRewardedVideoResult.OnNext(new MediationAdCallbackPayload(result, ad is null ? null : new MaxInformation(ad), error));
        resolver.Resolve(new(result, funnelId));
    }

    /// <summary>Who waits for what becomes of a commercial.</summary>
    sealed record ResultHandlerWrapper(string AdFunnelId, IResolver<AdResponse> Resolver);
}
