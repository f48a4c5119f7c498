/*
 * Plays whole games and reads back the story of their events, from the first note on the disk to
 * its arrival at the local service. FinishMilestone makes events, Send runs the game until they
 * have arrived, and Read joins what the service has with what still waits in the profile. In
 * between, the tests kill, restart or pause the game, or make the service fail through
 * ServiceFaults. A fault set with Always stays until it is replaced or set to null.
 */
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Systems;
using Dazidiro.Frame;
using Dazidiro.LocalBackend;
using Dazidiro.Progression;
using Dazidiro.Testing;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Analytics.Tests;

/// <summary>What can be read back of a played game.</summary>
public sealed class EventStoryTests
{
    static readonly TimeSpan SomeMinutes = TimeSpan.FromMinutes(3);

    [Fact]
    public async Task A_game_up_to_its_second_milestone_is_told_whole_and_in_order_though_it_was_killed_and_offline()
    {
        await using var game = PlayedGame.Start();
        FinishMilestone(game);
        game.Run(TimeSpan.FromSeconds(15));
        await game.Resolve<IDataPlatformConnectivityProvider>().Background.Run(() => { }); // a killed game writes no more, this one would
        game.KillAndRestart(away: TimeSpan.FromHours(1));

        game.ServiceFaults.Always(Fault.Offline);
        FinishMilestone(game);
        // Milestones count from 0, so 1 is the second one.
        Assert.Equal(1, game.Resolve<IMilestoneModel>().HighestCompletedMilestoneId);
        game.Run(SomeMinutes);
        // Makes sure that the game really was offline: something must still be waiting here, or
        // the rest would prove nothing about sending later.
        Assert.Contains(Read(game), one => !one.IsSent);

        game.ServiceFaults.Always(null);
        game.Restart();
        Send(game);
        var story = Read(game);
        // The numbers must run 0, 1, 2 and so on, over all three runs of the game. A lost event
        // would leave a gap and one told twice would repeat its number.
        Assert.Equal(Enumerable.Range(0, story.Count), story.Select(one => one.Number!.Value));
        Assert.Equal(story.Select(one => one.Time).Order(), story.Select(one => one.Time));
        // Three starts: the first, the one after the kill and the one after the restart. The name
        // is compared along with the count so that a failed assertion says which event it was
        // about.
        foreach (var (name, times) in new[] { ("SessionStart", 3), ("AppStartMetrics", 3), ("LevelSwitched", 3), ("LoginRequested", 1) })
            Assert.Equal((name, times), (name, story.Count(one => one.Name == name)));
        Assert.Contains(story, one => one.Name == "Attribution");
        game.RunUntil(() => game.Resolve<IInstallationMetadata>().AttributionDataSent);
        Assert.All(Sink(game).Read().Where(one => (string?)one["EventName"] == "SessionStart"),
            one => Assert.NotNull((DateTime?)one["CurrentSessionStartClientTimeUtc"]));
        // Takes the number between "MissionId " and the next comma out of the details. Both sides
        // are sorted and keep duplicates, so each completed mission has to be told exactly once.
        Assert.Equal(game.Resolve<IStageMissionPersistenceProvider>().Current.CompletedMissions.Order(),
            story.Where(one => one.Details.Contains("MissionId")).Select(one => int.Parse(one.Details.Split("MissionId ")[1].Split(',')[0])).Order());
    }

