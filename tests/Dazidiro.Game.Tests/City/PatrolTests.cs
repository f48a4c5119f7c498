/*
 * Plays the patrol of the city: the way there and back, cleaning for fuel, refills, bolts earned
 * while away, the crew and the street it drives on. Each test starts a game of its own, brings
 * currency, unlocks or saved state to where it needs them, and then mostly enters the city and
 * taps what a player would. Run lets the game play on, while Pause and a changed date make hours
 * or days pass at once. Where the order matters, the state is set before Enter, since entering is
 * what checks the crew and the corner.
 */
using Dazidiro.Analytics;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Shop;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.City.Tests;

public sealed class PatrolTests
{
    [Fact]
    public async Task Whoever_presses_a_way_while_the_screen_still_fades_goes_there()
    {
        await using var city = PlayedCity.Start();
        city.Game.Tap("OpenCityCleanup");
        // The tap above leads to the city; from there the way goes home and back again, each time
        // as soon as the next button can be tapped.
        foreach (var (button, to) in new[] { ("Map", LevelId.Dazidiro_1), ("OpenCityCleanup", LevelId.CityCleanupPatrol) })
        {
            city.Game.RunUntil(() => city.Level != to && city.Game.Tappable.Contains(button));
            // Proves that the tap really comes while the loading screen is still on its way out.
            Assert.True(city.Resolve<ILoadingScreenModel>().IsOffloading);
            city.Game.Tap(button);
            city.Game.RunUntil(() => city.Level == to);
        }
        city.ArriveAt(LevelId.CityCleanupPatrol);
    }

