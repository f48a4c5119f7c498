/*
 * Checks how stages are entered, completed and remembered across restarts. CurrentId tells where
 * the player is now, while the persisted LastStageId tells where the next start leads, and the
 * tests set one and read the other. Both come from a whole game, so a restart takes them through
 * saving and loading.
 */
using Dazidiro.Balance;
using Dazidiro.Testing;

namespace Dazidiro.Economy.Tests;

public sealed class StageTests
{
    [Fact]
    public async Task The_first_visit_unlocks_a_stage_and_pays_its_start_cash_once()
    {
        await using var game = PlayedGame.Start();
        var startCash = game.Resolve<IGameBalanceProvider>().CurrentBalance.Value.Data.DazidirosSheet.Rows[0].StartCash;

        // The second pass comes after a restart: cash that still equals StartCash proves that it
        // was not paid again.
        for (var visit = 0; visit < 2; visit++)
        {
            Assert.Equal((StageId.Stage_0, startCash), (game.Resolve<IStageCollectionModel>().CurrentId.Value, Cash(game, StageId.Stage_0)));
            Assert.True(game.Resolve<IStageCollectionModel>().Current is { IsUnlocked.Value: true, IsFirstVisit.Value: false, IsCompleted.Value: false });
            game.Restart();
        }
    }

    [Fact]
    public async Task The_next_junkyard_gets_what_the_player_takes_along()
    {
        await using var game = PlayedGame.Start();
        var stages = game.Resolve<IStageCollectionModel>();
        var currencies = game.Resolve<ICurrencyCollectionProvider>();
        // With 40 of each currency in the old stage, whatever arrives in the new one shows which
        // of them are carried over.
        foreach (var currency in Enum.GetValues<CurrencyType>()) currencies[currency, StageId.Stage_0].SetAmount(40);
        // The new stage has 5 skill points of its own. The 40 expected below, and not 45, shows
        // that the amount taken along replaces them.
        currencies[CurrencyType.SkillPoint, StageId.Stage_1].SetAmount(5);

        // The order matters: the old stage is kept before the switch, because Current is the new
        // one afterwards, and its items are moved before it is completed.
        var old = stages.Current;
        stages.SetCurrentStage(StageId.Stage_1, persistAsLastStage: true);
        stages.Current.MigrateGameItemsFromStage(old);
        old.Complete();

        // Amounts of zero are filtered out, so a currency that isn't in this list, such as Cash,
        // must have stayed behind.
        Assert.Equal(
            [(CurrencyType.Premium, 40), (CurrencyType.SkillPoint, 40), (CurrencyType.ManagerCurrency, 40), (CurrencyType.SuperTruckCurrency, 40),
            (CurrencyType.CityCleanupCurrency, 40)],
            Enum.GetValues<CurrencyType>().Select(currency => (currency, currencies[currency, StageId.Stage_1].Amount.Value)).Where(has => has.Value > 0));
        Assert.All([CurrencyType.Cash, CurrencyType.SkillPoint], currency => Assert.Equal(0, currencies[currency, StageId.Stage_0].Amount.Value));
        Assert.Equal(StageId.Stage_1, game.Resolve<IStageStateCollectionPersistence>().LastStageId.Value);
    }

    [Fact]
    public async Task A_visit_elsewhere_is_over_with_the_next_start()
    {
        await using var game = PlayedGame.Start();
        // As the visit isn't persisted, LastStageId keeps Stage_0, and that is where the restart
        // leads.
        game.Resolve<IStageCollectionModel>().SetCurrentStage(StageId.Event_WildWest, persistAsLastStage: false);
        game.Restart();
        Assert.Equal(StageId.Stage_0, game.Resolve<IStageCollectionModel>().CurrentId.Value);
    }

    /// <summary>
    /// Complete moves LastStageId on but leaves CurrentId alone, so the player stays until the next
    /// start. From Stage_0 that leads to Stage_1, while Stage_4 leads to itself.
    /// </summary>
    [Theory]
    [InlineData(StageId.Stage_0, StageId.Stage_1)]
    [InlineData(StageId.Stage_4, StageId.Stage_4)] // there is no next one
    public async Task A_completed_stage_is_left_at_the_next_start(StageId completed, StageId next)
    {
        await using var game = PlayedGame.Start();
        var stages = game.Resolve<IStageCollectionModel>();
        stages.SetCurrentStage(completed, persistAsLastStage: true);
        stages.Current.Complete();

        Assert.Equal(completed, stages.CurrentId.Value);
        Assert.Equal(next, game.Resolve<IStageStateCollectionPersistence>().LastStageId.Value);
    }

    [Fact]
    public async Task A_savegame_that_ends_where_there_is_no_junkyard_goes_on_in_the_last_one_that_was_reached()
    {
        await using var game = PlayedGame.Start();
        var stages = game.Resolve<IStageStateCollectionPersistence>();
        // Stage_1 is unlocked and so counts as reached. The start finds no junkyard for Stage_7
        // and has to fall back on Stage_1, not on Stage_0.
        stages[StageId.Stage_1].IsUnlocked.Value = true;
        stages.LastStageId.Value = StageId.Stage_7;

        game.ExpectsFailures = true;
        game.Restart();

        Assert.Equal(StageId.Stage_1, game.Resolve<IStageCollectionModel>().CurrentId.Value);
    }

    static double Cash(PlayedGame game, StageId stage) => game.Resolve<ICurrencyCollectionProvider>()[CurrencyType.Cash, stage].Amount.Value;
}
