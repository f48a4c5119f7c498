/*
 * Checks who the player is to the service: which account leads to which player, what is told when
 * a player is made, and what happens while the service is away. Whole games are started on
 * temporary profiles, where a profile stands for a computer and a shared service folder for the
 * one service behind several. ServiceFaults spoils chosen requests, and its conditions also serve
 * to listen to what is sent. Time is simulated, so minutes of outage pass only through Run and
 * RunUntil.
 */
using System.Net;
using Dazidiro.Analytics;
using Dazidiro.App;
using Dazidiro.Cheats;
using Dazidiro.Engine.Storage;
using Dazidiro.Frame;
using Dazidiro.LocalBackend;
using Dazidiro.Progression;
using Dazidiro.Testing;

namespace Dazidiro.Backend.Tests;

public class AccountTests
{
    [Fact]
    public async Task A_player_keeps_his_account_and_carries_it_to_another_computer()
    {
        // Kept apart from the computers' profiles, so that both of them reach the same service.
        using var service = new TemporaryProfile();
        using var otherComputer = new TemporaryProfile();
        string player, account;
        await using (var game = PlayedGame.Start(serviceFolder: service.Path))
        {
            (player, account) = (game.Resolve<IAccountService>().Id, game.Resolve<IPlatformAccountProvider>().AuthenticationId.Value);
            game.Restart();
            Assert.Equal(player, game.Resolve<IAccountService>().Id);
        }
        // Three starts on the other computer: without the account it has a player of its own, with
        // the account it gets the first one, and afterwards it keeps him without being told the
        // account again.
        Assert.NotEqual(player, await PlayerOn(otherComputer));
        Assert.Equal(player, await PlayerOn(otherComputer, account));
        Assert.Equal(player, await PlayerOn(otherComputer));

        async Task<string> PlayerOn(TemporaryProfile computer, string? account = null)
        {
            await using var game = PlayedGame.Start(computer.Path, service.Path, account);
            return game.Resolve<IAccountService>().Id;
        }
    }

    [Fact]
    public async Task An_account_that_takes_the_place_of_another_keeps_its_player()
    {
        using var computer = new TemporaryProfile();
        // Both players are made on the same profile, one after the other, by starting with
        // different accounts.
        var (player, stranger) = (await PlayerOf("before"), await PlayerOf("stranger"));
        Assert.NotEqual(player, stranger);

        await using (var game = PlayedGame.Start(binder =>
        {
            // The new account comes with the former one, whose player it is to take over.
            binder.Instance(new ChosenAccount("after", "before"));
            binder.Install<ProjectInstaller>();
        }, computer.Path))
        {
            // Until the older one could be linked, the new one must not be either.
            game.ServiceFaults.Always(Fault.Status(HttpStatusCode.Forbidden), request => request.RequestUri!.AbsolutePath.EndsWith("/accounts"));
            game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        }
        // No account is named here, so this is what the computer itself has kept after the refused
        // link.
        Assert.Equal(player, await PlayerOf());
        // Events may have been sent or still be waiting in the profile, so both places are read.
        var noted = EventStory.Read(new NotedEvents(Path.Combine(computer.Path, "service")).Read(), EventStory.ReadWaiting(new ProfileFolder(computer.Path)));
        Assert.Contains(noted.Single().Events, one => one.Details.StartsWith("Trigger LegacyLinkAttempt, From testing, To testing", StringComparison.Ordinal));
        Assert.Equal(player, await PlayerOf("before"));
        // With the fault gone, the link is made up for and the new account leads to the old
        // player.
        Assert.Equal(player, await PlayerOf("after"));
        Assert.Equal(stranger, await PlayerOf("stranger", former: "before")); // whoever has a player of his own keeps that

        async Task<string> PlayerOf(string? account = null, string? former = null)
        {
            await using var game = PlayedGame.Start(computer.Path, account: account, formerAccount: former);
            return game.Resolve<IAccountService>().Id;
        }
    }

