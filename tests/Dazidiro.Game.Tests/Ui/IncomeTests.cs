/*
 * Checks how income is explained to the player: how ten coins are split among the factors that
 * raise it, what the income gauge and its overview show during a timed boost, and how the
 * statistics panel leads to a station. The coin test calls IncomeFactors directly, while the
 * others play a yard and read its texts and models.
 */
using Dazidiro.Economy;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

/// <summary>Why the yard earns what it earns, and what holds it up.</summary>
public sealed class IncomeTests
{
    static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    /// <summary>
    /// Band and radios are neutral at 1, managers and projects at 0, so the row with nothing but
    /// neutral values hands out no coins. In the other rows the coins add up to ten, such as 8 + 2.
    /// The fifth number stays 0 because Statue is 1 throughout.
    /// </summary>
    [Theory]
    [InlineData(2, 0, 0, 1, "10 0 0 0 0")]
    [InlineData(2, 0, 0, 2, "5 0 0 5 0")] // two that double the pay bring the same
    [InlineData(1, 0.1, 0.1, 1, "0 5 5 0 0")]
    [InlineData(2, 0.17, 0.06, 1, "8 2 0 0 0")]
    [InlineData(1, 0, 0, 1, "0 0 0 0 0")]
    public void Ten_coins_say_who_makes_the_yard_richer(double band, double managers, double projects, double radios, string coins) =>
        Assert.Equal(coins, string.Join(' ', new IncomeFactors(band, managers, projects, radios, Statue: 1).ShareCoins()));

    [Fact]
    public async Task The_gauge_shows_what_the_workshops_are_paid_with()
    {
        await using var yard = await PlayedYard.Start();
        foreach (var feature in new[] { FeatureId.Managers, FeatureId.HudProductionTimedBoost, FeatureId.Investment })
            yard.Resolve<IFeatureUnlockCollectionModel>()[feature].Unlock();
        yard.Game.Run(Second);
        Assert.Equal("+0%", yard.Game.TextOf("OpenIncome"));

        // Income is read and the subscription made before the boost starts. Doubling an income of
        // 100 adds 100, so the announced gain must equal the old income.
        var (income, news) = (yard.Income, new List<UpgradeFloaterDto>());
        yard.Resolve<IUpgradeFloaterModel>().OnShowUpgradeFloater.Subscribe(news.Add);
        yard.Game.Do(() => yard.Resolve<ITimedBoostCollectionModel>().CreateBoost(TimedBoostType.X2ProductionBoost, 3 * Second));
        yard.Game.Run(Second);
        Assert.Equal(("0%", "100%"), (Assert.Single(news).Previous, news[0].Current));
        Assert.Equal($"+{Numbers.MinifiedStat(income)}", news[0].Delta);

        yard.Game.Tap("OpenIncome");
        yard.Game.Run(Second);
        Assert.Contains("+100%", yard.Game.TextOf("IncomeOverview"));
        // Two seconds of the three-second boost had been run by the first look; three more carry
        // the game past its end while the overview stays open.
        yard.Game.Run(3 * Second);
        Assert.Contains("+0%", yard.Game.TextOf("IncomeOverview"));
        yard.Game.Tap("IncomeOverview/Projects/Build");
        Assert.True(yard.Resolve<IPanelManagementService>().IsPanelOpen(typeof(InvestmentPanelView)));
    }

    [Fact]
    public async Task A_tap_on_the_slowest_link_leads_there()
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.Cheat("Currency/Amount", "1e12");
        yard.Game.Cheat("Currency/SetCurrencyAmount");
        var stations = yard.Resolve<Simulation.IAllStationsCollectionModel>();
        // Upgrades one level at a time and lets a tenth of a second pass after each try. The loop
        // ends only when the level is reached, so it depends on the cash set above.
        foreach (var (type, level) in new[] { (StationType.PickUp, 9), (StationType.DropOff, 12), (StationType.Garage, 5) })
            for (; stations[type, 0].Level.Value < level; yard.Game.Run(Second / 10)) yard.Game.Do(stations[type, 0].UpgradeModel.TryUpgrade);
        yard.Game.Run(5 * Second);
        yard.Game.Tap("OpenStatistics/Open");
        yard.Game.Run(Second);
        Assert.Contains("Slowest link: Workshop", yard.Game.TextOf("Statistics"));

        yard.Game.Tap("Statistics/PickUp");
        yard.Game.Run(Second);
        // Level 9 is what the loop gave the PickUp station, so the tap must have chosen that
        // station's details.
        Assert.Contains("Lv 9", yard.Game.TextOf("Statistics/Stations"));
        yard.Game.Tap("Statistics/Recycle/Upgrade");
        yard.Game.Run(Second);
        Assert.Equal(stations[StationType.Recycle, 0], yard.Resolve<IStationUpgradePanelModel>().SelectedStation);
    }
}
