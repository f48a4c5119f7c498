/*
 * Decides whether an interstitial is shown, skipped or refused, and tells through AdState how
 * things stand. Initialize has each change of a condition judged anew, and lets the adapter's
 * opened and closed signals hold and release the game. PlayAd checks the conditions again for
 * itself, hands over to the adapter and waits for its result. Only an ad that finished starts the
 * rest and is published to analytics.
 */
using System.Reactive.Disposables;
using System.Reactive.Linq;
using Dazidiro.Analytics;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Entities;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

public interface IInterstitialAdServiceCheat
{
    bool Cheat_DisableInterstitialAd { get; set; }

    /// <summary>In which no other one comes.</summary>
    IDurationModel Rest { get; }
}

/// <summary>Shows a commercial without reward now and then. The junkyard stands still and is silent meanwhile.</summary>
public sealed class InterstitialAdService : IInterstitialAdService, IInterstitialAdServiceCheat, IInitializable
{
    readonly IInterstitialAdAdapter adapter;
    readonly IInterstitialAdConfigProvider config;
    readonly IReadOnlyReactiveProperty<bool> isUnlocked;
    readonly INoAdsModel noAdsModel;
    readonly INetworkConnectionProvider connection;
    readonly IAudioService audio;
    readonly IEntityRunnerPausingService simulation;
    readonly ITimeService timeService;
    readonly IDataPlatformSdk? analytics;
    readonly IDisposer disposer;
    readonly ReactiveProperty<InterstitialAdServiceState> adState;
    readonly SerialDisposable patience;
    readonly double longestLoad;
    /// <summary>
    /// True while this service mutes the sound and asks for the pause. Only Hold changes it, which
    /// keeps the two in step.
    /// </summary>
    bool holdsGame;

    public InterstitialAdService(
        IInterstitialAdAdapter adapter, IInterstitialAdConfigProvider config, InterstitialAdAdapterConfig loading, IFeatureUnlockCollectionModel features,
        INoAdsModel noAdsModel, INetworkConnectionProvider connection, IAudioService audio, IEntityRunnerPausingService simulation, ITimeService timeService,
        IDurationFactory durations, IDisposer disposer, IDataPlatformSdk? analytics = null)
    {
        this.adapter = adapter;
        this.config = config;
        longestLoad = loading.LoadVideoTimeoutInSeconds;
        isUnlocked = features[FeatureId.InterstitialAds].IsUnlocked;
        this.noAdsModel = noAdsModel;
        this.connection = connection;
        this.audio = audio;
        this.simulation = simulation;
        this.timeService = timeService;
        this.analytics = analytics;
        this.disposer = disposer;
        adState = new ReactiveProperty<InterstitialAdServiceState>(InterstitialAdServiceState.None).AddTo(disposer);
        patience = new SerialDisposable().AddTo(disposer);
        Rest = durations.CreateInMemory(TimeBaseType.RealTime, disposer);
        IsAdReady = adState.Select(state => state == InterstitialAdServiceState.Ready).ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<InterstitialAdServiceState> AdState => adState;
    public IReadOnlyReactiveProperty<bool> IsAdReady { get; }
    public bool IsShowingAd { get; private set; }
    public bool Cheat_DisableInterstitialAd { get; set; }
    public IDurationModel Rest { get; }

    /// <summary>
    /// One of these is enough. A running rest counts too, so a request soon after a finished ad
    /// ends as Skipped and not as Failed.
    /// </summary>
    bool CanBeSkipped => !config.AreAdsEnabled.Value || !isUnlocked.Value || noAdsModel.IsActive.Value || Rest.IsActive.Value;

    public void Initialize()
    {
        config.AdsCooldown.Subscribe(time => Rest.ChangeDuration(time.TotalSeconds)).AddTo(disposer);
        // Merges each value that JudgeState reads; a condition added there must be added here, or
        // its change goes unnoticed until another one comes. DistinctUntilChanged keeps a repeated
        // verdict from starting the wait in SetState afresh.
        adapter.IsReady.MergeAsUnit(connection.IsConnected).MergeAsUnit(config.AreAdsEnabled.MergeAsUnit(Rest.IsActive))
            .MergeAsUnit(isUnlocked.MergeAsUnit(noAdsModel.IsActive))
            .Select(_ => JudgeState()).DistinctUntilChanged().Subscribe(SetState).AddTo(disposer);
        adapter.AdOpened.Subscribe(() => Hold(true)).AddTo(disposer);
        adapter.AdClosed.Subscribe(() => Hold(false)).AddTo(disposer);
        disposer.OnDisposal(() => Hold(false));
    }

    public async Task<InterstitialAdResult> PlayAd(InterstitialAdLocation adLocation)
    {
        // The cheat and the disabled places are looked at here but not in JudgeState, so they do
        // not show in AdState.
        if (CanBeSkipped || Cheat_DisableInterstitialAd || config.DisabledAdLocations.Value.Contains(adLocation)) return InterstitialAdResult.Skipped;
        if (IsShowingAd) return InterstitialAdResult.Failed; // and the one that runs goes on as it was
        IsShowingAd = true;
        // The refusal above must stay outside this block, or the finally would clear the flag of
        // the ad that is still running.
        try
        {
            var (result, ad) = await adapter.PlayAd(adLocation);
            if (result == InterstitialAdResult.Finished) Remember(adLocation, ad ?? new MaxInformation("", "", "", 0));
            return result;
        }
        finally
        {
            // Reached when the adapter throws as well, so neither flag nor pause stays behind.
            // After a normal end AdClosed has already released the game, and Hold does nothing.
            IsShowingAd = false;
            Hold(false);
        }
    }

    void Remember(InterstitialAdLocation adLocation, IAdInfo ad)
    {
        Rest.StartNowUtc(config.AdsCooldown.Value.TotalSeconds);
        analytics?.Publish(new AdWatchedPayload(
            ad.AdUnitIdentifier, ad.NetworkName, adLocation.ToString(), ad.CreativeIdentifier, ad.Revenue, timeService.UtcNow, "", null));
    }

    /// <summary>
    /// The order matters: a request that would be skipped needs neither network nor a loaded ad, so
    /// it counts as Ready and nobody waits for it in vain. Offline during a rest gives Ready,
    /// offline after it NoInternet.
    /// </summary>
    InterstitialAdServiceState JudgeState() =>
        CanBeSkipped ? InterstitialAdServiceState.Ready
        : !connection.IsConnected.Value ? InterstitialAdServiceState.NoInternet
        : adapter.IsReady.Value ? InterstitialAdServiceState.Ready
        : InterstitialAdServiceState.Refreshing;

    void SetState(InterstitialAdServiceState state)
    {
        // Assigning ends the previous timer, so a wait counts only while the state stays
        // Refreshing. Failed is written past DistinctUntilChanged, which still remembers
        // Refreshing; it therefore stays until another verdict comes, such as Ready after a late
        // load.
        patience.Disposable = state != InterstitialAdServiceState.Refreshing ? null
            : Observable.Timer(TimeSpan.FromSeconds(longestLoad), MainThread.UnscaledScheduler)
                .SubscribeBlind(() => adState.Value = InterstitialAdServiceState.Failed);
        adState.Value = state;
    }

    /// <summary>However often it is said, the game is held and released once.</summary>
    void Hold(bool value)
    {
        if (holdsGame == value) return;
        holdsGame = value;
        audio.MuteAll = value;
        if (value) simulation.RequestPause(PauseReason.InterstitialAd);
        else simulation.ReleasePause(PauseReason.InterstitialAd);
    }
}
