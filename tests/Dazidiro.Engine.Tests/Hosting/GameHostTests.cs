/*
 * Starts whole games on a temporary profile folder and checks what the host provides around them:
 * stored preferences, the claim on a profile, opening addresses, the frame loop, logging of
 * failures and the system's language. Start builds a host whose clock is turned by hand, so
 * seconds of play pass through Loop.Run without waiting. Several tests start games one after
 * another on the same folder to see what has survived. The logger collects errors, which the tests
 * count or compare by text.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Hosting;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Systems;
using Dazidiro.Engine.Time;

namespace Dazidiro.Engine.Tests;

public sealed class GameHostTests : IDisposable
{
    /// <summary>
    /// Each test has an instance of the class and therefore a folder of its own, deleted with its
    /// contents at the end.
    /// </summary>
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("dazidiro-");
    readonly TestLogger logger = new();

    public void Dispose() => folder.Delete(recursive: true);

    /// <summary>
    /// The logger is bound before the extra bindings, so these can still replace what was bound
    /// earlier.
    /// </summary>
    GameHost Start(Action<Binder>? install = null) => new(new(folder.FullName), new HandTurnedTime(DateTimeOffset.UnixEpoch), binder =>
    {
        binder.Instance(logger);
        install?.Invoke(binder);
    });

    [Fact]
    public void Preferences_and_the_device_survive_a_restart_and_a_kill_costs_a_second_at_most()
    {
        string id;
        using (var game = Start())
        {
            id = game.Project.Resolve<IDevice>().Id;
            var store = game.Project.Resolve<IKeyValueStore>();
            store.SetInt("Whole", int.MinValue);
            store.SetFloat("Float", 5);
            store.SetString("Text", "2030-05-01T08:00:00Z");
            store.SetInt("Gone", 1);
            store.Delete("Gone");
        }

        // Left without Dispose to act as a killed game. The second of play is enough to save the
        // 1; the 2 set after it is lost, so the next game reads 1.
        var killed = Start();
        killed.Project.Resolve<IKeyValueStore>().SetInt("Seen", 1);
        killed.Loop.Run(TimeSpan.FromSeconds(1));
        killed.Project.Resolve<IKeyValueStore>().SetInt("Seen", 2);

        using (var game = Start())
        {
            var store = game.Project.Resolve<IKeyValueStore>();
            Assert.Equal((int.MinValue, 5f, "2030-05-01T08:00:00Z", 1),
                (store.GetInt("Whole"), store.GetFloat("Float"), store.GetString("Text"), store.GetInt("Seen")));
            Assert.False(store.Has("Gone"));
            // A text that is no number yields the given default.
            Assert.Equal(7, store.GetInt("Text", 7));
            Assert.Equal(id, game.Project.Resolve<IDevice>().Id);
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("{ \"Game.Language\": 3, ")]
    [InlineData("{ \"Game.Language\": 99999999999 }")]
    [InlineData("{ \"Game.Language\": [] }")]
    public void Broken_preferences_are_set_aside_and_defaults_apply(string content)
    {
        File.WriteAllText(Path.Combine(folder.FullName, "preferences.json"), content);
        using var game = Start();

        Assert.Equal(-1, game.Project.Resolve<IKeyValueStore>().GetInt("Game.Language", -1));
        Assert.Single(logger.Errors);
        // The unreadable content is kept word for word under another name, while the game goes on
        // with defaults and a single error in the log.
        Assert.Equal(content, File.ReadAllText(Path.Combine(folder.FullName, "preferences.json.broken-1")));
    }

    [Fact]
    public void Preferences_that_cannot_be_saved_are_tried_again_at_leisure()
    {
        using var game = Start();
        var store = game.Project.Resolve<IKeyValueStore>();
        // A folder with the name of the preferences file makes each attempt to save fail.
        var obstacle = Directory.CreateDirectory(Path.Combine(folder.FullName, "preferences.json"));
        for (var i = 1; i <= 5; i++)
        {
            store.SetInt("Seen", i);
            store.Save();
        }
        game.Loop.Run(TimeSpan.FromSeconds(31));
        // The five explicit saves log an error each. In the 31 seconds after them three more
        // follow, so the retries come about ten seconds apart and not with each frame or second.
        Assert.Equal(5 + 3, logger.Errors.Count);

        obstacle.Delete();
        game.Loop.Run(TimeSpan.FromSeconds(10));
        // With the folder gone, the path of the obstacle now leads to the saved file, which holds
        // the latest value.
        Assert.Contains("\"Seen\": 5", File.ReadAllText(obstacle.FullName));
    }

    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("mailto:help@example.org?subject=Dazidiro", true)]
    [InlineData("HTTP://example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/usr/bin/env", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("example.org", false)]
    public void Only_pages_and_mails_are_opened(string address, bool opens)
    {
        var browser = new SpyBrowser();
        // Replaces the real browser, so no page opens during the test and the addresses can be
        // counted.
        using var game = Start(binder => binder.Instance(browser).Replace());

        Assert.Equal(opens, game.Project.Resolve<IAddressOpener>().Open(address));
        Assert.Equal(opens ? 1 : 0, browser.Shown.Count);
        // A refused address leaves one error in the log, an opened one none.
        Assert.Equal(opens ? 0 : 1, logger.Errors.Count);
    }

    [Fact]
    public void Only_one_game_plays_on_a_profile()
    {
        using (new ProfileFolder(folder.FullName).Claim())
            Assert.Throws<IOException>(() => new ProfileFolder(folder.FullName).Claim());
        // Works once the first claim has been disposed at the end of the using above.
        using var next = new ProfileFolder(folder.FullName).Claim();
    }

    [Fact]
    public void Contexts_and_components_run_with_the_frames_and_failures_are_logged()
    {
        var log = new List<string>();
        using var game = Start(binder => binder.Instance(new Ticker(log)));
        game.Project.Resolve<Scene>().Root.Add(new Fails());

        game.Loop.Run(FrameLoop.LengthOf(2));

        // The component throws in both frames, yet the ticks go on; each failure is logged
        // separately.
        Assert.Equal(["tick", "late", "tick", "late"], log);
        Assert.Equal(["Unexpected failure", "Unexpected failure"], logger.Errors);
    }

    [Fact]
    public void The_log_names_the_promise_out_of_which_a_failure_came()
    {
        using (Start(_ => { }))
        {
            // Nobody handles the rejection, so it is reported along with the two types of the
            // promise.
            Promise.Create<int, string>((_, _) => throw new InvalidOperationException());
            MainThread.Report(new InvalidOperationException());
        }
        // Reported after the host has ended, so it adds no third entry.
        MainThread.Report(new InvalidOperationException("Nobody's")); // its log is closed
        Assert.Equal(["Unexpected failure in a promise of Int32 or String", "Unexpected failure"], logger.Errors);
    }

    /// <summary>
    /// The encoding after the dot is dropped and the underscore becomes a hyphen. The C locale
    /// names no language and falls back to English, as does a missing value.
    /// </summary>
    [Theory]
    [InlineData("pt_BR.UTF-8", "pt-BR")]
    [InlineData("de", "de")]
    [InlineData("C.UTF-8", "en")]
    [InlineData(null, "en")]
    public void The_language_is_read_from_what_the_system_says(string? locale, string tag) => Assert.Equal(tag, SystemLanguage.Of(locale));

    sealed class SpyBrowser : IBrowser
    {
        public List<Uri> Shown { get; } = [];

        public Task Show(Uri address)
        {
            Shown.Add(address);
            return Task.CompletedTask;
        }
    }

    sealed class Ticker(List<string> log) : ITickable, ILateTickable
    {
        public void Tick() => log.Add("tick");
        public void LateTick() => log.Add("late");
    }

    /// <summary>
    /// Throws in each update to show that one broken component does not stop the loop.
    /// </summary>
    sealed class Fails : Component
    {
        protected override void OnUpdate() => throw new InvalidOperationException("broken");
    }
}
