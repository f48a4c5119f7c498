using Dazidiro.LocalBackend;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Backend.Tests;

public sealed class GarbledAnswerTests
{
    [Fact]
    public async Task Thousands_of_garbled_answers_do_no_harm_that_a_sound_one_does_not_mend()
    {
        var garbler = new Garbler(seed: 3);
        using var client = new ServiceClient();
        var api = client.Api;
        client.Offer("""[{"id":"a","version":1,"content":{"key":"A","value":1}},{"id":"b","version":1,"clientVersionRange":"^1","content":{"key":"B","value":{"x":[1]}}}]""");
        client.Faults.Always(Fault.Garble(garbler.Spoil));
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
        ];
        var succeeded = 0;
        for (var i = 0; i < 4000; i++)
        {
            try
            {
                if (await client.Ask(calls[i % calls.Length])) succeeded++;
            }
            catch (PBException)
            {
                // without an account, or a network
            }
        }
        Assert.InRange(succeeded, 500, 3500);

        client.Faults.Always(null);
        client.Api.RemoteConfig.InvalidateCache();
        Assert.True(await client.Ask(calls[1]) && await client.Ask(calls[0]));
        Assert.Equal(["a", "b"], api.RemoteConfig.Items.Select(item => item.Id));
    }

    [Fact]
    public async Task The_game_starts_and_goes_on_whatever_the_service_says_and_keeps_its_savegame()
    {
        await using var game = PlayedGame.Start();
        var missions = game.Resolve<Savegame>().Data.StageMissionCollectionSavegame.Savegames[0].CompletedMissions;
        for (var job = 0; job < 7; job++) missions.Add(job);
        for (var seed = 0; seed < 20; seed++)
        {
            game.Run(TimeSpan.FromMinutes(5));
            game.ServiceFaults.Always(Fault.Garble(new Garbler(seed).Spoil));
            game.Restart();
            Assert.Equal(7, game.Resolve<Savegame>().Data.StageMissionCollectionSavegame.Savegames[0].CompletedMissions.Count);
        }
    }
}
