using Dazidiro.App;
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Testing;
using Dazidiro.Ui;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Savegames.Tests;

public sealed class SavegameFilesTests
{
    static PlayedSavegame In(PlayedGame game) => game.Resolve<PlayedSavegame>();
    static string File(PlayedGame game, string name) => Path.Combine(game.Profile, name);
    static void Spoil(PlayedGame game, string name) => System.IO.File.WriteAllText(File(game, name), Fixture.Spoiled);

    [Fact]
    public async Task Progress_survives_quitting_and_of_a_killed_game_at_most_ten_seconds_are_lost()
    {
        await using var game = PlayedSavegame.Start();
        var id = In(game).Savegame.Id;

        In(game).Savegame.Data.StageStateCollectionSavegame.LastStageId = StageId.Stage_2;
        game.Restart();
        Assert.Equal((id, StageId.Stage_2), (In(game).Savegame.Id, In(game).Savegame.Data.StageStateCollectionSavegame.LastStageId));

        for (var second = 1; second <= 60; second++)
        {
            In(game).Savegame.Data.SessionSavegame.UniqueDaysPlayed = second;
            game.Run(TimeSpan.FromSeconds(1));
        }
        In(game).Root.Resolve<AsyncLocalSavegameFileWriter>().Finish(); // the test's minute is shorter than a write
        game.KillAndRestart();
        Assert.InRange(In(game).Savegame.Data.SessionSavegame.UniqueDaysPlayed, 50, 60);
    }

    [Fact]
    public async Task A_spoiled_file_gives_way_to_its_backup_and_is_kept()
    {
        await using var game = PlayedSavegame.Start();
        var id = In(game).Savegame.Id;
        game.Run(TimeSpan.FromSeconds(16));
        game.Restart();
        game.ExpectsFailures = true;

        Spoil(game, "savegame.json");
        game.KillAndRestart();

        Assert.Equal(id, In(game).Savegame.Id);
        Assert.Empty(In(game).ShownErrors);
        Assert.Single(Directory.GetFiles(game.Profile, "savegame.broken-*.json"));
        var reason = System.IO.File.ReadAllText(Assert.Single(Directory.GetFiles(game.Profile, "savegame.broken-*.txt")));
        Assert.Contains("could not be created", reason);
        Assert.DoesNotMatch(@"[/\\]\w+\.cs:line", reason); // whoever mends it is not told where the user's files lie
    }

    [Fact]
    public async Task A_file_on_which_loading_fails_as_nobody_foresaw_gives_way_to_its_backup_too()
    {
        await using var game = PlayedSavegame.Start(change: binder => binder.Bind<ThrowingConverter>().Only<ISavegameConverter>().Replace());
        var id = In(game).Savegame.Id;
        game.Run(TimeSpan.FromSeconds(16));
        game.Restart();

        System.IO.File.WriteAllText(File(game, "savegame.json"), Fixture.Spoiled.Replace("?", "unforeseen"));
        game.ExpectsFailures = true;
        game.KillAndRestart();

        Assert.Equal(id, In(game).Savegame.Id);
        Assert.Single(Directory.GetFiles(game.Profile, "savegame.broken-*.json"));
    }

    sealed class ThrowingConverter(ISavegameJsonParser parser, ICompression compression) : ISavegameConverter
    {
        readonly CompressedSavegameConverter usual = new(parser, compression);

        public ISavegame ToStorable<T>(ISavegame<T> savegame) => usual.ToStorable(savegame);

        public SavegameJsonObject FromStorable(SavegameJsonObject savegame) =>
            savegame.JsonString.Contains("unforeseen") ? throw new NotSupportedException() : usual.FromStorable(savegame);
    }

