/*
 * Goes through the options of the console, category by category, in a new game and in a kept one,
 * leaving out those in DoHarm. Each option is read and, unless it only displays something, used
 * with the value it already has, while Settle lets the game come to rest in the level scene. If a
 * category has moved the game elsewhere, the next one begins anew.
 */
using Dazidiro.Frame;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Cheats.Tests;

public class EveryCheatTests
{
    /// <summary>These fail, end the game, or take away what it stands on, and say so.</summary>
    static readonly string[] DoHarm =
    [
        "Debug/Clear All Playerprefs", "Pombrook/Forget player and quit",
        .. new[] { "ThrowException", "InfiniteLoop", "StackOverflowWhileTrueAllocation", "StackOverflowRecursive", "StackOverflowWhileTrue", "ForeCrash",
                "TweenUpdateError" }
            .Select(name => "CrashReporting/" + name),
    ];

    [Theory]
    [InlineData(null)]
    [InlineData("Junkyard 5")]
    public async Task Every_option_can_be_used_and_breaks_nothing(string? savegame)
    {
        await using var game = PlayedGame.Start();
        var text = savegame is null ? null : game.Resolve<CheatSavegamesConfig>().Savegames.First(entry => entry.Name == savegame).ReadText();
        // Only paths are kept, since a load may replace the options; Use looks each one up in the
        // game as it is then.
        var categories = game.Resolve<IDebugConsole>().Options.GroupBy(option => option.PlainCategory, option => option.Path).ToArray();
        (Savegame, StageId)? start = null;
        foreach (var category in categories)
        {
            // start is null at first, so the first category begins anew too; later this happens
            // only when the savegame or the stage is no longer the one noted.
            if (Place() != start) BeginAnew();
            foreach (var path in category.Except(DoHarm)) Use(path);
        }

        void BeginAnew()
        {
            var savegames = game.Resolve<IDebugSavegamesModel>();
            game.Do(() =>
            {
                if (text is null) savegames.LoadNewSavegame();
                else savegames.LoadSavegame(text);
            });
            Settle();
            start = Place();
        }

        (Savegame, StageId) Place() => (game.Resolve<Savegame>(), game.Resolve<ICurrentStage>().CurrentId.Value);

        void Use(string path)
        {
            var option = game.Resolve<IDebugConsole>().Options.Single(option => option.Path == path);
            var value = option.Read();
            Assert.False(value.StartsWith('('), $"{path} cannot be read: {value}");
            if (option.Kind == CheatOptionKind.Display) return;
            try
            {
                // A switch is turned over first, True to False or the reverse, and the call below
                // puts its old value back; a button is simply pressed once.
                if (option.Kind == CheatOptionKind.Toggle) game.Cheat(path, $"{value != bool.TrueString}");
                Settle();
                game.Cheat(path, value);
                Settle();
            }
            catch (Exception e)
            {
                throw new InvalidOperationException($"{path} broke the game", e);
            }
        }

        void Settle()
        {
            game.Run(TimeSpan.FromSeconds(0.5));
            // The half second above lets a load get going; the loop then waits until it is done
            // and the level scene is active.
            while (game.Resolve<ISceneManagementService>() is not { IsLoading.Value: false, ActiveScene.Value: SceneId.LevelScene })
                game.Run(TimeSpan.FromSeconds(0.5));
        }
    }
}
