using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>The service that delivers what the maker changes from afar, each time what has changed since the last time, and the time itself.</summary>
public interface IKestrowService
{
    Task<KestrowDto> Configs(string accountId, DateTime lastSyncTime);
    Task<KestrowDto> Events(string accountId, DateTime lastSyncTime);
    Task<KestrowDto> Offers(string accountId, DateTime lastSyncTime);
    Task<KestrowDto> Messages(string accountId, DateTime lastSyncTime);

    /// <summary>The head of the answer has the date.</summary>
    Task<EmptyDto> Time();
}

/// <param name="newLastSyncTime">To be sent as lastSyncTime the next time.</param>
/// <param name="items">Still unread, as a bad one must not spoil the others. Null for none.</param>
public sealed record KestrowResponse([property: JsonRequired] DateTime newLastSyncTime, [property: JsonProperty(Required = Required.AllowNull)] JArray? items);

public sealed class KestrowDto : ServiceDto<KestrowResponse>;

public sealed class KestrowService(IPBOptions options, RequestFactory requests) : AbstractPBService(options, requests, PBService.Kestrow), IKestrowService
{
    public Task<KestrowDto> Configs(string accountId, DateTime lastSyncTime) => Collection(accountId, "/configuration", lastSyncTime);
    public Task<KestrowDto> Events(string accountId, DateTime lastSyncTime) => Collection(accountId, "/events", lastSyncTime);
    public Task<KestrowDto> Offers(string accountId, DateTime lastSyncTime) => Collection(accountId, "/offers", lastSyncTime);
    public Task<KestrowDto> Messages(string accountId, DateTime lastSyncTime) => Collection(accountId, "/messages", lastSyncTime);

    public Task<EmptyDto> Time() => DoWebRequest<EmptyDto, EmptyResponse>(HttpMethod.Head, ServiceUrl + "/v0/time", isLifeSign: true);

    Task<KestrowDto> Collection(string accountId, string path, DateTime lastSyncTime) => DoWebRequest<KestrowDto, KestrowResponse>(HttpMethod.Get,
        (PlayerUrl(accountId) + path)
        .SafeAppendParam("?", QueryConstants.NameClientVersion, Options.Version)
        .SafeAppendParam("&", QueryConstants.NamePlatform, Options.Platform.ToString())
        .SafeAppendLastSyncTime("&", lastSyncTime));
}
