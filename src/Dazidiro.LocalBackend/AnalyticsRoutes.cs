using System.Globalization;
using System.Net;
using Dazidiro.LocalBackend.Http;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend;

/// <summary>Takes what the game counts and keeps it in a file on this computer, of which the older half goes when it gets too long.</summary>
sealed class AnalyticsRoutes(string dataFolder, BackendKeys keys)
{
    const string Hub = "/analytics";
    const int LargestFile = 5_000_000;

    readonly string file = Path.Combine(dataFolder, "analytics.jsonl");

    public IEnumerable<Route> All =>
    [
        new(HttpMethod.Get, Hub + "/endpoint", DescribeEndpoint, NeedsKey: false),
        new(HttpMethod.Post, Hub + "/messages", Keep, NeedsKey: false),
    ];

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
        if (!BackendKeys.AreEqual(call.Header("Authorization"), keys.AnalyticsKey)) throw new Refusal(HttpStatusCode.Unauthorized, "Not with this key");
        var body = call.Body();
        if (File.Exists(file) && new FileInfo(file).Length + body.Length > LargestFile / 2) File.Move(file, file + ".old", overwrite: true);
        using var messages = new FileStream(file, FileMode.Append);
        messages.Write(body);
        messages.WriteByte((byte)'\n');
        return Answer.Empty();
    }
}