    public static TheoryData<string, string> WrongWords => new()
    {
        { Version, "\"Version\":2" },
        { Version, $"\"Version\":{Fixture.CurrentVersion + 1}" },
        { Version, Version.Replace("Version", "Vers on") },
        { Version, "\"Version\":null" },
        { Version, "\"Version\":210000000000" },
        { "\"Data\":{", "\"Version\":null,\"Data\":{" },
        { "\"Data\":{", "\"Version\":210000000000,\"Data\":{" },
        { "\"GameItemSavegames\":[]", "\"GameItemSavegames\":null" },
        { "\"StageMissionCollectionSavegame\":{\"Savegames\":[]}", "\"StageMissionCollectionSavegame\":{\"Savegames\":[null]}" },
    };

    static string Version => $"\"Version\":{Fixture.CurrentVersion}";

    [Theory]
    [MemberData(nameof(WrongWords))]
    public async Task One_wrong_word_in_the_file_costs_no_progress(string word, string wrong)
    {
        await using var game = PlayedSavegame.Start();
        In(game).Savegame.Data.SessionSavegame.UniqueDaysPlayed = 30;
        game.Run(TimeSpan.FromSeconds(16));
        game.Restart();
        game.ExpectsFailures = true;

        Replace(File(game, "savegame.json"), word, wrong);
        game.KillAndRestart();

        Assert.Equal(30, In(game).Savegame.Data.SessionSavegame.UniqueDaysPlayed);
        Assert.Single(Directory.GetFiles(game.Profile, "savegame.broken-*.json"));
    }

