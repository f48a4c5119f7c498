/*
 * Gives a route checked access to one HTTP request: path values found by the router, query,
 * headers and body. The query is split once, when the call is made; the body is read on demand,
 * and JsonBody goes through Body, so the size limit holds for JSON too. A value of the wrong form
 * throws a Refusal, which LocalBackendHandler turns into an error answer, so routes need no checks
 * of form of their own.
 */
using System.Globalization;
using System.Net;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend.Http;

/// <summary>One request, in the words of the route that answers it. Whatever is wrong with it is refused by a <see cref="Refusal"/>.</summary>
sealed class Call(HttpRequestMessage request, IReadOnlyDictionary<string, string> path, DateTime now)
{
    public const int LargestBody = 2_000_000;

    readonly Dictionary<string, string> query = ReadQuery(request.RequestUri!.Query);

    public DateTime Now => now;
    public Uri Address => request.RequestUri!;

    /// <summary>Whom the path names. Anybody may be named: whoever isn't known yet is adopted.</summary>
    public string Player => path["player"] is { Length: > 0 and <= 128 } player ? player : throw Refusal.Because("The player's id is missing or too long");

    /// <summary>
    /// The name must stand in the route's pattern: another one throws KeyNotFoundException, which
    /// ends as an internal server error and not as a refusal.
    /// </summary>
    public string Path(string name) => path[name];
    public string Query(string name) => query.GetValueOrDefault(name, "");
    public string Header(string name) => request.Headers.NonValidated.TryGetValues(name, out var values) ? values.ToString() : "";

    /// <summary>
    /// Digits only: "12" gives 12, while "-1", "+1", " 1", a missing parameter and anything above
    /// int.MaxValue are refused.
    /// </summary>
    public int QueryNumber(string name) =>
        int.TryParse(Query(name), NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number
            : throw Refusal.Because($"{name} is a number from 0 on");

    public bool QueryFlag(string name) => Query(name) switch { "true" => true, "false" => false, _ => throw Refusal.Because($"{name} is true or false") };

    public DateTime? QueryTime(string name)
    {
        if (Query(name) is not { Length: > 0 } text) return null;
        // A time without an offset counts as UTC, one with an offset is converted: 12:00+02:00
        // becomes 10:00.
        return DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time)
            ? time : throw Refusal.Because($"{name} is a date");
    }

    public byte[] Body()
    {
        if (request.Content is null) return [];
        using var stream = request.Content.ReadAsStream();
        var body = new MemoryStream();
        var part = new byte[81920];
        while (stream.Read(part) is > 0 and var count)
        {
            // Checked before the part is kept, so a body of exactly LargestBody bytes still
            // passes.
            if (body.Length + count > LargestBody) throw new Refusal(HttpStatusCode.RequestEntityTooLarge, $"At most {LargestBody} bytes");
            body.Write(part, 0, count);
        }
        return body.ToArray();
    }

    public JObject JsonBody()
    {
        try
        {
            // Otherwise strings that look like dates would become date tokens, and Text would
            // refuse them.
            using var reader = new JsonTextReader(new StringReader(Encoding.UTF8.GetString(Body()))) { DateParseHandling = DateParseHandling.None };
            return JObject.Load(reader);
        }
        catch (JsonException)
        {
            throw Refusal.Because("The body is no JSON object");
        }
    }

    static Dictionary<string, string> ReadQuery(string query)
    {
        var found = new Dictionary<string, string>();
        foreach (var pair in query.TrimStart('?').Split('&', StringSplitOptions.RemoveEmptyEntries))
        {
            // A plus stays a plus: dates with an offset come unescaped.
            var parts = pair.Split('=', 2);
            // Unescaped only after the split, so an escaped "&" or "=" stays within its value. The
            // first of several wins: "a=1&a=2" gives 1.
            found.TryAdd(Uri.UnescapeDataString(parts[0]), parts.Length > 1 ? Uri.UnescapeDataString(parts[1]) : "");
        }
        return found;
    }
}

static class JsonBodyExtensions
{
    public static string Text(this JObject body, string name) =>
        body[name] is JValue { Type: JTokenType.String } text && !string.IsNullOrWhiteSpace((string?)text) ? (string)text!
            : throw Refusal.Because($"{name} is a text");

    public static bool Flag(this JObject body, string name) =>
        body[name] is JValue { Type: JTokenType.Boolean } flag ? (bool)flag : throw Refusal.Because($"{name} is true or false");
}
