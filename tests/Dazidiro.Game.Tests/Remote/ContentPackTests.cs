/*
 * Plays the game against a local content service and checks how content packs are asked for,
 * fetched, updated, refused and shown in their level. Offer writes the folder that the service
 * serves, Fail sets what happens to requests for archives, Prepare asks the game for the event's
 * pack, and Answer runs the game until that request is settled. Prepare leaves its task in the
 * field answer, so it has to run before Answer. Time passes for the game through Run and RunUntil,
 * which is why the tests step it instead of simply awaiting.
 */
using System.Net;
using Dazidiro.Cheats;
using Dazidiro.Engine.Assets;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Levels;
using Dazidiro.LocalBackend;
using Dazidiro.Testing;

namespace Dazidiro.Remote.Tests;

public sealed class ContentPackTests
{
    const string Process = "RemoteContentDownloadProcess";

    /// <summary>
    /// Set by Prepare on each call and read by Answer; a second Prepare replaces the task of the
    /// first.
    /// </summary>
    Task<ContentState> answer = null!;

    [Fact]
    public async Task A_pack_that_the_player_wants_is_fetched_and_stands_in_its_level()
    {
        await using var game = PlayedGame.Start();
        game.Run(TimeSpan.FromSeconds(5));
        var service = game.Resolve<EventDazidiroRemoteContentService>();
        Task<RemoteContentDownloadDecision> decision = null!;
        // Cancel has to come first: it must leave the pack undownloaded, so that the panel can be
        // shown again with the same question for Confirm.
        foreach (var (button, isWanted) in new[] { ("Cancel", false), ("Confirm", true) })
        {
            game.Do(() => decision = game.Resolve<IRemoteContentDownloadConfirmPanelModel>().Show(service));
            game.Run(TimeSpan.FromSeconds(1));
            Assert.Contains("It weighs", game.TextOf("RemoteContentDownloadConfirm"));
            game.Tap("RemoteContentDownloadConfirm/" + button);
            game.Run(TimeSpan.FromSeconds(1));
            Assert.Equal(isWanted ? RemoteContentDownloadDecision.Confirm : RemoteContentDownloadDecision.Cancel, await decision);
            Assert.Equal(isWanted, service.ContentState != ContentState.NotDownloaded);
            // Checked in the Cancel round alone, since after Confirm the download may or may not
            // have finished within the second.
            Assert.True(isWanted || !HasPack(game));
        }
        Prepare(game);
        Assert.Equal(ContentState.Ready, Answer(game));
        Assert.True(HasPack(game));
        Prepare(game); // at once, and after another start, too
        Assert.Equal(ContentState.Ready, await answer);
        game.Restart();
        Assert.Equal(ContentState.Ready, game.Resolve<EventDazidiroRemoteContentService>().ContentState);
    }

    [Fact]
    public async Task A_tester_fetches_the_packs_of_a_kind_reads_what_is_in_them_and_removes_them()
    {
        await using var game = PlayedGame.Start();
        game.Run(TimeSpan.FromSeconds(5));
        foreach (var label in new[] { "Season", "Event" })
        {
            // The label chosen here decides which packs the next FetchPacks goes for. Season comes
            // first to show that it leaves the event's pack alone; after Event the same cheat
            // brings it.
            game.Cheat("Remote Content/Label", label);
            game.Cheat("Remote Content/FetchPacks");
            game.Run(TimeSpan.FromSeconds(1));
            if (label == "Season") Assert.False(HasPack(game));
        }
        game.RunUntil(() => HasPack(game));
        game.Cheat("Remote Content/LogPacks");
        Assert.Matches(@"^Event_WildWest: \d+ things, [1-9]\d* posters$", game.LastLog);
        game.Cheat("Remote Content/RemovePacks");
        Assert.False(HasPack(game));
    }

