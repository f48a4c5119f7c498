/*
 * Turns the kit's events into one awaitable result for each ad shown, and loads the next ad as
 * soon as one has ended. FollowKit subscribes and starts the first load once the network reports
 * Ready. From then on Load, OnLoadFailed and End keep the circle going, with nextLoad holding
 * whatever the next attempt waits for. PlayAd leaves a pending task in running, which End
 * completes.
 */
using System.Reactive;
using System.Reactive.Disposables;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Analytics;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ads;

public readonly record struct InterstitialAdPlayResult(InterstitialAdResult Result, IAdInfo? AdInfo);

/// <summary>Keeps one commercial without reward loaded.</summary>
public interface IInterstitialAdAdapter
{
    IReadOnlyReactiveProperty<bool> IsReady { get; }
    IObservable<Unit> AdOpened { get; }
    IObservable<Unit> AdClosed { get; }
    Task<InterstitialAdPlayResult> PlayAd(InterstitialAdLocation adLocation);
}

public sealed class MediationInterstitialAdAdapter(
    IAdKit kit, IAdNetwork network, InterstitialAdAdapterConfig config, INetworkConnectionProvider connection, IDispatcher dispatcher, ILogger logger,
    IDisposer disposer) : IInterstitialAdAdapter, IInitializable
{
    readonly ReactiveProperty<bool> isReady = new ReactiveProperty<bool>(false).AddTo(disposer);
    readonly Subject<Unit> adOpened = new Subject<Unit>().AddTo(disposer), adClosed = new Subject<Unit>().AddTo(disposer);
    readonly SerialDisposable nextLoad = new SerialDisposable().AddTo(disposer);
    /// <summary>
    /// Set from PlayAd until End; while it is there, a second PlayAd fails.
    /// </summary>
    TaskCompletionSource<InterstitialAdPlayResult>? running;
    int failedLoads;

    public IReadOnlyReactiveProperty<bool> IsReady => isReady;
    public IObservable<Unit> AdOpened => adOpened;
    public IObservable<Unit> AdClosed => adClosed;

    string AdUnitId => config.InterstitialAdUnitId;

    /// <summary>The first commercial for a reward shows that the kit is there.</summary>
    public void Initialize()
    {
        // Without an ad unit nothing is followed or loaded, and IsReady stays false.
        if (AdUnitId.Length == 0) return;
        network.State.Where(state => state == RewardedVideoState.Ready).SubscribeBlindOnce(FollowKit).AddTo(disposer);
    }

    public Task<InterstitialAdPlayResult> PlayAd(InterstitialAdLocation adLocation)
    {
        if (running is not null || !kit.Interstitial.IsReady(AdUnitId))
        {
            logger.Verbose_Info("Trying to show Interstitial Video when it's not ready!");
            return Task.FromResult(new InterstitialAdPlayResult(InterstitialAdResult.Failed, null));
        }
        running = new();
        isReady.Value = false;
        // Kept before Show, because End clears the field.
        var result = running.Task;
        kit.Interstitial.Show(AdUnitId, adLocation.ToString());
        return result;
    }

    void FollowKit()
    {
        var ads = kit.Interstitial;
        ads.Loaded += OnLoaded;
        ads.LoadFailed += OnLoadFailed;
        ads.Displayed += OnDisplayed;
        ads.DisplayFailed += OnDisplayFailed;
        ads.Hidden += OnHidden;
        // The kit lives as long as the process, so handlers left on it would keep this adapter
        // alive and answering.
        disposer.OnDisposal(() =>
        {
            ads.Loaded -= OnLoaded;
            ads.LoadFailed -= OnLoadFailed;
            ads.Displayed -= OnDisplayed;
            ads.DisplayFailed -= OnDisplayFailed;
            ads.Hidden -= OnHidden;
        });
        // Asks the kit again after a pause of the app, since the value kept here may no longer
        // agree with it.
        dispatcher.OnAppPauseLeave().Subscribe(() => isReady.Value = ads.IsReady(AdUnitId)).AddTo(disposer);
        Load();
    }

    /// <summary>Now, or as soon as there is a network.</summary>
    void Load()
    {
        // Drops a retry or a wait for the network that is still pending, so that they do not lead
        // to a second load.
        nextLoad.Disposable = null;
        if (connection.IsConnected.Value) kit.Interstitial.Load(AdUnitId);
        else nextLoad.Disposable = connection.IsConnected.IfTrue().SubscribeBlindOnce(Load);
    }

    void OnLoaded(string adUnit, IAdInfo ad)
    {
        failedLoads = 0;
        isReady.Value = true;
    }

    void OnLoadFailed(string adUnit, IAdErrorInfo error)
    {
        // The count is raised after use and starts again at 0 with a load that succeeds: intervals
        // of 5, 10 and 30 give waits of 5, 10, 30 and 30 s. It stands outside the log call, whose
        // arguments vanish in builds without the switch.
        var interval = config.GetRetryInterval(failedLoads++);
        logger.Verbose_Warning("{0} could not be loaded, and is tried again in {1} s: {2}", adUnit, interval, error.ErrorMessage);
        nextLoad.Disposable = Observable.Timer(TimeSpan.FromSeconds(interval), MainThread.UnscaledScheduler).SubscribeBlind(Load);
    }

    void OnDisplayed(string adUnit, IAdInfo ad) => adOpened.OnNext(Unit.Default);
    void OnDisplayFailed(string adUnit, IAdErrorInfo error, IAdInfo ad) => End(InterstitialAdResult.Failed, ad);
    void OnHidden(string adUnit, IAdInfo ad) => End(InterstitialAdResult.Finished, ad);

    void End(InterstitialAdResult result, IAdInfo ad)
    {
        // The order matters: listeners release the game first, then the field is cleared and the
        // next load begun. SetResult comes last because it may run the waiting caller at once, who
        // then finds everything settled.
        adClosed.OnNext(Unit.Default);
        var ended = running;
        running = null;
        Load();
        ended?.SetResult(new(result, new MaxInformation(ad)));
    }
}
