/*
 * Checks what becomes of a running tutorial when the player does something other than what the
 * hand shows: he upgrades a station, waits too long, loses the money for the step, quits, or
 * finishes the stage. These tests begin with StartWithTove, which leaves ManagerLeveling running
 * with its arrow on the screen, and then read the outcome from ITutorialModeModel, which tells
 * whether a tutorial holds the player, and from ITutorialCollectionPersistence, which keeps the
 * state. The last test begins a new game instead and loads its level twice in the middle of
 * StartGame. Time passes only as the tests run it.
 */
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial.Tests;

/// <summary>A tutorial costs nobody what he does while it runs, and makes nobody rich by beginning again.</summary>
public sealed class TutorialPatienceTests
{
    [Fact]
    public async Task Whoever_upgrades_his_crane_instead_is_let_go_and_keeps_it()
    {
        using var profile = new TemporaryProfile();
        await using var game = StartWithTove(profile);
        var crane = Crane();
        var before = crane.Level.Value;
        // Any upgrade of his own has to end the tutorial within two seconds, far sooner than the
        // minute of patience would.
        game.Do(crane.UpgradeModel.TryUpgrade);
        game.Run(TimeSpan.FromSeconds(2));
        Assert.False(game.Resolve<ITutorialModeModel>().IsActive.Value);
        game.KillAndRestart();
        Assert.Equal(before + 1, Crane().Level.Value);
        game.Follow(TutorialId.ManagerLeveling);

        // Resolves the station at every call, so the check after the restart reads the level that
        // was loaded and not the model held from before.
        IStationModel Crane() => game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0];
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Whoever_does_not_follow_for_a_minute_is_let_go_and_not_told_what_he_found_out(bool closesTheGame)
    {
        using var profile = new TemporaryProfile();
        await using var game = StartWithTove(profile);
        // 50 seconds are still within the minute, and 50 + 15 = 65 are past it, so the limit is
        // pinned from both sides.
        game.Run(TimeSpan.FromSeconds(50));
        Assert.True(game.Resolve<ITutorialModeModel>().IsActive.Value);
        game.Run(TimeSpan.FromSeconds(15));
        Assert.False(game.Resolve<ITutorialModeModel>().IsActive.Value);
        // Now he finds the upgrade out by himself, on the manager that StartWithTove unlocked. The
        // tutorial must then stay Skipped for three minutes, whether or not the game is restarted
        // in between.
        game.Do(game.Resolve<IManagerCollectionModel>()[4]!.UpgradeModel.TryUpgrade);
        if (closesTheGame) game.Restart();
        game.Run(TimeSpan.FromMinutes(3));
        Assert.Equal(TutorialExecutionState.Skipped, game.Resolve<ITutorialCollectionPersistence>()[TutorialId.ManagerLeveling].State.Value);
    }

