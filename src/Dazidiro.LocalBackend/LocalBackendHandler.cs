/*
 * Answers HTTP requests without a network, by routes that work on files in the data and content
 * folders. SendAsync first asks the settings for a fault; unless that replaces the answer, Respond
 * finds the route, checks the key and runs it under one lock. Finish then completes the answer,
 * whether it is a success, a refusal or a failure. The constructor wires up the stores and routes,
 * which share one PlayerBook and one set of keys. Time comes from the clock in the settings
 * throughout.
 */
using System.Globalization;
using System.Net;
using Dazidiro.LocalBackend.Http;
using Dazidiro.LocalBackend.Players;
using Dazidiro.LocalBackend.Remote;
using Dazidiro.LocalBackend.Savegames;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend;

/// <summary>
/// The whole live-operations service within the process: request in, response out, in the same turn and from any thread.
/// Put under an <see cref="HttpClient"/> it answers under every address.
/// </summary>
public sealed class LocalBackendHandler : HttpMessageHandler
{
    /// <summary>
    /// Held while a route is found and answers, and during Prepare, so what the routes keep in
    /// memory and in files is used by one request at a time.
    /// </summary>
    readonly Lock guard = new();
    readonly LocalBackendSettings settings;
    readonly Router router;
    readonly RemoteRoutes remote;

    public LocalBackendHandler(LocalBackendSettings settings)
    {
        this.settings = settings;
        var folder = settings.DataFolder;
        // Has to come first: the keys and the players' book are kept in this folder.
        Directory.CreateDirectory(folder);
        Keys = BackendKeys.LoadOrCreate(folder, settings.Logger);
        var players = new PlayerBook(folder, Keys, settings.Logger);
        remote = new(settings.ContentFolder, folder, settings.Logger);
        router = new(
        [
            .. new PlayerRoutes(players).All,
            .. new SavegameRoutes(new(Path.Combine(folder, "savegames"), settings.Logger), players).All,
            .. remote.All,
            .. new PackRoutes(settings.ContentFolder).All,
            .. new FileRoutes(settings.ContentFolder).All,
            .. new AnalyticsRoutes(folder, Keys).All,
            .. TimeRoutes,
            new(HttpMethod.Get, "/check", LookUpPlace, NeedsKey: false),
        ]);
    }

    /// <summary>What a client needs to be heard.</summary>
    public BackendKeys Keys { get; }

    /// <summary>Makes the first answers as quick as all others. To be called on another thread while the program still has something else to do.</summary>
    public void Prepare()
    {
        // Requests that arrive meanwhile wait for the lock.
        lock (guard) remote.Prepare(settings.Clock.GetUtcNow().UtcDateTime);
    }

    static IEnumerable<Route> TimeRoutes =>
        from path in new[] { "/api/client/v1/v0/time", "/v0/time" }
        from method in new[] { HttpMethod.Head, HttpMethod.Get }
        select new Route(method, path, _ => Answer.Empty(), NeedsKey: false); // every answer has the time in its head

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation)
    {
        // Unreachable and Refused never get to a route, so nothing is changed. Garbled and Slow
        // run it first: what it has stored stays, even if the client can't read the answer or
        // gives up waiting, and a repeated request meets the changed state.
        switch (settings.Faults.For(request))
        {
            case Fault.Unreachable: throw new HttpRequestException(HttpRequestError.ConnectionError, "There is no network");
            case Fault.Refused(var code): return Task.FromResult(Finish(request, Answer.Error(code, "As the script of faults says")));
            case Fault.Garbled(var change): return Task.FromResult(Garble(Respond(request), change));
            case Fault.Slow(var time): return Late(Respond(request), time, cancellation);
            default: return Task.FromResult(Respond(request));
        }
    }

    protected override HttpResponseMessage Send(HttpRequestMessage request, CancellationToken cancellation) =>
        SendAsync(request, cancellation).GetAwaiter().GetResult();

    async Task<HttpResponseMessage> Late(HttpResponseMessage response, TimeSpan time, CancellationToken cancellation)
    {
        // Waits by the clock of the settings: one that is moved by hand has to be moved on before
        // the answer comes.
        await Task.Delay(time, settings.Clock, cancellation);
        return response;
    }

    HttpResponseMessage Respond(HttpRequestMessage request)
    {
        HttpResponseMessage answer;
        try
        {
            lock (guard)
            {
                var (route, path) = router.Find(request);
                var call = new Call(request, path, settings.Clock.GetUtcNow().UtcDateTime);
                // The key is checked only once a route is found, because the route says whether it
                // needs one. An unknown path therefore gives NotFound, with or without a key.
                if (route.NeedsKey && !BackendKeys.AreEqual(call.Header("Authorization"), Keys.ApiKey))
                    throw new Refusal(HttpStatusCode.Unauthorized, "Not with this key");
                answer = route.Answer(call);
            }
        }
        catch (Refusal refusal)
        {
            answer = Answer.Error(refusal.Code, refusal.Message);
        }
        catch (Exception e)
        {
            // Unlike a refusal's message, the exception's goes to the log only.
            settings.Logger?.Error($"Service: {request.Method} {request.RequestUri?.AbsolutePath} failed", e);
            answer = Answer.Error(HttpStatusCode.InternalServerError, "The service has failed; its log says more");
        }
        return Finish(request, answer);
    }

    HttpResponseMessage Finish(HttpRequestMessage request, HttpResponseMessage answer)
    {
        answer.RequestMessage = request;
        // TimeRoutes send nothing but this, so it has to be set on error answers and empty ones
        // alike.
        answer.Headers.Date = settings.Clock.GetUtcNow();
        // Content reads as empty afterwards, not as null, so LocalBackendHost can write such an
        // answer like the others.
        if (request.Method == HttpMethod.Head) answer.Content = null;
        return answer;
    }

    static HttpResponseMessage Garble(HttpResponseMessage answer, Action<HttpResponseMessage> change)
    {
        change(answer);
        return answer;
    }

    HttpResponseMessage LookUpPlace(Call call) => Answer.Json(new JObject
    {
        ["country_code"] = settings.Country,
        ["time_zone"] = new JObject { ["current_time"] = call.Now.ToString("O", CultureInfo.InvariantCulture) },
    });
}
