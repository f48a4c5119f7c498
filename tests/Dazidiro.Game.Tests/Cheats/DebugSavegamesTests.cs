/*
 * Tests the tester's savegame panel: quick save and load, keeping a game under a name, playing the
 * kept ones and reporting files that no longer work. The shop serves as a marker: it is unlocked
 * after saving, so finding it locked again proves that the older state was loaded.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Cheats.Tests;

public class DebugSavegamesTests
{
    [Fact]
    public async Task A_tester_goes_back_to_his_quick_save()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Savegame/Open Panel");
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("CheatSavegames/QuickSave");
        game.Cheat("Unlockable Features/Unlock");
        Assert.True(HasShop(game));
        // The pause raises the session's count, which must be 0 again after the load, as in a new
        // session.
        game.Pause(TimeSpan.FromSeconds(3));

        game.Tap("CheatSavegames/QuickLoad");
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);

        Assert.False(HasShop(game));
        Assert.Equal(0, game.Resolve<ISessionService>().AppPausesSinceStart.Value);
        Assert.Null(game.Resolve<UiTree>().Find("CheatSavegames"));
    }

    [Fact]
    public async Task A_tester_keeps_what_he_plays_and_comes_back_to_it()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Savegame/Open Panel");
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("CheatSavegames/CreateNew");
        game.Cheat("Unlockable Features/Unlock");
        // CreateNew kept game 1 before the shop was unlocked; F2 keeps the present state as game
        // 2, so loading game 1 finds the shop locked.
        game.Resolve<UserInput>().PressKey(Key.F2);
        game.Run(FrameLoop.LengthOf(2));

        game.Restart();
        game.Cheat("Savegame/Open Panel");
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("CheatSavegames/Junkyard 1, game 1");
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        Assert.False(HasShop(game));
        Assert.Contains("Junkyard 1, game 2", game.Resolve<CheatSavegamesConfig>().Savegames.Select(savegame => savegame.Name));
    }

    [Fact]
    public async Task Every_kept_savegame_can_be_played()
    {
        await using var game = PlayedGame.Start();
        foreach (var name in game.Resolve<CheatSavegamesConfig>().Savegames.Select(savegame => savegame.Name))
        {
            game.Cheat("Savegame/Open Panel");
            game.Run(TimeSpan.FromSeconds(1));
            game.Tap($"CheatSavegames/{name}");
            game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
            var stages = game.Resolve<IStageCollectionModel>();
            // Stage ids count from 0 and the names from 1: Junkyard 5 is id 4, with ids 0 to 3
            // completed and the rest not.
            Assert.Equal(name, $"Junkyard {(int)stages.CurrentId.Value + 1}");
            Assert.All(stages.AllStageIds, id => Assert.Equal(id < stages.CurrentId.Value, stages[id].IsCompleted.Value));
        }
    }

    [Fact]
    public async Task The_console_names_kept_savegames_that_cannot_be_played_any_more_and_why()
    {
        await using var game = PlayedGame.Start();
        var folder = Directory.CreateDirectory(Path.Combine(game.Profile, "savegames", "0.9"));
        var version = game.Resolve<ICurrentSavegameVersionProvider>().Version;
        // The file has the current version, so it is its data, not its age, that has to be
        // refused.
        File.WriteAllText(Path.Combine(folder.FullName, "Old.json"), $$"""{"Version": {{version}}, "Data": {"Yard": 3} }""");
        // The file was added while the game ran, so the list is read again before the check.
        game.Resolve<CheatSavegamesConfig>().Refresh();
        game.Cheat("Savegame/Check Kept Files");
        game.Run(TimeSpan.FromSeconds(1));

        var answer = game.LastLog;
        Assert.Contains("1.0.0 Junkyard 5 is fine", answer);
        // The dot in a pattern does not match a line feed, so line breaks become spaces first.
        Assert.Matches("0.9 Old cannot be played.*'Yard'", answer.ReplaceLineEndings(" "));
        // The lines of a stack trace would contain this; the answer has to give the reason without
        // one.
        Assert.DoesNotContain(" at ", answer);
    }

    static bool HasShop(PlayedGame game) => game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Shop].IsUnlocked.Value;
}
