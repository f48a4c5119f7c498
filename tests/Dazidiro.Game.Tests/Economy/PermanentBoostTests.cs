/*
 * Checks how permanent boosts and an event statue multiply the income, by giving items one at a
 * time and comparing with the income measured at the start. Debug cheats then switch one item off
 * and on again, and a visit to the event stage shows that another factor holds there.
 */
using Dazidiro.Events.Tests;
using Dazidiro.Inventory;
using Dazidiro.Stats;
using Dazidiro.Testing;

namespace Dazidiro.Economy.Tests;

public sealed class PermanentBoostTests
{
    [Fact]
    public async Task Radios_and_statues_multiply_the_income_for_good()
    {
        await using var yard = await PlayedYard.Start();
        var income = yard.Income;
        Give(GameItemType.PermanentBoost, 4);
        Assert.Equal(4 * income, yard.Income, precision: 6);
        Give(GameItemType.PermanentBoost, 2);
        Give(GameItemType.EventStatue, (int)StageId.Event_WildWest);
        // Subtype 4 brings a factor of 4 and subtype 2 another 2, which makes 8. The statue adds
        // nothing in this stage, as the loop below confirms: without subtype 2 the factor is 4.
        Assert.Equal(8 * income, yard.Income, precision: 6);

        // A tester switches one off, to compare.
        yard.Game.Cheat("Game Items/GameItemType", "PermanentBoost");
        yard.Game.Cheat("Game Items/SubType", "2");
        foreach (var (isOn, factor) in new[] { ("false", 4), ("true", 8) })
        {
            yard.Game.Cheat("Game Items/IsEnabled", isOn);
            yard.Game.Run(TimeSpan.FromSeconds(1));
            Assert.Equal(factor * income, yard.Income, precision: 6);
        }

        EventYard.LetBegin(yard.Game);
        yard.GoTo(StageId.Event_WildWest);
        // In its own event the statue counts, and doubles 8 to 16.
        Assert.Equal((true, 16), (yard.Resolve<IPermanentEventStatueBoostModel>().IsActive.Value, ProductionFactor()));
        yard.GoTo(StageId.Stage_0); // with the classics of the event, which earn, too
        Assert.Equal(8, ProductionFactor());

        void Give(GameItemType type, int subType)
        {
            // The second of play lets the new factor reach the income before a test reads it.
            yard.Resolve<IGameItemCollectionModel>()[type, subType].AddAmount(1);
            yard.Game.Run(TimeSpan.FromSeconds(1));
        }

        double ProductionFactor() =>
            yard.Resolve<IStatRegistry>().GetValue(new(StatOwner.GlobalProfitBonus, StatOwner.AnyId, StatNames.Shared.Value, StatCategories.Shared.Multiplier));
    }
}
