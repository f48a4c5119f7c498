/*
 * Checks time windows with a start and an end, held in memory or in a savegame, while the game
 * runs. A window is reset, waiting, active or completed, and StateOf reads this as three flags.
 * Times are compared with some tolerance, since they move on by whole frames.
 */
using Dazidiro.Common.Tests;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Economy.Tests;

public sealed class DurationTests
{
    [Fact]
    public async Task A_window_counts_down_to_its_start_and_then_to_its_end()
    {
        await using var game = CommonGame.Start(binder => binder.Install<DurationInstaller>());
        var window = game.Resolve<IDurationFactory>().CreateInMemory(TimeBaseType.UnscaledTime, game.Resolve<IDisposer>());
        Assert.Equal((true, false, false), StateOf(window));

        window.StartAtUtc(Now(game).AddSeconds(30), 60);
        game.Run(10);
        Assert.Equal((false, false, false), StateOf(window));
        // 20 of the 30 seconds before the start remain. The time to the end stays 0 until the
        // window opens.
        Assert.Equal((20, 0, 0f), (window.StartsInSeconds.Value, window.EndsInSeconds.Value, window.Progress.Value), Almost);
        game.Run(50);
        Assert.Equal((false, true, false), StateOf(window));
        // 60 seconds have passed, 30 of them within the window, so half of its length is left.
        Assert.Equal((0, 30, 0.5f), (window.StartsInSeconds.Value, window.EndsInSeconds.Value, window.Progress.Value), Almost);
        game.Run(31);
        Assert.Equal((false, false, true), StateOf(window));
        Assert.Equal(1, window.Progress.Value);

        window.StartAtUtc(Now(game).AddSeconds(1), 0); // a window of no length is never open
        game.Run(2);
        Assert.Equal((false, false, false), StateOf(window));
    }

    [Fact]
    public async Task A_running_window_can_be_made_longer_or_shorter_or_end_at_once()
    {
        await using var game = CommonGame.Start(binder => binder.Install<DurationInstaller>());
        var savegame = new DurationSavegame();
        var disposer = game.Resolve<IDisposer>();
        var window = game.Resolve<IDurationFactory>().Create(new DurationPersistence(savegame, disposer), TimeBaseType.UnscaledTime, disposer);
        window.ChangeDuration(100);
        Assert.True(window.IsReset.Value); // there is nothing to change

        // Unlike ChangeDuration, this starts a window that is reset: it opens now and lasts 60
        // seconds.
        window.ExtendBySeconds(60);
        game.Run(10);
        window.ExtendBySeconds(30);
        // 60 - 10 + 30 = 80.
        Assert.Equal(80, window.EndsInSeconds.Value, 1d);
        window.ChangeDuration(25);
        // ChangeDuration sets the whole length counted from the start, so 25 - 10 = 15 seconds are
        // left. The length must match exactly, the time left only to within a second.
        Assert.Equal((15, 25), (window.EndsInSeconds.Value, window.DurationSeconds.Value), (a, b) => Math.Abs(a.Item1 - b.Item1) < 1 && a.Item2 == b.Item2);

        // A second model over the same savegame must show the same end, which proves that the
        // changes were written there.
        var restored = game.Resolve<IDurationFactory>().Create(new DurationPersistence(savegame, disposer), TimeBaseType.UnscaledTime, disposer);
        Assert.Equal(window.EndsInSeconds.Value, restored.EndsInSeconds.Value, 1d);
        window.Skip();
        Assert.Equal((false, false, true), StateOf(window));
        // Skipping moves the stored end to the present, and the window is completed without
        // another frame.
        Assert.Equal(Now(game), savegame.EndsAt);
        window.Reset();
        Assert.Equal((true, false, false), StateOf(window));
    }

    /// <summary>
    /// All three are false while a window waits for its start.
    /// </summary>
    static (bool IsReset, bool IsActive, bool IsCompleted) StateOf(IDurationModel window) =>
        (window.IsReset.Value, window.IsActive.Value, window.IsCompleted.Value);

    static DateTime Now(PlayedGame game) => game.Resolve<ITimeService>().UtcNow;

    /// <summary>To the length of a few frames.</summary>
    static bool Almost((double, double, float) a, (double, double, float) b) =>
        Math.Abs(a.Item1 - b.Item1) < 0.1 && Math.Abs(a.Item2 - b.Item2) < 0.1 && Math.Abs(a.Item3 - b.Item3) < 0.01;
}
