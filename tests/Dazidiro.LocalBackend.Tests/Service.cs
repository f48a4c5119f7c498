/*
 * Gives the backend tests a running service in a temporary folder, with helpers that send the
 * requests of a game client. Requests go through one HttpClient, which leads directly into the
 * handler or, after OpenToOthers, through a socket. Restart replaces handler and client but keeps
 * folder, clock and faults, so a test can see what was really saved. Dispose deletes the folder
 * with everything in it.
 */
using System.Net;
using System.Text;
using Dazidiro.Engine.Time;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend.Tests;

/// <summary>A service on a folder of its own, and whoever talks to it.</summary>
sealed class Service : IDisposable
{
    public const string Players = "/api/client/v2/games/dazidiro/players", Games = "/api/client/v1/games/dazidiro";

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("dazidiro-service-");
    /// <summary>
    /// Both are set by Restart, which the constructor calls, and are not null after that.
    /// </summary>
    HttpClient client = null!;
    LocalBackendHandler handler = null!;

    public Service()
    {
        // Folder and empty collections are in place before the handler is built. Offer already
        // needs Time, whose initializer has run by then.
        Directory.CreateDirectory(ContentFolder);
        foreach (var name in new[] { "configuration", "events", "offers", "messages" }) Offer(name, "[]");
        Restart();
    }

    public HandTurnedTime Time { get; } = new(new(2030, 5, 1, 8, 0, 0, TimeSpan.Zero));
    public Faults Faults { get; } = new();
    /// <summary>
    /// Taken from the current handler, and so read anew after each restart.
    /// </summary>
    public BackendKeys Keys { get; private set; } = null!;
    public string Folder => folder.FullName;
    public string ContentFolder => Path.Combine(Folder, "content");

    public void Restart()
    {
        // There is no client yet on the call from the constructor. Disposing a client also
        // disposes the handler it was given.
        client?.Dispose();
        handler = new LocalBackendHandler(new() { DataFolder = Path.Combine(Folder, "data"), ContentFolder = ContentFolder, Clock = Time, Faults = Faults });
        Keys = handler.Keys;
        client = new(handler) { BaseAddress = new("http://service.test") };
    }

    /// <summary>From now on everybody talks to it over sockets.</summary>
    public LocalBackendHost OpenToOthers()
    {
        // The host serves the handler already in use, so data and keys stay the same. The former
        // client is not disposed here, because that would dispose this handler too. The caller
        // disposes the host.
        var host = new LocalBackendHost(handler, LocalBackendHost.FreePort());
        client = new() { BaseAddress = host.Address };
        return host;
    }

    /// <summary>
    /// Replaces the whole collection: an entry missing from json counts as removed.
    /// </summary>
    public void Offer(string collection, string json)
    {
        var file = Path.Combine(ContentFolder, collection + ".json");
        File.WriteAllText(file, json);
        File.SetLastWriteTimeUtc(file, Time.GetUtcNow().UtcDateTime); // two edits within one tick of the disk's clock are told apart
    }

    /// <summary>
    /// Without a key the right one is sent, with "" no Authorization header, and with any other
    /// text just that text.
    /// </summary>
    public Task<HttpResponseMessage> Send(HttpMethod method, string address, string? body = null, string? key = null,
        params (string Name, string Value)[] headers)
    {
        var request = new HttpRequestMessage(method, address);
        if ((key ?? Keys.ApiKey) is { Length: > 0 } apiKey) request.Headers.TryAddWithoutValidation("Authorization", apiKey);
        // Skipping validation lets odd header values out, which HttpClient would otherwise reject
        // before the service saw them.
        foreach (var (name, value) in headers) request.Headers.TryAddWithoutValidation(name, value);
        // Null sends no content at all, while "" sends an empty body with a JSON content type.
        if (body is not null) request.Content = new StringContent(body, Encoding.UTF8, "application/json");
        return client.SendAsync(request, TestContext.Current.CancellationToken);
    }

    /// <summary>
    /// Fails the test through Read unless the answer is OK.
    /// </summary>
    public async Task<JObject> Get(string address) => await Read(await Send(HttpMethod.Get, address));

    /// <summary>
    /// The default device is the same as in Upload, so a new player can save without naming one.
    /// </summary>
    public async Task<string> NewPlayer(string device = "a")
    {
        var answer = await Send(HttpMethod.Post, Players,
            $$"""{"deviceId":"{{device}}","operatingSystem":"android","clientVersion":"1.0.0","geo":"XX","hasConsentPersonalizedContent":false,"progressState":"ZeroProgress"}""");
        return (string)(await Read(answer))["durnhalId"]!;
    }

    /// <summary>Writes a savegame as a device of the player does.</summary>
    public Task<HttpResponseMessage> Upload(string player, string content, string path = "?saveGameKey=0", string device = "a",
        string metadata = """{"Id":"x"}""") =>
        Send(HttpMethod.Put, $"{Games}/players/{player}/savegame{path}", content,
            headers: [("X-Hash", Keys.HashFor(player, device)), ("X-Savegame-Metadata", metadata)]);

    /// <summary>
    /// An empty slot gives "", so that two slots can be compared without a special case.
    /// </summary>
    public async Task<string> Download(string player, int slot = 0)
    {
        var answer = await Send(HttpMethod.Get, $"{Games}/players/{player}/savegame?saveGameKey={slot}");
        return answer.StatusCode == HttpStatusCode.NotFound ? "" : await answer.Content.ReadAsStringAsync(TestContext.Current.CancellationToken);
    }

    /// <summary>
    /// Null means that the slot has no version yet; Single insists on one value in the header.
    /// </summary>
    public static string? Version(HttpResponseMessage answer) => answer.Headers.TryGetValues("X-Savegame-Version", out var values) ? values.Single() : null;

    public void Dispose()
    {
        client.Dispose();
        folder.Delete(recursive: true);
    }

    static async Task<JObject> Read(HttpResponseMessage answer)
    {
        Assert.Equal(HttpStatusCode.OK, answer.StatusCode);
        using var reader = new JsonTextReader(new StringReader(await answer.Content.ReadAsStringAsync(TestContext.Current.CancellationToken)));
        // Must be set before loading: by default Newtonsoft turns text that looks like a date into
        // a DateTime, and the tests could no longer compare it as it was sent.
        reader.DateParseHandling = DateParseHandling.None;
        return JObject.Load(reader);
    }
}
