/*
 * Names the headers and query parameters used with the service, and assembles requests ready to
 * send. All requests of one factory share a single HttpClient, while retries, timeouts and
 * reachability are handled by each request itself.
 */
using Newtonsoft.Json;

namespace Dazidiro.Backend;

public static class HeaderConstants
{
    public const string KeyAuthorization = "Authorization";
    public const string KeyContentType = "Content-Type";
    public const string ValJson = "application/json";
    public const string ValOctetStream = "application/octet-stream";
    public const string KeySavegameVersion = "X-Savegame-Version";
    public const string KeySavegameLastModifiedAt = "X-Savegame-Last-Modified";
    public const string KeySavegameChecksum = "X-Savegame-Checksum";
    public const string KeySavegameMetadata = "X-Savegame-Metadata";
    public const string KeyHash = "X-Hash";
}

public static class QueryConstants
{
    public const string NameLastSyncTime = "lastSyncTime";
    public const string NameSavegameKey = "saveGameKey";
    public const string NameClientVersion = "clientVersion";
    public const string NamePlatform = "platform";
}

public sealed class RequestFactory(IPBWebRequestOptions options, BackendConnection connection, ServiceReachability reachability, PBLog log)
{
    const int LongestAnswer = 50_000_000; // bytes: a whole configuration may be many times as long as a savegame

    /// <summary>
    /// The handler belongs to the connection, so disposing this client would leave it usable. The
    /// size limit makes longer bodies fail, which PBWebRequest treats as a final answer without
    /// success.
    /// </summary>
    readonly HttpClient http = new(connection.Handler, disposeHandler: false)
    {
        Timeout = Timeout.InfiniteTimeSpan, // each request has its own
        MaxResponseContentBufferSize = LongestAnswer,
    };

    /// <param name="payload">A text is sent as it is, anything else as JSON.</param>
    public PBWebRequest Create(
        string apiKey, HttpMethod method, string url, object? payload = null, IReadOnlyDictionary<string, string>? headers = null, bool isLifeSign = false)
    {
        // Copying leaves the caller's headers untouched, and the key replaces any Authorization
        // they held.
        var all = new Dictionary<string, string>(headers ?? new Dictionary<string, string>()) { [HeaderConstants.KeyAuthorization] = apiKey };
        // TryAdd keeps a content type chosen by the caller, such as application/octet-stream; JSON
        // is only the default.
        if (method == HttpMethod.Post || method == HttpMethod.Put) all.TryAdd(HeaderConstants.KeyContentType, HeaderConstants.ValJson);
        // A string is not serialized again, which would put it in quotes; null gives an empty
        // body.
        var text = payload as string ?? (payload is null ? "" : JsonConvertProxy.Serialize(payload, Formatting.None));
        return new(options, http, reachability, log, method, url, all, text, isLifeSign);
    }
}
