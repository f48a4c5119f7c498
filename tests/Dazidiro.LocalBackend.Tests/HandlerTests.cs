/*
 * Sends requests straight to the backend's handler within the process and checks time, key,
 * analytics and scripted faults. Each test case has its own Service, with its own folder,
 * hand-turned clock and fault script, which Dispose removes again.
 */
using System.Net;

namespace Dazidiro.LocalBackend.Tests;

public sealed class HandlerTests : IDisposable
{
    readonly Service service = new();

    public void Dispose() => service.Dispose();

    [Theory]
    [InlineData("HEAD", "/api/client/v1/v0/time")]
    [InlineData("GET", "/v0/time")]
    public async Task Everybody_may_ask_for_the_time(string method, string address)
    {
        // An empty key sends no Authorization header at all. The answer is the Date header, taken
        // from the hand-turned clock, and the body stays empty for GET as well as HEAD.
        var answer = await service.Send(new(method), address, key: "");
        Assert.Equal((HttpStatusCode.OK, service.Time.GetUtcNow()), (answer.StatusCode, answer.Headers.Date));
        Assert.Empty(await answer.Content.ReadAsStringAsync(TestContext.Current.CancellationToken));
    }

    [Theory]
    [InlineData("")]
    [InlineData("guessed")]
    public async Task Nobody_else_is_heard_without_the_key(string key)
    {
        Assert.Equal(HttpStatusCode.Unauthorized, (await service.Send(HttpMethod.Get, $"{Service.Players}/p/devices", key: key)).StatusCode);
        // The keys may end up in a log as text, so ToString must not give the API key away.
        Assert.DoesNotContain(service.Keys.ApiKey, service.Keys.ToString());
    }

    [Fact]
    public async Task Analytics_go_where_the_endpoint_says_and_stay_on_this_computer()
    {
        // Address and key both come from the endpoint's answer, so the test posts where a client
        // would be sent.
        var endpoint = await service.Get("/analytics/endpoint");
        // Each Body is JSON inside a JSON string, so both layers can be wrong: in the third case
        // the outer array is valid and only the inner text is broken.
        foreach (var (body, expected) in new[]
        {
            ("""[{"Body":"{\"EventId\":\"a\",\"At\":\"2030-05-01T08:00:00Z\"}"},{"Body":"{\"EventId\":\"b\"}"}]""", HttpStatusCode.OK),
            ("[1]", HttpStatusCode.BadRequest),
            ("""[{"Body":"{"}]""", HttpStatusCode.BadRequest),
            ("", HttpStatusCode.BadRequest),
        })
        {
            var answer = await service.Send(HttpMethod.Post, endpoint["Url"] + "/messages?timeout=60&api-version=2014-01", body,
                key: (string)endpoint["Authorization"]!);
            Assert.Equal(expected, answer.StatusCode);
        }
        // Only the accepted batch is in the file, one event to a line and unchanged; the three
        // refused ones left no trace.
        Assert.Equal("{\"EventId\":\"a\",\"At\":\"2030-05-01T08:00:00Z\"}\n{\"EventId\":\"b\"}\n",
            File.ReadAllText(Path.Combine(service.Folder, "data", "analytics.jsonl")));
    }

    [Fact]
    public async Task Faults_come_in_the_order_of_the_script()
    {
        // Each request uses up one fault, in this order.
        service.Faults.Next(Fault.Offline, Fault.Status(HttpStatusCode.BadGateway), Fault.Body("<html>"), Fault.Delay(TimeSpan.FromSeconds(3)));
        Task<HttpResponseMessage> Ask() => service.Send(HttpMethod.Get, $"{Service.Players}/p/devices");
        await Assert.ThrowsAsync<HttpRequestException>(Ask);
        Assert.Equal(HttpStatusCode.BadGateway, (await Ask()).StatusCode);
        Assert.Equal("<html>", await (await Ask()).Content.ReadAsStringAsync(TestContext.Current.CancellationToken));
        // The delay runs on the service's clock, so the answer stays pending until Advance and the
        // test does not really wait three seconds.
        var late = Ask();
        Assert.False(late.IsCompleted);
        service.Time.Advance(TimeSpan.FromSeconds(3));
        Assert.Equal(HttpStatusCode.OK, (await late).StatusCode);
        // Unlike Next, this holds for every request that matches: GET fails while HEAD still gets
        // through.
        service.Faults.Always(Fault.Offline, request => request.Method == HttpMethod.Get);
        await Assert.ThrowsAsync<HttpRequestException>(Ask);
        Assert.Equal(HttpStatusCode.OK, (await service.Send(HttpMethod.Head, "/v0/time")).StatusCode);
    }
}
