/*
 * Drives the income panel: the gauge, the coins of each source, and the ways to ads, offers,
 * projects and managers. InitializeView runs before the first OnOpen, makes panelLifecycle and
 * connects what does not change. OnOpen subscribes to the live values through that lifecycle, and
 * OnClose resets it, so a closed panel is not updated. ShowSources spreads the coins, both for new
 * factors and for a new offer.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>Keeps the reasons for the pay up to date while they are looked at, and leads to more of each.</summary>
public sealed class IncomeOverviewPanelController(
    IViewFactory<IncomeOverviewPanelView> views, IPanelControllerDependenciesProvider dependencies, IIncomeOverviewPanelModel model,
    ProductionTimedBoostButtonController band, IncomeManagerCards managerCards, ICardCollectionPanelModel cards,
    IFeatureUnlockCollectionModel features, IInvestmentCollectionModel investments, IPanelManagementService panels, IIncomeOffers offers,
    IStageCurrencyProvider currencies)
    : PanelController<IncomeOverviewPanelView>(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
{
    /// <summary>
    /// With no band playing, its card promises the coins of this factor.
    /// </summary>
    const double BandFactor = 2;

    ICustomLifecycle panelLifecycle = null!;

    protected override void InitializeView()
    {
        panelLifecycle = CustomLifecycle.Create(Disposer);
        View.PoorThresholdText.Text = Numbers.MinifiedIncomeBonusPercentage(model.MinimumProfitBoost);
        View.GreatThresholdText.Text = Numbers.MinifiedIncomeBonusPercentage(model.RecommendedProfitBoost);
        band.Connect(View.AdBoostButton);
        View.Projects.MoreButton.OnClickAsObservable().Subscribe(panels.OpenPanel<InvestmentPanelView>).AddTo(Disposer);
        View.Managers.MoreButton.OnClickAsObservable().Subscribe(GoForManagers).AddTo(Disposer);
    }

    protected override void OnOpen()
    {
        // Read once for each opening: a feature unlocked meanwhile shows up the next time.
        View.Band.Active = features[FeatureId.HudProductionTimedBoost].IsUnlocked.Value;
        View.Projects.Active = features[FeatureId.Investment].IsUnlocked.Value && investments.Enabled.Value;
        View.HasBoxes = offers.HasBoxes;
        foreach (var source in View.Sources) source.CoinPicture = currencies.GetPicture(CurrencyType.Cash);
        offers.Radio.Subscribe(next => View.Radios.Title = next is null ? LocalizationService.Localize("Name.Items.Radio")
            : LocalizationService.Localize("Panel.Income.PermanentBoost.Title", next.Factor)).AddTo(panelLifecycle);
        Sell(View.Radios, offers.Radio);
        Sell(View.Statue, offers.Statue);
        // ThrottleFrame joins changes of several factors within a frame into one redraw. It would
        // also hold back the first value, so StartWith shows the current one at once.
        model.Factors.ThrottleFrame(1).StartWith(model.Factors.Value).Subscribe(ShowSources).AddTo(panelLifecycle);
        band.RemainingTime.Subscribe(View.Band.ShowTime).AddTo(panelLifecycle);
        managerCards.Show(View.ManagerCardContainer, panelLifecycle);
        // Must come before the next subscription: it sets the gauge to zero, and the first bonus
        // then swings it up.
        View.PlayEntrance();
        model.ProfitBoost.Subscribe(boost => View.UpdateMeter(boost.Bonus, boost.Fraction, model.ProfitBoostFractionColor)).AddTo(panelLifecycle);
    }

    protected override void OnClose() => panelLifecycle.Reset();

    void GoForManagers()
    {
        if (!offers.HasBoxes)
        {
            cards.OpenFor(CardCollectionPanelModel.Tab.Managers);
            return;
        }
        Close();
        offers.OpenBoxes();
    }

    void Sell(IncomeSourceView source, IReadOnlyReactiveProperty<IncomeOffer?> next)
    {
        // Each source has its own child lifecycle, so a new offer takes away only the old button
        // of that source.
        var sale = CustomLifecycle.Create(panelLifecycle);
        next.Subscribe(offer =>
        {
            sale.Reset();
            if (offer is not null) source.AddPurchaseButton(offer.MakeButton(sale));
            // A new offer changes the promised coins even when the factors stay as they are.
            ShowSources(model.Factors.Value);
        }).AddTo(panelLifecycle);
    }

    void ShowSources(IncomeFactors factors)
    {
        var coins = factors.ShareCoins();
        // Goes by position: ShareCoins and View.Sources must keep the same order, and there may
        // not be more shares than sources.
        for (var i = 0; i < coins.Length; i++) View.Sources[i].Show(coins[i]);
        // Comes after the loop because it replaces the band's share. A factor of 1 adds nothing,
        // so the coins it could bring are shown instead.
        if (factors.Band <= 1) View.Band.Show(0, promised: factors.CoinsFor(BandFactor));
        ShowBought(View.Radios, factors.Radios, offers.Radio.Value);
        ShowBought(View.Statue, factors.Statue, offers.Statue.Value);

        void ShowBought(IncomeSourceView source, double factor, IncomeOffer? next)
        {
            // With factor 1 and no offer the card is hidden. With factor 1 and an offer it shows
            // promised coins, and above 1 it keeps the coins from the loop.
            source.Active = factor > 1 || next is not null;
            if (factor <= 1 && next is not null) source.Show(0, promised: factors.CoinsFor(next.Factor));
        }
    }
}
