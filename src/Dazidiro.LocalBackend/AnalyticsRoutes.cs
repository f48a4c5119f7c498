/*
 * Plays the part of an analytics service on this computer. A client first asks the endpoint route
 * where to send events and with which key, then posts batches to the messages route. Keep checks
 * that key, parses the batch and passes it to NotedEvents in the data folder.
 */
using System.Globalization;
using System.Net;
using System.Text;
using Dazidiro.LocalBackend.Http;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend;

/// <summary>Takes the events of the game and keeps them on this computer, where the player can read them.</summary>
sealed class AnalyticsRoutes(string dataFolder, BackendKeys keys)
{
    const string Hub = "/analytics";

    readonly NotedEvents events = new(dataFolder);

    public IEnumerable<Route> All =>
    [
        new(HttpMethod.Get, Hub + "/endpoint", DescribeEndpoint, NeedsKey: false),
        new(HttpMethod.Post, Hub + "/messages", Keep, NeedsKey: false),
    ];

    /// <summary>
    /// The address is built from the one the client called, so it fits whatever host and port were
    /// used. It names the hub, and the messages route lies beneath it.
    /// </summary>
    HttpResponseMessage DescribeEndpoint(Call call) => Answer.Json(new JObject
    {
        ["HttpVerb"] = "POST",
        ["Url"] = call.Address.GetLeftPart(UriPartial.Authority) + Hub,
        ["ContentType"] = "application/json",
        ["Authorization"] = keys.AnalyticsKey,
        ["ValidUntilUtc"] = call.Now.AddDays(1).ToString("O", CultureInfo.InvariantCulture),
    });

    HttpResponseMessage Keep(Call call)
    {
        // The route is declared with NeedsKey: false, so the analytics key is checked here, before
        // the body is read.
        if (!BackendKeys.AreEqual(call.Header("Authorization"), keys.AnalyticsKey)) throw new Refusal(HttpStatusCode.Unauthorized, "Not with this key");
        events.Add(ReadBatch(call.Body()));
        return Answer.Empty();
    }

    static JObject[] ReadBatch(byte[] body)
    {
        try
        {
            // The list is built inside the try, so the lazy Select runs here and its errors are
            // caught. One unreadable message refuses the whole batch before anything is added.
            return [.. JArray.Parse(Encoding.UTF8.GetString(body)).Select(message => NotedEvents.Parse((string?)message["Body"] ?? ""))];
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or InvalidCastException or ArgumentException)
        {
            throw Refusal.Because("The body is a list of messages, each with an event as the text of its Body");
        }
    }
}
