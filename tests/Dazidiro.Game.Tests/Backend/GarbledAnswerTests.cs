/*
 * Plays the backend client, and then the whole game, against answers that a seeded Garbler has
 * spoiled. The first test sends ten kinds of call in turn through a ServiceClient, then lifts the
 * fault and checks that the configuration arrives intact. The second leaves two computers with
 * different savegames on one service, garbles the answers while a copied game restarts and takes
 * the cloud savegame, and looks at what it has stored once the answers are sound again.
 */
using Dazidiro.LocalBackend;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Backend.Tests;

public sealed class GarbledAnswerTests
{
    const string Account = "both-play-for-me";

    [Fact]
    public async Task Thousands_of_garbled_answers_do_no_harm_that_a_sound_one_does_not_mend()
    {
        var garbler = new Garbler(seed: 3, refuses: true);
        using var client = new ServiceClient();
        var api = client.Api;
        client.Offer("""[{"id":"a","version":1,"content":{"key":"A","value":1}},{"id":"b","version":1,"clientVersionRange":"^1","content":{"key":"B","value":{"x":[1]}}}]""");
        client.Faults.Always(Fault.Garble(garbler.Spoil));
        // The order counts: the end of the test asks for calls[1], signing in, and calls[0], the
        // sync, by their index.
        Func<Task<bool>>[] calls =
        [
            async () => (await api.RemoteConfig.TrySyncNow()).IsSuccess,
            async () => (await api.Account.Authenticate("XX", true)).IsSuccess,
            async () => (await api.Account.LinkPlatformAccount("somebody", AuthenticationProvider.testing, autoSwitchOnConflict: true)).IsSuccess,
            async () => (await api.Account.GetDataPrivacySetting()).IsSuccess,
            async () => (await api.PBUtil.GetServerTime()).IsSuccess,
            async () => (await api.CloudSave.GetMetadata(0)).IsSuccess,
            async () => (await api.CloudSave.UploadSavegame(0, "{}", "game")).IsSuccess,
            async () => (await api.CloudSave.DownloadSavegame(0)).IsSuccess,
            async () => (await api.Account.GetDevices()).IsSuccess,
            async () => (await api.Account.GetSegments()).IsSuccess,
        ];
        var succeeded = 0;
        for (var i = 0; i < 4000; i++)
        {
            // A PBException merely counts as no success; any other exception that a garbled answer
            // provokes ends the test.
            try
            {
                if (await client.Ask(calls[i % calls.Length])) succeeded++;
            }
            catch (PBException)
            {
                // without an account, or a network
            }
        }
        // Each of the ten calls is made 400 times. The lower bound shows that sound answers still
        // get through, the upper one that the garbling really reaches the client.
        Assert.InRange(succeeded, 500, 3500);

        client.Faults.Always(null);
        // Without this the items could still be those of an earlier round. Signing in then comes
        // before the sync.
        client.Api.RemoteConfig.InvalidateCache();
        Assert.True(await client.Ask(calls[1]) && await client.Ask(calls[0]));
        Assert.Equal(["a", "b"], api.RemoteConfig.Items.Select(item => item.Id));
    }

    [Fact]
    public async Task Whatever_the_service_says_the_game_starts_and_its_savegame_is_one_that_was_played()
    {
        using TemporaryProfile service = new(), desk = new(), laptop = new();
        foreach (var (computer, jobs) in new[] { (desk, 3), (laptop, 5), (desk, 3) }) // so that the desk finds another game in the cloud
        {
            await using var game = PlayedGame.Start(computer.Path, service.Path, Account);
            // Tops the list up to the given number: the desk gets 3, the laptop 5, and the desk's
            // second turn adds nothing to its 3. A list already longer would make Range throw on a
            // negative count.
            Missions(game).AddRange(Enumerable.Range(0, jobs - Missions(game).Count));
            game.Run(TimeSpan.FromMinutes(4));
        }
        var outcomes = new HashSet<int>();
        for (var seed = 3; seed < 6; seed++)
        {
            using TemporaryProfile ownService = CopyOf(service), ownDesk = CopyOf(desk);
            await using var game = PlayedGame.Start(ownDesk.Path, ownService.Path, Account);
            // What is noted is sent beside the frames, and would change each time whom the garbler meets.
            game.ServiceFaults.Always(Fault.Garble(new Garbler(seed, refuses: false).Spoil), request =>
                !request.RequestUri!.AbsolutePath.StartsWith("/analytics"));
            game.Restart();
            var cloud = game.Resolve<ICloudSaveSynchronizer>();
            game.Do(() => TakeRemote(cloud).Forget());
            game.Run(TimeSpan.FromMinutes(2));
            game.ServiceFaults.Always(null);
            game.Restart();
            // Counted after a restart with sound answers, so this is the savegame as it was stored
            // and loaded again.
            outcomes.Add(Missions(game).Count);
        }
        // 3 is the desk's own game, 5 the laptop's. The three seeds must between them produce
        // both, and a count such as 0 or 4 fails.
        Assert.Equal([3, 5], outcomes.Order());
    }

    /// <summary>
    /// Hands out the savegame's own list, so adding to it changes the game.
    /// </summary>
    static List<int> Missions(PlayedGame game) => game.Resolve<Savegame>().Data.StageMissionCollectionSavegame.Savegames[0].CompletedMissions;

    static async Task TakeRemote(ICloudSaveSynchronizer cloud)
    {
        try
        {
            if (await cloud.EvaluateStatus() == CloudSaveSyncState.Conflict) await cloud.TakeRemote();
        }
        catch (CloudSaveSyncException)
        {
            // the player is told
        }
    }

    static TemporaryProfile CopyOf(TemporaryProfile profile)
    {
        var copy = new TemporaryProfile();
        foreach (var file in Directory.GetFiles(profile.Path, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(copy.Path, Path.GetRelativePath(profile.Path, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target);
        }
        return copy;
    }
}
