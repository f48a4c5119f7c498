using System.Reactive.Linq;

namespace Dazidiro.Analytics;

/// <summary>All that the analytics send and fetch. Everything comes back to the thread that asks.</summary>
public interface IObservableWWW
{
    /// <param name="url">Whole, or seen from the service behind the game.</param>
    IObservable<string> Get(string url);

    /// <summary>Fails with a <see cref="TimeoutException"/> when there is no answer in time, else with a <see cref="WWWErrorException"/>.</summary>
    IObservable<string> Post(string url, byte[] body, IReadOnlyDictionary<string, string> requestHeaders, TimeSpan timeout);
    IObservable<long> Timer(TimeSpan retryInterval);
}

/// <param name="statusCode">0 without an answer.</param>
/// <param name="rawErrorMessage">Without the address, in which there may be a key.</param>
public sealed class WWWErrorException(int statusCode, string rawErrorMessage) : Exception(rawErrorMessage)
{
    public int StatusCode => statusCode;
}

/// <param name="handler">The way to the service.</param>
/// <param name="address">Of the service.</param>
/// <param name="time">That goes on when the game is minimised.</param>
public sealed class ObservableWwwWrapper(HttpMessageHandler handler, Uri address, TimeProvider time) : IObservableWWW
{
    const int LongestAnswer = 1_000_000;

    readonly HttpClient http = new(handler, disposeHandler: false)
    {
        BaseAddress = address, Timeout = System.Threading.Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = LongestAnswer,
    };

    public IObservable<string> Get(string url) => Answer(token => Send(new(HttpMethod.Get, url), token));

    public IObservable<string> Post(string url, byte[] body, IReadOnlyDictionary<string, string> requestHeaders, TimeSpan timeout) => Answer(token =>
    {
        var request = new HttpRequestMessage(HttpMethod.Post, url) { Content = new ByteArrayContent(body) };
        foreach (var (name, value) in requestHeaders)
            if (!request.Headers.TryAddWithoutValidation(name, value)) request.Content.Headers.TryAddWithoutValidation(name, value);
        return Send(request, token).WaitAsync(timeout, time, token);
    });

    public IObservable<long> Timer(TimeSpan retryInterval) => Observable.FromAsync(token => Task.Delay(retryInterval, time, token)).Select(_ => 0L);

    /// <summary>Comes back to the thread that asks, which the library's own way from a task doesn't.</summary>
    static IObservable<string> Answer(Func<CancellationToken, Task<string>> send) => Observable.Create<string>(async (observer, token) =>
    {
        try
        {
            observer.OnNext(await send(token));
            observer.OnCompleted();
        }
        catch (Exception e)
        {
            observer.OnError(e);
        }
    });

    async Task<string> Send(HttpRequestMessage request, CancellationToken token)
    {
        using (request)
        {
            try
            {
                using var response = await http.SendAsync(request, token);
                if (!response.IsSuccessStatusCode) throw new WWWErrorException((int)response.StatusCode, $"The service answered {(int)response.StatusCode}");
                return await response.Content.ReadText(LongestAnswer, token);
            }
            catch (HttpRequestException e)
            {
                throw new WWWErrorException(0, $"There was no answer: {e.HttpRequestError}");
            }
        }
    }
}
