/*
 * Posts a batch of events as one JSON array and repeats the request until it succeeds or the retry
 * policy gives up. Send stamps the events, builds the body once in the background and then loops;
 * a failure passes through Convert, is counted under the batch id and is put to the policy, which
 * names the pause or ends the loop. The url and the headers are read anew for each attempt, so an
 * endpoint renewed meanwhile is used.
 */
using System.Reactive.Linq;
using System.Reactive.Threading.Tasks;
using System.Text;
using Newtonsoft.Json;

namespace Dazidiro.Analytics;

/// <summary>Uploads batches, each in one request.</summary>
public interface IEventHubClient
{
    IReadOnlyReactiveProperty<bool> Available { get; }

    /// <summary>Gives the answer of the service, or fails when no attempt is left.</summary>
    IObservable<string> SendMessages(string batchId, IReadOnlyCollection<EventDto> dtoBatch);
}

public sealed class EventHubClient(
    IEndpointFetcher endpoints, IDataPlatformConnectivityProvider connectivity, IRetryPolicy retries, ILogger logger, IDisposer disposer) : IEventHubClient
{
    const string PathAndQuery = "/messages?timeout=60&api-version=2014-01";
    const string ContentType = "application/vnd.microsoft.servicebus.json";

    static readonly TimeSpan DefaultOperationTimeout = TimeSpan.FromSeconds(60);

    readonly CancellationToken end = disposer.CreateCancellationTokenSource().Token;

    public IReadOnlyReactiveProperty<bool> Available { get; } =
        endpoints.IsEndpointValid.CombineUsingAnd(connectivity.ClientIsOnline).ToReactiveProperty().AddTo(disposer);

    /// <summary>
    /// Nothing is sent before somebody subscribes; each subscription sends anew, and ending it
    /// cancels the token.
    /// </summary>
    public IObservable<string> SendMessages(string batchId, IReadOnlyCollection<EventDto> dtoBatch) =>
        Observable.FromAsync(token => Send(batchId, dtoBatch, token));

    async Task<string> Send(string batchId, IReadOnlyCollection<EventDto> events, CancellationToken token)
    {
        var now = MainThread.UnscaledScheduler.Now.UtcDateTime;
        // Written into the caller's own events, before the body is built. Later attempts reuse
        // that body and so carry the time of the first.
        foreach (var dto in events) dto.SentEventTimeUtc = now;
        var body = await connectivity.Background.Run(() => Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(events.Select(dto =>
            new { Body = EventJson.Write(dto) }))));
        while (true)
        {
            var timeout = new TimeoutHelper(DefaultOperationTimeout, startTimeout: true);
            try
            {
                var answer = await connectivity.ObservableWWW.Post(endpoints.Endpoint.Value?.Url + PathAndQuery, body, Headers, DefaultOperationTimeout)
                    .ToTask(token);
                retries.ResetRetryCount(batchId);
                return answer;
            }
            catch (Exception e) when (!token.IsCancellationRequested)
            {
                // Has to come before the policy is asked, since RetryExponential decides by the
                // type of the exception.
                var failure = Convert(e);
                // Counted before the question, so the policy sees 1 after the first failure.
                retries.IncrementRetryCount(batchId);
                if (retries.GetNextRetryInterval(batchId, failure, timeout.RemainingTime()) is not { } interval) throw failure;
                logger.Debug("{0} did not take noted events and is asked again in {1} ms: {2}", (failure as EventHubsException)?.EventHubsNamespace,
                    Ticks.ToMilliseconds(Ticks.FromTimeSpan(interval)), failure.Message);
                await connectivity.ObservableWWW.Timer(interval).ToTask(end); // the game does not wait for another attempt when it ends
                if (!Available.Value) throw failure; // the network is gone, or the player wants no notes any more
            }
        }
    }

    Dictionary<string, string> Headers => new() { ["Authorization"] = endpoints.Endpoint.Value?.Authorization ?? "", ["Content-Type"] = ContentType };

    /// <summary>
    /// No answer at all (status 0) becomes a transient failure, which may be tried again. A 401
    /// becomes an exception that RetryExponential doesn't repeat, and other status codes pass
    /// unchanged with the same result.
    /// </summary>
    Exception Convert(Exception e) => e switch
    {
        WWWErrorException { StatusCode: 0 } => new EventHubsCommunicationException(e.Message, e)
            { EventHubsNamespace = Uri.TryCreate(endpoints.Endpoint.Value?.Url, UriKind.Absolute, out var address) ? address.Host : null },
        WWWErrorException { StatusCode: 401 } => new UnauthorizedAccessException(),
        _ => e,
    };
}
