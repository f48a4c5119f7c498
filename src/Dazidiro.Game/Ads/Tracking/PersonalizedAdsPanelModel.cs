/*
 * Decides when the platform may ask the player about tracking, starts the question and reports the
 * answer. Initialize checks at once and again whenever the panels have closed; ShowNativePanel
 * marks the question as asked and requests it. After Authorized the advertising id is fetched
 * first, then OnResolveTracking publishes the answer or logs why there is none. With a current
 * status of Authorized, as RequestTrackingService gives, Initialize ends without subscribing.
 */
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

public enum PanelTriggerReason
{
    GameStart = 0,
    Automatic24HoursPassed = 1,
}

/// <summary>Lets the platform ask its question once, at a moment without panels. Where it has none this stays silent.</summary>
public sealed class PersonalizedAdsPanelModel(
    IPersonalizedAdsPanelPersistence persistence, IPersonalizedAdsStatusChangedEventBus statusBus, IAdvertiserIdentifierService advertiserIdentifier,
    IRequestTrackingService tracking, IPanelManagementService panels, ITimeService timeService, IDisposer disposer, ILogger logger) : IInitializable
{
    const int ShowPanelMaxAmount = 1;

    static readonly TimeSpan Pause = TimeSpan.FromDays(1);

    /// <summary>
    /// Set when the question is asked and read when the answer is reported.
    /// </summary>
    public PanelTriggerReason TriggerReason { get; private set; }

    /// <summary>
    /// Leaves Denied, NotDetermined and Error as states in which the player may still be asked,
    /// provided he was not asked before.
    /// </summary>
    bool NeedsToShowPanel => !persistence.HasSeenNativePanel && tracking.CurrentStatus is not
        (AppTrackingAuthorizationStatus.Authorized or AppTrackingAuthorizationStatus.NotIos14 or AppTrackingAuthorizationStatus.Restricted);

    /// <summary>
    /// All three must hold, and exactly one day is not yet enough. A timestamp still at its default
    /// lies far back and passes.
    /// </summary>
    bool CanShowPanel =>
        NeedsToShowPanel && persistence.PanelShownAmount < ShowPanelMaxAmount && timeService.UtcNow - persistence.LastShownAtTimestamp > Pause;

    public void Initialize()
    {
        if (!NeedsToShowPanel) return;
        // StartWith gives the first check right on subscribing. Later ones wait a frame after the
        // panels close, and the condition is evaluated after that wait, not before.
        panels.IsAnyPanelOpen.IfSwitchedToFalse().DelayFrame(1).Select(Return.Unit).StartWith(Unit.Default).Where(_ => CanShowPanel)
            .Subscribe(ShowNativePanel).AddTo(disposer);
    }

    void ShowNativePanel()
    {
        TriggerReason = persistence.PanelShownAmount == 0 ? PanelTriggerReason.GameStart : PanelTriggerReason.Automatic24HoursPassed;
        // Set before the request, so that a panel closing while the question is open cannot ask
        // again. It stays set if the request fails.
        persistence.HasSeenNativePanel = true;
        tracking.RequestTracking().ThenContinueWith(AskForId)
            .Then(OnResolveTracking, e => logger.Error("Error when trying to request tracking authorization", e));
        persistence.PanelShownAmount++;
        persistence.LastShownAtTimestamp = timeService.UtcNow;
    }

    /// <summary>The report then says for whom it is, if there is an id.</summary>
    IPromise<AppTrackingAuthorizationStatus> AskForId(AppTrackingAuthorizationStatus status) => status == AppTrackingAuthorizationStatus.Authorized
        ? advertiserIdentifier.GetAdvertisementIdentifierAsync().FinallySelect(() => status) : Promise.Resolve(status);

    void OnResolveTracking(AppTrackingAuthorizationStatus status)
    {
        // Only Denied and Authorized are answers of the player and get reported; the others are
        // logged. A new value of the enum ends in the exception until it is given a case.
        switch (status)
        {
            case AppTrackingAuthorizationStatus.Denied or AppTrackingAuthorizationStatus.Authorized:
                Report(status);
                break;
            case AppTrackingAuthorizationStatus.NotDetermined:
                logger.Error("User has not decided yet");
                break;
            case AppTrackingAuthorizationStatus.Restricted:
                logger.Error("Restricted access");
                break;
            case AppTrackingAuthorizationStatus.NotIos14:
                logger.Error("Not on valid device");
                break;
            case AppTrackingAuthorizationStatus.Error:
                logger.Error("Error when trying to request tracking authorization");
                break;
            default:
                throw new IncompleteEnumHandlerException<AppTrackingAuthorizationStatus>(status);
        }
    }

    /// <summary>
    /// The names of the enum members go out as text, such as "Denied" with "GameStart", so renaming
    /// one changes what is reported.
    /// </summary>
    void Report(AppTrackingAuthorizationStatus status) =>
        statusBus.Publish(statusBus.CreateEvent(status.ToString(), TriggerReason.ToString(), persistence.PanelShownAmount));
}