    [Fact]
    public async Task Nothing_that_is_kept_tells_a_key_the_user_or_his_folders()
    {
        await using var game = PlayedGame.Start();
        FinishMilestone(game);
        game.ExpectsFailures = true;
        // The exception for a missing file has the full path in its message, which brings the
        // profile folder into the log and a crash record. The payload below brings it into the
        // events.
        MainThread.Post(_ => File.ReadAllText(Path.Combine(game.Profile, "missing")));
        game.Resolve<IGenericAnalyticsService>().InvokeGenericAnalyticProviders(new TechnicalHealthAlertPayload("Test", game.Profile));
        Send(game);
        game.KillAndRestart();
        game.Failures.Clear();

        var keys = JObject.Parse(File.ReadAllText(Path.Combine(game.Profile, "service", BackendKeys.FileName)));
        string[] secrets =
        [
            (string)keys["ApiKey"]!, (string)keys["AuthSalt"]!, (string)keys["AnalyticsKey"]!, game.Resolve<IDevice>().Id, game.Profile,
            Environment.GetFolderPath(Environment.SpecialFolder.UserProfile) + "/", AppContext.BaseDirectory,
        ];
        string[] kept =
        [
            Path.Combine(game.Profile, "service", "analytics.jsonl"), Path.Combine(game.Profile, "log.txt"),
            .. Directory.GetFiles(Path.Combine(game.Profile, "crashes")),
        ];
        // The notes of the service, the log and two crash records, one of the failure and one of
        // the kill. Without this count the search could pass because there was nothing to search.
        Assert.Equal(4, kept.Length);
        foreach (var text in kept.Select(File.ReadAllText)) Assert.All(secrets, secret => Assert.DoesNotContain(secret, text));
    }

    [Fact]
    public async Task What_is_sent_again_because_nobody_heard_the_answer_is_told_once()
    {
        await using var game = PlayedGame.Start();
        // Only the sending of messages times out; all other requests are answered as usual.
        game.ServiceFaults.Always(Fault.TimeOut, request => request.RequestUri!.AbsolutePath == "/analytics/messages");
        FinishMilestone(game); // what came before may have been answered
        game.Run(SomeMinutes);
        game.ServiceFaults.Always(null);
        game.Restart();
        // Waits until the service has noted some event twice: it had arrived the first time, but
        // the game got no answer and sent it again.
        game.RunUntil(() => Sink(game).Read().CountBy(one => (string)one["EventId"]!).Any(times => times.Value == 2), SomeMinutes);
        // The service keeps both copies, but the story that is read counts each event once, so its
        // numbers still run from 0 without a repeat.
        Assert.Equal(Enumerable.Range(0, Read(game).Count), Read(game).Select(one => one.Number!.Value));
    }

    [Fact]
    public async Task What_happens_right_before_the_end_is_told_however_slow_the_disk_is()
    {
        await using var game = PlayedGame.Start();
        // Keeps the background busy for half a second of real time, so that the events of the
        // milestone meet a slow disk when the game ends.
        game.Resolve<IDataPlatformConnectivityProvider>().Background.Run(() => Task.Delay(500).Wait()).Forget();
        FinishMilestone(game);
        game.Restart();
        // Nothing waits for the sending here. It is enough that the event was kept, since Read
        // also finds what is still in the profile.
        Assert.Contains(Read(game), one => one.Details.Contains("MissionId"));
    }

    [Fact]
    public async Task Whoever_minimises_the_game_has_sent_everything_before_he_is_back()
    {
        await using var game = PlayedGame.Start();
        // Clears whatever was waiting, so that the event Last is what remains to be sent during
        // the pause.
        Send(game);
        game.Do(() => game.Resolve<IGenericAnalyticsService>().InvokeGenericAnalyticProviders(new TechnicalHealthAlertPayload("Last", "")));
        game.Pause(TimeSpan.FromMinutes(1), meanwhile: () => Assert.True(SpinWait.SpinUntil(() =>
        {
            // A paused game runs no frames, so the clock is moved by hand, a tenth of a second at
            // each look. The limit of 30 seconds below is real time.
            game.Time.Advance(TimeSpan.FromSeconds(0.1));
            return Read(game) is [.., { IsSent: true }] story && story.Any(one => one.Details.Contains("Last"));
        }, TimeSpan.FromSeconds(30))));
    }

    [Fact]
    public async Task How_long_a_player_waits_for_a_junkyard_is_told_and_halfway_through_the_second_one_what_the_service_expects_of_him()
    {
        await using var game = PlayedGame.Start();
        game.Cheat("Stages/StageId", "Stage_1");
        game.Cheat("Stages/Switch To");
        game.Run(TimeSpan.FromSeconds(1));
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        for (var i = 0; i < 5; i++) FinishMilestone(game);
        game.Restart();

        var story = Read(game);
        // One of each although the game was started twice.
        Assert.StartsWith("Scene LevelScene", Assert.Single(story, one => one.Name == "GamePerformanceContext").Details);
        Assert.StartsWith("PredictionId PlayerSegments", Assert.Single(story, one => one.Name == "PredictionReceived").Details);
    }

