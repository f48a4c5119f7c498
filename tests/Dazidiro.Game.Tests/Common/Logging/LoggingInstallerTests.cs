/*
 * Checks that an exception nobody catches on the main thread is written, with the time of the
 * game's clock, to log.txt in the profile folder.
 */
using Dazidiro.Testing;

namespace Dazidiro.Common.Tests;

public class LoggingInstallerTests
{
    [Fact]
    public async Task What_fails_unexpectedly_stands_in_the_profiles_log()
    {
        await using var game = PlayedGame.Start(binder => binder.Install<LoggingInstaller>());
        game.ExpectsFailures = true;
        // Posted instead of thrown here, so that it surfaces while the game runs and not in the
        // test itself.
        MainThread.Post(_ => throw new InvalidOperationException("the truck is gone"));
        game.Run(TimeSpan.FromSeconds(1));

        var log = File.ReadAllText(Path.Combine(game.Profile, "log.txt"));
        Assert.StartsWith("2030-05-01 08:00:00.0", log);
        Assert.Contains("Unexpected failure", log);
        Assert.Contains("the truck is gone", log);
    }
}
