/*
 * Follows a bought project from purchase to finished scenery and checks how panels and camera
 * behave meanwhile. The tests raise a station's level directly in the saved state, buy through the
 * panel or the model, and let time run. The named groups below the level's scenery then show
 * whether building has happened.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Time;
using Dazidiro.Levels;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public sealed class InvestmentPanelTests
{
    [Fact]
    public async Task A_bought_project_is_built_before_the_players_eyes_and_the_next_one_is_offered()
    {
        await using var game = PlayedGame.Start();
        game.Do(() => game.Resolve<ILevelStatePersistence>().GetStations(StationType.PickUp)[0].Level.Value = 20);
        game.Do(game.Resolve<IPanelManagementService>().OpenPanel<InvestmentPanelView>);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Contains("Hang the gate", game.TextOf("Investment"));

        game.Tap("Investment/Buy");
        // A moment in between: the panel has made way, but the new scenery isn't there yet. Five
        // seconds later it stands and the group it replaces is hidden.
        game.Run(TimeSpan.FromSeconds(0.7));
        Assert.False(game.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
        Assert.False(IsShown(game, "!Investment_0"));

        game.Run(TimeSpan.FromSeconds(5));
        Assert.Equal((true, false), (IsShown(game, "!Investment_0"), IsShown(game, "Before_0")));
        Assert.DoesNotContain("Hang the gate", game.TextOf("Investment"));
        Assert.Equal("1", game.TextOf("Investment/Ideas"));
    }

    [Fact]
    public async Task A_panel_that_opens_while_a_project_is_built_leaves_the_camera_to_the_player()
    {
        await using var game = PlayedGame.Start();
        game.Do(() => game.Resolve<ILevelStatePersistence>().GetStations(StationType.PickUp)[0].Level.Value = 10);
        game.Do(() => game.Resolve<IInvestmentCollectionModel>().AvailableInvestments[0].TryPurchase());
        game.Run(TimeSpan.FromSeconds(1));
        game.Do(game.Resolve<IPanelManagementService>().OpenPanel<SettingsPanelView>);
        // Long enough for the building to be over. Only then are the panels closed, so that the
        // drag below reaches the world.
        game.Run(TimeSpan.FromSeconds(6));
        game.Do(game.Resolve<IPanelManagementService>().CloseAllPanels);

        var (stand, input) = (game.Resolve<CameraStand>(), game.Resolve<UserInput>());
        // Read before the drag of 200 to the right. If the camera were still held by the building
        // scene, the target would not move.
        var before = stand.CameraTargetPosition;
        input.Press(new(540, 960));
        game.Run(FrameLoop.LengthOf(2));
        input.Move(new(740, 960));
        game.Run(FrameLoop.LengthOf(2));
        input.Release(new(740, 960));
        Assert.NotEqual(before, stand.CameraTargetPosition);
    }

    [Fact]
    public async Task A_panel_that_waits_for_its_turn_leaves_a_project_in_sight_until_it_is_built()
    {
        await using var game = PlayedGame.Start();
        var panels = game.Resolve<IPanelManagementService>();
        game.Do(() => game.Resolve<ILevelStatePersistence>().GetStations(StationType.PickUp)[0].Level.Value = 10);
        game.Do(panels.OpenPanel<InvestmentPanelView>);
        // Queued behind the open panel, so buying, which closes that one, would let it through at
        // once if building did not hold it back.
        game.Do(() => panels.EnqueuePanel<SettingsPanelView>(0));
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("Investment/Buy");
        // Stops as soon as the new scenery is visible, so the next check looks at that very
        // moment.
        game.RunUntil(() => IsShown(game, "!Investment_0"));
        Assert.False(panels.IsAnyPanelOpen.Value);

        game.Run(TimeSpan.FromSeconds(5));
        Assert.True(panels.IsPanelOpen(typeof(SettingsPanelView)));
    }

    /// <summary>
    /// The search includes inactive groups, so a hidden one yields false. A group that doesn't
    /// exist at all throws instead.
    /// </summary>
    static bool IsShown(PlayedGame game, string group) => game.Resolve<LevelWorld>().Root.Find($"{LevelBuilder.Scenery}/{group}", inactive: true)!.Active;
}
