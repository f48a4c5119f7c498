/*
 * Changes an HTTP answer in place, in a way drawn from a seeded Random, so that tests can see how
 * a client copes. Spoil draws the kind of damage and passes the answer on to helpers for headers,
 * raw bytes or JSON members. All draws come from the one generator, so a run repeats only if the
 * same answers arrive in the same order.
 */
using System.Net;
using System.Net.Http.Headers;
using System.Text;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend.Tests;

/// <summary>Spoils answers in every way that a broken service, or somebody between it and the game, might think of.</summary>
/// <param name="refuses">Whether some requests are answered by a failure.</param>
sealed class Garbler(int seed, bool refuses)
{
    static readonly JToken[] Nonsense =
    [
        JValue.CreateNull(), "", "null", "{0", "0001-01-01T00:00:00Z", "9999-12-31T23:59:59.9999999+14:00", "2030-13-45", -1, 0, long.MaxValue, -1e308, true,
        new JArray(), new JObject(), new JArray(1, "x"), new JObject { ["$type"] = "System.Object", ["id"] = 7 }, ">=99999999999999999999",
        new string('x', 5000),
    ];

    static readonly string[] Headers = ["Date", "X-Savegame-Version", "X-Savegame-Metadata", "X-Savegame-Last-Modified", "X-Savegame-Checksum", "X-Unknown"];
    static readonly string[] HeaderValues =
        ["", "-1", "0", "7", "2147483648", "NaN", "{}", "{\"Id\":7}", "[", "Mon, 01 Jan 0001 00:00:00 GMT", "Fri, 31 Dec 9999 23:59:59 GMT", "ü"];
    static readonly HttpStatusCode[] Codes =
        [HttpStatusCode.NoContent, HttpStatusCode.Redirect, HttpStatusCode.NotFound, HttpStatusCode.Conflict, HttpStatusCode.InternalServerError];

    readonly Random random = new(seed);

    public void Spoil(HttpResponseMessage answer)
    {
        // A guard that fails falls through to default: without refuses, 1 changes a JSON value
        // instead, and so do nineteen in twenty of the 5s.
        switch (random.Next(8))
        {
            case 0: break; // some are as they should be
            case 1 when refuses: answer.StatusCode = Pick(Codes); break;
            case 2: SpoilHeader(answer.Headers); break;
            case 3: answer.Content = new ByteArrayContent(SpoilBytes(Read(answer))); break;
            // Cuts the body anywhere from nothing to its full length, hence the + 1. Reading it
            // twice works because the content is buffered by the first read.
            case 4: answer.Content = new ByteArrayContent(Read(answer)[..random.Next(Read(answer).Length + 1)]); break;
            case 5 when random.Next(20) == 0: answer.Content = new ByteArrayContent(new byte[2_000_001]); break;
            default: SpoilValue(answer); break;
        }
    }

    void SpoilHeader(HttpResponseHeaders headers)
    {
        var name = Pick(Headers);
        // For a header that is there, 9 in 16 draws replace it, 3 drop it, 3 double it and 1
        // leaves it alone.
        if (random.Next(4) > 0) headers.Remove(name); // else it comes twice
        if (random.Next(4) > 0) headers.TryAddWithoutValidation(name, Pick(HeaderValues));
    }

    /// <summary>Sound JSON that means something else.</summary>
    void SpoilValue(HttpResponseMessage answer)
    {
        var text = Encoding.UTF8.GetString(Read(answer));
        // Bodies that are not JSON objects, such as arrays or empty ones, stay as they are.
        if (!text.StartsWith('{')) return;
        var json = JObject.Parse(text);
        // HasValues stops the loop once the last member is removed, as Pick cannot choose from an
        // empty array.
        for (var changes = random.Next(1, 4); changes > 0 && json.HasValues; changes--)
        {
            // Gathered anew each time, since a change may have removed members or brought in new
            // ones. Those may lie inside a piece of Nonsense, so the clone below keeps the shared
            // tokens from being altered.
            var members = json.Descendants().OfType<JProperty>().ToArray();
            var member = Pick(members);
            if (random.Next(4) == 0) member.Remove();
            else member.Value = Pick(Nonsense).DeepClone();
        }
        answer.Content = new StringContent(json.ToString());
    }

    byte[] SpoilBytes(byte[] bytes)
    {
        for (var changes = random.Next(1, 9); changes > 0 && bytes.Length > 0; changes--) bytes[random.Next(bytes.Length)] = (byte)random.Next(256);
        return bytes;
    }

    static byte[] Read(HttpResponseMessage answer) => answer.Content.ReadAsByteArrayAsync().GetAwaiter().GetResult();

    T Pick<T>(T[] from) => from[random.Next(from.Length)];
}
