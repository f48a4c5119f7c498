using Dazidiro.App;
using Dazidiro.Testing;

namespace Dazidiro.Game.Tests.App;

public class StartupTests
{
    [Fact]
    public async Task A_new_player_comes_into_the_first_junkyard_by_himself()
    {
        await using var game = await PlayedGame.Start();

        Assert.Equal(LevelId.Dazidiro_0, game.Resolve<ISceneManagementService>().ActiveLevel.Value);
    }
}
