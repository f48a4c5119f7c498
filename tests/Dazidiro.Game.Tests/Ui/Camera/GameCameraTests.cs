/*
 * Moves the camera of a running game by finger, wheel, focus, flight and shaking, and checks where
 * it ends up. Input goes in through UserInput and takes effect only as frames run, which is why
 * the tests run a frame or more between a press, a move and a release. CameraStand tells what the
 * camera looks at and from how far, while WorldCamera turns points of the ground into points of
 * the window and back. Many checks compare exact positions, so movement must have come to rest
 * first.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class GameCameraTests
{
    /// <summary>
    /// Long enough for a zoom, a focus or the way back to finish, as the exact comparisons after it
    /// require.
    /// </summary>
    static readonly TimeSpan Moment = TimeSpan.FromSeconds(0.6);

    [Fact]
    public async Task The_ground_stays_under_the_finger_and_glides_on_after_it()
    {
        await using var game = PlayedGame.Start();
        var (camera, input) = (game.Resolve<WorldCamera>(), game.Resolve<UserInput>());
        game.Resolve<CameraStand>().JumpTo(default, 300);

        // A drag begins only after the finger has gone DragThreshold pixels, so the ground held is
        // what lay that much further down, not what was under the press.
        var grabbed = camera.ScreenRay(new(540, 960 + UiTree.DragThreshold)).OnGround()!.Value;
        input.Press(new(540, 960));
        for (var y = 960f; y <= 1100; y += 10)
        {
            input.Move(new(540, y));
            game.Run(FrameLoop.LengthOf(1));
        }
        Assert.Equal(1100, camera.WorldToScreen(grabbed).Y, tolerance: 1f);

        input.Release(new(540, 1100));
        game.Run(FrameLoop.LengthOf(2));
        // Two frames let the release be handled before the glide is measured.
        var released = camera.Position;
        game.Run(TimeSpan.FromSeconds(0.2));
        Assert.InRange(Vector3.Distance(released, camera.Position), 5, 40);
        game.Run(TimeSpan.FromSeconds(5));
        var rested = camera.Position;
        // After five seconds the glide has to be over, so a further moment must not move the
        // camera at all.
        game.Run(Moment);
        Assert.Equal(rested, camera.Position);
    }

    [Fact]
    public async Task Whatever_the_player_does_the_camera_stays_in_the_yard()
    {
        await using var game = PlayedGame.Start();
        var (stand, input) = (game.Resolve<CameraStand>(), game.Resolve<UserInput>());
        var bounds = game.Resolve<ICameraBoundariesProvider>().Boundaries.Value.BoundsRect;

        // Puts the pointer over the yard before the wheel is turned.
        input.Move(new(500, 900));
        // Far more than the zoom allows, so the distance must stop at its minimum.
        input.TurnWheel(100);
        game.Run(Moment);
        Assert.Equal(stand.MinDistance, stand.CameraDistance);
        // Ten pulls of 900 pixels to the right drive the view to the left edge, whose X is
        // negative, and it must not pass the boundary.
        for (var drag = 0; drag < 10; drag++)
        {
            input.Press(new(100, 1000));
            game.Run(FrameLoop.LengthOf(2));
            input.Move(new(1000, 1000));
            game.Run(FrameLoop.LengthOf(30));
            input.Release(new(1000, 1000));
            game.Run(FrameLoop.LengthOf(2));
        }
        var atEdge = stand.CameraTargetPosition;
        Assert.InRange(atEdge.X, bounds.Left, 0);

        // Turning back as far brings it out to DefaultDistance and no farther.
        input.TurnWheel(-100);
        game.Run(TimeSpan.FromSeconds(2));
        Assert.Equal(stand.DefaultDistance, stand.CameraDistance);
        Assert.True(stand.CameraTargetPosition.X > atEdge.X, "Farther away it shows more, so it moves inwards");
    }

    [Theory]
    [InlineData(1920)]
    [InlineData(960)]
    public async Task In_a_wide_window_the_yard_follows_the_hand_to_the_side(int width)
    {
        await using var game = PlayedGame.Start();
        var (stand, camera, input) = (game.Resolve<CameraStand>(), game.Resolve<WorldCamera>(), game.Resolve<UserInput>());
        // Sets the width against a fixed height of 1080, once wider than high and once slightly
        // narrower.
        camera.Window = new(width, 1080);
        stand.JumpTo(default, stand.DefaultDistance);

        // As with a drag downwards, the ground held lies DragThreshold pixels along the way of the
        // finger.
        var grabbed = camera.ScreenRay(new(500 + UiTree.DragThreshold, 540)).OnGround()!.Value;
        input.Press(new(500, 540));
        game.Run(FrameLoop.LengthOf(1));
        input.Move(new(600, 540));
        // The finger makes a single jump of 100 pixels, and the yard gets a moment to catch up.
        game.Run(Moment);
        Assert.Equal(0, Vector2.Distance(new(600, 540), camera.WorldToScreen(grabbed)), tolerance: 1f);
    }

    [Fact]
    public async Task A_narrow_window_shows_as_much_from_left_to_right_as_any_phone()
    {
        await using var game = PlayedGame.Start();
        var (stand, camera) = (game.Resolve<CameraStand>(), game.Resolve<WorldCamera>());
        var share = ShareToTheSide();
        camera.Window = new(540, 1280);
        game.Run(Moment);
        Assert.Equal(share, ShareToTheSide(), tolerance: 0.001f);

        // Takes a point 30 units to the right of the target as the camera sees it, and gives its
        // place as a share of the window's width. If the share is unchanged in another window,
        // equally much is seen from side to side.
        float ShareToTheSide() => camera.WorldToScreen(stand.CameraTargetPosition + Vector3.Transform(Vector3.UnitX, camera.Rotation) * 30).X / camera.Window.X;
    }

    [Fact]
    public async Task Two_fingers_pull_the_yard_nearer()
    {
        await using var game = PlayedGame.Start();
        var (stand, input) = (game.Resolve<CameraStand>(), game.Resolve<UserInput>());
        input.Press(new(440, 900));
        input.Press(new(640, 900), finger: 1);
        // The spread of 200 pixels has to be seen in a frame before it changes, as it is what the
        // new one is measured against.
        game.Run(FrameLoop.LengthOf(1));
        input.Move(new(390, 900));
        input.Move(new(690, 900), finger: 1);
        game.Run(FrameLoop.LengthOf(1));

        // The fingers go from 200 to 300 pixels apart, so the distance shrinks to 200 / 300, two
        // thirds.
        Assert.Equal(stand.DefaultDistance * 2 / 3, stand.CameraDistance, tolerance: 0.1f);
    }

    [Fact]
    public async Task A_focus_holds_the_camera_and_gives_it_back_where_it_was_even_if_another_comes_between()
    {
        await using var game = PlayedGame.Start();
        var (controller, stand, input) = (game.Resolve<IGameCameraController>(), game.Resolve<CameraStand>(), game.Resolve<UserInput>());
        Vector3 crane = new(-22, 0, -47), garage = new(-6, 0, 34);
        stand.Zoom(400);
        game.Run(Moment);
        var before = stand.CameraTargetPosition;

        // The task is not awaited, since it gets on only while the test runs the game.
        game.Do(() => controller.FocusOn(crane, CameraZoomLevel.Focus, storeZoomBeforeFocus: true).Forget());
        game.Run(Moment);
        // A drag during the focus must have no effect, neither at once nor as a glide afterwards.
        input.Press(new(540, 960));
        game.Run(FrameLoop.LengthOf(1));
        input.Move(new(100, 960));
        game.Run(Moment);
        input.Release(new(100, 960));
        Assert.Equal((crane, stand.MinDistance), (stand.CameraTargetPosition, stand.CameraDistance));

        game.Do(() => controller.Unfocus(restoreZoomBeforeFocus: true).Forget());
        // Only 0.1 s into the way back, the second focus cuts in. It stores nothing, so the 400
        // kept by the first must still be what the last Unfocus restores.
        game.Run(TimeSpan.FromSeconds(0.1));
        game.Do(() => controller.FocusOn(garage, 20, CameraZoomLevel.Focus, storeZoomBeforeFocus: false).Forget());
        game.Run(Moment);
        // The 20 moves the target back against the view direction, so the garage itself is not the
        // point looked at.
        Assert.Equal(garage - stand.Forward * 20, stand.CameraTargetPosition);

        game.Do(() => controller.Unfocus(restoreZoomBeforeFocus: true).Forget());
        game.Run(Moment);
        Assert.Equal(400, stand.CameraDistance);
        Assert.Equal(0, Vector3.Distance(stand.CameraTargetPosition, before), tolerance: 0.01f);
    }

    [Fact]
    public async Task A_focus_that_ends_at_once_leads_nowhere()
    {
        await using var game = PlayedGame.Start();
        var (controller, stand) = (game.Resolve<IGameCameraController>(), game.Resolve<CameraStand>());
        var before = (stand.CameraTargetPosition, stand.CameraDistance);
        game.Do(() => controller.FocusOn(new(-22, 0, -47), CameraZoomLevel.Focus, storeZoomBeforeFocus: true).Forget());
        // Given back before the focus has got anywhere, the camera must stand exactly where it
        // began.
        game.Do(() => controller.Unfocus(restoreZoomBeforeFocus: true).Forget());
        game.Run(Moment);
        Assert.Equal(before, (stand.CameraTargetPosition, stand.CameraDistance));
    }

    [Fact]
    public async Task It_follows_what_moves_and_flies_over_the_yard()
    {
        await using var game = PlayedGame.Start();
        var (controller, stand, camera) = (game.Resolve<IGameCameraController>(), game.Resolve<CameraStand>(), game.Resolve<WorldCamera>());
        var truck = game.Resolve<Scene>().Root.Add(new SceneNode("Followed") { Position = new(10, 0, -20) });
        controller.SetTargetToFollow(truck, CameraZoomLevel.Focus);
        game.Run(TimeSpan.FromSeconds(3));
        // Only the horizontal place is checked: the followed node is in the middle of the window's
        // width.
        Assert.Equal(camera.Window.X / 2, camera.WorldToScreen(truck.Position).X, tolerance: 1f);
        controller.ReleaseTarget();

        // A completed task to start with, replaced inside Do by the real flight.
        Task flight = Task.CompletedTask;
        game.Do(() => flight = controller.FlyOverDazidiro(game.Resolve<ICameraBoundariesProvider>().Boundaries.Value.InitialFlyOverPath, 4));
        // The flight is to take 4 seconds, so it is still under way after 3.5 and over after 4.5.
        game.Run(TimeSpan.FromSeconds(3.5));
        Assert.False(flight.IsCompleted);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.True(flight.IsCompleted);
        Assert.Equal(stand.DefaultDistance, stand.CameraDistance, tolerance: 1f);
    }

    [Fact]
    public async Task It_trembles_and_rests_again_where_it_was()
    {
        await using var game = PlayedGame.Start();
        var camera = game.Resolve<WorldCamera>();
        // Lets the view settle, so that any later difference comes from the shaking.
        game.Run(Moment);
        var rest = camera.Position;
        game.Resolve<CameraShakerView>().Shake(1);
        game.Run(TimeSpan.FromSeconds(0.5));
        // Halfway through it must be off its place, but by no more than 3 units; 0.6 s later it is
        // back exactly.
        Assert.InRange(Vector3.Distance(rest, camera.Position), 0.01f, 3);
        game.Run(Moment);
        Assert.Equal(rest, camera.Position);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Each_level_begins_with_its_own_view(bool comesFromStation)
    {
        await using var game = PlayedGame.Start();
        var (stand, input) = (game.Resolve<CameraStand>(), game.Resolve<UserInput>());
        // Two ways to leave a level with the camera busy: held by an open station panel, or
        // gliding on after a swipe. Neither may carry over into the next level.
        if (comesFromStation) game.Do(() => game.Resolve<IStationUpgradePanelModel>().OpenAt(StationType.PickUp, 0));
        else
        {
            input.Press(new(540, 960));
            game.Run(FrameLoop.LengthOf(2));
            input.Move(new(540, 1400));
            game.Run(FrameLoop.LengthOf(2));
            input.Release(new(540, 1400)); // it would glide on
        }
        game.Run(FrameLoop.LengthOf(2));
        game.Do(() => game.Resolve<IStageSwitchModel>().SwitchToStage(StageId.Stage_1, persistAsLastStage: false).Forget());
        game.Run(TimeSpan.FromSeconds(2));
        var level = game.Resolve<ICameraBoundariesProvider>().Boundaries.Value;
        Assert.Equal((LevelId.Dazidiro_1, stand.DefaultDistance), (level.Level, stand.CameraDistance));
        // The starting point may lie too near the edge for this distance, so the expected target
        // is confined to the boundaries in the same way.
        Assert.Equal(stand.ConfineTargetToBoundaries(level.InitialFocusPoint, stand.CameraDistance, level), stand.CameraTargetPosition);
    }
}
