/*
 * Checks the records that a game writes to the folder crashes when it was cut off or failed, and
 * what its log may hold. Most tests start a game in a profile of its own, kill it or let it fail,
 * and read the files through Records. Goodbyes picks out those written by the next start after a
 * kill. The last test needs no game and feeds single texts to Discretion.
 */
using Dazidiro.Backend;
using Dazidiro.Engine.Storage;
using Dazidiro.Frame;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Analytics.Tests;

public sealed class CrashRecordTests
{
    [Fact]
    public async Task A_game_that_was_cut_off_leaves_its_last_200_lines_and_the_next_one_goes_on()
    {
        await using var game = PlayedGame.Start();
        var log = game.Resolve<RollingLogFile>();
        for (var line = 0; line < 300; line++) log.Log($"line {line} of {game.Profile}/savegame.json");
        game.KillAndRestart();
        game.Run(TimeSpan.FromSeconds(1));

        var record = Assert.Single(Goodbyes(game));
        Assert.StartsWith("Last time the game stopped by itself. A note lies here: crashes/2030-05-01", game.TextOf("FeedbackBanner"));
        Assert.Contains("line 299 of {profile}/savegame.json", record);
        // The end is trimmed first, since a closing line break would count as one more, empty
        // line.
        Assert.Equal(CrashRecords.LogLines, record.Split("The last lines of the log:\n")[1].TrimEnd().Split('\n').Length);

        // Twelve empty files, dated 2029-01-10 to 2029-01-21, are older than the records of this
        // game, which runs in 2030. They must give way when the next record comes. Being empty,
        // they are not counted by Goodbyes.
        for (var old = 10; old < 22; old++) File.WriteAllText(Path.Combine(game.Profile, "crashes", $"2029-01-{old} 08.00.00.txt"), "");
        game.KillAndRestart(TimeSpan.FromMinutes(1));
        Assert.Equal(CrashRecords.MostRecords, Records(game).Length);
        Assert.Equal(2, Goodbyes(game).Count());
        // Only the record of the first run has this line, so the second one does not repeat a log
        // that was already kept.
        Assert.Single(Goodbyes(game), other => other.Contains("line 299"));
        // A game that ends in the ordinary way adds no record.
        game.Restart();
        Assert.Equal(2, Goodbyes(game).Count());
    }

    [Fact]
    public async Task Of_a_failure_that_comes_again_and_again_there_is_one_record()
    {
        await using var game = PlayedGame.Start();
        game.ExpectsFailures = true;
        for (var time = 0; time < 5; time++)
        {
            // The same failure comes five times, each in a second of its own, and must still leave
            // one file.
            MainThread.Post(_ => throw new InvalidOperationException("broken"));
            game.Run(TimeSpan.FromSeconds(1));
        }
        Assert.Contains("InvalidOperationException: broken", File.ReadAllText(Assert.Single(Records(game))));
        // The gathered failures are dropped before the game is disposed of at the end of the
        // scope.
        game.Failures.Clear();
    }

    [Fact]
    public async Task A_record_tells_that_another_savegame_came_while_the_game_ran()
    {
        await using var game = PlayedGame.Start();
        game.Do(game.Resolve<ISavegameStorageModel>().ResetLocal);
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        game.KillAndRestart();
        // The line breaks on both sides make this a match of the whole line, so that a count such
        // as 20 would not pass.
        Assert.Contains("\nSavegames: 2\n", Assert.Single(Goodbyes(game)));
    }

    [Fact]
    public async Task The_log_has_only_events_that_the_player_allows_to_be_noted()
    {
        await using var game = PlayedGame.Start();
        // Permission is given first and then taken away, so the second round also shows that the
        // change holds for the very next event. C# writes the flags as True and False, hence the
        // names looked for below.
        foreach (var isAllowed in new[] { true, false })
        {
            game.Resolve<NotesPermission>().Play.Value = isAllowed;
            game.Resolve<ITelemetryKitAnalyticsProvider>().TrackEvent($"allowed_{isAllowed}");
        }
        var log = File.ReadAllText(Path.Combine(game.Profile, "log.txt"));
        Assert.Contains("Event allowed_True", log);
        Assert.DoesNotContain("allowed_False", log);
    }

    [Fact]
    public async Task What_stops_the_client_of_the_service_is_reported_even_before_the_log_is()
    {
        await using var game = PlayedGame.Start();
        game.Resolve<ICrashReportingLogProvider>().SetIsInitialized(false);
        try
        {
            // Thrown and caught rather than just created, so that the exception carries a stack
            // trace.
            throw new InvalidOperationException("no way on");
        }
        catch (InvalidOperationException e)
        {
            // An error leaves no record although it carries the same exception. Only the critical
            // message does, and it does so at once: no game time runs before the file is read.
            game.Resolve<PBLog>().Error("a passing trouble", e);
            Assert.Empty(Records(game));
            game.Resolve<PBLog>().Critical("It has stopped", e);
        }
        Assert.Contains("no way on", File.ReadAllText(Assert.Single(Records(game))));
    }

    /// <summary>
    /// {0}, {1} and {2} are filled in by the test with the profile, the home folder and the user
    /// name, which are known only at run time. {profile} and {user} are the literal words that must
    /// come out. The last row looks like a path but names no folder of the user, so it has to stay
    /// as it is.
    /// </summary>
    [Theory]
    [InlineData("Could not write {0}/events/x", "Could not write {profile}/events/x")]
    [InlineData("\"{1}/Documents/a.txt\"", "\"~/Documents/a.txt\"")]
    [InlineData("/media/{2}/stick/a", "/media/{user}/stick/a")]
    [InlineData("   at A.B(String in) in /srv/work/game/B.cs:line 7", "   at A.B(String in) in B.cs:line 7")]
    [InlineData("POST /analytics/messages failed", "POST /analytics/messages failed")]
    public void What_is_kept_names_neither_the_user_nor_his_folders(string text, string kept)
    {
        using var profile = new TemporaryProfile();
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        text = text.Replace("{0}", profile.Path).Replace("{1}", home).Replace("{2}", Environment.UserName);
        Assert.Equal(kept, new Discretion(new ProfileFolder(profile.Path)).Clean(text));
    }

    /// <summary>Records of games that were cut off. A game that a test only seems to kill may leave others, as it still works on its files.</summary>
    static IEnumerable<string> Goodbyes(PlayedGame game) =>
        Records(game).Select(File.ReadAllText).Where(record => record.StartsWith("The game ended without a goodbye", StringComparison.Ordinal));

    /// <summary>
    /// A folder that does not exist yet means no records, so this can be asked before anything has
    /// failed. Sorted, because Directory.GetFiles promises no order.
    /// </summary>
    static string[] Records(PlayedGame game) =>
        Directory.Exists(Path.Combine(game.Profile, "crashes")) ? [.. Directory.GetFiles(Path.Combine(game.Profile, "crashes")).Order()] : [];
}
