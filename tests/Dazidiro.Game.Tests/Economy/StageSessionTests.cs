/*
 * Checks how many offline seconds the session of the current stage counts after a restart, a kill
 * or a pause. Each test plays for five minutes first, so that time in the game would show if it
 * were counted by mistake.
 */
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Economy.Tests;

public sealed class StageSessionTests
{
    static readonly TimeSpan Played = TimeSpan.FromMinutes(5);

    /// <summary>
    /// A hundred years are 3,153,600,000 seconds, more than an int holds, so the count has to stop
    /// at int.MaxValue rather than wrap round.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(60, 60)]
    [InlineData(7 * 86400, 7 * 86400)]
    [InlineData(-3600, 0)] // the clock was set back
    [InlineData(100 * 365 * 86400L, int.MaxValue)]
    public async Task Time_with_the_game_closed_is_time_away(long seconds, int expected)
    {
        await using var game = await PlayedGame.Start();
        Assert.Equal(0, Away(game)); // nobody has left a new game yet
        game.Run(Played);

        game.Restart(TimeSpan.FromSeconds(seconds));
        Assert.InRange(Away(game), expected - 1, expected);
    }

    [Fact]
    public async Task A_killed_game_was_left_at_its_last_save()
    {
        await using var game = await PlayedGame.Start();
        game.Run(Played);
        game.Resolve<ISavegameFileWriter>().Finish(); // the game runs faster than the disk writes
        game.KillAndRestart(TimeSpan.FromHours(1));
        // The hour counts from the last save, not from the kill, and the range allows up to 11
        // seconds between the two.
        Assert.InRange(Away(game), 3600, 3611);
    }

    [Fact]
    public async Task A_minimised_game_is_left_also_if_it_is_closed_then()
    {
        await using var game = await PlayedGame.Start();
        game.Run(Played);
        game.Pause(TimeSpan.FromMinutes(10));
        Assert.Equal(600, Away(game));
        game.Run(Played);
        game.Pause(TimeSpan.FromMinutes(10));
        Assert.Equal(1200, Away(game)); // nobody has paid for the first ten minutes

        // Clears the 1200 seconds as a payment would. The restart without a delay must then find
        // nothing left of the two pauses.
        game.Resolve<IStageCollectionModel>().Current.Session.ResetOfflineSeconds();
        game.Run(Played);
        game.Restart();
        Assert.Equal(0, Away(game));
    }

    static int Away(PlayedGame game) => game.Resolve<IStageCollectionModel>().Current.Session.OfflineSeconds.Value;
}
