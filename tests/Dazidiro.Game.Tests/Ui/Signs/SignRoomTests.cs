using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class SignRoomTests
{
    [Theory]
    [InlineData(1, 0.5f)] // cut off by the edge
    [InlineData(0.2f, 0.215f)] // behind the jobs
    public async Task The_sign_of_a_station_steps_into_sight(float x, float y)
    {
        await using var game = PlayedGame.Start();
        var (tree, stand, camera) = (game.Resolve<UiTree>(), game.Resolve<CameraStand>(), game.Resolve<WorldCamera>());
        var (sign, place) = (tree.Find("Sign.Recycle.0")!, camera.Window * new Vector2(x, y));
        stand.Zoom(stand.MinDistance);
        game.Run(TimeSpan.FromSeconds(2));

        stand.Target += Ground(new(sign.WindowBounds.X, sign.WindowBounds.Bottom)) - Ground(place);
        game.Run(TimeSpan.FromSeconds(2));

        Assert.InRange(sign.WindowBounds.Right, 0, camera.Window.X);
        Assert.InRange(Vector2.Distance(new(sign.WindowBounds.X, sign.WindowBounds.Bottom), place), 5, 300); // its place is where it should have been hidden
        Assert.All(game.Resolve<MainHudView>().MissionsCollection.Children, job => Assert.True(!job.WindowBounds.IntersectsWith(sign.WindowBounds), $"{sign.WindowBounds} lies behind {job.WindowBounds}"));

        Vector3 Ground(Vector2 point) => camera.ScreenRay(point).OnGround()!.Value;
    }
}
