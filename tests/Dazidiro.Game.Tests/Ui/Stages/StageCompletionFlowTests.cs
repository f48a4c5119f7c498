/*
 * Plays the way from one junkyard to the next and the stage switch beneath it, in a full game. The
 * tests let it finish, break it off by a restart, make it fail halfway, or call SwitchToStage
 * directly, and then compare stage, level and currencies with what they were. Several of them end
 * by tapping a station, because a yard can have the right id and still not respond. A restart
 * shows which stage was really stored.
 */
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public sealed class StageCompletionFlowTests
{
    [Fact]
    public async Task The_map_leads_to_the_next_junkyard_and_the_player_takes_his_bolts_along()
    {
        await using var game = PlayedGame.Start();
        Currency(game, CurrencyType.SuperTruckCurrency).SetAmount(70);
        // Two amounts that are easy to recognise: the 70 have to arrive in the next yard, the cash
        // must not.
        Currency(game, CurrencyType.Cash).SetAmount(123_456);

        game.Do(game.Resolve<IStageCompletionFlow>().Run);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.True(game.Resolve<IPanelManagementService>().IsPanelOpen(typeof(StagesMapPanelView)));
        // Input is off while the map leads on, and must be on again once the new yard is there.
        Assert.False(game.Resolve<IUserInputModel>().IsEnabled.Value);

        game.Run(TimeSpan.FromSeconds(20));
        var stages = game.Resolve<IStageCollectionModel>();
        Assert.Equal((StageId.Stage_1, LevelId.Dazidiro_1), (stages.CurrentId.Value, game.Resolve<ILevelIdProvider>().Id));
        Assert.True(stages[StageId.Stage_0].IsCompleted.Value);
        Assert.Equal(70, Currency(game, CurrencyType.SuperTruckCurrency).Amount.Value);
        Assert.NotEqual(123_456, Currency(game, CurrencyType.Cash).Amount.Value);
        Assert.True(game.Resolve<IUserInputModel>().IsEnabled.Value);
        Assert.False(game.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);

        game.Tap("PickUp.0"); // the new yard answers
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Contains("Free", game.TextOf("StationUpgrade/Unlock"));
        game.Restart();
        Assert.Equal(StageId.Stage_1, game.Resolve<ICurrentStage>().CurrentId.Value);
    }

    [Fact]
    public async Task Whoever_quits_on_the_way_has_lost_nothing()
    {
        await using var game = PlayedGame.Start();
        Currency(game, CurrencyType.Cash).SetAmount(123_456);
        game.Do(game.Resolve<IStageCompletionFlow>().Run);
        // Stops as soon as the id has changed, while the flow is still under way. The restart at
        // this point must find the old stage and its cash, so the switch may not be stored this
        // early.
        game.RunUntil(() => game.Resolve<ICurrentStage>().CurrentId.Value == StageId.Stage_1);

        game.Restart();

        Assert.Equal(StageId.Stage_0, game.Resolve<ICurrentStage>().CurrentId.Value);
        Assert.Equal(123_456, Currency(game, CurrencyType.Cash).Amount.Value);
    }

    [Fact]
    public async Task A_way_that_fails_leads_back_to_a_yard_that_works()
    {
        await using var game = PlayedGame.Start();
        Currency(game, CurrencyType.Cash).SetAmount(123_456);
        game.ExpectsFailures = true;
        // Breaks the switch from within: the exception is thrown during the notification of the
        // new id. It spares all other ids, so the way back to Stage_0 can go through, and the
        // subscription lasts until the end of the test.
        using var trouble = game.Resolve<ICurrentStage>().CurrentId.Subscribe(id =>
        {
            if (id == StageId.Stage_1) throw new InvalidOperationException("The road is closed");
        });
        game.Do(game.Resolve<IStageCompletionFlow>().Run);
        game.Run(TimeSpan.FromSeconds(30));

        Assert.Contains(game.Failures, failure => failure.Message == "The road is closed");
        // Stage and level are compared together, because a switch that broke off between them
        // could leave the one new and the other old.
        Assert.Equal((StageId.Stage_0, LevelId.Dazidiro_0), (game.Resolve<ICurrentStage>().CurrentId.Value, game.Resolve<ILevelIdProvider>().Id));
        Assert.Equal(123_456, Currency(game, CurrencyType.Cash).Amount.Value);
        game.Tap("PickUp.0");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Contains("Free", game.TextOf("StationUpgrade/Unlock"));
    }

    [Theory]
    [InlineData(StageId.Stage_0)] // the one that is shown already
    [InlineData(StageId.Stage_1)]
    [InlineData(StageId.Event_WildWest)]
    public async Task After_a_visit_the_game_starts_at_home(StageId stage)
    {
        await using var game = PlayedGame.Start();
        // The task is carried out of the action through this variable. The game is then run until
        // it has finished, and only after that is it awaited for its result.
        Task<bool>? switching = null;
        game.Do(() => switching = game.Resolve<IStageSwitchModel>().SwitchToStage(stage, persistAsLastStage: false));
        game.RunUntil(() => switching!.IsCompleted);

        Assert.True(await switching!);
        Assert.Equal((stage, game.Resolve<ILevelIdProvider>().Id),
            (game.Resolve<ICurrentStage>().CurrentId.Value, game.Resolve<ISceneManagementService>().ActiveLevel.Value));
        game.Tap("PickUp.0");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Contains("Free", game.TextOf("StationUpgrade/Unlock"));
        // persistAsLastStage was false, so the visited stage is forgotten here and the game begins
        // in Stage_0.
        game.Restart();
        Assert.Equal(StageId.Stage_0, game.Resolve<ICurrentStage>().CurrentId.Value);
    }

    [Fact]
    public async Task A_stage_without_a_level_changes_nothing()
    {
        await using var game = PlayedGame.Start();
        Task<bool>? switching = null;
        game.ExpectsFailures = true;
        game.Do(() => switching = game.Resolve<IStageSwitchModel>().SwitchToStage(StageId.None, persistAsLastStage: true));
        // No RunUntil comes before this await: the refusal has to arrive without a stage switch
        // being played. It returns false instead of throwing.
        Assert.False(await switching!);
        Assert.Equal(StageId.Stage_0, game.Resolve<ICurrentStage>().CurrentId.Value);
        game.Tap("PickUp.0");
    }

    /// <summary>
    /// Resolves on each call, since a stage switch or a restart may lie between two calls.
    /// </summary>
    static ICurrencyModel Currency(PlayedGame game, CurrencyType type) => game.Resolve<IStageCurrencyProvider>()[type];
}
