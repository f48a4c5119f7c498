/*
 * Fills the injected HUD view with counters, income parts and navigation buttons, then hangs it
 * into the HUD layer of the tree. All of that happens once, in Initialize. Two subscriptions keep
 * running and switch the counters according to which panels are open; they and the view's place in
 * the tree are handed to the disposer.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Shop;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Builds the HUD for a level. Features put their own parts into its view.</summary>
public sealed class MainHudController(
    MainHudView view, CustomFactory factory, IReadOnlyList<HudButton> buttons, IPanelManagementService panels, UiTree tree, IDisposer disposer,
    IDazidiroWorkersModel? workers = null) : IInitializable
{
    public void Initialize()
    {
        var income = factory.Create<CashPerSecondHudView>();
        income.Children.Add([factory.Create<IncomeOverviewHudButtonView>(), factory.Create<ProductionBoostIndicatorView>()]);
        var cash = new Column { Spacing = 4, Align = Align.Start, Children = { Counter(CurrencyType.Cash), income } };
        // Cash and the income tag share this column and vanish together while the shop or the
        // patrol is open; the other counters stay.
        panels.IsNoOpenPanelContainedBy(typeof(ShopPanelView), typeof(CityCleanupPatrolPanelView)).Subscribe(isShown => cash.Active = isShown).AddTo(disposer);
        view.Counters.Children.Add([
            cash,
            Counter(CurrencyType.Premium),
            Counter(CurrencyType.ManagerCurrency),
            Counter(CurrencyType.SuperTruckCurrency),
            Counter(CurrencyType.CityCleanupCurrency),
            Counter(CurrencyType.RngCurrency),
        ]);
        // The workers model is optional: where it is null, the row simply has no such counter.
        if (workers is not null) view.Counters.Add(factory.Create<WorkersCounterHudView>());
        view.Add(factory.Create<OpenSettingsPanelButtonView>());
        view.Add(factory.Create<OpenStatisticsPanelButtonView>());
        // Slot decides the order in the row; buttons with equal slots keep the order in which they
        // were injected.
        view.Navigation.Children.Add(buttons.OrderBy(button => button.Slot));

        tree[UiLayer.Hud].Add(view).AddTo(disposer);
        panels.IsNoOpenPanelContainedBy(typeof(ToolboxFeedbackPanelView), typeof(StagesMapPanelView))
            .Subscribe(isShown => view.Counters.Active = isShown).AddTo(disposer);
    }

    CurrencyHudView Counter(CurrencyType type) => factory.Create<CurrencyHudView>(type);
}