    [Fact]
    public async Task Whoever_wants_no_notes_gets_none()
    {
        await using var game = PlayedGame.Start(hasPlayer: true); // he says no
        game.Run(SomeMinutes);
        game.Restart();
        game.Run(SomeMinutes);
        // Empty means neither sent nor waiting on the disk, as Read looks in both places.
        Assert.Empty(Read(game));
    }

    /// <summary>
    /// The first answer is no JSON at all. The second one can be parsed, but its address is turned
    /// down.
    /// </summary>
    [Theory]
    [InlineData("<html>", "Unexpected character")]
    [InlineData("""{"Url": "http://elsewhere"}""", "no place to which notes may go")]
    public async Task The_console_says_why_notes_have_nowhere_to_go(string answer, string why)
    {
        await using var game = PlayedGame.Start();
        game.ServiceFaults.Always(Fault.Body(answer), request => request.RequestUri!.AbsolutePath == "/analytics/endpoint");
        // The new start asks for the address again and now gets the false answer.
        game.Restart();
        Assert.Contains(why, game.ReadCheat("Analytics/Endpoint"));
        game.ServiceFaults.Always(null);
        // No restart this time: the running game has to ask again by itself once the service
        // answers properly.
        game.RunUntil(() => game.ReadCheat("Analytics/Endpoint").Contains("valid until"));
    }

    [Fact]
    public async Task An_address_that_has_expired_is_used_no_more_though_the_service_still_gives_it()
    {
        await using var game = PlayedGame.Start();
        var isValid = game.Resolve<IEndpointFetcher>().IsEndpointValid;
        game.RunUntil(() => isValid.Value);
        // The answer is frozen as it was first given, with its time of expiry, so asking again can
        // not make the address last longer.
        var answer = JObject.FromObject(game.Resolve<IEndpointFetcher>().Endpoint.Value!).ToString();
        game.ServiceFaults.Always(Fault.Body(answer), request => request.RequestUri!.AbsolutePath == "/analytics/endpoint");
        // With the three minutes run below this makes 23 hours 33 minutes, when the address still
        // holds. The next hour and three minutes lead to 24 hours 36 minutes, when it no longer
        // does.
        game.Time.Advance(TimeSpan.FromHours(23.5));
        game.Run(SomeMinutes);
        Assert.True(isValid.Value);
        game.Time.Advance(TimeSpan.FromHours(1));
        game.Run(SomeMinutes);
        Assert.False(isValid.Value);
    }

    /// <summary>
    /// The missions have to be complete before the rewards are granted. The second of play
    /// afterwards lets the game act on it before a test goes on.
    /// </summary>
    static void FinishMilestone(PlayedGame game)
    {
        game.Cheat("Missions/CompleteAllMissionsInCurrentMilestone");
        game.Do(game.Resolve<IMilestoneModel>().CompleteAndGrantRewards);
        game.Run(TimeSpan.FromSeconds(1));
    }

    /// <summary>
    /// All is also true for an empty story, so the events to wait for must have been made before
    /// this is called.
    /// </summary>
    static void Send(PlayedGame game)
    {
        game.Run(TimeSpan.FromSeconds(59));
        game.RunUntil(() => Read(game).All(one => one.IsSent));
    }

    static NotedEvents Sink(PlayedGame game) => new(Path.Combine(game.Profile, "service"));

    /// <summary>
    /// Expects the story of one player at most: SingleOrDefault throws if there are several.
    /// Without any story the list is empty, not null.
    /// </summary>
    static IReadOnlyList<StoryEvent> Read(PlayedGame game) => EventStory.Read(
        Sink(game).Read(), EventStory.ReadWaiting(new ProfileFolder(game.Profile))).SingleOrDefault()?.Events ?? [];
}
