/*
 * Puts a savegame with a version far above the game's own into a temporary profile, starts the
 * game on it and checks that the player sees an error panel and that the file survives.
 */
using Dazidiro.App;
using Dazidiro.Frame;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class SavegameLoadingErrorPanelTests
{
    [Fact]
    public async Task A_savegame_of_a_newer_game_is_left_alone_and_the_player_is_told()
    {
        using var profile = new TemporaryProfile();
        var file = Path.Combine(profile.Path, "savegame.json");
        // The file has to be there before the game starts, since it is read on the way up.
        await File.WriteAllTextAsync(file, """{ "Id": "x", "Version": 99, "Data": "" }""", TestContext.Current.CancellationToken);
        await using var game = PlayedGame.Start(binder => binder.Install<ProjectInstaller>(), profile.Path);

        game.ExpectsFailures = true; // as nobody plays, which the game says

        game.Run(TimeSpan.FromSeconds(3));

        Assert.Contains("newer Dazidiro", game.TextOf("SavegameLoadingError"), StringComparison.Ordinal);
        Assert.Equal(SceneId.GameRootScene, game.Resolve<ISceneManagementService>().ActiveScene.Value);
        game.Tap("SavegameLoadingError/Close");
        // Half a minute after the panel is closed gives a save time to happen; one that overwrote
        // the file would lose the 99.
        game.Run(TimeSpan.FromSeconds(30));
        Assert.Contains("99", await File.ReadAllTextAsync(file, TestContext.Current.CancellationToken), StringComparison.Ordinal);
    }
}
