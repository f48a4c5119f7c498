using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What the yard earns and why.</summary>
sealed class IncomeGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Income", Income),
    ];

    static IncomeOverviewPanelView Income()
    {
        var view = new IncomeOverviewPanelView { TitleText = { Text = "Where our pay comes from" }, BonusIncomeText = { Text = "+146%" },
            LegendText = { Text = "Ten extra coins, and who brings them" }, PoorThresholdText = { Text = "9%" }, GreatThresholdText = { Text = "22%" } };
        view.Dial.Value = 1;
        var managers = new IncomeSourceView(PictureKeys.AnyCard, "Managers", 2, new PushButton("Boxes", ButtonStyle.Blue, PictureKeys.Box(2)));
        managers.Add(new Row
        {
            Spacing = 14,
            Children =
            {
                new IncomeManagerCardView(3, "+5%", UiStyle.Purple, isUpgradeable: true),
                new IncomeManagerCardView(2, "+3%", UiStyle.Blue, isUpgradeable: false),
                new IncomeManagerCardView(6, "+3%", UiStyle.Blue, isUpgradeable: true),
                new IncomeManagerCardView(4, "+1%", UiStyle.Green, isUpgradeable: false),
                new IncomeManagerCardView(0, "+1%", UiStyle.Green, isUpgradeable: false),
                new IncomeManagerCardView(1, "+1%", UiStyle.Green, isUpgradeable: false),
            },
        });
        view.Sources.Children.Add([
            new IncomeSourceView(PictureKeys.BrassBand, "Brass Band", 7, new PushButton("+5m", ButtonStyle.Purple, PictureKeys.Play), time: "16:12"),
            managers,
            new IncomeSourceView(PictureKeys.Build, "Projects", 1, new PushButton("Build", ButtonStyle.Blue)),
            new IncomeSourceView(PictureKeys.Radio, "Radio", 0, new PushButton("900", ButtonStyle.Green, PictureKeys.Currency(CurrencyType.Premium)),
                promised: 7),
        ]);
        return view;
    }
}
