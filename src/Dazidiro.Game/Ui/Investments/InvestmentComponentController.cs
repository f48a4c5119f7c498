/*
 * Fills one project card from an investment and buys the project when the button is pressed.
 * UpdateComponent reads the values once and does not follow them, so it has to be called again for
 * each showing. The click handlers belong to componentLifecycle and last until the next call.
 */
using Dazidiro.Economy;
using Dazidiro.Levels;

namespace Dazidiro.Ui;

/// <summary>Shows one offer and sells it.</summary>
public sealed class InvestmentComponentController(InvestmentComponentView view, IFeedbackBannerModel banner, IClosePanelService panels,
    IStageCurrencyProvider currencies, LevelWorld level, IDisposer disposer)
{
    readonly ICustomLifecycle componentLifecycle = CustomLifecycle.Create(disposer);

    public void UpdateComponent(IInvestmentModel investment)
    {
        // The card is used again for other projects. Without this the former handlers would stay,
        // and one tap would try to buy the earlier project too.
        componentLifecycle.Reset();
        view.IconImage.Key = InvestmentVisualsResolver.GetIconSprite(level.Plan, investment.Id);
        view.HeaderText.Text = LocalizationService.Localize(investment.LocaKey);
        view.DescriptionText.Text = DescriptionOf(investment);
        view.IsBought = investment.HasBeenPurchased.Value;
        // A bought project shows no button, so price and handlers are not needed.
        if (investment.HasBeenPurchased.Value) return;

        view.BuyButton.Interactable = investment.CanPurchase.Value;
        view.BuyButton.Text = LocalizationService.CurrencyAmount(investment.Cost);
        view.BuyButton.Icon = currencies.GetPicture(CurrencyType.InvestmentCurrency);
        view.BuyButton.OnClickAsObservable().Subscribe(() => TryPurchase(investment)).AddTo(componentLifecycle);
        // When the button is not interactable, a tap brings up the banner for the currency instead
        // of a purchase.
        view.BuyButton.OnClickNonInteractableAsObservable()
            .Subscribe(() => banner.ShowBannerForCurrencyType(CurrencyType.InvestmentCurrency)).AddTo(componentLifecycle);
    }

    /// <summary>The junkyard shows what has been built as soon as the panel has gone.</summary>
    void TryPurchase(IInvestmentModel investment)
    {
        // If the purchase fails, the panel stays open.
        if (investment.TryPurchase()) panels.ClosePanel<InvestmentPanelView>();
    }

    /// <summary>
    /// The boost goes first: a project with a boost above zero is described by that alone, and only
    /// one without it by its workers.
    /// </summary>
    static string DescriptionOf(IInvestmentModel investment) => investment.IncomeBoost > 0
        ? LocalizationService.Localize("Panel.Investment.Component.Description",
            $"+{Numbers.MinifiedPercentage(investment.IncomeBoost)}%".Colorize(UiStyle.Good))
        : LocalizationService.Localize("Panel.Investment.Component.Description.Workers",
            $"+{investment.WorkersReward}{InLineSprite.Workers}".Colorize(UiStyle.Good));
}