    [Fact]
    public async Task A_newer_version_comes_by_itself_and_the_older_one_serves_until_then()
    {
        using var content = Offer("Event_WildWest");
        await using var game = PlayedGame.Start(contentFolder: content.Path);
        Prepare(game);
        Assert.Equal(ContentState.Ready, Answer(game));
        // Writing the same key again with another scenery group makes a new version of the pack,
        // and the group's name tells which version the game is using.
        Offer("Event_WildWest", content, group: "Tramway");
        // Set before the restart, so that the game already meets the fault when it looks for newer
        // packs at its start.
        Fail(game, Fault.Offline);
        game.Restart();
        game.Run(TimeSpan.FromSeconds(5));
        // The fault has to be passed again, because Prepare sets its own and would otherwise let
        // the archives through.
        Prepare(game, Fault.Offline);
        Assert.Equal((ContentState.Ready, "Railway"), (Answer(game), Group()));
        Fail(game, fault: null);
        game.Restart();
        game.RunUntil(() => Group() == "Tramway");
        Offer("Event_WildWest", content, group: "Monorail");
        game.Cheat("Remote Content/FetchPacks"); // for whoever cannot wait until the game looks again
        game.RunUntil(() => Group() == "Monorail");

        // Reads the version from the loaded level: null while the asset cannot be loaded, else its
        // one scenery group. Single would throw on a second group, so a mixture of two versions
        // could not pass.
        string? Group() => game.Resolve<IQuorrelsService>().LoadAsset<LevelAddition>("Event_WildWest")?.Scenery.Keys.Single();
    }

    /// <summary>Else whoever enters would stand before an empty screen.</summary>
    [Theory]
    [InlineData("""{"Scenery": {"Railway": []}, "Posters": [{"At": [0, 0]}]}""", "Picture")]
    [InlineData("""{"Scenery": {"Railway": [null]}}""", "Railway[0]")]
    [InlineData("""{"Scenery": {"Railway": [{"Model": "Engine", "Ride": [], "Count": 1}]}}""", "'Engine'")]
    public async Task One_with_a_hole_adds_nothing_to_its_level_and_the_log_names_it(string level, string hole)
    {
        using var content = Offer("Event_WildWest");
        File.WriteAllText(Path.Combine(content.Path, "packs", "Event_WildWest", LevelAddition.FileName), level);
        await using var game = PlayedGame.Start(contentFolder: content.Path);
        Prepare(game);
        // Ready speaks of the download alone. The archive arrives whole; its level is turned down
        // later, when it is to be built.
        Assert.Equal(ContentState.Ready, Answer(game));
        Assert.False(HasPack(game));
        Assert.Contains(game.Resolve<DebugLog>().Last(10), line => line.Text.Contains(hole));
    }

    [Fact]
    public async Task One_that_cannot_be_had_keeps_no_other_away()
    {
        using var content = Offer("Event_Lost");
        Offer("Event_Sound", content);
        await using var game = PlayedGame.Start(contentFolder: content.Path);
        game.Run(TimeSpan.FromSeconds(1));
        game.ServiceFaults.Always(
            Fault.Status(HttpStatusCode.NotFound), request => request.RequestUri!.AbsolutePath.EndsWith("Lost.tar.gz", StringComparison.Ordinal));
        var quorrels = game.Resolve<IQuorrelsService>();
        Task download = null!;
        game.Do(() => download = quorrels.TryDownloadMultipleAsync(["Event_Lost", "Event_Sound"]));
        game.RunUntil(() => download.IsCompleted);
        // The task is inspected, not awaited, because awaiting a faulted task would throw before
        // the other two values could be compared.
        Assert.Equal((true, false, true), (download.IsFaulted, quorrels.IsQuorrelDownloaded("Event_Lost"), quorrels.IsQuorrelDownloaded("Event_Sound")));
    }

    [Fact]
    public async Task A_pack_may_find_out_later_what_belongs_to_it()
    {
        await using var game = PlayedGame.Start();
        game.Run(TimeSpan.FromSeconds(5));
        using var album = new Album(game.Resolve<IQuorrelsService>());
        await album.SetupContentService();
        // Page is still null here, so the album provides no keys: the state is NotDefined, the
        // size is -1 instead of 0, and opening it throws.
        Assert.Equal((ContentState.NotDefined, -1), (album.ContentState, await album.GetRemainingBytesToDownloadContentAsync()));
        await Assert.ThrowsAsync<QuorrelsTaskException>(album.Open);

        album.Page = "Event_WildWest";
        // Setting Page changes nothing by itself; the keys are asked for again when Open resets
        // them.
        await album.Open();
        Assert.Equal(ContentState.NotDownloaded, album.ContentState);
        game.Do(album.DownloadContentAsync);
        game.RunUntil(() => album.ContentState == ContentState.Ready);
        Assert.Equal(0, await album.GetRemainingBytesToDownloadContentAsync());
    }

