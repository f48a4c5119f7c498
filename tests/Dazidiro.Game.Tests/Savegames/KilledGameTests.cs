/*
 * Starts this test assembly again as separate processes, kills them while they save, and checks
 * how much progress is left. PlayAndKill launches the explicit test Play_until_killed, which plays
 * second by second and adds a line to a file for each. The parent counts these lines and compares
 * them with the savegame that it then loads from the same profile.
 */
using System.Diagnostics;
using Dazidiro.Testing;

namespace Dazidiro.Savegames.Tests;

/// <summary>Processes that are really killed while they play and write, each at another moment.</summary>
public sealed class KilledGameTests
{
    /// <summary>
    /// Hands the profile folder to the child process. Where it is not set, Play_until_killed
    /// returns without playing.
    /// </summary>
    const string ProfileVariable = "DAZIDIRO_KILLED_PROFILE";

    [Fact]
    public async Task A_killed_game_leaves_a_savegame_that_is_at_most_ten_seconds_old()
    {
        // ToArray starts all ten at once; a lazy sequence would start them only when it is
        // enumerated.
        var killed = Enumerable.Range(0, 10).Select(PlayAndKill).ToArray();
        foreach (var (profile, seconds) in await Task.WhenAll(killed))
        {
            // With 25 lines, 15 to 26 will do. One more than the lines is possible because a
            // second is saved before its line is written.
            await using (var game = PlayedSavegame.Start(profile.Path))
                Assert.InRange(game.Resolve<PlayedSavegame>().Savegame.Data.SessionSavegame.UniqueDaysPlayed, seconds - 10, seconds + 1);
            profile.Dispose();
        }
    }

    static async Task<(TemporaryProfile Profile, int Seconds)> PlayAndKill(int number)
    {
        var profile = new TemporaryProfile();
        using var process = Process.Start(
            new ProcessStartInfo("dotnet", [typeof(KilledGameTests).Assembly.Location, "-explicit", "only", "-method", $"*.{nameof(Play_until_killed)}"])
        {
            Environment = { [ProfileVariable] = profile.Path, ["DOTNET_EnableDiagnostics"] = "0" }, // whose files would outlive it
            RedirectStandardInput = true, RedirectStandardOutput = true,
        })!;
        var clock = Path.Combine(profile.Path, "seconds");
        // The first line shows that the child is playing. One that ends before that would never
        // write it, so its output is reported instead of waiting for ever.
        while (!File.Exists(clock))
        {
            if (process.HasExited) Assert.Fail(await process.StandardOutput.ReadToEndAsync());
            await Task.Delay(10);
        }
        // Spreads the kills from 50 to 383 milliseconds after the first line was seen, to hit
        // different points of a write.
        await Task.Delay(50 + number * 37);
        process.Kill();
        // Kill does not wait for the end. Only after the exit are the lines final and the profile
        // free for another game.
        await process.WaitForExitAsync();
        return (profile, File.ReadAllLines(clock).Length);
    }

    [Fact(Explicit = true)]
    public async Task Play_until_killed()
    {
        if (Environment.GetEnvironmentVariable(ProfileVariable) is not { } profile) return;
        await using var game = PlayedSavegame.Start(profile);
        var playing = game.Resolve<PlayedSavegame>();
        var abandoned = Task.Run(Console.In.ReadToEnd); // it closes when the run of the tests ends, however that happens
        for (var second = 1; !abandoned.IsCompleted; second++)
        {
            playing.Savegame.Data.SessionSavegame.UniqueDaysPlayed = second;
            game.Run(TimeSpan.FromSeconds(1));
            playing.Root.Resolve<AsyncLocalSavegameFileWriter>().Finish(); // a second here is shorter than a write
            File.AppendAllText(Path.Combine(profile, "seconds"), "tick\n");
        }
    }
}
