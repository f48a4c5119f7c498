/*
 * Builds sample views of the investment projects from level files and fixed values. Entries pairs
 * each title with a function that builds its view when called. AllProjects reads five levels and
 * lays out icon and name of the projects numbered in their scenery, while Projects fills one
 * InvestmentPanelView with made-up values, either under way or completed. Both take their icons
 * from InvestmentVisualsResolver and write to the views directly, with no controller between.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Levels;

namespace Dazidiro.Ui;

sealed class InvestmentsGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Projects", () => Projects(isCompleted: false)),
        new("Projects.All", AllProjects),
        new("Projects.Completed", () => Projects(isCompleted: true)),
    ];

    static Grid AllProjects()
    {
        var all = new Grid { Columns = 9, Spacing = new(8), Width = 1060 };
        foreach (var level in new[] { LevelId.Dazidiro_0, LevelId.Dazidiro_1, LevelId.Dazidiro_2, LevelId.Dazidiro_3, LevelId.Dazidiro_4 })
        {
            var plan = LevelFile.Read(level);
            // Projects count from 0 without gaps: with groups 0, 1 and 3 the loop stops at 2, and
            // project 3 is left out.
            for (var i = 0; plan.Scenery.ContainsKey($"!Investment_{i}"); i++)
                all.Children.Add(new Column
                {
                    Children =
                    {
                        new Picture(InvestmentVisualsResolver.GetIconSprite(plan, i), 100) { AlignSelf = Align.Centre },
                        new Label(LocalizationService.Localize($"Investments.{(int)level}.{i}"), UiStyle.Dark(18)) { Wraps = true, Align = Align.Centre,
                        Height = 46 },
                    },
                });
        }
        return all;
    }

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
        var level = LevelFile.Read(LevelId.Dazidiro_0);
        for (var i = 0; i < view.ComponentViews.Count; i++)
        {
            // The cards begin at project 3 and go on with 4, 5 and so on. The level needs a filled
            // scenery group for each of them, since the resolver takes its first thing without a
            // check.
            var card = view.ComponentViews[i];
            (card.IconImage.Key, card.HeaderText.Text) =
                (InvestmentVisualsResolver.GetIconSprite(level, i + 3), LocalizationService.Localize($"Investments.0.{i + 3}"));
            card.DescriptionText.Text = LocalizationService.Localize("Panel.Investment.Component.Description", "+3%".Colorize(UiStyle.Good));
            (card.BuyButton.Text, card.BuyButton.Icon, card.BuyButton.Interactable) =
                ($"{i + 1}", PictureKeys.Currency(CurrencyType.InvestmentCurrency), i < 2);
            card.IsBought = i == 0;
        }
        return view;
    }
}