    [Fact]
    public async Task What_goes_wrong_on_the_way_can_be_tried_again()
    {
        await using var game = PlayedGame.Start();
        game.Run(TimeSpan.FromSeconds(5));
        game.ExpectsFailures = true;
        (Fault Fault, string Text)[] faults =
        [
            (Fault.Offline, "Nobody answers"), (Fault.TimeOut, "Nobody answers"), (Fault.Status(HttpStatusCode.BadGateway), "did not arrive whole"),
            (Fault.Body("something else"), "did not arrive whole"),
        ];
        Prepare(game, faults[0].Fault);
        foreach (var (fault, text) in faults)
        {
            Fail(game, fault);
            // The first fault was in place when Prepare began the download, so there is nothing to
            // retry yet. Later rounds set the next fault before they tap, and the new attempt runs
            // into that one.
            if (fault != faults[0].Fault) game.Tap(Process + "/Retry");
            game.RunUntil(() => game.Tappable.Contains("Retry"));
            Assert.Contains(text, game.TextOf(Process));
            // A failure leaves the request open while the player can still retry or leave.
            Assert.False(answer.IsCompleted);
        }
        // Wider than Fail, which goes by the ending of the file name: whatever lies under /packs/
        // times out during the restart.
        game.ServiceFaults.Always(Fault.TimeOut, request => request.RequestUri!.AbsolutePath.StartsWith("/packs/", StringComparison.Ordinal));
        game.Restart(); // nobody waits for packs
        Prepare(game);
        Assert.Equal(ContentState.Ready, Answer(game));
    }

    [Fact]
    public async Task Whoever_does_not_wait_for_a_slow_pack_finds_it_later()
    {
        await using var game = PlayedGame.Start();
        game.Run(TimeSpan.FromSeconds(5));
        var slow = new SlowStream();
        // The real body is sent, but through a stream that stops halfway. It is filled when the
        // response passes through, within the second that Prepare runs.
        Prepare(game, Fault.Garble(sent => sent.Content = new StreamContent(slow.Of(sent.Content.ReadAsByteArrayAsync().Result))));
        // Has to follow Prepare, because the stream has no length until a response has filled it.
        var half = DownloadBar.SizeOf(slow.Length / 2);
        game.RunUntil(() => game.TextOf(Process).Contains($"{half} / {DownloadBar.SizeOf(slow.Length)}", StringComparison.Ordinal));
        game.Tap(Process + "/Leave");
        // Leaving settles the request with the state of that moment and does not stop the
        // download, which goes on once Rest is completed.
        Assert.Equal(ContentState.Downloading, Answer(game));
        slow.Rest.SetResult();
        game.RunUntil(() => game.Resolve<EventDazidiroRemoteContentService>().ContentState == ContentState.Ready);
    }

    [Fact]
    public async Task Whoever_gives_up_while_the_truck_still_drives_is_not_taken_along_although_the_pack_is_here()
    {
        await using var game = PlayedGame.Start();
        game.Run(TimeSpan.FromSeconds(5));
        // Half a second instead of the usual one, to get to the Leave button before the ride is
        // over.
        Prepare(game, seconds: 0.5);
        game.RunUntil(() => game.Resolve<EventDazidiroRemoteContentService>().ContentState == ContentState.Ready);
        game.Tap(Process + "/Leave");
        // The service already says Ready, but the request answers NotDownloaded: after Leave the
        // player's choice counts, not the state of the pack.
        Assert.Equal(ContentState.NotDownloaded, Answer(game));
    }