    [Fact]
    public async Task No_kill_separates_an_account_from_the_one_whose_place_it_takes()
    {
        using var computer = new TemporaryProfile();
        // Takes down both values at the saved moments, which are the states that a kill could
        // leave on the disk.
        var moments = new SavedMoments<(string Account, string Former)>(store => (store.GetString("Game.Account"), store.GetString("Game.FormerAccount")));
        await using var game = moments.Play(computer.Path, new("after", "before"));
        // In the first state that knows the new account, the former one must be there already.
        Assert.Equal("before", moments.First(moment => moment.Account == "after").Former);
    }

    [Fact]
    public async Task Whoever_wants_to_link_the_account_while_that_is_being_done_waits_for_it()
    {
        await using var game = PlayedGame.Start(binder =>
        {
            binder.Instance(new ChosenAccount("just-here"));
            binder.Install<ProjectInstaller>();
        });
        var links = new List<DateTimeOffset>();
        // The condition is used as an ear: it notes when a link request leaves, and lets it take a
        // second.
        game.ServiceFaults.Always(Fault.Delay(TimeSpan.FromSeconds(1)), request =>
        {
            if (!request.RequestUri!.AbsolutePath.EndsWith("/accounts", StringComparison.Ordinal)) return false;
            links.Add(game.Time.GetUtcNow());
            return true;
        });
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        // Neighbouring requests are paired. Less than a second between them would mean that one
        // began while the other was still under way.
        Assert.All(links.Zip(links.Skip(1)), pair => Assert.True(pair.Second - pair.First >= TimeSpan.FromSeconds(1)));
    }

    /// <summary>Neither a new player nor one whom the service knows.</summary>
    [Fact]
    public async Task Nobody_waits_long_to_hear_in_which_country_he_is()
    {
        await using var game = PlayedGame.Start(binder => binder.Install<ProjectInstaller>());
        // Emptied so that the country has to be found out again.
        game.Resolve<IInstallationMetadata>().CountryCode = "";
        var said = "";
        game.ServiceFaults.Always(Fault.TimeOut, request =>
        {
            // The condition must answer at once, so the body is read without awaiting.
            if (request.RequestUri!.AbsolutePath.EndsWith("/players", StringComparison.Ordinal)) said = request.Content!.ReadAsStringAsync().Result;
            return request.RequestUri.AbsolutePath == "/check";
        });
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        // The question for the country never gets its answer, yet the player is made, with the
        // substitute YY.
        Assert.Contains("\"geo\":\"YY\"", said, StringComparison.Ordinal);

        game.Resolve<IInstallationMetadata>().CountryCode = "";
        game.Restart();
        // For a player who is known already the limit is stricter: four seconds for the whole
        // start.
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading, TimeSpan.FromSeconds(4));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Whoever_has_been_forgotten_is_a_new_player(bool withDevice)
    {
        await using var game = PlayedGame.Start();
        var (forgotten, device) = (game.Resolve<IAccountService>().Id, game.Resolve<INativeDeviceId>().GetNativeId());
        game.Cheat("Pombrook/Forget device with player", $"{withDevice}");
        game.Cheat("Pombrook/Forget player and quit");
        // The player is made anew by the next start, so the ids are compared only after it.
        game.Restart();
        Assert.NotEqual(forgotten, game.Resolve<IAccountService>().Id);
        // The device id must change exactly when the cheat was told to forget the device as well.
        Assert.Equal(withDevice, device != game.Resolve<INativeDeviceId>().GetNativeId());
        // Long enough for the log to be sent with the new player's signature.
        game.Run(TimeSpan.FromMinutes(2));
        Assert.Equal("none", game.Resolve<PombrookLogForwarder>().LastError); // so the cloud takes what he signs
    }

    [Theory]
    [InlineData(true, "ios")]
    [InlineData(false, "android")]
    public async Task The_service_hears_on_what_kind_of_phone_the_player_is(bool isIos, string heard)
    {
        await using var game = PlayedGame.Start(binder =>
        {
            binder.Install<ProjectInstaller>();
            // Replaces the platform service alone; the rest is installed as in the real game.
            binder.Instance(new Phone(isIos)).Only<IApplicationPlatformService>().Replace();
        });
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        game.Cheat("Pombrook/Log devices and segments");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Contains(game.Resolve<DebugLog>().Last(5), line => line.Text.StartsWith($"Devices: {heard}\n", StringComparison.Ordinal));
    }

