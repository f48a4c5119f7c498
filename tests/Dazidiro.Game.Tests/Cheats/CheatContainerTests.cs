/*
 * Drives the cheat options of a PlayedGame by their path and checks what they do to the running
 * game. Cheat sets a value or presses a button, ReadCheat gives an option back as text, and Run or
 * RunUntil lets game time pass so that the effect can show. Options keep their values between
 * calls, so the order of the calls within a test matters.
 */
using System.Globalization;
using System.Numerics;
using Dazidiro.Economy;
using Dazidiro.Engine.Time;
using Dazidiro.Inventory;
using Dazidiro.LocalBackend;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Cheats.Tests;

public class CheatContainerTests
{
    [Fact]
    public async Task Items_are_chosen_by_id_or_by_what_they_are()
    {
        await using var game = PlayedGame.Start();
        var batteries = game.Resolve<IGameItemCollectionModel>()[GameItemType.ManagerCurrency, 0];

        game.Cheat("Game Items/GameItemId", "3");
        Assert.Equal(("3", "ManagerCurrency", "0"), Chosen());
        game.Cheat("Game Items/Amount", "70");
        game.Cheat("Game Items/SetGameItemAmount");
        game.Cheat("Game Items/AddGameItemAmount");
        // The amount is set to 70 and then 70 is added, hence 140 both in the model and in the
        // option.
        Assert.Equal((140, "140"), (batteries.Amount.Value, Read("OwnedAmount")));

        // Neither a word nor an unknown number is taken, and the last good choice stays.
        game.Cheat("Game Items/GameItemId", "three");
        game.Cheat("Game Items/GameItemId", "9999");
        Assert.Equal(("3", "ManagerCurrency", "0"), Chosen());

        // A type can settle the whole choice, as PremiumCurrency does with id 2, or leave id and
        // subtype blank, as ManagerCard does.
        game.Cheat("Game Items/GameItemType", "PremiumCurrency");
        Assert.Equal(("2", "PremiumCurrency", "1000000"), Chosen());
        game.Cheat("Game Items/GameItemType", "ManagerCard");
        Assert.Equal(("", "ManagerCard", ""), Chosen());

        (string, string, string) Chosen() => (Read("GameItemId"), Read("GameItemType"), Read("SubType"));
        string Read(string name) => game.ReadCheat("Game Items/" + name);
    }

