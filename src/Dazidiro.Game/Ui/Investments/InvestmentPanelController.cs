/*
 * Runs the panel in which projects are bought. InitializeView gives each card of the view its own
 * controller, and OnOpen fills cards, totals and tier progress from the current values. Nothing
 * here follows those values while the panel is open, so a change appears at the next opening.
 * InitializeView has to come first, as there are no card controllers before it.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Shows the projects as they are when it opens; buying one closes it.</summary>
public sealed class InvestmentPanelController(
    IViewFactory<InvestmentPanelView> views, IPanelControllerDependenciesProvider dependencies, IInvestmentCollectionModel investments,
    IStageCurrencyProvider currencies, IDazidiroWorkersModel workers, IFeatureUnlockCollectionModel features,
    TooltipComponentController.IFactory tooltips, CustomFactory factory)
    : PanelController<InvestmentPanelView>(views, dependencies, OpenPanelType.CloseTop, isViewFullScreen: false)
{
    InvestmentComponentController[] cards = [];

    protected override void InitializeView()
    {
        // Controller and card share an index, which OnOpen relies on. The factory is handed the
        // card and provides the other constructor arguments.
        cards = [.. View.ComponentViews.Select(card => factory.Create<InvestmentComponentController>(card))];
        var tooltip = tooltips.Create(View.TooltipComponentView, Disposer);
        View.TooltipButton.OnClickAsObservable().Subscribe(() => tooltip.Show().Forget()).AddTo(Disposer);
        View.InvestmentCurrencyImage.Key = currencies.GetPicture(CurrencyType.InvestmentCurrency);
    }

    protected override void OnOpen()
    {
        for (var i = 0; i < cards.Length; i++)
        {
            // With two projects and three cards the third card is hidden and its controller is not
            // called, so the index never runs past the list.
            View.ComponentViews[i].Active = i < investments.AvailableInvestments.Count;
            if (View.ComponentViews[i].Active) cards[i].UpdateComponent(investments.AvailableInvestments[i]);
        }
        SetIncomeBoostText(investments.CurrentIncomeBoost.Value);
        SetTotalWorkersText(workers.MaxWorkers.Value);
        // Tiers count from 0 but are shown from 1: index 0 reads as tier 1.
        View.TierText.Text = LocalizationService.Localize("Panel.Investment.Tier", investments.TierIndex.Value + 1);
        View.CurrencyAmountText.Text = Numbers.Minified(currencies[CurrencyType.InvestmentCurrency].Amount.Value);
        View.IsCompleted = investments.HasReachedMaxTier.Value;
        // After the last tier there is no progress towards another, so the bar is simply full.
        View.ProgressBarImage.Value = investments.HasReachedMaxTier.Value ? 1 : investments.TierProgress.Value;
    }

    /// <summary>
    /// A boost of zero is shown in pale ink, not as something gained.
    /// </summary>
    void SetIncomeBoostText(double boost) => View.IncomeText.Text =
        LocalizationService.Localize("Panel.Investment.Income", $"+{Numbers.MinifiedPercentage(boost)}%".Colorize(boost > 0 ? UiStyle.Good : UiStyle.PaleInk));

    void SetTotalWorkersText(int count)
    {
        var isUnlocked = features[FeatureId.Workers].IsUnlocked.Value;
        View.IsWorkersUnlocked = isUnlocked;
        // Before workers are unlocked a pale dash stands here, whatever the count. After that 0 is
        // a pale "0", and 5 is a "5" in the good colour.
        View.TotalWorkersText.Text = LocalizationService.Localize("Panel.Investment.Component.Description.Workers",
            (isUnlocked ? $"{count}" : "—").Colorize(isUnlocked && count > 0 ? UiStyle.Good : UiStyle.PaleInk));
    }
}