    /// <summary>The service has nothing else.</summary>
    static TemporaryProfile Offer(string key, TemporaryProfile? content = null, string group = "Railway")
    {
        // Without a folder a new one is made, which the caller has to dispose; with one, the pack
        // is added to it, or its level file overwritten if the key is already there.
        content ??= new();
        foreach (var file in new[] { "offers", "events", "messages", "configuration" }) File.WriteAllText(Path.Combine(content.Path, file + ".json"), "[]");
        var pack = Directory.CreateDirectory(Path.Combine(content.Path, "packs", key));
        // With two dollar signs a doubled brace marks the inserted value and a single one is plain
        // text. The space between the last two braces is needed, as a doubled closing brace would
        // not compile here.
        File.WriteAllText(Path.Combine(pack.FullName, LevelAddition.FileName), $$"""{"Scenery": {"{{group}}": []} }""");
        return content;
    }

    /// <summary>In the place to which the event would take the player.</summary>
    static bool HasPack(PlayedGame game)
    {
        // Builds the level into an empty root from the game's own catalogue, so the answer rests
        // on what the player would see and not on the state that the service reports.
        var root = new SceneNode("Event");
        new LevelBuilder(game.Resolve<GameClock>(), game.Resolve<IAssetCatalogue>()).Build(LevelId.Event_WildWest, root);
        return root.Find("Scenery/Railway") is not null && root.Find("Poster") is not null;
    }

    /// <summary>
    /// Goes by the file ending, so other requests to the service are still answered. A null fault
    /// lets the archives through again.
    /// </summary>
    static void Fail(PlayedGame game, Fault? fault) =>
        game.ServiceFaults.Always(fault, request => request.RequestUri!.AbsolutePath.EndsWith(".tar.gz", StringComparison.Ordinal));

    /// <summary>
    /// The fault is set before the request, so that the first attempt already meets it. The task is
    /// started inside the game through Do and then given some seconds, one by default, to get
    /// going.
    /// </summary>
    void Prepare(PlayedGame game, Fault? fault = null, double seconds = 1)
    {
        Fail(game, fault);
        game.Do(() => answer = game.Resolve<IRemoteContentProvider>().PrepareRemoteContent<EventDazidiroRemoteContentService>(requestConfirmation: true));
        game.Run(TimeSpan.FromSeconds(seconds));
    }

    /// <summary>
    /// Runs the game until the task is complete, so reading Result cannot block. The second
    /// afterwards lets the game act on the answer before a test looks at it.
    /// </summary>
    ContentState Answer(PlayedGame game)
    {
        game.RunUntil(() => answer.IsCompleted);
        game.Run(TimeSpan.FromSeconds(1));
        return answer.Result;
    }

    /// <summary>Half of it comes at once, the rest when the test wants it.</summary>
    sealed class SlowStream : MemoryStream
    {
        public TaskCompletionSource Rest { get; } = new();

        /// <summary>
        /// Writing moves the position to the end, so it is set back to the start; otherwise the
        /// first read would find nothing.
        /// </summary>
        public SlowStream Of(byte[] content)
        {
            Write(content);
            Position = 0;
            return this;
        }

        public override async ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellationToken = default)
        {
            var half = (int)Length / 2;
            // With 9 bytes half is 4: a read of 8 bytes from the start is cut to 4, and the next
            // one, at position 4, waits for Rest. Once Rest is completed, later reads no longer
            // wait.
            if (Position >= half) await Rest.Task;
            return await base.ReadAsync(Position < half ? buffer[..Math.Min(buffer.Length, half - (int)Position)] : buffer, cancellationToken);
        }
    }

    sealed class Album(IQuorrelsService quorrelsService) : QuorrelContentService(quorrelsService)
    {
        public string? Page { get; set; }
        public Task Open() => ResetAndReProvideContentKeys();
        protected override ContentType ProvideContentType() => ContentType.Dynamic;
        /// <summary>
        /// Without a page there are no keys, which is how a pack that does not yet know its content
        /// looks to the base class.
        /// </summary>
        protected override Task<IEnumerable<string>> ProvideContentKeys() => Task.FromResult<IEnumerable<string>>(Page is null ? [] : [Page]);
    }
}
