using Dazidiro.LocalBackend;
using Dazidiro.Testing;

namespace Dazidiro.Backend.Tests;

public class AccountTests
{
    [Fact]
    public async Task A_player_keeps_his_account_and_carries_it_to_another_computer()
    {
        using var service = new TemporaryProfile();
        using var otherComputer = new TemporaryProfile();
        string player, account;
        await using (var game = PlayedGame.Start(serviceFolder: service.Path))
        {
            (player, account) = (game.Resolve<IAccountService>().Id, game.Resolve<IPlatformAccountProvider>().AuthenticationId.Value);
            game.Restart();
            Assert.Equal(player, game.Resolve<IAccountService>().Id);
        }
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
    public async Task Without_the_service_the_game_goes_on_and_catches_up_later()
    {
        await using var game = PlayedGame.Start();
        var (clock, network) = (game.Resolve<IServerTimeService>(), game.Resolve<INetworkConnectionProvider>());
        Assert.True(clock.IsInSync.Value);

        game.ServiceFaults.Always(Fault.Offline);
        game.Run(TimeSpan.FromMinutes(6));
        Assert.False(clock.IsInSync.Value);
        Assert.False(network.IsConnected.Value);
        Assert.Equal(game.Time.GetUtcNow().UtcDateTime, clock.UtcNow, TimeSpan.FromSeconds(1));

        game.ServiceFaults.Always(null);
        game.Run(TimeSpan.FromMinutes(1));
        Assert.True(clock.IsInSync.Value);
        Assert.True(network.IsConnected.Value);
    }
}
