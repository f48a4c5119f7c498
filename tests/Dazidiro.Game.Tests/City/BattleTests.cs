/*
 * Plays the fights for the city's corners, from the patrol through battle, defeat or victory and
 * back. PlayedCity drives a whole game: the tests give currency, tap buttons and let game time
 * run, so what a tap sets off often shows after the next Run. LoseFight brings about a defeat for
 * the tests that need the offer to go on, and MarblesOf reads the currency this costs. Further
 * tests follow the ring, the hit numbers, and the letters and season panels that open in the city.
 * The one for hit numbers needs no game, just a TestScreen.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;
using Dazidiro.Post;
using Dazidiro.Seasons;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.City.Tests;

public sealed class BattleTests
{
    [Fact]
    public async Task A_crew_that_loses_grows_wins_and_cleans_all_ten_corners()
    {
        await using var city = PlayedCity.Start(level: 1);
        var cash = city.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash];
        // This amount is compared again at the very end, to show that the cash of the yard
        // outlasts all the fights and restarts.
        city.Give(CurrencyType.Cash, 12345);
        city.Enter();

        // Too weak: it may go on once, and then it goes home.
        LoseFight(city);
        // Going on costs 20, so 40 would pay for it twice. That 20 are left below proves that the
        // double click was charged once.
        city.Give(CurrencyType.Premium, 40);
        city.Game.Run(TimeSpan.FromSeconds(1));
        Assert.InRange(city.Resolve<BattleStage>().Heap.LocalScale.X, 0, 0.1f); // it looks over the card, not from behind it as well
        city.Game.Tap("WithAll");
        city.Game.Tap("WithAll"); // a double click: the card is on its way out
        city.Game.Run(TimeSpan.FromSeconds(2));
        Assert.Equal(20, MarblesOf(city));
        // The fight that was paid for is lost as well, and this time the way leads back to the
        // patrol and its card for losers.
        Assert.Equal(CityCleanupBattleModel.State.Lost, city.Fight());
        city.ArriveAt(LevelId.CityCleanupPatrol);
        Assert.Contains("Tired first", city.Game.TextOf("CityCleanupLose"));
        city.Game.Tap("CityCleanupLose/Close");
        city.Game.Run(TimeSpan.FromSeconds(1));

        // A tap on a classic makes it stronger.
        city.Give(CurrencyType.SuperTruckCurrency, 1000);
        // power is live and goes up with the upgrade, so its value is kept in before for the
        // comparison.
        var (classic, power) = (city.State.AssignedTruckIds[0], city.Resolve<ICityCleanupTruckCollectionModel>().AssignedTruckPowerSum);
        var before = power.Value;
        city.Game.Tap("Patrol/Crew0");
        city.Game.Run(TimeSpan.FromSeconds(1));
        city.Game.Tap("SuperTruckUpgrade/Upgrade");
        city.Game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal(2, city.Resolve<ISuperTruckCollectionPersistence>()[classic].Level.Value);
        Assert.True(power.Value > before);
        city.Game.Do(() => city.Resolve<IPanelManagementService>().TryCloseTopMostPanel());
        // LoseFight has left the corner at 8, but the loop below starts at 0.
        city.Game.Do(() => city.State.CurrentStageId.Value = 0);
        // Without this unlock, the check below that no ad is showing would prove nothing.
        city.Game.Do(city.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.InterstitialAds].Unlock);
        city.Game.Run(TimeSpan.FromSeconds(1));

        for (var corner = 0; corner < 10; corner++)
        {
            Assert.Equal(corner, city.State.CurrentStageId.Value);
            // The crew grows with the corners, from level 6 at corner 0 to level 33 at corner 9.
            city.Strengthen(level: 6 + corner * 3);
            city.Game.Run(TimeSpan.FromSeconds(1));
            city.GoToBattle();
            var panels = city.Resolve<IPanelManagementService>();
            // The back button opens the card that asks about leaving. It stays open during the
            // fight, to show that a victory closes it.
            city.Game.Do(city.Resolve<CityCleanupBattleModel>().HandleBackButtonPressed);
            Assert.True(panels.IsPanelOpen(typeof(CityCleanupLeavePanelView)));
            // The corner is part of both tuples so that a failure names it.
            Assert.Equal((corner, CityCleanupBattleModel.State.Won), (corner, city.Fight()));
            Assert.False(panels.IsPanelOpen(typeof(CityCleanupLeavePanelView))); // it went with the heap
            city.Game.Run(TimeSpan.FromSeconds(1));
            // A corner in the middle and the last one are played with a restart between victory
            // and prize, so the victory has to come from the savegame.
            if (corner is 3 or 9)
            {
                city.Game.Restart(); // the prize waits
                city.Enter();
            }
            city.Game.Tap("Take");
            city.OpenBoxes();
            // Resolved afresh instead of through panels, which was taken before the possible
            // restart.
            city.Game.RunUntil(() => city.Resolve<IPanelManagementService>().IsPanelOpen(typeof(CityCleanupNextStagePanelView)));
            Assert.False(city.Resolve<IInterstitialAdService>().IsShowingAd); // nobody would see who waits at the next corner
            // The change of level has to begin first: the patrol is both where the player is and
            // where he is going, so its name alone would not tell the two apart.
            city.Game.RunUntil(() => city.Resolve<ILevelManagementService>().IsLevelLoading);
            city.ArriveAt(LevelId.CityCleanupPatrol);
        }
        // After the tenth victory the id stays at 9 and does not run on to 10.
        Assert.Equal(9, city.State.CurrentStageId.Value); // the last heap comes back

        city.Game.Tap("Patrol/Map");
        city.ArriveAt(LevelId.Dazidiro_1);
        Assert.True(cash.Amount.Value >= 12345);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Whose_game_ends_in_a_fight_that_he_has_paid_for_has_his_marbles_back(bool isKilled)
    {
        await using var city = PlayedCity.Start();
        city.Enter();
        LoseFight(city);
        // This is just the price of going on, so the tap below takes the marbles down to 0, and 20
        // at the end means that all of it came back.
        city.Give(CurrencyType.Premium, 20);
        city.Game.Run(TimeSpan.FromSeconds(1));
        city.Game.Tap("WithAll");
        Assert.Equal(0, MarblesOf(city));

        city.Game.Run(TimeSpan.FromSeconds(20));
        // Both ends come twenty seconds after the payment, before the fight has been played out:
        // once the game is killed, once it is restarted in order.
        if (isKilled) city.Game.KillAndRestart();
        else city.Game.Restart();
        Assert.Equal(20, MarblesOf(city));
    }

    [Fact]
    public async Task Whoever_goes_home_with_his_prize_is_not_shown_the_next_corner()
    {
        await using var city = PlayedCity.Start();
        // The flag set before entering takes the place of a fight that was won, so the prize is
        // there at once.
        city.State.HasWonBattle.Value = true;
        city.Enter();
        city.Game.Do(city.Resolve<ICityCleanupVictoryModel>().CollectFreeRewards);
        city.Game.Do(city.Resolve<ICityCleanupPatrolPanelModel>().ReturnToDazidiro);
        city.ArriveAt(LevelId.Dazidiro_1);
        city.OpenBoxes();
        city.Game.Run(TimeSpan.FromSeconds(1));
        // A card meant for the patrol that is looked for at home would show up as this line in the
        // log. The corner must have moved on to 1 all the same.
        Assert.DoesNotContain("Couldn't find panel", File.ReadAllText(Path.Combine(city.Game.Profile, "log.txt")));
        Assert.Equal(1, city.State.CurrentStageId.Value);
    }

    [Fact]
    public async Task The_ring_stays_under_the_truck_whose_turn_it_is()
    {
        await using var city = PlayedCity.Start(level: 6);
        city.Enter();
        city.Game.Tap("Patrol/BestCrew");
        city.Game.Run(TimeSpan.FromSeconds(1));
        city.GoToBattle();
        city.Game.Tap("Speed");
        var (ring, stage) = (city.Resolve<LevelScene>().Node.Find("Turn", inactive: true)!, city.Resolve<BattleStage>());
        // While the truck stands, a ring that does not follow would pass too, so the check waits
        // until it drives.
        city.Game.RunUntil(() => stage.Current is { } truck && truck.Get<NavigationDrivingComponent>().DrivingSpeed > 0);
        for (var frame = 0; frame < 30; frame++)
        {
            // Compared exactly and after each single frame, so a ring that lags one frame behind
            // fails.
            Assert.Equal(stage.Current!.Node.Position, ring.Position);
            city.Game.Run(FrameLoop.LengthOf(1));
        }
    }

    [Fact]
    public void The_number_of_a_hit_can_be_read_though_another_came_just_before()
    {
        var screen = new TestScreen();
        var sign = screen.Hud.Add(new StrengthSign(new SceneNode("Truck")));
        sign.ShowDamage(40);
        // The second hit comes 30 frames after the first, and its number has to be there still
        // after 40 more.
        screen.Frames(30);
        sign.ShowDamage(50);
        screen.Frames(40);
        Assert.Contains(sign.GetAll<Label>(), label => label.Text == "-50");
    }

    [Fact]
    public async Task Letters_and_the_end_of_a_season_reach_the_city_too()
    {
        await using var city = PlayedCity.Start();
        city.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.SeasonPass].Unlock();
        city.Game.Run(TimeSpan.FromSeconds(3));
        city.Enter();

        var panels = city.Resolve<IPanelManagementService>();
        city.Game.Do(() => panels.EnqueuePanelSafe<NewsPanelView>(0)); // as a letter that opens by itself
        city.Game.Run(TimeSpan.FromSeconds(1));
        Assert.Contains("Wanted: one tuba player", city.Game.TextOf("News/Sheet"), StringComparison.Ordinal);
        city.Game.Tap("News/Close");
        city.Game.Run(TimeSpan.FromSeconds(1));
        // The season ends while the player is in the city, so its panel has to open here and not
        // in the yard.
        city.Game.Cheat("Season Pass/MarkCurrentAsFinished");
        city.Game.RunUntil(() => panels.IsPanelOpen(typeof(SeasonPassPanelView)));
        var season = city.Resolve<ISeasonPassFeatureModel>().Current.Value.Single();
        Assert.Equal(20, season.ProgressModel.ProgressPoints.Value); // today's visit, which nobody had collected
        city.Game.Run(TimeSpan.FromSeconds(1));
        city.Game.Tap("DefaultFeedback/Continue");
        city.Game.Run(TimeSpan.FromSeconds(2));
        city.Game.Tap("SeasonPass/Close");
        city.Game.Run(TimeSpan.FromSeconds(1));
        city.Game.Tap("Patrol/Map"); // the street was there all the time
        city.ArriveAt(LevelId.Dazidiro_1);
    }

    /// <summary>The best crew of a beginner goes to a corner that is far too hard for it.</summary>
    static void LoseFight(PlayedCity city)
    {
        city.Game.Tap("Patrol/BestCrew");
        city.Game.Run(TimeSpan.FromSeconds(6));
        // Ids count from 0, so this is the ninth corner. It is set after the crew has been chosen
        // and stays at 8, so a caller who plays on has to set it back.
        city.Game.Do(() => city.State.CurrentStageId.Value = 8);
        city.GoToBattle();
        Assert.Equal(CityCleanupBattleModel.State.Lost, city.Fight());
    }

    static double MarblesOf(PlayedCity city) => city.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount.Value;
}
