/*
 * Checks the means by which the other tests play: a PlayedGame with its own clock, profile,
 * restarts and failure reporting. Diary is ticked with the game and writes the seconds played into
 * the store, which shows what outlives a restart or a kill.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Systems;
using Dazidiro.Testing;

namespace Dazidiro.Game.Tests;

public class PlayedGameTests
{
    [Fact]
    public async Task A_game_is_played_closed_killed_and_opened_again_on_the_same_profile()
    {
        await using var game = PlayedGame.Start(binder =>
        {
            binder.Bind<ConsoleLog>();
            binder.Bind<Diary>();
        });

        game.Run(TimeSpan.FromMinutes(10));
        game.Restart(away: TimeSpan.FromHours(1));
        Assert.Equal(600, game.Resolve<Diary>().Read("seconds"));
        // Ten minutes played and sixty away make seventy.
        Assert.Equal(PlayedGame.FirstMorning.AddMinutes(70), game.Time.GetUtcNow());

        game.Resolve<Diary>().Write("seconds", 7);
        // The 7 was written after the last orderly restart, so the kill loses it and the 600 comes
        // back.
        game.KillAndRestart();
        Assert.Equal(600, game.Resolve<Diary>().Read("seconds"));

        var loaded = false;
        // The task ends on a pool thread at a moment the game's clock cannot foresee, hence a
        // condition instead of a fixed time.
        game.Do(() => Task.Run(() => loaded = true).Forget());
        game.RunUntil(() => loaded);

        game.Resolve<IAddressOpener>().Open("https://example.org/help");
        Assert.Equal("example.org", Assert.Single(game.OpenedAddresses).Host);
    }

    [Fact]
    public async Task A_failure_inside_the_game_fails_the_run()
    {
        await using var game = PlayedGame.Start(binder => binder.Bind<ConsoleLog>());
        // Posting throws nothing here; the exception surfaces once Run works through the posted
        // calls.
        MainThread.Post(_ => throw new InvalidOperationException("broken"));

        Assert.Contains("broken", Assert.Throws<AggregateException>(() => game.Run(TimeSpan.FromSeconds(1))).Message);
    }

    sealed class Diary(IKeyValueStore store) : ITickable
    {
        int frames;

        public void Tick()
        {
            // At 60 frames a second, ten minutes are 36000 ticks, and the last of them writes 600.
            if (++frames % 60 == 0) Write("seconds", frames / 60);
        }

        public int Read(string key) => store.GetInt(key);
        public void Write(string key, int value) => store.SetInt(key, value);
    }

    sealed class ConsoleLog : ILogger
    {
        public void Log(LogLevel level, string message, Exception? e, object?[]? values, string? stackTrace) => Console.WriteLine($"{level}: {message} {e}");
    }
}