    [Fact]
    public async Task What_cannot_be_paid_any_more_is_not_waited_for()
    {
        using var profile = new TemporaryProfile();
        await using var game = StartWithTove(profile);
        // The pattern fails on a missing target too, so the hand is followed on through moments
        // without an arrow until it points at the upgrade button.
        while (game.Resolve<ITutorialArrowModel>().Target.Value?.Target is not GuideAnchor { Location: ArrowLocation.ManagerUpgradeButton })
        {
            game.FollowTheHand();
            game.Run(TimeSpan.FromSeconds(1));
        }
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.ManagerCurrency].SetAmount(0));
        // Half a second is far below the minute of patience, so it can only be the empty purse
        // that ends the tutorial.
        game.Run(TimeSpan.FromSeconds(0.5));
        Assert.False(game.Resolve<ITutorialModeModel>().IsActive.Value);
    }

    [Fact]
    public async Task Whoever_quits_in_the_second_of_two_does_not_begin_with_the_first_again()
    {
        using var profile = new TemporaryProfile();
        await using var game = StartWithTove(profile);
        game.Restart();
        var tutorials = game.Resolve<ITutorialCollectionPersistence>();
        // Compared as one pair, so that a failure shows both tutorials: the first stays completed
        // and only the second is still open.
        Assert.Equal((true, false), (tutorials[TutorialId.Managers].IsCompleted.Value, tutorials[TutorialId.ManagerLeveling].IsCompleted.Value));
    }

    [Theory]
    [InlineData(false, TutorialExecutionState.Running)]
    [InlineData(true, TutorialExecutionState.Skipped)]
    public async Task Whoever_moves_on_instead_is_greeted_first_and_then_told_what_he_does_not_know(bool knowsIt, TutorialExecutionState then)
    {
        using var profile = new TemporaryProfile();
        await using var game = StartWithTove(profile);
        var (mode, greeting) = (game.Resolve<ITutorialModeModel>(), game.Resolve<IDialogModel<DialogId>>());
        // An upgrade made before he leaves proves that he knows it, so the next stage has to skip
        // the tutorial instead of running it.
        if (knowsIt) game.Do(game.Resolve<IManagerCollectionModel>()[4]!.UpgradeModel.TryUpgrade);
        game.Do(game.Resolve<IStageCompletionFlow>().Run);
        Assert.False(mode.IsActive.Value);
        // The greeting comes first: while its dialog is open no tutorial may be active, and only
        // when it has been read to its end is the state checked.
        game.RunUntil(() => greeting.Dialog.Value is not null);
        Assert.Equal((StageId.Stage_2, false), (game.Resolve<ICurrentStage>().CurrentId.Value, game.Resolve<ITutorialModeModel>().IsActive.Value));
        while (greeting.Dialog.Value is not null) game.Do(greeting.Continue);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal(then, game.Resolve<ITutorialCollectionPersistence>()[TutorialId.ManagerLeveling].State.Value);
    }

    [Fact]
    public async Task A_level_that_is_loaded_anew_brings_no_second_slot_for_jobs()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        // The second round plays the same steps after a reload. If the reward were added to what
        // is already there, the amount would be 2 then.
        for (var time = 0; time < 2; time++)
        {
            // The condition itself plays the game on, half a second at each asking, until step 63
            // is reached.
            game.RunUntil(() =>
            {
                game.FollowTheHand();
                game.Run(TimeSpan.FromSeconds(0.5));
                return game.Resolve<ITutorialCollectionPersistence>()[TutorialId.StartGame].CurrentStepIndex.Value >= 63;
            }, TimeSpan.FromMinutes(6));
            Assert.Equal(1, game.Resolve<IGameItemCollectionModel>()[GameItemType.MissionSlot, 0].Amount.Value);
            Task<bool> isLoaded = null!;
            game.Do(() => isLoaded = game.Resolve<ILevelManagementService>().TryLoadLevel(LevelId.Dazidiro_0, LoadingScreenType.None));
            game.RunUntil(() => isLoaded.IsCompleted);
        }
    }

    /// <summary>In the second yard, with the hand on its way to her next level.</summary>
    static PlayedGame StartWithTove(TemporaryProfile profile)
    {
        // The savegame has to lie in the profile before the game starts, since it is read from
        // there.
        File.Copy(ContentFolder.PathOf("savegames", "1.0.0", "Junkyard 2.json"), Path.Combine(profile.Path, "savegame.json"));
        var game = PlayedGame.Start(profile.Path, hasPlayer: true);
        game.RunUntil(() => game.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
        game.Do(game.Resolve<IPanelManagementService>().CloseAllPanels); // pay for the time since it was saved
        // The id is chosen first, because the unlocking cheat takes no argument and acts on the
        // one entered.
        game.Cheat("Managers/Manager Id", "4");
        game.Cheat("Managers/Unlock Manager");
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.ManagerCurrency].SetAmount(1000));
        game.Follow(TutorialId.Managers);
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].SetAmount(1e9));
        // Waits for the arrow, so that the tests begin with the second tutorial already showing
        // its way.
        game.RunUntil(() => game.Resolve<ITutorialArrowModel>().Target.Value is not null);
        return game;
    }
}
