/*
 * Checks a clock that takes its time from the Date header of a web server and carries on by itself
 * between answers. The nested Server stands behind the HttpClient, so no network is used; it
 * counts the requests and can answer without a date. The test is one long story, each step
 * building on the clock's state from the one before.
 */
using System.Net;

namespace Dazidiro.Common.Tests;

public class ServerTimeProviderTests
{
    static readonly DateTimeOffset ServerNoon = new(2030, 6, 1, 12, 0, 0, TimeSpan.Zero);

    [Fact]
    public async Task The_clock_goes_on_between_the_answers_and_survives_a_restart()
    {
        var server = new Server { Time = ServerNoon };
        await using var game = CommonGame.Start(binder =>
        {
            binder.Instance(new ServerTimeConfig("https://time.example/v0/time"));
            binder.Make(_ => new HttpClient(server));
            binder.Install<ServerTimeInstaller>();
        });
        var clock = game.Resolve<IServerTimeProvider>();
        // Until the first answer NowUtc is DateTime.MinValue, while ServerClock falls back on the
        // game's own time.
        Assert.Equal(DateTime.MinValue, clock.NowUtc.Value);
        Assert.Equal(game.Time.GetUtcNow(), game.Resolve<ServerClock>().GetUtcNow());
        // A single frame is enough, since Server answers with a finished task.
        game.Run(1 / 60.0);
        Assert.Equal(ServerNoon.UtcDateTime, clock.NowUtc.Value);
        Assert.Equal(ServerNoon, game.Resolve<ServerClock>().GetUtcNow());

        // From now on answers carry no Date header. The second request therefore brings nothing
        // new: the clock has counted on to 61 seconds, but the last synced time stays at noon.
        server.Time = null;
        game.Run(61);
        Assert.Equal(2, server.Requests);
        Assert.Equal(61, (clock.NowUtc.Value - ServerNoon.UtcDateTime).TotalSeconds, 1);
        Assert.Equal(ServerNoon.UtcDateTime, clock.LastSyncedServerTimeUtc.Value);

        game.Restart(away: TimeSpan.FromHours(1));
        clock = game.Resolve<IServerTimeProvider>();
        // The hour away is not added: without a date from the server the clock resumes about where
        // it stopped.
        Assert.InRange((clock.NowUtc.Value - ServerNoon.UtcDateTime).TotalSeconds, 59, 62);

        game.Resolve<ICheatServerTimeUpdater>().SetNow(ServerNoon.UtcDateTime);
        var asked = server.Requests;
        game.Run(120);
        // A time set by hand ends the asking, so no answer can overwrite it, yet the clock still
        // runs on from it.
        Assert.Equal(asked, server.Requests);
        Assert.Equal(120, (clock.NowUtc.Value - ServerNoon.UtcDateTime).TotalSeconds, 1);
    }

    sealed class Server : HttpMessageHandler
    {
        public DateTimeOffset? Time { get; set; }
        public int Requests { get; private set; }

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            Requests++;
            var response = new HttpResponseMessage(HttpStatusCode.OK);
            response.Headers.Date = Time;
            return Task.FromResult(response);
        }
    }
}
