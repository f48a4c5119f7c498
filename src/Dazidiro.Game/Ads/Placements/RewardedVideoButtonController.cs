/*
 * Joins a watch button to the ad service. The constructor binds availability, overlay and loading
 * sign to the view; a click leads to AskForAd, which asks the mediator to call ShowAd when the
 * time has come. ShowAd reports the request and raises OnShowAd, upon which the owner shows the
 * video. The lifecycle called tracking holds the wait for that video's opening, which is reported
 * once.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Analytics;
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

/// <summary>Tells a watch button whether there is a commercial, lets the player wait for one, and its owner know when to show it.</summary>
public sealed class RewardedVideoButtonController : IRewardedVideoButtonController
{
    readonly AbstractRewardedVideoButtonView view;
    readonly IRewardedVideoService rewardedVideos;
    readonly IRewardedVideoMediator mediator;
    readonly IUiInteractionPayloadFactory payloads;
    readonly IGenericAnalyticsService analytics;
    readonly IReadOnlyReactiveProperty<bool> isFree;
    readonly ICustomLifecycle tracking;
    readonly Subject<Unit> onShowAd;
    /// <summary>
    /// The latest request to the mediator; null until the first click.
    /// </summary>
    IDisposable? request;

    public RewardedVideoButtonController(
        AbstractRewardedVideoButtonView view, IDisposer disposer, IRewardedVideoService rewardedVideos, INetworkConnectionProvider connection,
        IFeedbackBannerModel feedbackBanner, IRewardedVideoMediator mediator, IUiInteractionPayloadFactory payloads,
        IRewardedVideoCollectionModel<AdLocation> places, IRewardedVideoConfig config, ICountdownTimerFactory timers, IGenericAnalyticsService analytics)
    {
        this.view = view;
        this.rewardedVideos = rewardedVideos;
        this.mediator = mediator;
        this.payloads = payloads;
        this.analytics = analytics;
        isFree = places[view.AdLocation].CanSkip;
        tracking = CustomLifecycle.Create(disposer);
        onShowAd = new Subject<Unit>().AddTo(disposer);
        var loading = timers.Create(TimeBaseType.UnscaledTime, disposer);

        view.AvailableButtonText = LocalizationService.Localize("Label.Claim");
        view.UnavailableButtonText = LocalizationService.Localize("Labels.Unavailable");

        isFree.Subscribe(value => view.IsFree = value).AddTo(disposer);
        // Free rewards make the button available even when no commercial is loaded.
        var available = rewardedVideos.State.Select(state => state == RewardedVideoState.Ready).CombineUsingOr(isFree)
            .ToReactiveProperty().AddTo(disposer);
        // Whoever has locked it for a reason of his own tells that himself.
        view.AdButton.OnClickNonInteractableAsObservable().Where(_ => !view.IsLocked).SubscribeBlind(() =>
            feedbackBanner.ShowBannerForLocaKey(connection.IsConnected.Value ? "Labels.Unavailable" : "Labels.NoInternetConnection")).AddTo(disposer);
        // The first value is set at once, because the subscription below brings every value a
        // frame later.
        view.IsAvailable = available.Value;
        available.DelayFrame(1).Subscribe(isAvailable => view.IsAvailable = isAvailable).AddTo(disposer);
        // Once a video is watched or skipped, the opening is no longer awaited, so a later video
        // from another button is not reported here.
        rewardedVideos.OnVideoWatched.MergeAsUnit(rewardedVideos.OnVideoSkipped).Subscribe(tracking.Reset).AddTo(disposer);
        // The overlay lies over a button without a commercial. Clicking it starts the loading
        // time, at most MaxLoadingTime, and leaves a request that is met when a video is ready.
        view.ButtonOverlay.OnClickAsObservable().Subscribe(() =>
        {
            loading.StartFromNow(config.MaxLoadingTime);
            view.ShowOverlay = false;
            AskForAd();
        }).AddTo(disposer);
        available.Negate().Subscribe(isMissing => view.ShowOverlay = isMissing).AddTo(disposer);
        available.IfTrue().SubscribeBlind(loading.Cancel).AddTo(disposer);
        // Without a connection the sign is hidden, though the timer runs on.
        loading.IsRunning.CombineUsingAnd(connection.IsConnected).Subscribe(isLoading => view.IsLoading = isLoading).AddTo(disposer);
        view.AdButton.OnClickAsObservable().Subscribe(AskForAd).AddTo(disposer);
        disposer.OnDisposal(CancelShowingVideo); // a panel that sinks away wishes for nothing any more
    }

    public string? OverrideAdLocation { get; set; }
    public IObservable<Unit> OnShowAd => onShowAd;

    /// <summary>
    /// The override changes only the name in the reports; the mediator is still given the location
    /// of the view.
    /// </summary>
    string Placement => OverrideAdLocation ?? view.AdLocation.ToString();

    /// <summary>
    /// Does nothing before the first click.
    /// </summary>
    public void CancelShowingVideo() => request?.Dispose();

    void AskForAd()
    {
        // Without this, a second click would add a second listener, and one opening would be
        // reported twice.
        tracking.Reset();
        // Listens before the mediator is asked, since that may call ShowAd at once.
        rewardedVideos.VideoOpened.Subscribe(ReportOpening).AddTo(tracking);
        request = mediator.ShowWhenReady(ShowAd, view.AdLocation);
    }

    void ShowAd()
    {
        // Looked up again here, as time may have passed since the click.
        var isAvailable = rewardedVideos.State.Value == RewardedVideoState.Ready || isFree.Value;
        // Reported before the owner is told, so the request precedes the opening in the reports.
        Report(payloads.CreateRequestAdPayload(Placement, isAvailable, UiInteractionParentElementType.None, UiInteractionElementType.None));
        onShowAd.OnNext(Unit.Default);
    }

    void ReportOpening(IAdInfo ad)
    {
        // Ends the listening first, so that only the first opening after a click counts.
        tracking.Reset();
        Report(payloads.CreateAdVideoOpenPayload(Placement, ad, UiInteractionParentElementType.None, UiInteractionElementType.None));
    }

    void Report(UiInteractionPayload? payload)
    {
        // The payload factory may give null, and then nothing is sent.
        if (payload is not null) analytics.InvokeGenericAnalyticProviders(payload);
    }

    public sealed class Factory(CustomFactory factory) : IRewardedVideoButtonControllerFactory
    {
        public IRewardedVideoButtonController Create(AbstractRewardedVideoButtonView view, IDisposer disposer) =>
            factory.Create<RewardedVideoButtonController>(view, disposer);
    }
}
