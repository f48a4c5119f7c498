/*
 * Opens a claim panel when the collection names a current idle currency, and binds its amount, its
 * time and both ways of claiming to the view. Subscriptions made in OnOpen belong to the panel's
 * lifecycle, which OnClosing resets; the one that waits for the next currency belongs to the
 * controller and outlasts each opening. OnClose reports back to the collection. The back button is
 * off while the panel is open.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>Shows one idle currency after the other, until each has been fetched.</summary>
public sealed class IdleCurrencyPanelController : PanelController<IdleCurrencyPanelView>
{
    readonly IIdleCurrencyCollectionModel idleCurrencies;
    readonly IBackButtonService backButtonService;
    readonly IStageCurrencyProvider currencies;
    readonly IRewardedVideoButtonControllerFactory watchButtons;
    readonly ICashUse cashUse;
    readonly IDebugPlayerPrefs debugPlayerPrefs;
    readonly ICustomLifecycle panelLifecycle;

    public IdleCurrencyPanelController(
        IViewFactory<IdleCurrencyPanelView> views, IPanelControllerDependenciesProvider dependencies, IIdleCurrencyCollectionModel idleCurrencies,
        IBackButtonService backButtonService, IStageCurrencyProvider currencies, IRewardedVideoButtonControllerFactory watchButtons,
        ICashUse cashUse, IDebugPlayerPrefs debugPlayerPrefs)
        : base(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
    {
        this.idleCurrencies = idleCurrencies;
        this.backButtonService = backButtonService;
        this.currencies = currencies;
        this.watchButtons = watchButtons;
        this.cashUse = cashUse;
        this.debugPlayerPrefs = debugPlayerPrefs;
        panelLifecycle = CustomLifecycle.Create(Disposer);
        // The next one may be there before the last one has quite gone.
        idleCurrencies.CurrentPanelModel.SubscribeAwait(async (_, token) =>
        {
            // Switch cancels this wait when the model changes again, so just the latest change
            // opens the panel. The value is read anew afterwards, as it may have become null.
            await Wait.Frames(1, token);
            if (idleCurrencies.CurrentPanelModel.Value is not null) Open();
        }, AwaitOperation.Switch).AddTo(Disposer);
    }

    protected override void InitializeView() { }

    protected override void OnOpen()
    {
        backButtonService.SetIsEnabled(false);
        // With the back button off, the cross is one more way out, shown by a debug setting alone.
        View.CloseButton.Active = debugPlayerPrefs.ForceShowIdleCashCloseButton;
        if (idleCurrencies.CurrentPanelModel.Value is not { } model) return;
        // Comes before the subscriptions, because the wording of the idle time depends on the type
        // set here.
        View.SetPanelCurrencyType(model.CurrencyType, currencies.GetPicture(model.CurrencyType));
        // On its way out the card goes on showing what was fetched.
        model.IdleTime.CombineLatest(model.MaxIdleSeconds).WhereTuple((time, _) => time > 0).Subscribe(View.SetIdleTexts).AddTo(panelLifecycle);
        model.UnclaimedAmount.CombineLatest(model.AdBoostFactor).WhereTuple((amount, _) => amount > 0)
            .Subscribe((amount, boost) => View.SetIdleCashTexts(Math.Floor(amount), boost)) // whole ones, as on the crate and the counters
            .AddTo(panelLifecycle);
        // More cash is offered only if there is a use for it; with another currency the second
        // half of the condition is true at once.
        cashUse.HasAny.Subscribe(hasAny => View.IsMoreOffered = hasAny || model.CurrencyType != CurrencyType.Cash).AddTo(panelLifecycle);
        View.ClaimButton.OnClickAsObservable().Subscribe(() =>
        {
            // Claimed first, while the panel and its lifecycle are still there; closing ends this
            // very subscription.
            model.Claim();
            Close();
        }).AddTo(panelLifecycle);
        // Drop ignores a further event while the claim for the first is still awaited.
        watchButtons.Create(View.WatchButton, panelLifecycle).OnShowAd.SubscribeAwait((_, _) => OnAdShown(model), AwaitOperation.Drop).AddTo(panelLifecycle);
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        backButtonService.SetIsEnabled(true);
        panelLifecycle.Reset();
    }

    protected override void OnClose() => idleCurrencies.OnPanelClose();

    async Task OnAdShown(IIdleCurrencyModel model)
    {
        // A failed claim leaves the panel open, so that the plain amount can still be taken.
        if (await model.TryClaimWithAd()) Close();
    }
}
