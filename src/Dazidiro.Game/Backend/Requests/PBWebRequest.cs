using System.Reactive.Linq;
using System.Text;

namespace Dazidiro.Backend;

/// <summary>
/// One call over the network. What may be a passing trouble is tried again, each time after a longer wait; a refusal of the
/// service is final.
/// </summary>
/// <param name="isLifeSign">Without an answer to this one there is no network; with others it may lie in the address.</param>
public sealed class PBWebRequest(
    IPBWebRequestOptions options, HttpClient http, ServiceReachability reachability, PBLog log, HttpMethod method, string url,
    IReadOnlyDictionary<string, string> headers, string payload, bool isLifeSign)
{
    readonly float timeoutSeconds = options.TimeoutSeconds;
    int sends;

    public async Task<PBWebResponse> Send()
    {
        while (true)
        {
            sends++;
            var (response, isFinal) = await SendOnce();
            if (options.VerboseRequestLogs) log.Information($"{method} {url}: {response.HttpCode}, {response.Response.Length} characters");
            if (isFinal || sends > options.MaxRetryCount)
            {
                if (ErrorResponse.In(response) is { } refusal)
                    log.Information($"{method} was refused with {response.HttpCode}: {refusal.message} ({refusal.name}, {refusal.debugId})");
                return response;
            }
            await Rest();
        }
    }

    /// <summary>Until the next attempt, which comes at once when another request gets through.</summary>
    Task Rest()
    {
        var pause = TimeSpan.FromSeconds(options.RetryDelaySeconds * Math.Pow(2, sends));
        return Observable.Timer(pause, MainThread.UnscaledScheduler).MergeAsUnit(reachability.Back).FirstToPromise().ToTask();
    }

    async Task<(PBWebResponse Response, bool IsFinal)> SendOnce()
    {
        using var abort = new CancellationTokenSource();
        try
        {
            var exchange = Exchange(abort.Token);
            await exchange.TimeoutAfter(timeoutSeconds);
            var response = await exchange;
            reachability.Report(hasAnswered: true);
            return (response, response.IsSuccess || response.HttpCode.Is400Code() && response.HttpCode != 429); // too many at once
        }
        catch (TimeoutException)
        {
            abort.Cancel();
            return (Unanswered(408), false);
        }
        catch (HttpRequestException e) when (e.HttpRequestError == HttpRequestError.ConfigurationLimitExceeded)
        {
            reachability.Report(hasAnswered: true);
            return (PBWebResponse.None(200), true); // too long to be read
        }
        catch (HttpRequestException)
        {
            return (Unanswered(0), false);
        }
    }

    PBWebResponse Unanswered(int code)
    {
        if (isLifeSign) reachability.Report(hasAnswered: false);
        else reachability.Doubt();
        return PBWebResponse.None(code);
    }

    async Task<PBWebResponse> Exchange(CancellationToken token)
    {
        using var request = new HttpRequestMessage(method, url);
        if (method == HttpMethod.Post || method == HttpMethod.Put) request.Content = new ByteArrayContent(Encoding.UTF8.GetBytes(payload));
        foreach (var (name, value) in headers)
            if (!request.Headers.TryAddWithoutValidation(name, value)) request.Content?.Headers.TryAddWithoutValidation(name, value);
        using var response = await http.SendAsync(request, token);
        var body = await response.Content.ReadText(http.MaxResponseContentBufferSize, token);
        // A header that came twice stays recognisable as nonsense.
        var answered = response.Headers.NonValidated.ToDictionary(header => header.Key, header => header.Value.ToString(), StringComparer.OrdinalIgnoreCase);
        return new(response.IsSuccessStatusCode, (int)response.StatusCode, body, answered);
    }
}
