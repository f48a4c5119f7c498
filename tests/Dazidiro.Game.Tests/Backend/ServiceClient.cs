/*
 * Sets up the service's client, a local service and a frame loop on one clock that tests turn by
 * hand. The object is also the HTTP handler of its own connection: a request enters SendAsync,
 * goes on to the local service, and the answer passes through the change function on its way back.
 * Nothing moves by itself, so calls go through Ask, which runs the loop until they are done.
 */
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Systems;
using Dazidiro.Engine.Time;
using Dazidiro.LocalBackend;
using Dazidiro.Testing;
using Dazidiro.Tests;

namespace Dazidiro.Backend.Tests;

/// <summary>The client of the service without a game round it. Tests turn its clock and see every request.</summary>
sealed class ServiceClient : DelegatingHandler
{
    readonly TemporaryProfile profile = new();
    readonly FrameLoop loop;
    readonly Func<HttpRequestMessage, HttpResponseMessage, HttpResponseMessage> change;

    /// <param name="change">What becomes of an answer on its way.</param>
    public ServiceClient(Func<HttpRequestMessage, HttpResponseMessage, HttpResponseMessage>? change = null)
    {
        this.change = change ?? ((_, answer) => answer);
        loop = new(new GameClock(Time));
        ContentFolder = Path.Combine(profile.Path, "content");
        Directory.CreateDirectory(ContentFolder);
        // Needs ContentFolder to exist already, and leaves the service with empty lists until a
        // test offers something.
        Offer("[]");
        var service = new LocalBackendHandler(new() { DataFolder = Path.Combine(profile.Path, "service"), ContentFolder = ContentFolder, Clock = Time,
            Faults = Faults });
        InnerHandler = service;
        var folder = new ProfileFolder(profile.Path);
        Preferences = new PlayerPrefsStorage(new KeyValueStore(folder, loop, Logger));
        var reachability = new ServiceReachability();
        var connection = new BackendConnection { Address = new("http://service.test/"), ApiKey = service.Keys.ApiKey, AuthSalt = service.Keys.AuthSalt,
            HashIterations = service.Keys.HashIterations, Handler = this };
        // The ranges in RemoteDataTests are measured against this version.
        Options = new()
        {
            Routes = new(connection.Address, connection.ApiKey), AuthSalt = connection.AuthSalt,
                HashIterations = connection.HashIterations,
            GameId = "dazidiro", Version = "1.2.0", DataCacheDir = Path.Combine(profile.Path, "cache"),
        };
        Requests = new(Options, connection, reachability, new(Logger));
        Api = new(Options, new PBStorage(Preferences), new(Preferences), new PBEnv(reachability), Requests,
            new NativeDeviceId(new Device(folder)), new(Logger));
    }

    public HandTurnedTime Time { get; } = new(PlayedGame.FirstMorning);
    public TestLogger Logger { get; } = new();
    public PlayerPrefsStorage Preferences { get; }
    public Faults Faults { get; } = new();
    public PBOptions Options { get; }
    public RequestFactory Requests { get; }
    public PombrookAPI Api { get; }
    public string ContentFolder { get; }

    /// <summary>When each request was sent, in seconds since the start.</summary>
    public List<double> Sent { get; } = [];

    /// <summary>The configuration that the service has from now on; everything else it offers is nothing.</summary>
    public void Offer(string configuration)
    {
        foreach (var name in new[] { "configuration", "events", "offers", "messages" })
            File.WriteAllText(Path.Combine(ContentFolder, name + ".json"), name == "configuration" ? configuration : "[]");
        // The disk would stamp the file with the real date, while the service lives by the clock
        // of the test.
        File.SetLastWriteTimeUtc(Path.Combine(ContentFolder, "configuration.json"), Time.GetUtcNow().UtcDateTime);
    }

    /// <summary>Calls the client as the game's frames do, and lets time pass until the answer is there.</summary>
    public async Task<T> Ask<T>(Func<Task<T>> call)
    {
        Task<T> answer = null!;
        // The call starts inside the loop, which also has to set the answer before the next line
        // looks at it.
        loop.Do(() => answer = call());
        // Steps of one second, 600 at most, so a call that hangs fails the test instead of
        // blocking it.
        for (var second = 0; !answer.IsCompleted && second < 600; second++) loop.Run(TimeSpan.FromSeconds(1));
        Assert.True(answer.IsCompleted, "Nothing has come of it in ten minutes");
        // The task is complete by now; awaiting it hands over the result or throws the call's own
        // exception.
        return await answer;
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        // Noted before the request goes on, so tries that end in a fault are counted too. The
        // change function sees only answers that arrive, not exceptions.
        Sent.Add(Math.Round((Time.GetUtcNow() - PlayedGame.FirstMorning).TotalSeconds));
        return change(request, await base.SendAsync(request, cancellationToken));
    }

    protected override void Dispose(bool disposing)
    {
        // The base class disposes the local service first, and only then is the folder with its
        // data given up.
        base.Dispose(disposing);
        profile.Dispose();
    }
}
