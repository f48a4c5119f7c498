/*
 * Builds service addresses and turns one web call into a typed result. Requests come from the
 * shared factory with the route's key, are sent with their retries, and the final answer is then
 * judged by status, body and JSON in that order.
 */
namespace Dazidiro.Backend;

/// <summary>Base of the clients of the three services.</summary>
public abstract class AbstractPBService(IPBOptions options, RequestFactory requests, PBService serviceId)
{
    protected IPBOptions Options => options;

    /// <summary>What the address of every call about this game begins with.</summary>
    protected string GameUrl => $"{ServiceUrl}/games/{Uri.EscapeDataString(options.GameId)}";

    protected string ServiceUrl => options.Routes[serviceId].Url;

    protected string PlayerUrl(string accountId) => $"{GameUrl}/players/{Uri.EscapeDataString(accountId)}";

    protected async Task<TDto> DoWebRequest<TDto, TResponse>(
        HttpMethod method, string url, object? payload = null, IReadOnlyDictionary<string, string>? additionalHeaders = null, bool autoDeserialize = true,
        bool isLifeSign = false)
        where TDto : ServiceDto<TResponse>, new()
        where TResponse : class
    {
        var web = await requests.Create(options.Routes[serviceId].ApiKey, method, url, payload, additionalHeaders, isLifeSign).Send();
        TDto Failed(string message) => new() { WebResponse = web, Error = ErrorDto.FromResponse(web, message) };

        var isEmpty = string.IsNullOrWhiteSpace(web.Response);
        // Status comes before the body checks, so a 404 with an empty body is reported as a failed
        // request, not as an empty response.
        if (!web.IsSuccess) return Failed("Request failed. See logs for request details.");
        if (typeof(TResponse) == typeof(EmptyResponse))
            return isEmpty ? new() { WebResponse = web } : Failed($"Response is not empty, but expected {nameof(EmptyResponse)}");
        if (isEmpty) return Failed($"Response is empty, but expected type {typeof(TResponse).Name}");
        // Response stays null here although the call succeeded; the caller reads the raw body from
        // WebResponse.
        if (!autoDeserialize) return new() { WebResponse = web };
        try
        {
            return new() { WebResponse = web, Response = JsonConvertProxy.Deserialize<TResponse>(web.Response) };
        }
        catch (Exception e) when (JsonConvertProxy.IsBadText(e))
        {
            // Only unreadable text becomes a failed result; other exceptions reach the caller.
            return Failed(e.Message);
        }
    }
}
