/*
 * Runs the panel that offers an instant amount for a commercial. The offer comes from the panel
 * model, which has to hold one before the panel opens. OnOpen fills the view and ties what it
 * subscribes to the panel's lifecycle; a refusal, a taken offer and an offer that runs out all end
 * in Close. OnClosing drops the subscriptions, and OnClose gives back what OnOpen took and
 * dismisses the offer.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>Shows an offer until it is taken, refused or over. However it ends, the next one comes only after a while.</summary>
public sealed class InstantCurrencyPanelController : PanelController<InstantCurrencyPanelView>
{
    readonly IInstantCurrencyPanelModel panelModel;
    readonly IBackButtonService backButtonService;
    readonly INoAdsModel noAds;
    readonly IInterstitialAdService interstitials;
    readonly IRewardedVideoButtonControllerFactory watchButtons;
    readonly IStageCurrencyProvider currencies;
    /// <summary>
    /// Spans one opening. It is reset on closing, so a panel that opens again does not answer each
    /// tap twice.
    /// </summary>
    readonly ICustomLifecycle panelLifecycle;
    bool hasClaimedTheReward;

    public InstantCurrencyPanelController(
        IViewFactory<InstantCurrencyPanelView> views, IPanelControllerDependenciesProvider dependencies, IInstantCurrencyPanelModel panelModel,
        IBackButtonService backButtonService, INoAdsModel noAds, IInterstitialAdService interstitials,
        IRewardedVideoButtonControllerFactory watchButtons, IStageCurrencyProvider currencies)
        : base(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
    {
        this.panelModel = panelModel;
        this.backButtonService = backButtonService;
        this.noAds = noAds;
        this.interstitials = interstitials;
        this.watchButtons = watchButtons;
        this.currencies = currencies;
        panelLifecycle = CustomLifecycle.Create(Disposer);
    }

    /// <summary>
    /// Not null while the panel is in use, because ShowForCurrency sets the model before it opens
    /// the panel.
    /// </summary>
    IInstantCurrencyAdModel Offer => panelModel.CurrentModel!;

    /// <summary>
    /// Tied to Disposer and not to one opening, so the button also follows a change made while the
    /// panel is closed.
    /// </summary>
    protected override void InitializeView() => noAds.IsActive.Subscribe(isActive => View.NoButton.Active = !isActive).AddTo(Disposer);

    protected override void OnOpen()
    {
        backButtonService.SetIsEnabled(false);
        // The controller serves many openings; a flag left over from the last reward would
        // suppress the interstitial after the next refusal.
        hasClaimedTheReward = false;
        Offer.IsPanelOpen = true;
        View.Show(Offer.CurrencyType, currencies.GetPicture(Offer.CurrencyType), Offer.AdMultiplier);
        Offer.Amount.Subscribe(View.SetAmount).AddTo(panelLifecycle);
        View.NoButton.OnClickAsObservable().Subscribe(() => Close()).AddTo(panelLifecycle);
        watchButtons.Create(View.RewardedVideoButton, panelLifecycle).OnShowAd.Subscribe(Take).AddTo(panelLifecycle);
        // It cannot close before it has opened.
        Offer.IsAvailable.DelayFrame(1).IfFalse().SubscribeBlindOnce(() => Close()).AddTo(panelLifecycle);
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        panelLifecycle.Reset();
    }

    protected override void OnClose()
    {
        backButtonService.SetIsEnabled(true);
        Offer.IsPanelOpen = false;
        // Runs after a reward as well as after a refusal; only the interstitial below depends on
        // which it was.
        Offer.Dismiss();
        if (!hasClaimedTheReward) interstitials.PlayAd(InterstitialAdLocation.OnInstantCurrencyAdRejection).Forget();
    }

    void Take()
    {
        // Has to come before Close, since OnClose reads it to decide about the interstitial.
        hasClaimedTheReward = true;
        Offer.ShowAd().Forget();
        Close();
    }
}
