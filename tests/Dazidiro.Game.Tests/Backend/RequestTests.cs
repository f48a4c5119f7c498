/*
 * Checks how the client sends requests and reads answers: when it tries again, how long a body may
 * be, what it takes from a refusal, and that misleading headers do no harm. The tests on retries
 * and headers use a ServiceClient, with faults put in the service's way or answers changed
 * afterwards. The one on length needs a whole game, since it asks whether the loading screen ends.
 */
using System.IO.Compression;
using System.Net;
using Dazidiro.App;
using Dazidiro.Frame;
using Dazidiro.LocalBackend;
using Dazidiro.Testing;

namespace Dazidiro.Backend.Tests;

public class RequestTests
{
    /// <summary>
    /// Each row has a name, the faults of successive tries (null for none), the final code and the
    /// second at which each try is sent. The pauses are 10, 20 and 40 seconds, hence 0, 10, 30, 70,
    /// and the fourth try is the last. A silent try itself takes 10 seconds more, hence 0, 20, 50,
    /// 100.
    /// </summary>
    public static TheoryData<string, Fault?[], int, double[]> Troubles => new()
    {
        { "all is well", [null], 200, [0] },
        { "a refusal is final", [Fault.Status(HttpStatusCode.NotFound)], 404, [0] },
        { "a conflict is final", [Fault.Status(HttpStatusCode.Conflict)], 409, [0] },
        { "too many at once", [Fault.Status(HttpStatusCode.TooManyRequests)], 200, [0, 10] },
        { "a passing trouble", [Fault.Offline, Fault.Status(HttpStatusCode.BadGateway)], 200, [0, 10, 30] },
        { "a lasting trouble", [.. Enumerable.Repeat(Fault.Status(HttpStatusCode.ServiceUnavailable), 4)], 503, [0, 10, 30, 70] },
        { "no network", [.. Enumerable.Repeat(Fault.Offline, 4)], 0, [0, 10, 30, 70] },
        { "silence", [.. Enumerable.Repeat(Fault.TimeOut, 4)], 408, [0, 20, 50, 100] },
    };

    [Theory]
    [MemberData(nameof(Troubles))]
    public async Task A_request_is_tried_again_as_long_as_that_may_help(string _, Fault?[] faults, int code, double[] sent)
    {
        using var client = new ServiceClient();
        client.Faults.Next(faults);

        var answer = await client.Ask(client.Requests.Create("", HttpMethod.Head, client.Options.Routes[PBService.Kestrow].Url + "/v0/time").Send);

        Assert.Equal(code, answer.HttpCode);
        Assert.Equal(code == 200, answer.IsSuccess);
        Assert.Equal(sent, client.Sent);
    }

    [Theory]
    [InlineData(3_000_000, true)]
    [InlineData(50_000_001, false)]
    [InlineData(50_000_001, false, true)]
    public async Task A_configuration_may_be_long_and_one_that_is_endless_keeps_nobody_from_playing(int length, bool isRead, bool isPacked = false)
    {
        await using var game = PlayedGame.Start(binder => binder.Install<ProjectInstaller>());
        game.ServiceFaults.Always(
            Fault.Garble(answer =>
            {
                // Blanks after the JSON leave its meaning alone, so length is the only thing that
                // differs.
                answer.Content = new StringContent(answer.Content.ReadAsStringAsync().Result.PadRight(length));
                // So many blanks pack into very little, so this row passes only if the limit
                // applies to the unpacked length.
                if (isPacked) answer.Content = Packed(answer.Content);
            }),
            request => request.RequestUri!.AbsolutePath.EndsWith("/configuration", StringComparison.Ordinal));
        // Loading has to end in every row; whether the configuration was read is asked afterwards.
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        Assert.Equal(isRead, game.Resolve<IPombrookAPI>().RemoteConfig.IsKnown);
    }

    [Theory]
    [InlineData("{\"name\":\"Forbidden\",\"message\":\"Not today\",\"debugId\":\"7\"}", "Not today")]
    [InlineData("{\"alreadyConnectedToPlayer\":\"somebody\"}", null)]
    [InlineData("<html>Forbidden</html>", null)]
    [InlineData("", null)]
    public void A_refusal_says_why_if_the_service_does(string body, string? why) =>
        Assert.Equal(why, ErrorResponse.In(PBWebResponse.None(403) with { Response = body })?.message);

    /// <summary>
    /// In turn: a charset name that is not the registered one, a charset that does not exist, a
    /// packed body, and a plain body that claims to be packed.
    /// </summary>
    [Theory]
    [InlineData("application/json; charset=utf8")]
    [InlineData("text/html; charset=\"no such thing\"")]
    [InlineData("application/json", true)]
    [InlineData("application/json", false, true)]
    public async Task An_answer_is_read_whatever_its_head_calls_it(string type, bool isPacked = false, bool onlySaysSo = false)
    {
        using var client = new ServiceClient((_, answer) =>
        {
            if (isPacked) answer.Content = Packed(answer.Content);
            if (onlySaysSo) answer.Content.Headers.ContentEncoding.Add("gzip");
            // The old value goes first, so that one type remains, and the new one is added without
            // validation because it need not be well formed.
            answer.Content?.Headers.Remove("Content-Type");
            answer.Content?.Headers.TryAddWithoutValidation("Content-Type", type);
            return answer;
        });

        Assert.True((await client.Ask(() => client.Api.Account.Authenticate("", true))).IsSuccess);
    }

    static ByteArrayContent Packed(HttpContent content)
    {
        var packed = new MemoryStream();
        // The zip stream writes its end when it is disposed, so this must happen before ToArray,
        // which still works on the closed memory stream.
        using (var zip = new GZipStream(packed, CompressionMode.Compress)) content.CopyTo(zip, null, default);
        return new(packed.ToArray()) { Headers = { ContentEncoding = { "gzip" } } };
    }
}
