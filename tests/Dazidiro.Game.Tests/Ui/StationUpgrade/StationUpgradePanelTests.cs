/*
 * Plays the station upgrade panel with taps, held presses and swipes in a full game, and reads the
 * results from both the panel's texts and the models. Open is the usual start: it taps a station
 * in the yard and takes it for free, leaving its panel open. Where the timing matters, tests call
 * OpenAt on the panel's model instead of tapping, or press and release through UserInput. The game
 * is run for a Moment between steps so that panels have come or gone before the next tap.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Stats;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public sealed class StationUpgradePanelTests
{
    static readonly TimeSpan Moment = TimeSpan.FromSeconds(0.7); // for a panel to come or go

    [Fact]
    public async Task The_first_station_is_free_and_gets_better_with_every_press()
    {
        await using var game = PlayedGame.Start();
        Open(game, "PickUp.0");
        // Read after the station was taken and before the upgrade, so that the differences below
        // come from the upgrade alone.
        var (before, cash) = (game.TextOf("StationUpgrade/MainStats"), Cash(game));

        game.Tap("StationUpgrade/Upgrade");
        game.Run(Moment);

        Assert.Equal(2, Station(game, StationType.PickUp, 0).Level.Value);
        Assert.Contains("Lv 2", game.TextOf("StationUpgrade/Level"));
        Assert.NotEqual(before, game.TextOf("StationUpgrade/MainStats"));
        Assert.True(Cash(game) < cash);
        // The sign in the yard has to follow the level too, not just the panel.
        Assert.Contains("2", game.TextOf("Sign.PickUp.0"));

        game.Restart();
        Assert.Equal(2, Station(game, StationType.PickUp, 0).Level.Value);
    }

    [Fact]
    public async Task A_held_button_goes_on_until_the_cash_is_spent()
    {
        await using var game = PlayedGame.Start();
        Open(game, "PickUp.0");
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].SetAmount(1e9));
        game.Run(Moment);

        var (tree, input) = (game.Resolve<UiTree>(), game.Resolve<UserInput>());
        // Pressed and not released in this test, so all levels beyond the first come from holding.
        input.Press(tree.Find("StationUpgrade/Upgrade")!.WindowCentre);
        game.Run(TimeSpan.FromSeconds(1.5));
        // The first 1.5 seconds are left out, as the repeating gets faster at the start. From here
        // one second is measured: with level 12 now and 31 a second later the difference is 19,
        // within 18 to 20.
        var atFullPace = Station(game, StationType.PickUp, 0).Level.Value;
        game.Run(TimeSpan.FromSeconds(1));
        var level = Station(game, StationType.PickUp, 0).Level.Value;
        game.Run(TimeSpan.FromSeconds(20));

        Assert.InRange(level - atFullPace, 18, 20);
        // After 20 more seconds even 1e9 has to be spent, or the button has stopped too early.
        Assert.False(Station(game, StationType.PickUp, 0).UpgradeModel.CanUpgrade.Value);
    }

    [Fact]
    public async Task A_held_button_rests_where_a_job_is_done()
    {
        await using var game = PlayedGame.Start();
        // One mission slot means one mission at a time, which the calls of Single below depend on:
        // they throw for none or for several.
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.MissionSlot, 0].SetAmount(1));
        Open(game, "Garage.0");
        var missions = game.Resolve<IMissionCollectionModel>();
        // Completes whatever mission comes up until it is one to upgrade the garage. It relies on
        // each completed mission being followed by another.
        while (missions.All.Single() is var other && !(other.MissionType == MissionType.UpgradeTo && other.MissionDescription.Value.Contains("Garage")))
            game.Do(() => missions.CompleteMission(other.MissionId));
        var wanted = missions.All.Single().Progress.Value.Required;
        // Enough cash to go far beyond the wanted level, so that stopping there is due to the job
        // and not to the price.
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].SetAmount(1e9));
        game.Run(Moment);

        var (button, input) = (game.Resolve<UiTree>().Find("StationUpgrade/Upgrade")!.WindowCentre, game.Resolve<UserInput>());
        input.Press(button);
        game.Run(TimeSpan.FromSeconds(4));
        input.Release(button);
        game.Run(Moment);
        // Exactly the required level: four seconds of holding must neither fall short of it nor
        // run past it.
        Assert.Equal(wanted, Station(game, StationType.Garage, 0).Level.Value);
    }

    [Fact]
    public async Task Swiping_goes_round_the_open_stations_and_a_tap_beside_them_closes_the_panel()
    {
        await using var game = PlayedGame.Start();
        foreach (var station in (string[])["PickUp.0", "DropOff.0", "Garage.0"])
        {
            Open(game, station);
            game.Tap("StationUpgrade/Close");
            game.Run(Moment);
        }
        // The workshop comes last and its panel stays open, so the first Next goes round from the
        // end to the crane and the fourth is back at the workshop.
        Open(game, "Recycle.0");
        var panel = game.Resolve<IStationUpgradePanelModel>();

        List<string> seen = [];
        // A set, so that equal places fall together: one entry means that the button did not move
        // at all between titles of different length.
        HashSet<System.Numerics.Vector2> buttonPlaces = [];
        for (var i = 0; i < 4; i++)
        {
            game.Tap("StationUpgrade/Next");
            seen.Add(game.TextOf("StationUpgrade/Title"));
            buttonPlaces.Add(game.Resolve<UiTree>().Find("StationUpgrade/Next")!.WindowCentre);
        }
        Assert.Equal(["Crane 1", "Sorter 1", "Garage 1", "Workshop 1"], seen);
        Assert.Single(buttonPlaces); // it stays under the finger

        // A swipe to the left acts like Next and leads from the workshop to the crane. The same
        // swipe beginning beside the panel must leave the title as it is.
        Drag(game, game.Resolve<UiTree>().Find("StationUpgrade/MainStats")!.WindowCentre, new(-120, 0));
        Assert.Equal("Crane 1", game.TextOf("StationUpgrade/Title"));
        Drag(game, new(900, 200), new(-120, 0)); // beside the panel lies the yard
        Assert.Equal("Crane 1", game.TextOf("StationUpgrade/Title"));

        game.Run(Moment);
        game.Resolve<Finger>().Tap(new System.Numerics.Vector2(1050, 60));
        game.Run(Moment);
        // Closing has to clear the selection as well, not just take the panel away.
        Assert.Null(panel.SelectedStation);
        Assert.False(game.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
    }

    [Fact]
    public async Task A_station_that_is_tapped_while_the_panel_goes_opens_after_it_and_can_be_used()
    {
        await using var game = PlayedGame.Start();
        Open(game, "PickUp.0");

        game.Tap("StationUpgrade/Close");
        // No Moment passes after the tap on Close, so the request meets a panel that is still
        // going. It must be kept until the panel has gone, and the new one must take taps.
        game.Do(() => game.Resolve<IStationUpgradePanelModel>().OpenAt(StationType.Recycle, 0));
        game.Run(Moment);

        Assert.Equal("Workshop 1", game.TextOf("StationUpgrade/Title"));
        game.Tap("StationUpgrade/Open");
        game.Run(Moment);
        Assert.Contains("Lv 1", game.TextOf("StationUpgrade/Level"));
    }

    [Fact]
    public async Task When_everything_closes_no_other_station_comes_after_it()
    {
        await using var game = PlayedGame.Start();
        Open(game, "PickUp.0");
        game.Tap("StationUpgrade/Close");
        game.Do(() => game.Resolve<IStationUpgradePanelModel>().OpenAt(StationType.Recycle, 0));
        // Comes after the request for the workshop, which is waiting for the old panel to go.
        // Closing everything has to drop that request too.
        game.Do(game.Resolve<IPanelManagementService>().CloseAllPanels);
        game.Run(Moment);
        Assert.False(game.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
    }

    [Fact]
    public async Task A_manager_makes_his_entrance_once_and_breaks_it_off_for_another_station()
    {
        await using var game = PlayedGame.Start();
        // The crane is taken first, so that the switch at the end leads to a station that is open
        // already.
        Open(game, "PickUp.0");
        game.Tap("StationUpgrade/Close");
        game.Run(Moment);
        Open(game, "DropOff.0");
        game.Do(() => game.Resolve<ManagerCollectionModel>().SetIsEnabled(true));
        var boss = Station(game, StationType.DropOff, 0).ManagerModel!;
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.ManagerCard, boss.Id].SetAmount(1));
        // Short enough to fall in the middle of the entrance, where the manager is drawn larger
        // than 1.1. DebutPerformed is set by then, so breaking off does not earn a second
        // entrance.
        game.Run(TimeSpan.FromSeconds(0.2));
        var view = game.Resolve<UiTree>().Find("StationUpgrade/Manager")!;
        Assert.True(boss.DebutPerformed.Value && view.Scale.X > 1.1f);

        game.Do(() => game.Resolve<IStationUpgradePanelModel>().OpenAt(StationType.PickUp, 0));
        game.Run(TimeSpan.FromSeconds(0.1));
        // Scale and rotation must be exactly at rest, or the next manager would stay enlarged or
        // tilted by the entrance that was broken off.
        Assert.Equal((new(1), default), (view.Scale, view.Rotation));
    }

    [Fact]
    public async Task A_manager_whose_station_opens_behind_a_commercial_makes_his_entrance_after_it()
    {
        await using var game = PlayedGame.Start();
        Open(game, "PickUp.0");
        game.Do(() => game.Resolve<ManagerCollectionModel>().SetIsEnabled(true));
        // The card is given while the sorter is still locked, so the entrance is due when
        // TryUnlock opens the station, which is also the moment the commercial starts.
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.ManagerCard, Station(game, StationType.DropOff, 0).ManagerModel!.Id].SetAmount(1));
        game.Do(() => game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.InterstitialAds].Unlock());
        game.Do(() => game.Resolve<IStationUpgradePanelModel>().OpenAt(StationType.DropOff, 0));
        game.Run(Moment);
        game.Do(Station(game, StationType.DropOff, 0).UnlockModel.TryUnlock);
        game.Run(TimeSpan.FromSeconds(0.2));
        var (view, commercials) = (game.Resolve<UiTree>().Find("StationUpgrade/Manager")!, game.Resolve<IInterstitialAdService>());
        // The scale of 1 shows that the entrance has not begun behind the commercial, where nobody
        // would see it.
        Assert.Equal((true, 1), (commercials.IsShowingAd, view.Scale.X));

        game.RunUntil(() => !commercials.IsShowingAd);
        game.Run(TimeSpan.FromSeconds(0.2));
        Assert.True(view.Scale.X > 1.1f);
    }

    /// <summary>
    /// With a burn of 2, capacity 5 gives 2.5 and shows 2s, while 7 gives 3.5 and shows 4s. Halves
    /// go to the even number, so always rounding up or down would fail one of the cases.
    /// </summary>
    [Theory]
    [InlineData(5, "5 2s")]
    [InlineData(7, "7 4s")]
    public async Task A_workshop_tells_its_burn_time_in_whole_seconds(double capacity, string expected)
    {
        await using var game = PlayedGame.Start();
        Open(game, "Recycle.0");
        // Writes the current values straight into the registry, so the result does not depend on
        // the station's level.
        foreach (var (stat, value) in new[] { (StatNames.Station.Recycle.Burn, 2), (StatNames.Shared.Capacity, capacity) })
            game.Do(() => game.Resolve<IStatRegistry>().UpdateOrRegisterStat(new(StatOwner.RecyclingStation, 0, stat, StatCategories.Shared.Current), value));
        game.Run(Moment);
        Assert.Contains(expected, game.TextOf("StationUpgrade"), StringComparison.Ordinal);
    }

    [Fact]
    public async Task An_info_bubble_goes_with_the_next_tap_even_on_itself_or_on_its_button()
    {
        await using var game = PlayedGame.Start();
        Open(game, "Garage.0");
        var button = game.Resolve<UiTree>().Find("StationUpgrade/Info")!;
        var bubble = button.GetAll<TooltipComponentView>().Single();
        // The bubble's body and the button are the two places where a tap could keep the bubble or
        // open it again. The first round leaves it closed, so the second starts from the same
        // state.
        foreach (var node in new[] { bubble.Body, button })
        {
            game.Tap("StationUpgrade/Info");
            game.Run(Moment);
            Assert.True(bubble.ScaledTransform.Active);
            game.Do(() => game.Resolve<Finger>().Tap(node.WindowCentre));
            game.Run(Moment);
            Assert.False(bubble.ScaledTransform.Active);
        }
    }

    static void Drag(PlayedGame game, System.Numerics.Vector2 from, System.Numerics.Vector2 way)
    {
        var input = game.Resolve<UserInput>();
        input.Press(from);
        // Frames run between press, move and release, so that the game sees three separate steps
        // and not a jump within one frame.
        game.Run(TimeSpan.FromSeconds(0.1));
        input.Move(from + way);
        game.Run(TimeSpan.FromSeconds(0.1));
        input.Release(from + way);
        game.Run(TimeSpan.FromSeconds(0.1));
    }

    /// <summary>Taps it and takes it: it is free.</summary>
    static void Open(PlayedGame game, string station)
    {
        // The station must still be locked and free, and no panel may cover it. Afterwards it is
        // open and its panel is showing.
        game.Tap(station);
        game.Run(Moment);
        game.Tap("StationUpgrade/Open");
        game.Run(Moment);
    }

    static double Cash(PlayedGame game) => game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount.Value;
    static IStationModel Station(PlayedGame game, StationType type, int id) => game.Resolve<IAllStationsCollectionModel>()[type, id];
}
