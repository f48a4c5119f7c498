/*
 * Checks the shipped tutorials, first by their rules and steps alone and then by playing them to
 * their end. The played tests bring the game to the point where a tutorial can begin, by
 * unlocking, by money or by a savegame, and leave the rest to Follow. Follow waits for the
 * tutorial and taps where the hand points, so the order matters: what a tutorial needs is set up
 * before it is followed.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial.Tests;

public sealed class TutorialConfigTests
{
    [Fact]
    public void What_is_shipped_keeps_all_rules() => Assert.Empty(TutorialCheck.FindFaults());

    [Fact]
    public async Task Each_step_can_be_made_where_its_tutorial_is_played()
    {
        await using var game = PlayedGame.Start();
        // Assert.All goes through all tutorials before it reports, so one bad script does not hide
        // the next.
        Assert.All(game.Resolve<ITutorialCollectionModel>().All, tutorial => tutorial.CheckSteps());
        // An empty list of steps is refused too.
        Assert.Throws<ArgumentException>(() => TutorialStepValidator.AssertStepsAreValid("Nothing", []));
    }

    /// <summary>The feature opens, and somebody shows what to do with it.</summary>
    [Fact]
    public async Task The_first_idea_becomes_a_project()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        game.SkipTheBeginning();
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].SetAmount(1e9));
        var crane = game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0];
        // The condition does the work: each time it is asked, it tries to unlock and to upgrade,
        // until level 10 is reached.
        game.RunUntil(() =>
        {
            game.Do(() => crane.UnlockModel.TryUnlock());
            game.Do(() => crane.UpgradeModel.TryUpgrade());
            return crane.Level.Value >= 10;
        });
        foreach (var id in (ReadOnlySpan<FeatureId>)[FeatureId.HudProductionTimedBoost, FeatureId.Investment])
            game.Do(game.Resolve<IFeatureUnlockCollectionModel>()[id].Unlock);
        game.RunUntil(() => game.Resolve<UiTree>().Find("Dialog") is not null);
        game.Run(TimeSpan.FromSeconds(1));
        var tuba = game.Resolve<UiTree>().Find("BrassBand")!;
        Assert.Equal(0, tuba.Alpha); // else it grows out of the speaker's cap
        game.Follow(TutorialId.Investments);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal(1, tuba.Alpha);
        Assert.Equal(1, game.Resolve<IInvestmentCollectionModel>().SpentInvestmentCoins.Value);
    }

    [Fact]
    public async Task The_first_tired_truck_finds_a_pit_stop()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        game.SkipTheBeginning();
        Task<bool> arrival = null!;
        // Do runs the lambda that sets arrival, so the Task is there when RunUntil first looks at
        // it.
        game.Do(() => arrival = ((StageSwitchModel)game.Resolve<Context>().Create(typeof(StageSwitchModel)))
            .SwitchToStage(StageId.Stage_1, persistAsLastStage: true));
        game.RunUntil(() => arrival.IsCompleted);
        game.Run(TimeSpan.FromSeconds(3));
        // Resolved after the switch, so that these are the stations of the new stage.
        var stations = game.Resolve<IAllStationsCollectionModel>();
        foreach (var type in (ReadOnlySpan<StationType>)[StationType.PickUp, StationType.DropOff, StationType.Recycle, StationType.Garage])
            game.Do(() => stations[type, 0].UnlockModel.TryUnlock());
        // Ten minutes instead of Follow's usual one, as time must pass until a truck needs
        // maintenance.
        game.Follow(TutorialId.Maintenance, atMost: TimeSpan.FromMinutes(10));
        Assert.True(stations[StationType.Maintenance, 0].UnlockModel.IsUnlocked.Value);
    }

    /// <summary>Each begins by itself when its time has come, and leads to its end by the hand.</summary>
    [Fact]
    public async Task In_the_second_yard_they_explain_what_is_new()
    {
        using var profile = new TemporaryProfile();
        File.Copy(ContentFolder.PathOf("savegames", "1.0.0", "Junkyard 2.json"), Path.Combine(profile.Path, "savegame.json"));
        await using var game = PlayedGame.Start(profile.Path, hasPlayer: true);
        // This savegame already counts StartGame as completed, so SkipTheBeginning is not needed.
        Assert.True(game.Resolve<ITutorialCollectionPersistence>()[TutorialId.StartGame].IsCompleted.Value);

        game.Cheat("Managers/Manager Id", "4");
        game.Cheat("Managers/Unlock Manager");
        game.Follow(TutorialId.Managers);
        // The currency comes only after the Managers tutorial is over, so that the one about
        // leveling has something to spend.
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.ManagerCurrency].SetAmount(1000));
        game.Follow(TutorialId.ManagerLeveling);
        game.Cheat("Super Trucks/UnlockSuperTruckFeature");
        game.Cheat("Super Trucks/SuperTruckId", "4");
        game.Cheat("Super Trucks/UnlockSuperTruck");
        game.Follow(TutorialId.SuperTrucks);
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.SuperTruckCurrency].SetAmount(1000));
        game.Follow(TutorialId.SuperTruckUpgrades);

        game.Do(() => game.Resolve<TutorialCollectionModel>()[TutorialId.Shop].Begin());
        game.Follow(TutorialId.Shop);

        // Panels that the shop's tutorial may leave open are closed, so that they do not stand in
        // the way of the next one.
        game.Do(game.Resolve<IPanelManagementService>().CloseAllPanels);
        game.Do(game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.CityCleanup].Unlock);
        game.Follow(TutorialId.CityCleanupPatrolPartOne);
        // Nothing is set up between the two parts: the second has to begin by itself once the
        // first is completed.
        game.Follow(TutorialId.CityCleanupPatrolPartTwo);
    }
}
