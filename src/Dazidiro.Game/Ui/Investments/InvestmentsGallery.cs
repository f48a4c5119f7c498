using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

sealed class InvestmentsGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Projects", () => Projects(isCompleted: false)),
        new("Projects.Completed", () => Projects(isCompleted: true)),
    ];

    static InvestmentPanelView Projects(bool isCompleted)
    {
        var view = new InvestmentPanelView
        {
            IncomeText = { Text = LocalizationService.Localize("Panel.Investment.Income", "+9%".Colorize(UiStyle.Good)) },
            TotalWorkersText = { Text = LocalizationService.Localize("Panel.Investment.Component.Description.Workers", "14".Colorize(UiStyle.Good)) },
            TierText = { Text = LocalizationService.Localize("Panel.Investment.Tier", 2) },
            ProgressBarImage = { Value = isCompleted ? 1 : 1 / 3f },
            InvestmentCurrencyImage = { Key = PictureKeys.Currency(CurrencyType.InvestmentCurrency) },
            CurrencyAmountText = { Text = "2" },
            IsCompleted = isCompleted,
        };
        InvestmentType[] types = [InvestmentType.Electricity, InvestmentType.GuidanceSystem, InvestmentType.HealthyFood];
        for (var i = 0; i < types.Length; i++)
        {
            var card = view.ComponentViews[i];
            (card.IconImage.Key, card.HeaderText.Text) = (PictureKeys.Project(types[i].ToString()), LocalizationService.Localize($"Investments.0.{i + 3}"));
            card.DescriptionText.Text = LocalizationService.Localize("Panel.Investment.Component.Description", "+3%".Colorize(UiStyle.Good));
            (card.BuyButton.Text, card.BuyButton.Icon, card.BuyButton.Interactable) =
                ($"{i + 1}", PictureKeys.Currency(CurrencyType.InvestmentCurrency), i < 2);
            card.IsBought = i == 0;
        }
        return view;
    }
}
