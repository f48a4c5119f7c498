/*
 * Builds the income panel with fixed figures, so that it can be looked at without a running yard.
 * The coins are worked out by the real IncomeFactors, while the meter, the thresholds and the
 * manager cards are given by hand and have to be kept in step with them.
 */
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
        // Shares of 7.70, 1.70, 0.60, 0 and 0 round down to 8 coins in all; the two left go to the
        // band and the managers, which makes 8, 2, 0, 0, 0.
        var factors = new IncomeFactors(Band: 2, Managers: 0.17, Projects: 0.06, Radios: 1, Statue: 1);
        var view = new IncomeOverviewPanelView
        {
            PoorThresholdText = { Text = "9%" }, GreatThresholdText = { Text = "22%" }, HasBoxes = true,
            AdBoostButton = { IsAvailable = true, AvailableButtonText = ProductionTimedBoostButtonView.AddedTime },
        };
        // 1.46 fits the factors above: 2 * 1.23 - 1.
        view.UpdateMeter(1.46, 1.3f, UIColors.Green);
        // Paired by position, so the sources must stand in the order of ShareCoins.
        foreach (var (source, coins) in view.Sources.Zip(factors.ShareCoins())) source.Show(coins);
        view.Band.ShowTime(TimeSpan.FromMinutes(16.2));
        // A factor of 2 would bring 10 * 0.693 / 0.900 = 7.7, rounded to 8 coins.
        view.Radios.Show(0, promised: factors.CoinsFor(2));
        view.Statue.Active = false;
        foreach (var (id, rarity, bonus, mark) in (ReadOnlySpan<(int, Rarity, string, CardMark)>)[
            (3, Rarity.Epic, "+5%", CardMark.Upgrade), (2, Rarity.Rare, "+3%", CardMark.None), (6, Rarity.Rare, "+3%", CardMark.Promote),
            (4, Rarity.Common, "+1%", CardMark.None), (0, Rarity.Common, "+1%", CardMark.None), (1, Rarity.Common, "+1%", CardMark.None),
            (5, Rarity.Common, "+1%", CardMark.None)])
        {
            var card = view.ManagerCardContainer.Add(new IncomeOverviewPanelManagerCardView(id, rarity));
            card.IncomeBonusText.Text = bonus;
            card.ShowMark(mark);
        }
        return view;
    }
}