    [Fact]
    public async Task Fuel_marks_the_way_to_the_city_once_that_is_open()
    {
        await using var city = new PlayedCity(PlayedGame.Start());
        city.GoToYard(StageId.Stage_1);
        // The fuel comes while the city is still locked, and 20 of it alone must not set the mark.
        // The unlock further down then does so with no time passing.
        city.Give(CurrencyType.CityCleanupCurrency, 20);
        var isMarked = city.Resolve<INotificationBadgesHubModel>().GetChannel(NotificationBadgeType.CanCleanupCity).ToReactiveProperty();
        Assert.False(isMarked.Value);
        city.Game.Do(city.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.CityCleanup].Unlock);
        Assert.True(isMarked.Value);
    }

    [Fact]
    public async Task Early_Pay_comes_to_the_patrol_too_and_is_paid_at_home()
    {
        await using var city = PlayedCity.Start();
        city.Game.Do(city.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.InstantCash].Unlock);
        // A fixed rate makes the pay predictable: 100 for each of 360 seconds are the 36000
        // expected at the end.
        city.Game.Do(() => city.Resolve<IInstantCurrencyEstimationProviderCollection>().ForCurrentStage.UpdateInstantCashConversionRate(100));
        city.Enter();
        // Read in the city, before the offer appears, so that the difference at home is the pay
        // alone.
        var before = city.Cash;
        city.Game.Cheat("Instant Bubbles/Show Instant Bubble");
        city.Game.Run(TimeSpan.FromSeconds(2));
        city.Game.Tap("Patrol/InstantCash");
        city.Game.Run(TimeSpan.FromMinutes(2)); // it waits for an answer
        city.Game.Tap("InstantCurrency/Watch");
        city.Game.Run(TimeSpan.FromSeconds(9));
        city.Game.Tap("Map");
        city.ArriveAt(LevelId.Dazidiro_1);
        Assert.Equal(before + 100 * 360, city.Cash);
    }

    [Fact]
    public async Task A_crew_cleans_the_street_for_fuel_and_finds_a_treasure()
    {
        await using var city = PlayedCity.Start(level: 10);
        city.Enter();
        city.Give(CurrencyType.CityCleanupCurrency, 20);
        var (animation, bolts) = (city.Resolve<ICityCleanupPatrolAnimationModel>(), city.Resolve<IStageCurrencyProvider>()[CurrencyType.SuperTruckCurrency]);

        var reported = new List<ProgressionMilestoneEventPayload>();
        // Subscribed before the first round, so that no report is missed.
        city.Resolve<IProgressionMilestoneEventBus>().OnEvent.Subscribe(reported.Add);

        // Without a crew nothing is paid, and the game says why.
        city.Game.Tap("Patrol/Clean");
        // Fuel, input and street are all as before: nothing is paid, nothing blocked, and the
        // street stands still.
        Assert.Equal((20, false, 0), (city.Fuel, animation.BlockInput.Value, animation.BackgroundSpeedModifier.Value));

        city.Game.Tap("Patrol/BestCrew");
        city.Game.Run(TimeSpan.FromSeconds(6));
        // Progress is counted in whole numbers, so the power is rounded down to be compared with
        // it.
        var power = Math.Floor(city.Resolve<ICityCleanupTruckCollectionModel>().AssignedTruckPowerSum.Value);
        Assert.InRange(power, 1000, 1999);
        Assert.Equal(1, animation.BackgroundSpeedModifier.Value); // the street rolls past

        city.Game.Tap("Patrol/Clean");
        Assert.Equal(19, city.Fuel);
        city.Game.Do(city.Resolve<ICityCleanupPatrolPanelModel>().ReturnToDazidiro); // nobody leaves while the crew works
        Assert.Equal(LevelId.CityCleanupPatrol, city.Level);
        // Input is blocked as long as the crew works, so its release marks the end of the round;
        // the limit keeps a stuck round from hanging the test.
        city.Game.RunUntil(() => !animation.BlockInput.Value, TimeSpan.FromSeconds(20));
        // One round brings the rounded power as progress and 3 bolts.
        Assert.Equal((power, 3), (city.State.CleanupProgress.Value, bolts.Amount.Value));

        // Five rounds are chosen, one is enough; what is done beyond the treasure is lost.
        city.Game.Tap("Patrol/Steps5");
        city.Game.Tap("Patrol/Clean");
        Assert.Equal(18, city.Fuel);
        city.Game.RunUntil(() => !animation.BlockInput.Value, TimeSpan.FromSeconds(20));
        Assert.Equal((0, 1), (city.State.CleanupProgress.Value, city.State.CurrentTreasureId.Value));
        var treasure = Assert.Single(reported);
        // The report names the treasure just found, 0, while the state already points to the next,
        // 1.
        Assert.Equal((ProgressionEvent.CityCleanupMilestoneCompleted, 0), (treasure.ProgressionMilestone, treasure.Context["CityCleanupMilestoneId"]));

        // The next treasure needs a milestone of the first yard, which is behind the player; the one of this yard is not.
        var stage = city.Resolve<ICityCleanupStageModel>();
        Assert.True(stage.CanClaimCurrentTreasure.Value);
        // The id is set directly, and CanClaimCurrentTreasure has to follow without any time
        // passing.
        city.Game.Do(() => city.State.CurrentTreasureId.Value = 4);
        Assert.False(stage.CanClaimCurrentTreasure.Value);
        city.Game.Do(() => city.State.CurrentTreasureId.Value = 14);
        Assert.False(stage.CanClaimCurrentTreasure.Value);
    }

    [Fact]
    public async Task Whoever_asks_for_more_than_he_has_or_than_there_is_hears_why()
    {
        await using var city = PlayedCity.Start(level: 10);
        city.Enter();
        // Three fuel against the five rounds chosen below.
        city.Give(CurrencyType.CityCleanupCurrency, 3);
        city.Give(CurrencyType.Premium, 0);
        city.Game.Tap("Patrol/BestCrew");
        city.Game.Tap("Patrol/Steps5");
        city.Game.Do(() => city.State.CurrentTreasureId.Value = 24);
        city.Game.Run(TimeSpan.FromSeconds(6));
        var price = city.Resolve<UiTree>().Find("Patrol")!.GetAll<CityCleanupPatrolActionComponentView>().Single().Fuel;
        // The refused tap makes the price shake: it is off this position right after the tap and
        // back on it a second later, with the fuel untouched.
        var rest = price.Position;
        city.Game.Tap("Patrol/Clean"); // three rounds would do, so it is no lack of fuel
        Assert.NotEqual(rest, price.Position);
        city.Game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal((rest, 3), (price.Position, city.Fuel));

        city.Game.Tap("Patrol/Treasure");
        Assert.Equal("You have found every box here", city.Game.TextOf("FeedbackBanner"));
    }

    [Fact]
    public async Task Whoever_quits_while_his_crew_cleans_has_his_pay()
    {
        await using var city = PlayedCity.Start(level: 10);
        city.Enter();
        city.Give(CurrencyType.CityCleanupCurrency, 20);
        // Starting from nothing, the 3 bolts at the end are the pay of this one round.
        city.Give(CurrencyType.SuperTruckCurrency, 0);
        city.Game.Tap("Patrol/BestCrew");
        city.Game.Run(TimeSpan.FromSeconds(6));
        city.Game.Tap("Patrol/Clean");
        // No time runs between the tap and the restart, so the round has not been shown to its
        // end. Fuel, bolts and progress have to be in the savegame nevertheless.
        city.Game.Restart();
        Assert.Equal((19, 3), (city.Fuel, city.Resolve<IStageCurrencyProvider>()[CurrencyType.SuperTruckCurrency].Amount.Value));
        Assert.True(city.State.CleanupProgress.Value > 0);
    }

    [Fact]
    public async Task Fuel_comes_back_every_three_hours_and_once_between_for_a_commercial()
    {
        await using var city = PlayedCity.Start();
        city.Enter();
        city.Give(CurrencyType.CityCleanupCurrency, 0);
        // The place is noted before the first tap, because the button may be gone afterwards; the
        // second tap goes to the bare spot on the screen.
        var place = city.Resolve<UiTree>().Find("Refill/Free")!.TouchPoint;
        city.Game.Tap("Refill/Free");
        city.Game.Do(() => city.Resolve<Finger>().Tap(place)); // a double click starts no commercial
        city.Game.Run(TimeSpan.FromSeconds(20));
        // The free refill brings 12, and so does the commercial, which makes 24 below.
        Assert.Equal(12, city.Fuel);
        city.Game.Cheat("Commercials/None Is Ready");
        // The wish is made while no commercial is ready; it has to last for more than a minute
        // until there is one.
        city.Game.Tap("Refill/Watch");
        city.Game.Run(TimeSpan.FromSeconds(61));
        Assert.Equal("+12", city.Game.TextOf("Refill/Watch")); // words would not fit
        city.Game.Cheat("Commercials/As They Are"); // what was wished for still comes
        city.Game.Run(TimeSpan.FromSeconds(10));
        Assert.Equal(24, city.Fuel);
        // About a minute and a half of the three hours has passed, so the time left starts with
        // 2h.
        Assert.Contains("2h", city.Game.TextOf("Refill"));

        city.Game.Pause(TimeSpan.FromHours(3));
        city.Game.Run(TimeSpan.FromSeconds(2));
        city.Game.Tap("Refill/Free");
        // The next free refill makes 24 into 36 and also clears the mark of the commercial, so
        // that one can be watched again.
        Assert.Equal((36, false), (city.Fuel, city.State.FuelButton.AdFuelCollected.Value));
    }

    [Fact]
    public async Task A_clock_that_was_ahead_holds_up_neither_fuel_nor_bolts()
    {
        await using var city = PlayedCity.Start();
        city.Enter();
        var today = city.Game.Time.GetUtcNow();
        city.Game.Time.SetDate(today.AddDays(400));
        // Both times end up 400 days ahead: the bolts by this line, the fuel by the refill taken
        // under the wrong date.
        city.Game.Do(() => city.State.LastIdleBoltCollectionTime.Value = today.UtcDateTime.AddDays(400));
        city.Game.Tap("Refill/Free");
        city.Game.Time.SetDate(today);
        // Gives the game a moment to notice that its saved times lie in the future, before the
        // three hours begin.
        city.Game.Run(TimeSpan.FromSeconds(2));
        city.Game.Pause(TimeSpan.FromHours(3));
        city.Game.Run(TimeSpan.FromSeconds(2));
        Assert.True(city.Resolve<ICityCleanupPatrolFuelButtonModel>().IsFreeFuelAvailable.Value);
        // Three hours are past the limit for bolts, so exactly two hours count, which are 7200
        // seconds.
        Assert.Equal(7200, city.Resolve<IIdleBoltTimeProvider>().UnclaimedSeconds.Value);
    }

    [Fact]
    public async Task A_defeat_leads_to_the_boxes_with_classics()
    {
        await using var city = PlayedCity.Start();
        city.Game.Do(city.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Shop].Unlock);
        city.Enter();
        // Opens the card for losers without a fight.
        city.Game.Do(() => city.Resolve<CityCleanupLosePanelController>().OpenFor(null));
        city.Game.Run(TimeSpan.FromSeconds(1));
        city.Game.Tap("GetClassics");
        // The shop is at home, so the button has to change the level first and open the panel
        // after that.
        city.ArriveAt(LevelId.Dazidiro_1);
        Assert.True(city.Resolve<IPanelManagementService>().IsPanelOpen(typeof(ShopPanelView)));
    }

    [Fact]
    public async Task Clean_corners_bring_bolts_while_nobody_looks()
    {
        await using var city = PlayedCity.Start();
        city.Enter();
        var bolts = city.Resolve<IStageCurrencyProvider>()[CurrencyType.SuperTruckCurrency];
        city.Give(CurrencyType.SuperTruckCurrency, 0);
        // Five hours are well beyond the two that count, so the limit is what gets tested.
        city.Game.Pause(TimeSpan.FromHours(5));
        city.Game.Run(TimeSpan.FromSeconds(2));
        city.Game.Tap("Patrol/CollectBolts");
        city.Game.Run(TimeSpan.FromSeconds(1));
        city.Game.Tap("IdleCurrency/Claim");
        // 7200 seconds at 0.012 bolts each are 86.4, compared to six decimals because the amounts
        // are fractions.
        Assert.Equal(7200 * 0.012, bolts.Amount.Value, 6); // two hours are the most
        Assert.Equal(0, city.Resolve<IIdleCurrencyCollectionModel>()[CurrencyType.SuperTruckCurrency].UnclaimedAmount.Value);
    }

    [Fact]
    public async Task The_junkyard_earns_on_and_is_as_its_owner_left_it()
    {
        await using var city = PlayedCity.Start();
        city.Game.Do(city.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.CurrencyPerSecond].Unlock);
        StationType[] open = [StationType.PickUp, StationType.DropOff, StationType.Recycle, StationType.Garage];
        // Opened here, so that the yard has stations and trucks that could get lost on the way to
        // the city.
        foreach (var type in open) city.Game.Do(() => city.Resolve<IAllStationsCollectionModel>()[type, 0].UnlockModel.TryUnlock());
        city.Game.Run(TimeSpan.FromMinutes(1));
        var (cash, trucks) = (city.Cash, city.Resolve<ITruckCollectionModel>().All.Count);

        city.Enter();
        city.Game.Pause(TimeSpan.FromMinutes(20));
        city.Game.Run(TimeSpan.FromSeconds(1));
        city.Game.Tap("Patrol/Map");
        city.ArriveAt(LevelId.Dazidiro_1);

        Assert.All(open, type => Assert.True(city.Resolve<IAllStationsCollectionModel>()[type, 0].UnlockModel.IsUnlocked.Value));
        Assert.Equal(trucks, city.Resolve<ITruckCollectionModel>().All.Count);
        var idle = city.Resolve<IIdleCurrencyCollectionModel>()[CurrencyType.Cash];
        // Twenty minutes are 1200 seconds; the 30 above them leave room for the way out and back.
        Assert.InRange(idle.IdleTime.Value, 1200, 1230);
        // 240 seconds are a fifth of the time away, a lower bound that does not depend on the
        // exact share paid.
        Assert.True(idle.UnclaimedAmount.Value > idle.AmountPerSecond.Value * 240);
        Assert.True(city.Cash >= cash);
    }

    [Fact]
    public async Task A_street_that_cannot_be_played_keeps_the_player_at_home()
    {
        await using var city = PlayedCity.Start();
        // There is no corner 77, so the tap must not lead away from the yard.
        city.Game.Do(() => city.State.CurrentStageId.Value = 77);
        city.Game.Tap("OpenCityCleanup");
        city.Game.Run(TimeSpan.FromSeconds(5));
        Assert.Equal(LevelId.Dazidiro_1, city.Level);

        // A classic that is gone leaves the crew.
        city.Game.Do(() =>
        {
            city.State.CurrentStageId.Value = 0;
            // Of the two, 99 belongs to no classic and is dropped on entering, while 1 stays.
            city.State.AssignedTruckIds.Add(99);
            city.State.AssignedTruckIds.Add(1);
        });
        city.Enter();
        Assert.Equal([1], city.State.AssignedTruckIds);
    }

    [Fact]
    public async Task Of_a_crew_that_is_too_large_the_best_four_stay()
    {
        await using var city = PlayedCity.Start(level: 10);
        city.Game.Do(() =>
        {
            // At level 1 among others of level 10, this classic is the weakest of the five, so it
            // is the one that has to go.
            city.Resolve<ISuperTruckCollectionPersistence>().All.Single(truck => truck.Id == 1).Level.Value = 1;
            // Written straight into the state, as a savegame with too many would have it.
            foreach (var id in (ReadOnlySpan<int>)[0, 1, 2, 3, 4]) city.State.AssignedTruckIds.Add(id);
        });
        city.Enter();
        // Sorted first, because the test is about who stays and not about the order.
        Assert.Equal([0, 2, 3, 4], city.State.AssignedTruckIds.Order());
        Assert.Equal(4, city.Resolve<ICityCleanupTruckCollectionModel>().Models.Count);
    }

    [Fact]
    public async Task The_street_is_that_of_the_corner_that_comes_next()
    {
        await using var city = PlayedCity.Start();
        city.Enter();
        // The second comes while the first is still built; of the last there is no street.
        foreach (var (corners, shown) in new[] { (new[] { 3, 4 }, 5), ([77], 1) })
        {
            foreach (var corner in corners)
            {
                city.Game.Do(() => city.State.CurrentStageId.Value = corner);
                // Shorter than the building of a street takes, so corner 4 comes while that of 3
                // is under way.
                city.Game.Run(TimeSpan.FromSeconds(0.7));
            }
            city.Game.Run(TimeSpan.FromSeconds(2));
            // Looks for all skylines in the scene, so one left over from corner 3 fails as well.
            Assert.Equal([$"Skyline.{shown}"], city.Resolve<LevelScene>().Node.Children.SelectMany(place => place.Children)
                .Select(node => node.Model).Where(model => model?.StartsWith("Skyline", StringComparison.Ordinal) == true));
            Assert.Equal(0, city.Resolve<UiTree>()[UiLayer.World].Find("CitySky")!.Alpha);
        }

        // It rolls past as soon as there is a crew.
        var tile = city.Resolve<LevelScene>().Node.Find("City/Tile")!;
        // The first round has no crew and the tile must stand still. The tap at its end brings the
        // crew that makes the tile move in the second.
        foreach (var isRolling in new[] { false, true })
        {
            var place = tile.LocalPosition.X;
            city.Game.Run(TimeSpan.FromSeconds(1));
            Assert.Equal(isRolling, tile.LocalPosition.X != place);
            city.Game.Tap("Patrol/BestCrew");
        }
    }
}
