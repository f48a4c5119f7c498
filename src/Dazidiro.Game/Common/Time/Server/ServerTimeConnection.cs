/*
 * Fetches the server's date from the Date header of an HTTP response. It holds one request at a
 * time, as a task with the token source that limits its duration. The caller polls GetStatus,
 * reads the header or the error, and then calls Clear. Without a network the wish is only noted,
 * and the request goes out when the connection returns.
 */
using System.Reactive.Linq;

namespace Dazidiro.Common;

public sealed class ServerTimeConnection : IServerTimeConnection
{
    readonly INetworkConnectionProvider network;
    readonly IServerTimeConfig config;
    readonly HttpClient http;
    (Task<DateTimeOffset?> Answer, CancellationTokenSource Limit)? request;
    bool scheduleRequestWhenConnected;

    public ServerTimeConnection(INetworkConnectionProvider network, IServerTimeConfig config, HttpClient http, IDisposer disposer)
    {
        this.network = network;
        this.config = config;
        this.http = http;
        network.IsConnected.Skip(1).IfTrue().Where(_ => scheduleRequestWhenConnected).SubscribeBlind(TrySendOrScheduleWebRequest).AddTo(disposer);
        disposer.OnDisposal(Clear);
    }

    public ServerTimeConnectionStatus GetStatus() => request?.Answer.Status switch
    {
        null => ServerTimeConnectionStatus.None,
        TaskStatus.RanToCompletion => ServerTimeConnectionStatus.Success,
        TaskStatus.Faulted or TaskStatus.Canceled => ServerTimeConnectionStatus.Error,
        _ => ServerTimeConnectionStatus.InProgress,
    };

    /// <summary>
    /// Result would block on a running task and throw on a failed one, so ask only after GetStatus
    /// has said Success.
    /// </summary>
    public DateTimeOffset? GetDateResponseHeader() => request?.Answer.Result;

    /// <summary>
    /// A request that runs into its limit is cancelled, and a cancelled task has no Exception;
    /// hence the fallback.
    /// </summary>
    public string GetErrorMessage() => request?.Answer.Exception?.InnerException?.Message ?? "no answer in time";

    public void TrySendOrScheduleWebRequest()
    {
        Clear();
        if (network.IsConnected.Value) SendWebRequest();
        else scheduleRequestWhenConnected = true;
    }

    public void SendWebRequest()
    {
        Clear();
        var limit = new CancellationTokenSource(TimeSpan.FromSeconds(config.WebRequestTimeoutInSeconds));
        request = (Ask(limit.Token), limit);
    }

    public void Clear()
    {
        // Cancel has to come first, as a disposed source throws when cancelled.
        request?.Limit.Cancel();
        request?.Limit.Dispose();
        request = null;
        scheduleRequestWhenConnected = false;
    }

    async Task<DateTimeOffset?> Ask(CancellationToken token)
    {
        using var response = await http.GetAsync(config.EndpointUrl, HttpCompletionOption.ResponseHeadersRead, token);
        response.EnsureSuccessStatusCode();
        return response.Headers.Date;
    }
}
