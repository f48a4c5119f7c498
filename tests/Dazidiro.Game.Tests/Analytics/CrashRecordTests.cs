using Dazidiro.Engine.Storage;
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

        var record = File.ReadAllText(Assert.Single(Records(game)));
        Assert.Contains("line 299 of {profile}/savegame.json", record);
        Assert.Equal(CrashRecords.LogLines, record.Split('\n').Count(line => line.Contains("info: ")));

        for (var old = 10; old < 22; old++) File.WriteAllText(Path.Combine(game.Profile, "crashes", $"2029-01-{old} 08.00.00.000.txt"), "");
        game.KillAndRestart(TimeSpan.FromMinutes(1));
        Assert.Equal(CrashRecords.MostRecords, Records(game).Length);
        Assert.Contains(Records(game), path => File.ReadAllText(path) == record);

        var before = Records(game);
        game.Restart();
        Assert.Equal(before, Records(game));
    }

    [Fact]
    public async Task Of_a_failure_that_comes_again_and_again_there_is_one_record()
    {
        await using var game = PlayedGame.Start();
        game.ExpectsFailures = true;
        for (var time = 0; time < 5; time++)
        {
            MainThread.Post(_ => throw new InvalidOperationException("broken"));
            game.Run(TimeSpan.FromSeconds(1));
        }
        Assert.Contains("InvalidOperationException: broken", File.ReadAllText(Assert.Single(Records(game))));
        game.Failures.Clear();
    }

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

    static string[] Records(PlayedGame game) =>
        Directory.Exists(Path.Combine(game.Profile, "crashes")) ? [.. Directory.GetFiles(Path.Combine(game.Profile, "crashes")).Order()] : [];
}
