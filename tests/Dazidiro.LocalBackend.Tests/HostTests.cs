/*
 * Puts the same backend behind a real socket and checks that it answers as it does within the
 * process, and that damaged requests do not stop it. The constructor opens the host through the
 * Service, whose helpers then go over the network too.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Dazidiro.LocalBackend.Tests;

public sealed class HostTests : IDisposable
{
    readonly Service service = new();
    readonly LocalBackendHost host;

    public HostTests()
    {
        host = service.OpenToOthers();
    }

    public void Dispose()
    {
        // The host goes first, because the service deletes the folder that the host serves from.
        host.Dispose();
        service.Dispose();
    }

    [Fact]
    public async Task Over_sockets_it_speaks_as_within_the_process()
    {
        var player = await service.NewPlayer();
        // The umlauts show that text survives the way through the socket in both directions.
        Assert.Equal("1", Service.Version(await service.Upload(player, "näher am Käse")));
        Assert.Equal("näher am Käse", await service.Download(player));
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, (await service.Upload(player, new string('x', 2_000_001))).StatusCode);
        var time = await service.Send(HttpMethod.Head, "/api/client/v1/v0/time", key: "");
        Assert.Equal((HttpStatusCode.OK, service.Time.GetUtcNow()), (time.StatusCode, time.Headers.Date));
        // The escaped slashes must reach the handler as part of the player's name and not split
        // the path.
        Assert.Equal(HttpStatusCode.OK, (await service.Upload("..%2F..%2Fevil", "game")).StatusCode);
    }

    [Fact]
    public async Task It_answers_to_its_name_as_to_its_number()
    {
        using var client = new HttpClient();
        var time = new Uri($"http://localhost:{host.Address.Port}/api/client/v1/v0/time");
        using var answer = await client.SendAsync(new(HttpMethod.Head, time), TestContext.Current.CancellationToken);
        Assert.Equal(HttpStatusCode.OK, answer.StatusCode);
    }

    [Fact]
    public async Task Whatever_is_sent_the_next_caller_is_answered()
    {
        // A fixed seed makes every run send the same damage.
        var random = new Random(7);
        var sound = $"PUT {Service.Games}/players/p/savegame?saveGameKey=0 HTTP/1.1\r\nHost: 127.0.0.1:{host.Address.Port}\r\nAuthorization: {service.Keys.ApiKey}\r\nX-Hash: 1\r\nContent-Length: 4\r\n\r\ngame";
        for (var i = 0; i < 1000; i++)
        {
            var bytes = Encoding.UTF8.GetBytes(sound);
            // Overwrites one to five bytes anywhere in a request that was sound.
            for (var changes = random.Next(1, 6); changes > 0; changes--) bytes[random.Next(bytes.Length)] = (byte)random.Next(256);
            using var caller = new TcpClient();
            await caller.ConnectAsync(IPAddress.Loopback, host.Address.Port, TestContext.Current.CancellationToken);
            // The upper bound of Next is exclusive, so at least the last byte is missing, and
            // sometimes nothing is sent at all. The caller then hangs up without reading an
            // answer.
            await caller.GetStream().WriteAsync(bytes.AsMemory(0, random.Next(bytes.Length)), TestContext.Current.CancellationToken);
        }
        Assert.NotEmpty(await service.NewPlayer());
    }
}
