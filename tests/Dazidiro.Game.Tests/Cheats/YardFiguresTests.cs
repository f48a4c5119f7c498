/*
 * Checks the yard figures that a cheat shows and hides: growth colours them for a moment, and the
 * colour goes by itself. The label's plain text serves to compare the figures, its raw text to
 * look for the colour tag.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Cheats.Tests;

public class YardFiguresTests
{
    [Fact]
    public async Task Figures_are_green_for_a_moment_when_they_have_grown()
    {
        await using var yard = await PlayedYard.Start();
        yard.Game.Cheat("Dazidiro Balance/ShowFigures", "true");
        yard.Game.Run(TimeSpan.FromSeconds(1));
        var label = yard.Resolve<UiTree>().Find("YardFigures")!.GetAll<Label>().Single();
        var before = label.PlainText;
        Assert.Equal(6, before.Split('\n').Length);
        Assert.DoesNotContain(InlineTextColor.Upgrade, label.Text, StringComparison.Ordinal);

        // The cash comes before TryUpgrade, which needs it to pay the price.
        yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].SetAmount(1e6);
        yard.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0].UpgradeModel.TryUpgrade();
        yard.Game.Run(TimeSpan.FromSeconds(1));
        // The upgrade must colour the first of the six lines; the others are not checked here.
        Assert.Contains(InlineTextColor.Upgrade, label.Text.Split('\n')[0], StringComparison.Ordinal);
        Assert.NotEqual(before, label.PlainText);

        // Two more seconds without growth have to be enough for the colour to go.
        yard.Game.Run(TimeSpan.FromSeconds(2));
        Assert.DoesNotContain(InlineTextColor.Upgrade, label.Text, StringComparison.Ordinal);
        yard.Game.Cheat("Dazidiro Balance/ShowFigures", "false");
        Assert.Null(yard.Resolve<UiTree>().Find("YardFigures"));
    }
}