    [Fact]
    public async Task A_service_that_makes_a_player_hears_how_far_he_has_come()
    {
        var told = new List<string>();
        // A bare client without a game, whose hook sees each request and passes the answer on
        // unchanged.
        using (var client = new ServiceClient((request, answer) =>
        {
            told.Add(request.Content!.ReadAsStringAsync().Result);
            return answer;
        }))
        {
            // Must be stored before the call, because the progress travels in the request that
            // makes the player.
            new AbTestSaveGameStateStorage(client.Preferences).SetAbTestSaveGameProgressState(AbTestProgressState.Level2Progress);
            await client.Ask(() => client.Api.Account.Authenticate("", true));
        }
        Assert.Contains("\"progressState\":\"Level2Progress\"", Assert.Single(told), StringComparison.Ordinal);

        await using var game = PlayedGame.Start();
        var progress = game.Resolve<AbTestSaveGameStateStorage>();
        Assert.Equal(AbTestProgressState.ZeroProgress, progress.GetAbTestSaveGameProgressState());
        // One finished mission is enough to leave ZeroProgress.
        game.Do(() => game.Resolve<IStageMissionPersistenceProvider>().Current.CompletedMissions.Add(0));
        Assert.Equal(AbTestProgressState.AnyProgress, progress.GetAbTestSaveGameProgressState());
        // The order matters: the advanced savegame raises the progress to Level3, and the new one
        // after it must not lower it again.
        foreach (var savegame in new[] { "Junkyard 5", "New" })
        {
            game.Do(() =>
            {
                var savegames = game.Resolve<IDebugSavegamesModel>();
                if (savegame == "New") savegames.LoadNewSavegame();
                else savegames.LoadSavegame(game.Resolve<CheatSavegamesConfig>().Savegames.First(entry => entry.Name == savegame).ReadText());
            });
            // First the loading screen must come, then go. Waiting only for its absence would end
            // before the load has begun.
            game.RunUntil(() => game.Resolve<ILoadingScreenModel>().IsOffloading);
            game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
            Assert.Equal(AbTestProgressState.Level3Progress, progress.GetAbTestSaveGameProgressState());
        }
    }

    [Fact]
    public async Task Without_the_service_the_game_goes_on_and_catches_up_later()
    {
        await using var game = PlayedGame.Start();
        var (clock, network) = (game.Resolve<IServerTimeService>(), game.Resolve<INetworkConnectionProvider>());
        Assert.True(clock.IsInSync.Value);

        game.ServiceFaults.Always(Fault.Offline);
        // Six minutes without any answer, so that both the clock and the network notice the
        // outage.
        game.Run(TimeSpan.FromMinutes(6));
        Assert.False(clock.IsInSync.Value);
        Assert.False(network.IsConnected.Value);
        // Out of sync doesn't mean stopped: the clock goes on by itself and stays within a second
        // of the true time.
        Assert.Equal(game.Time.GetUtcNow().UtcDateTime, clock.UtcNow, TimeSpan.FromSeconds(1));

        // Null lifts the fault, and a minute must do for both to recover.
        game.ServiceFaults.Always(null);
        game.Run(TimeSpan.FromMinutes(1));
        Assert.True(clock.IsInSync.Value);
        Assert.True(network.IsConnected.Value);
    }

    [Fact]
    public async Task One_address_that_is_silent_is_no_missing_network()
    {
        await using var game = PlayedGame.Start();
        var outages = 0;
        using var watching = game.Resolve<INetworkConnectionProvider>().IsConnected.IfFalse().Subscribe(_ => outages++);
        // Only the savegame address is silent. The others still answer, so ten minutes of it must
        // not count as an outage.
        game.ServiceFaults.Always(Fault.TimeOut, request => request.RequestUri!.AbsolutePath.EndsWith("/savegame", StringComparison.Ordinal));
        game.Run(TimeSpan.FromMinutes(10));
        Assert.Equal(0, outages);

        // Now all addresses are silent, which counts as one outage however many requests fail.
        game.ServiceFaults.Always(Fault.TimeOut);
        game.Run(TimeSpan.FromMinutes(2));
        Assert.Equal(1, outages);
    }

    sealed record Phone(bool IsIos) : IApplicationPlatformService
    {
        public bool IsAndroid => !IsIos;
    }
}
