/*
 * Feeds a crate's labels, progress bar and button from the idle model of the super truck currency,
 * and passes taps back to that model. The factory joins a view and the lifecycle of its panel to a
 * new controller. OnOpen has to run again once that lifecycle has been reset, since its
 * subscriptions end with it.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>Shows the bolts of this place as long as the panel that holds the crate is open.</summary>
public sealed class IdleBoltComponentController(IIdleBoltComponentView view, ICustomLifecycle panelOpenLifecycle, IIdleCurrencyCollectionModel idleCurrencies)
{
    readonly IIdleCurrencyModel model = idleCurrencies[CurrencyType.SuperTruckCurrency];

    public void OnOpen()
    {
        model.AmountPerSecond.Subscribe(speed => view.IdleBoltSpeed.SetText(() => LocalizationService.AmountInTime(speed)))
            .AddTo(panelOpenLifecycle);
        model.UnclaimedAmount.Subscribe(amount =>
        {
            // Rounded down, so 0.9 shows as 0 while the button is still dead; the first whole bolt
            // changes both.
            view.IdleBoltAmount.Text = Numbers.Minified(Math.Floor(amount));
            view.CollectButton.Interactable = amount >= 1;
        }).AddTo(panelOpenLifecycle);
        model.IdleTimePercentage.Subscribe(part =>
        {
            view.Progress.Value = part;
            // A part of 1 is a full crate. The wiggle follows each new value, so it stops when a
            // fetch lets the part fall below 1.
            view.IsWiggling = part >= 1;
        }).AddTo(panelOpenLifecycle);
        view.CollectButton.OnClickAsObservable().Subscribe(() => model.Trigger(0)).AddTo(panelOpenLifecycle);
    }

    public interface IFactory
    {
        IdleBoltComponentController Create(IIdleBoltComponentView view, ICustomLifecycle panelOpenLifecycle);
    }

    public sealed class Factory(CustomFactory factory) : IFactory
    {
        /// <summary>
        /// View and lifecycle come from the caller; the idle currencies are left to the injected
        /// factory.
        /// </summary>
        public IdleBoltComponentController Create(IIdleBoltComponentView view, ICustomLifecycle panelOpenLifecycle) =>
            factory.Create<IdleBoltComponentController>(view, panelOpenLifecycle);
    }
}

/// <summary>Context of a place in which bolts are fetched. It also needs whoever brings them, see <see cref="IIdleBoltMetaDataProvider"/>.</summary>
public sealed class IdleBoltInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<IdleBoltModel>();
        binder.Bind<IdleCurrencyCollectionModel>();
        binder.Bind<IdleBoltComponentController.Factory>();
        binder.BindPanel<IdleCurrencyPanelController, IdleCurrencyPanelView>();
    }
}
