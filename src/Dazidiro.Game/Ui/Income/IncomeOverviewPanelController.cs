using System.Reactive.Linq;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>Keeps the reasons for the pay up to date while they are looked at, and leads to more of each.</summary>
public sealed class IncomeOverviewPanelController(
    IViewFactory<IncomeOverviewPanelView> views, IPanelControllerDependenciesProvider dependencies, IIncomeOverviewPanelModel model,
    ProductionTimedBoostButtonController band, IncomeManagerCards managerCards, ICardCollectionPanelModel cards,
    IFeatureUnlockCollectionModel features, IPanelManagementService panels)
    : PanelController<IncomeOverviewPanelView>(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
{
    const double BandFactor = 2;

    ICustomLifecycle panelLifecycle = null!;

    protected override void InitializeView()
    {
        panelLifecycle = CustomLifecycle.Create(Disposer);
        View.PoorThresholdText.Text = Numbers.MinifiedIncomeBonusPercentage(model.MinimumProfitBoost);
        View.GreatThresholdText.Text = Numbers.MinifiedIncomeBonusPercentage(model.RecommendedProfitBoost);
        band.Connect(View.Band.MoreButton);
        View.Projects.MoreButton.OnClickAsObservable().Subscribe(panels.OpenPanel<InvestmentPanelView>).AddTo(Disposer);
        View.Managers.MoreButton.OnClickAsObservable().Subscribe(() => cards.OpenFor(CardCollectionPanelModel.Tab.Managers)).AddTo(Disposer);
    }

    protected override void OnOpen()
    {
        View.Band.Active = features[FeatureId.HudProductionTimedBoost].IsUnlocked.Value;
        View.Projects.Active = features[FeatureId.Investment].IsUnlocked.Value;
        model.Factors.ThrottleFrame(1).StartWith(model.Factors.Value).Subscribe(ShowSources).AddTo(panelLifecycle);
        model.ProfitBoost.Subscribe(boost => View.ShowBonus(boost.Bonus, boost.Fraction, model.ProfitBoostFractionColor)).AddTo(panelLifecycle);
        band.RemainingTime.Subscribe(View.Band.ShowTime).AddTo(panelLifecycle);
        managerCards.Show(View.ManagerCards, panelLifecycle);
        View.PlayEntrance(model.ProfitBoost.Value.Fraction);
    }

    protected override void OnClose() => panelLifecycle.Reset();

    void ShowSources(IncomeFactors factors)
    {
        var coins = factors.ShareCoins();
        for (var i = 0; i < coins.Length; i++) View.Sources[i].Show(coins[i]);
        if (factors.Band <= 1) View.Band.Show(0, promised: factors.CoinsFor(BandFactor));
        (View.Radios.Active, View.Statue.Active) = (factors.Radios > 1, factors.Statue > 1);
    }
}