    /// <summary>In the head, or else in the packed document.</summary>
    static void Replace(string path, string word, string wrong)
    {
        var text = System.IO.File.ReadAllText(path);
        if (!text.Contains(word))
        {
            var (file, compression) = (JObject.Parse(text), new GzipCompression());
            var document = compression.Decompress(file.Value<string>("Data"))!;
            Assert.Contains(word, document);
            file["Data"] = compression.Compress(document.Replace(word, wrong));
            text = file.ToString();
        }
        System.IO.File.WriteAllText(path, text.Replace(word, wrong));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Whoever_has_only_spoiled_files_can_begin_anew_and_they_are_kept(bool areEmpty)
    {
        var text = areEmpty ? "" : Fixture.Spoiled;
        await using var game = PlayedGame.Start(binder => binder.Install<ProjectInstaller>());
        game.ExpectsFailures = true;
        foreach (var name in new[] { "savegame.json", "savegame_bkp.json" }) System.IO.File.WriteAllText(File(game, name), text);
        game.KillAndRestart();
        game.Run(TimeSpan.FromSeconds(5));

        game.Tap("NewGame");
        game.RunUntil(() => game.Resolve<ISceneManagementService>().ActiveScene.Value == SceneId.LevelScene);

        Assert.Equal(StageId.Stage_0, game.Resolve<IStageCollectionModel>().CurrentId.Value);
        Assert.Equal(2, Directory.GetFiles(game.Profile, "*.broken-*.json").Length);
    }

    [Fact]
    public async Task Whoever_plays_on_while_nothing_can_be_saved_hears_it_and_when_it_can_again()
    {
        await using var game = PlayedGame.Start();
        game.ExpectsFailures = true;
        var said = new List<string>();
        using var banner = game.Resolve<IFeedbackBannerModel>().OnShowBanner.Subscribe(said.Add);
        var beingWritten = File(game, "savegame.json.new");
        Assert.True(SpinWait.SpinUntil(() => !System.IO.File.Exists(beingWritten), TimeSpan.FromSeconds(10)));
        var obstacle = Directory.CreateDirectory(beingWritten);
        game.RunUntil(() => game.Resolve<IPanelManagementService>().IsPanelOpen(typeof(GenericFeedbackPanelView)));
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("GenericFeedback/Close");
        game.Run(TimeSpan.FromMinutes(2));
        game.RunUntil(() => said.Contains("Your game cannot be saved. Is the disk full?"));
        obstacle.Delete();
        game.RunUntil(() => said.Contains("Your game is saved again."));
    }

    [Fact]
    public async Task An_old_file_is_kept_when_it_is_brought_up_to_date()
    {
        await using var game = PlayedSavegame.Start();
        System.IO.File.WriteAllText(File(game, "savegame.json"), Fixture.Version7);
        game.KillAndRestart();

        Assert.Equal(Fixture.CurrentVersion, In(game).Savegame.Version);
        Assert.Equal(Fixture.Version7, System.IO.File.ReadAllText(Assert.Single(Directory.GetFiles(game.Profile, "savegame.version7-*.json"))));
#if DEBUG // only then it is logged
        Assert.Contains("Version 17: LevelStateCollectionSavegame, no EntityComponentsBlock", System.IO.File.ReadAllText(File(game, "log.txt")));
#endif
    }

    [Fact]
    public async Task The_log_tells_what_an_old_file_lacks()
    {
        await using var game = PlayedSavegame.Start();
        game.ExpectsFailures = true;
        System.IO.File.WriteAllText(File(game, "savegame.json"), Fixture.Version7.Replace("AssignedStationId", "Elsewhere"));
        game.KillAndRestart();

        Assert.Contains("An old savegame has no AssignedStationId", System.IO.File.ReadAllText(File(game, "log.txt")));
    }

    [Fact]
    public async Task A_savegame_knows_when_it_was_last_saved_wherever_a_tester_puts_the_games_clock()
    {
        await using var game = PlayedSavegame.Start();
        game.Run(TimeSpan.FromSeconds(7));
        game.Do(() => game.Resolve<IDebugTimeService>().SetUtcOffset(3600));
        var end = game.Time.GetUtcNow().UtcDateTime;
        game.Restart(TimeSpan.FromHours(5));
        Assert.Equal(end, LastSave(), TimeSpan.FromSeconds(1));

        System.IO.File.WriteAllText(File(game, "savegame.json"), Fixture.Version7); // from before it was noted
        game.KillAndRestart();
        Assert.Equal(DateTime.MinValue, LastSave());
        game.Run(TimeSpan.FromSeconds(7));
        Assert.Equal(game.Time.GetUtcNow().UtcDateTime, LastSave(), TimeSpan.FromSeconds(3));

        DateTime LastSave() => In(game).Resolve<IApplicationTimePersistence>().LastSavedTimeStamp;
    }

    [Theory]
    [InlineData(1, LoadErrorReason.SavegameVersionTooHigh)]
    [InlineData(0, LoadErrorReason.SavegameCreationError)]
    public async Task A_savegame_that_cannot_be_read_or_is_from_a_newer_game_is_left_as_it_is(int versionsAhead, LoadErrorReason reason)
    {
        var text = $$"""{"Version":{{Fixture.CurrentVersion + versionsAhead}},"Data":"?"}""";
        await using var game = PlayedSavegame.Start();
        game.Run(TimeSpan.FromSeconds(16));
        game.Restart();
        game.ExpectsFailures = true;
        System.IO.File.WriteAllText(File(game, "savegame.json"), text);
        if (reason != LoadErrorReason.SavegameVersionTooHigh) Spoil(game, "savegame_bkp.json");

        game.KillAndRestart();
        game.Run(TimeSpan.FromSeconds(20));
        game.Restart();

        Assert.Equal([reason], In(game).ShownErrors);
        Assert.False(In(game).IsPlaying);
        Assert.Contains(reason == LoadErrorReason.SavegameVersionTooHigh ? "newer" : "cannot be read", In(game).LastError.ForPlayer());
        Assert.Contains("me & you", In(game).LastError.GetEmailBody("me & you"));
        Assert.Equal(text, System.IO.File.ReadAllText(File(game, "savegame.json")));
    }

    [Fact]
    public async Task Another_savegame_takes_the_place_of_the_one_being_played_and_a_bad_text_changes_nothing()
    {
        await using var game = PlayedSavegame.Start();
        game.ExpectsFailures = true;
        var first = In(game).Savegame;
        var storage = In(game).Resolve<ISavegameStorageModel>();

        foreach (var text in new[] { "", "[]", "{}", """{"Version":99}""" }) game.Do(() => storage.ReplaceLocal(text));
        Assert.Same(first, In(game).Savegame);
        Assert.Equal(
            [LoadErrorReason.JsonParsing, LoadErrorReason.JsonParsing, LoadErrorReason.NoVersion, LoadErrorReason.SavegameVersionTooHigh],
                In(game).ShownErrors);

        game.Do(() => storage.ReplaceLocal(Fixture.Version7));
        Assert.Equal(JObject.Parse(Fixture.Version7).Value<string>("Id"), In(game).Savegame.Id);

        game.Do(In(game).Resolve<ISavegameStorageModel>().ResetLocal);
        Assert.Equal(StageId.Stage_0, In(game).Savegame.Data.StageStateCollectionSavegame.LastStageId);
    }

    [Fact]
    public async Task A_minimised_game_has_been_saved()
    {
        await using var game = PlayedSavegame.Start();
        In(game).Savegame.Data.SessionSavegame.UniqueDaysPlayed = 7;
        game.Pause(TimeSpan.FromMinutes(1));
        In(game).Root.Resolve<AsyncLocalSavegameFileWriter>().Finish();
        game.KillAndRestart();
        Assert.Equal(7, In(game).Savegame.Data.SessionSavegame.UniqueDaysPlayed);
    }

    [Fact]
    public async Task Saving_can_be_suspended()
    {
        await using var game = PlayedSavegame.Start();
        game.Run(TimeSpan.FromSeconds(16));
        var state = In(game).Resolve<ISavegameStateModel>();

        state.SetIsEnabled(false);
        In(game).Savegame.Data.SessionSavegame.UniqueDaysPlayed = 7;
        game.Run(TimeSpan.FromSeconds(60));
        game.Restart();

        Assert.Equal(0, In(game).Savegame.Data.SessionSavegame.UniqueDaysPlayed);
    }

    [Fact]
    public async Task Every_save_has_a_stamp_and_the_state_of_the_level_whatever_else_fails()
    {
        await using var game = PlayedSavegame.Start();
        game.ExpectsFailures = true;
        var savegame = In(game).Savegame;
        using var level = In(game).StartLevel(new BrokenState(), new State(savegame));

        game.Run(TimeSpan.FromSeconds(5.1));
        In(game).Root.Resolve<AsyncLocalSavegameFileWriter>().Finish();
        game.KillAndRestart();

        Assert.Equal(4, In(game).Savegame.Data.SessionSavegame.UniqueDaysPlayed);
        Assert.Equal(5, TimeSpan.FromTicks(In(game).Savegame.MetaDataSavegame.PlayTimeTicks).TotalSeconds, 0.1);
    }

    sealed class State(Savegame savegame) : ISavegameDataProvider
    {
        public void WriteData() => savegame.Data.SessionSavegame.UniqueDaysPlayed = 4;
    }

    sealed class BrokenState : ISavegameDataProvider
    {
        public void WriteData() => throw new InvalidOperationException("broken");
    }

    [Fact]
    public void Packed_documents_say_how_long_they_are_and_cannot_lie_about_it()
    {
        var compression = new GzipCompression();
        var packed = compression.Compress("Zofka’s Fahrrad")!;
        var bytes = Convert.FromBase64String(packed);

        Assert.Equal(17, BitConverter.ToInt32(bytes));
        Assert.Equal("Zofka’s Fahrrad", compression.Decompress(packed));
        Assert.Null(compression.Compress(""));
        foreach (var lie in new[] { 16, 18, int.MaxValue, -1 })
        {
            BitConverter.TryWriteBytes(bytes, lie);
            Assert.Throws<InvalidDataException>(() => compression.Decompress(Convert.ToBase64String(bytes)));
        }
    }
}