    [Fact]
    public async Task A_savegame_can_be_read_changed_by_hand_and_played()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Savegame/Readable Copy", "true");
        game.Do(() => ((IDebugCurrencyModel)game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash]).SetAmount(1234));
        // The copy has to be written with the new amount before it is read below, and these
        // seconds give it the time.
        game.Run(TimeSpan.FromSeconds(11));
        var path = Path.Combine(game.Profile, "savegame.debug.json");
        // If the text did not hold 1234.0, Replace would change nothing and the last assertion
        // would find no 5678.
        File.WriteAllText(path, File.ReadAllText(path).Replace("1234.0", "5678.0"));
        game.Cheat("Savegame/Load Readable Copy");
        game.Run(TimeSpan.FromSeconds(3));
        Assert.Equal(5678, game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount.Value);
    }

    [Fact]
    public async Task The_yard_can_stand_still_and_go_on_at_its_own_pace()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Stations/Cheat Target", "All");
        game.Cheat("Stations/Unlock Station");
        game.Run(TimeSpan.FromSeconds(3));
        var truck = game.Resolve<ITruckArchetypeRegistry>().Entities[0].Get<NavigationAgentComponent>();

        Assert.True(Driven() > 10);
        game.Cheat("Measuring/Pace", "0.1");
        var time = game.Resolve<IVirtualGameTimeProvider>();
        // Taken after the first drive, so the difference checked below covers two seconds: one at
        // pace 0.1 and one at standstill, 0.1 + 0 = 0.1.
        var start = time.Time;
        Assert.InRange(Driven(), 0.1f, 3);
        game.Cheat("Measuring/StandStill", "true");
        Assert.Equal(0, Driven());
        Assert.Equal(0.1f, time.Time - start, 0.01f); // by which trucks have waited too long

        // Lets one second pass with each call, so asking is also what moves the game on. The
        // result is the straight distance, not the length of the way.
        float Driven()
        {
            var before = truck.Position;
            game.Run(TimeSpan.FromSeconds(1));
            return Vector3.Distance(before, truck.Position);
        }
    }

    [Fact]
    public async Task Stations_open_and_rise_one_by_one_by_kind_or_all_at_once()
    {
        await using var game = PlayedGame.Start();
        var stations = game.Resolve<IAllStationsCollectionModel>();

        game.Cheat("Stations/Single Station Id", "99");
        game.Cheat("Stations/Unlock Station"); // there is none
        Assert.DoesNotContain(stations.All, station => station.UnlockModel.IsUnlocked.Value);
        game.Cheat("Stations/Single Station Id", "0");
        game.Cheat("Stations/Unlock Station");
        game.Cheat("Stations/Upgrade Main Stat");
        // One entry in the list shows that nothing else was opened; unlocking and one upgrade have
        // brought it to level 2.
        Assert.Equal([2], stations.All.Where(station => station.UnlockModel.IsUnlocked.Value).Select(station => station.Level.Value));

        // The station id is still 0, and its kind, PickUp, now decides which stations are meant;
        // the others stay at level 0.
        game.Cheat("Stations/Cheat Target", "AllMatchingStationType");
        game.Cheat("Stations/Upgrade Type", "SetToLevel");
        game.Cheat("Stations/Upgrade Set To Level", "5");
        game.Cheat("Stations/Unlock Station");
        game.Cheat("Stations/Upgrade Main Stat");
        Assert.All(stations.All, station => Assert.Equal(station.StationType == StationType.PickUp ? 5 : 0, station.Level.Value));

        // Naming a material narrows the target to the workshop for it, so of the recycling
        // stations only number 2 opens.
        game.Cheat("Stations/Workshop For", "Metal");
        game.Cheat("Stations/Unlock Station");
        Assert.Equal([2], stations[StationType.Recycle].Where(station => station.UnlockModel.IsUnlocked.Value).Select(station => station.Id));

        game.Cheat("Stations/Cheat Target", "All");
        game.Cheat("Stations/Unlock Station");
        game.Cheat("Stations/Upgrade Type", "Max");
        game.Cheat("Stations/Upgrade Main Stat");
        Assert.All(stations.All, station => Assert.Equal(station.UpgradeModel.MaxLevel.Value, station.Level.Value));
    }

    [Fact]
    public async Task What_the_junkyard_earns_is_measured_in_its_own_time()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Game Analysis/ToggleCashPerSecondRecording");
        game.Cheat("Currency/Amount", "10000");
        game.Cheat("Currency/SetCurrencyAmount");
        game.Cheat("Currency/Amount", "5000");
        game.Cheat("Currency/SetCurrencyAmount"); // spending is no loss
        game.Run(TimeSpan.FromSeconds(10));
        game.Cheat("Time Scale/TimeScale", "0");
        game.Cheat("Time Scale/SetScale");
        game.Run(TimeSpan.FromSeconds(10));
        // The drop from 10000 to 5000 takes nothing away, and the ten seconds at scale 0 count
        // neither as time nor as income: 9440 in 10 s is 944/s.
        Assert.Equal(("9.44K", "00:00:10", "944/s"), Record());
        game.Resolve<IInstantCurrencyEstimationProviderCollection>().ForCurrentStage.UpdateInstantCashConversionRate(1180);
        // 944 against the estimate of 1180 is 0.8 of it, hence 20% less.
        Assert.Equal("20% less", Read("ComparedWithEstimate"));

        game.Cheat("Game Analysis/ToggleCashPerSecondRecording");
        // The second toggle ends the recording: the totals stay to be read, but the average goes
        // blank.
        Assert.Equal(("9.44K", "00:00:10", ""), Record());

        (string, string, string) Record() => (Read("AccumulatedCash"), Read("ElapsedTime"), Read("AverageCashPerSecond"));
        string Read(string name) => game.ReadCheat("Game Analysis/" + name);
    }

    [Fact]
    public async Task The_game_hurries_some_minutes_ahead_and_then_goes_on_as_usual()
    {
        await using var game = PlayedGame.Start();
        var clock = game.Resolve<GameClock>();
        var start = clock.Time;
        game.Cheat("Time Scale/MinutesAhead", "2");
        game.Cheat("Time Scale/RunAhead");
        game.Run(TimeSpan.FromSeconds(6));
        Assert.Equal("60 of 120 s", game.ReadCheat("Time Scale/StillAhead"));
        game.Run(TimeSpan.FromSeconds(10));
        Assert.Equal(("nothing", 1), (game.ReadCheat("Time Scale/StillAhead"), clock.TimeScale));
        // At ten times the speed the 120 s are through after 12 of the 16 seconds played; the last
        // 4 run at scale 1, which makes 124.
        Assert.Equal(124, clock.Time - start, tolerance: 1);

        game.Cheat("Time Scale/RunAhead");
        game.Cheat("Time Scale/x3"); // the tester has changed his mind
        game.Run(TimeSpan.FromMinutes(1));
        // The choice of x3 ends the run ahead, which must not put the scale back to 1 later on.
        Assert.Equal(3, clock.TimeScale);
    }

    [Fact]
    public async Task Words_of_a_filter_may_begin_small()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Stats/Filter", "recyclingStation,*, level, max");
        game.Cheat("Stats/FollowStats", "true");
        Assert.Equal("True", game.ReadCheat("Stats/FollowStats")); // some were found
    }

    [Fact]
    public async Task The_game_can_start_without_its_interface_for_pictures()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Screenshots/StartWithUI", "false");
        // The option takes effect at the start of the game, so it has to outlast the restart.
        game.Restart();
        Assert.True(game.Resolve<IHideUIProvider>().IsUIHidden.Value);
    }

    [Fact]
    public async Task The_game_can_start_without_the_service_behind_it()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Debug/SkipForceOnlineOnGameLaunch", "true");
        // Skipping has to be set first, as the service is then offline for the whole of the
        // restart.
        game.ServiceFaults.Always(Fault.Offline);
        game.Restart();
        Assert.True(game.Resolve<IAllStationsCollectionModel>().All.Count > 0);
    }

    [Fact]
    public async Task The_idle_cash_report_goes_through_all_levels_and_costs_the_player_nothing()
    {
        await using var game = PlayedGame.Start();
        var cash = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash];
        var before = cash.Amount.Value;
        game.Cheat("Dazidiro Balance/CreateIdleCashReport");
        game.RunUntil(() => Directory.Exists(Path.Combine(game.Profile, "Reports")));

        var lines = File.ReadAllLines(Directory.GetFiles(Path.Combine(game.Profile, "Reports"), "Idle Cash Report - 01-05-2030 *.csv").Single());
        var income = lines.Skip(1).Select(line => double.Parse(line.Split('\t')[3], CultureInfo.InvariantCulture)).ToArray();
        // Sorting must change nothing, so income may stay level from one line to the next but not
        // fall; the check after it rules out a table that stays flat.
        Assert.Equal(income.Order(), income);
        Assert.True(income[^1] > income[10]);
        Assert.Equal(before, cash.Amount.Value);
    }

    [Fact]
    public async Task What_does_not_fit_says_so_and_does_nothing()
    {
        await using var game = PlayedGame.Start();
        (string Number, string Button, string Answer)[] cases =
        [
            ("Managers/Manager Id", "Managers/Add Manager Copy", "There is no manager 99"),
            ("Super Trucks/SuperTruckId", "Super Trucks/UnlockSuperTruck", "There is no classic 99"),
            ("Missions/Mission Id", "Missions/CollectReward", "Mission 99 is not up now"),
            ("Trucks/Truck Id To Unlock", "Trucks/Reduce Durability To Zero", "There is no truck 99 on the road"),
            ("Remote Shop/PackageId", "Remote Shop/Purchase Package Id", "The shop has no such package now"),
        ];
        var items = game.Resolve<IGameItemCollectionModel>().All.Count();
        foreach (var (number, button, answer) in cases)
        {
            game.Cheat(number, "99");
            game.Cheat(button);
            // LastLog is read straight after the press, before the next case can log over it.
            Assert.Equal(answer, game.LastLog);
        }
        // An unchanged count shows that no refused cheat has added an item on the side.
        Assert.Equal(items, game.Resolve<IGameItemCollectionModel>().All.Count());
    }
}
