/*
 * Checks how a game starts, and which player and savegame it ends up with, when the service is
 * offline, refuses, has forgotten the player or holds another savegame. The tests start games one
 * after another on a shared temporary profile and change its files or the service's faults in
 * between. Start binds the chosen initialisation type and account; Play adds a fault for the first
 * seconds and returns once the loading screen is gone. Time passes through Run and RunUntil, so a
 * request needs them before its answer can be looked at.
 */
using System.Net;
using Dazidiro.App;
using Dazidiro.Frame;
using Dazidiro.LocalBackend;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Backend.Tests;

public sealed class InitStrategyTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for every case, so no case sees the profile of another.
    /// </summary>
    readonly TemporaryProfile profile = new();

    public void Dispose() => profile.Dispose();

    [Fact]
    public async Task A_game_that_waits_for_nobody_begins_without_the_service_and_finds_it_later()
    {
        await using var game = Play(InitType.Auto, Fault.Offline);
        game.Run(TimeSpan.FromMinutes(5));
        Assert.False(game.Resolve<IAccountService>().IsAuthenticated);
        // With no answer from the service, its time has to follow the game's own clock to within a
        // second.
        Assert.Equal(game.Time.GetUtcNow().UtcDateTime, game.Resolve<IServerTimeService>().UtcNow, TimeSpan.FromSeconds(1));

        game.ServiceFaults.Always(null);
        // Two minutes leave room for the time update, which Start sets to every 60 seconds.
        game.Run(TimeSpan.FromMinutes(2));
        Assert.True(game.Resolve<IServerTimeService>().IsInSync.Value);
        Assert.True(game.Resolve<IPlatformAccountProvider>().IsAuthenticated.Value);
        Assert.NotEmpty(game.Resolve<IPombrookAPI>().RemoteOffers.Items);
        var player = game.Resolve<IAccountService>().Id;
        game.Run(TimeSpan.FromMinutes(5));
        // Reaching the service late must settle on one player, not make another as time goes on.
        Assert.Equal(player, game.Resolve<IAccountService>().Id);
    }

    [Theory]
    [InlineData(InitType.Auto)]
    [InlineData(InitType.Custom)]
    public async Task Whoever_else_plays_on_a_profile_is_another_player_even_if_the_service_refuses_him_at_first(InitType initType)
    {
        string first;
        // Each game is disposed before the next one opens the same profile; only the id is carried
        // over.
        await using (var game = PlayedGame.Start(profile.Path, account: "first")) first = game.Resolve<IAccountService>().Id;

        await using (var game = Play(initType, Fault.Status(HttpStatusCode.Forbidden), "second"))
        {
            // Matters for Auto, which comes back from Play with its fault still set; for Custom it
            // was lifted there already.
            game.ServiceFaults.Always(null);
            game.Run(TimeSpan.FromMinutes(2));
            Assert.True(game.Resolve<IAccountService>().IsAuthenticated);
            Assert.NotEqual(first, game.Resolve<IAccountService>().Id);
            var changes = game.Resolve<IDurnhalIdReconciliationService>().GetReconciliationLog();
            // The log must tell these steps in this order: the first player linked, the change of
            // account, a time without a player, the new link. (?s) lets the dots run across lines.
            // The account's name itself must stay out of the log.
            Assert.Matches("(?s)linked .*another account signed in.*no player yet.*linked ", changes);
            Assert.DoesNotContain("second", changes, StringComparison.Ordinal);
        }
        await using (var game = PlayedGame.Start(profile.Path, account: "first")) Assert.Equal(first, game.Resolve<IAccountService>().Id);
    }

    [Theory]
    [InlineData(InitType.Custom, true)]
    [InlineData(InitType.Custom, false)]
    [InlineData(InitType.Auto, true)]
    [InlineData(InitType.Auto, false)]
    public async Task A_service_that_does_not_know_the_player_makes_him_anew(InitType initType, bool hasHeardOfItBefore)
    {
        string before;
        await using (var game = PlayedGame.Start(profile.Path)) before = game.Resolve<IAccountService>().Id;
        // Deleting the service's folder makes it forget the player, while the game's own files
        // still name him. The cases without PBCache take away the client's cached data as well.
        Directory.Delete(Path.Combine(profile.Path, "service"), recursive: true);
        if (!hasHeardOfItBefore) Directory.Delete(Path.Combine(profile.Path, "PBCache"), recursive: true);

        await using (var game = Start(initType))
        {
            game.ExpectsFailures = true;
            // Only requests that name the old player get NotFound, so making a new one can
            // succeed.
            game.ServiceFaults.Always(
                Fault.Status(HttpStatusCode.NotFound), request => request.RequestUri!.AbsolutePath.Contains(before, StringComparison.Ordinal));
            game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
            game.Run(TimeSpan.FromSeconds(5));
            // Neither no id nor the old one will do.
            Assert.DoesNotContain(game.Resolve<IAccountService>().Id, new[] { "", before });
            Task<CloudSaveSyncState> asking = null!;
            // Do has to start the request before RunUntil looks at the task; the frames then run
            // until it is done, and the await below only fetches the result.
            game.Do(() => asking = game.Resolve<ICloudSaveSynchronizer>().EvaluateStatus());
            game.RunUntil(() => asking.IsCompleted);
            Assert.Equal(CloudSaveSyncState.Synced, await asking);
        }
    }

    [Fact]
    public async Task A_service_that_makes_no_player_either_leaves_him_who_he_is()
    {
        string before;
        await using (var game = PlayedGame.Start(profile.Path)) before = game.Resolve<IAccountService>().Id;
        await using (var game = PlayedGame.Start(binder => binder.Install<ProjectInstaller>(), profile.Path))
        {
            game.ExpectsFailures = true;
            // Here the looking up and the making of players both fail, unlike in the test above,
            // so the game has no new id to change to and must finish loading with the old one.
            game.ServiceFaults.Always(
                Fault.Status(HttpStatusCode.NotFound), request => request.RequestUri!.AbsolutePath.Contains("/players", StringComparison.Ordinal));
            game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
            Assert.Equal(before, game.Resolve<IAccountService>().Id);
        }
    }

    [Fact]
    public async Task A_game_that_has_begun_before_the_cloud_was_asked_does_not_write_over_what_lies_there()
    {
        string atHome;
        await using (var game = PlayedGame.Start(profile.Path, account: "traveller"))
        {
            game.Run(TimeSpan.FromMinutes(3));
            atHome = await IdInCloud(game);
            // Makes sure that the savegame really was uploaded, or the comparison further down
            // would prove nothing.
            Assert.Equal(game.Resolve<Savegame>().Id, atHome);
        }
        // All that is left is the service, so this is another computer.
        foreach (var file in Directory.GetFiles(profile.Path)) File.Delete(file);
        // GetFiles above takes only the top folder, so the service's own folder survives both
        // deletions.
        Directory.Delete(Path.Combine(profile.Path, "PBCache"), recursive: true);

        await using (var game = Play(InitType.Auto, fault: null, "traveller"))
        {
            game.Run(TimeSpan.FromMinutes(5));
            // The new computer started a savegame of its own. After five minutes the cloud must
            // still hold the one from home, and the uploader must report a conflict instead of
            // replacing it.
            Assert.NotEqual(game.Resolve<Savegame>().Id, atHome);
            Assert.Equal(atHome, await IdInCloud(game));
            Assert.True(game.Resolve<ICloudSaveUploader>().HasConflict.Value);
        }

        static async Task<string> IdInCloud(PlayedGame game)
        {
            Task<CloudSaveInfoDto> asking = null!;
            // Asks for the metadata alone, which carries the savegame's id, so nothing is
            // downloaded into the running game.
            game.Do(() => asking = game.Resolve<IPombrookAPI>().CloudSave.GetMetadata(CloudSaveUploader.SavegameSlotMain));
            game.RunUntil(() => asking.IsCompleted);
            return game.Resolve<CloudSaveMetadataFactory>().Create((await asking).Metadata)!.Id;
        }
    }

    /// <summary>A game that has begun although something went wrong in its first seconds: with everything, or with making a player.</summary>
    PlayedGame Play(InitType initType, Fault? fault, string? account = null)
    {
        var game = Start(initType, account);
        // Offline strikes every request, any other fault only paths that end in /players; a path
        // that goes on with a player's id is let through. A null fault leaves everything working.
        game.ServiceFaults.Always(fault, request => fault == Fault.Offline || request.RequestUri!.AbsolutePath.EndsWith("/players", StringComparison.Ordinal));
        game.Run(TimeSpan.FromSeconds(10));
        // Custom gets a working service before the wait for the loading screen. Auto has to get
        // past it with the fault in place, and the caller lifts it.
        if (initType == InitType.Custom) game.ServiceFaults.Always(null);
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        return game;
    }

    PlayedGame Start(InitType initType, string? account = null) => PlayedGame.Start(binder =>
    {
        if (account is not null) binder.Instance(new ChosenAccount(account));
        binder.Install<ProjectInstaller>();
        // Comes after the installer, so that these options take the place of those bound before.
        binder.Instance(new PBClientIntegrationOptions(initType, ServerTimeUpdateIntervalSeconds: 60, ServerTimeToleranceSeconds: 300)).Replace();
    }, profile.Path);
}
