/*
 * Throws 5000 random requests at the backend, put together from the lists of paths, names, values
 * and bodies. Any answer will do except an internal server error, and nothing may appear in the
 * service's folder beside its two subfolders. Sound and broken parts are mixed, so that some
 * requests get past the first checks.
 */
using System.Net;

namespace Dazidiro.LocalBackend.Tests;

public sealed class OddRequestTests : IDisposable
{
    /// <summary>
    /// {0} is filled with a random value, the same one wherever it occurs twice in a path; paths
    /// without it stay as they are.
    /// </summary>
    static readonly string[] Paths =
    [
        Service.Players, Service.Players + "/{0}/accounts", Service.Players + "/{0}/data-privacy-setting", Service.Players + "/{0}/devices",
        Service.Players + "/{0}/segments",
        "/api/client/v2/games/{0}/tracking/account-switches", Service.Games + "/players/{0}/savegame", Service.Games + "/players/{0}/savegame/{0}",
        Service.Games + "/players/{0}/savegame/transaction", Service.Games + "/players/{0}/offers", Service.Games + "/players/{0}/events",
        Service.Games + "/configuration",
        "/files/{0}", "/analytics/{0}", "/analytics/messages", "/check", "/{0}/time",
    ];

    static readonly string[] Names =
    [
        "saveGameKey", "mainSaveGameKey", "backupSaveGameKey", "shouldSwapMainWithBackup", "shouldDownloadMain", "shouldUploadBackup", "transactionId",
        "lastSyncTime", "offerId",
    ];

    /// <summary>
    /// Values go into the address unescaped. Among them are 2147483648, one more than an int holds,
    /// dates at the ends of the range, broken escapes and steps to a parent folder. "p" and "t1"
    /// are ordinary ones.
    /// </summary>
    static readonly string[] Values =
    [
        "", "0", "1", "-1", "99", "2147483648", "true", "false", "p", "..", "../..", "%2e%2e%2f", "%00", "%", "%ff", "a%0d%0ab",
        "2030-05-01T08:00:00.0000000Z", "0001-01-01", "9999-12-31T23:59:59+14:00",
        "null", "{}", "{service}", new('x', 200), "ü", "t1",
    ];

    /// <summary>
    /// Valid bodies stand beside broken ones; the 500 open brackets test how deep nesting is
    /// handled.
    /// </summary>
    static readonly string[] Bodies =
    [
        "", "{}", "[]", "null", "{", "\0", "game",
        new('[', 500), """{"deviceId":null}""", """{"deviceId":"a","operatingSystem":"android","hasConsentPersonalizedContent":true}""",
        """{"hasConsentPersonalizedContent":"no"}""", """{"authenticationProvider":"testing","accountId":"a"}""", """{"fromPlayer":"p","toPlayer":".."}""",
    ];

    readonly Service service = new();

    public void Dispose() => service.Dispose();

    [Fact]
    public async Task However_odd_a_request_is_it_is_answered_and_never_by_a_failure()
    {
        // The seed is fixed, so a failing request comes again in the next run.
        var random = new Random(11);
        string Any(string[] from) => from[random.Next(from.Length)];
        HttpMethod[] methods = [HttpMethod.Get, HttpMethod.Put, HttpMethod.Post, HttpMethod.Head, HttpMethod.Delete];
        var answers = new Dictionary<HttpStatusCode, int>();
        for (var i = 0; i < 5000; i++)
        {
            // Takes none to seven pairs, and a name may occur more than once.
            var query = string.Join('&', Enumerable.Range(0, random.Next(8)).Select(_ => $"{Any(Names)}={Any(Values)}"));
            var address = $"{string.Format(Any(Paths), Any(Values))}?{query}";
            var method = methods[random.Next(methods.Length)];
            // Half of the hashes are right for player "p" on device "a", so that uploads can also
            // succeed.
            var hash = random.Next(2) == 0 ? service.Keys.HashFor("p", "a") : Any(Values);
            var answer = await service.Send(method, address, random.Next(3) == 0 ? null : Any(Bodies),
                headers: [("X-Hash", hash), ("X-Savegame-Metadata", random.Next(2) == 0 ? "{}" : Any(Bodies))]);
            // An exception out of Send fails the test as well; the message names the request to
            // try again.
            Assert.True(answer.StatusCode != HttpStatusCode.InternalServerError, $"{method} {address}");
            answers[answer.StatusCode] = answers.GetValueOrDefault(answer.StatusCode) + 1;
        }
        // Guards the test itself: if nearly everything were refused, it would prove little. On
        // failure the message lists how often each status came.
        Assert.True(answers[HttpStatusCode.OK] > 200, string.Join(", ", answers)); // some of them make sense
        Assert.Equal(["content", "data"], Directory.GetFileSystemEntries(service.Folder).Select(Path.GetFileName).Order());
    }
}
