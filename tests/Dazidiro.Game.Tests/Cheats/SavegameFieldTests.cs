/*
 * Drives the savegame field cheats of a running game and checks what they log, write and rename.
 * The path and the new value go into their own cheat fields first, and the option fired afterwards
 * works on both. The first test lets loading finish after each option and resolves the savegame's
 * parts anew for each check. The second feeds in what does not fit and expects an error in the log
 * and the same Savegame instance.
 */
using Dazidiro.Frame;
using Dazidiro.Post;
using Dazidiro.Progression;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Cheats.Tests;

public class SavegameFieldTests
{
    const string Missions = "Data.StageMissionCollectionSavegame.Savegames.0.CompletedMissions", Letters = "Data.NewsSavegame.DismissAtUtc";

    [Fact]
    public async Task The_game_goes_on_with_what_a_tester_writes_into_its_savegame()
    {
        await using var game = PlayedGame.Start();
        foreach (var mission in new[] { 0, 1, 2, 5 }) game.Resolve<IStageMissionPersistenceProvider>().Current.CompletedMissions.Add(mission);
        Use("LogFields", Missions);
        // A run of numbers is logged as a range: 0, 1 and 2 become 0–2, while 5 stands alone.
        Assert.Equal($"{Missions}: 0–2, 5", game.LastLog);
        // Written to the collection as a whole, 2 leaves two entries, 0 and 1.
        Use("SetValue", Missions, "2");
        Assert.Equal([0, 1], game.Resolve<IStageMissionPersistenceProvider>().Current.CompletedMissions);
        // The index at the end of the path picks one entry: the 1 at index 1 becomes 7, and 0
        // stays.
        Use("SetValue", Missions + ".1", "7");
        Assert.Equal([0, 7], game.Resolve<IStageMissionPersistenceProvider>().Current.CompletedMissions);

        game.Resolve<INewsPersistence>().SetDismissAtUtc("older", DateTime.UnixEpoch);
        Use("Rename", Letters + ".older", "newer");
        Assert.Equal(["newer"], game.Resolve<Savegame>().Data.NewsSavegame.DismissAtUtc.Keys);

        // This sets what LogChanges compares with: the missions are 0 and 7 here and empty in the
        // new savegame, so the first LogChanges reports none and the second finds no further
        // change.
        Use("LogFields", Missions);
        game.Do(game.Resolve<IDebugSavegamesModel>().LoadNewSavegame);
        Settle();
        Use("LogChanges", Missions);
        Assert.Equal($"{Missions}: none", game.LastLog);
        Use("LogChanges", Missions);
        Assert.Equal("Nothing", game.LastLog);

        void Use(string option, string path, string value = "")
        {
            game.Cheat("Savegame Fields/Path", path);
            game.Cheat("Savegame Fields/NewValue", value);
            game.Cheat("Savegame Fields/" + option);
            Settle();
        }

        void Settle() => game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading && !game.Resolve<ISceneManagementService>().IsLoading.Value);
    }

    /// <summary>
    /// In order: a word for LastStageId, a number for a whole section, a path that goes on below
    /// LastStageId, a name that is not there, and a section renamed to the name of its neighbour.
    /// </summary>
    [Theory]
    [InlineData("Data.StageStateCollectionSavegame.LastStageId", "second", "SetValue")]
    [InlineData("Data.StageStateCollectionSavegame", "2", "SetValue")]
    [InlineData("Data.StageStateCollectionSavegame.LastStageId.Further", "2", "SetValue")]
    [InlineData("Data.Nothing", "2", "SetValue")]
    [InlineData("Data.GameItemCollectionSavegame", "NewsSavegame", "Rename")]
    public async Task What_does_not_fit_changes_nothing_and_says_so(string path, string value, string option)
    {
        await using var game = PlayedGame.Start();
        var savegame = game.Resolve<Savegame>();
        game.Cheat("Savegame Fields/Path", path);
        game.Cheat("Savegame Fields/NewValue", value);
        game.Cheat("Savegame Fields/" + option);
        Assert.Equal(LogLevel.Error, game.Resolve<DebugLog>().Last(1).Single().Level);
        // A second gives a wrongly started reload the time to replace the instance.
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Same(savegame, game.Resolve<Savegame>());
    }
}
