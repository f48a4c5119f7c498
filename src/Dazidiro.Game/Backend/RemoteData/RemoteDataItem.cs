using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>One thing that the maker delivers from afar: a value, an event, an offer or a letter.</summary>
public sealed class RemoteDataItem
{
    [JsonProperty("id", Required = Required.Always)]
    public string Id { get; init; } = "";

    /// <summary>Clients that may see it; all of them if it is blank.</summary>
    [JsonProperty("clientVersionRange")]
    public string? ClientVersionRange { get; init; }

    [JsonProperty("version")]
    public int Version { get; init; }

    /// <summary>Whatever date stands here, the item is gone.</summary>
    [JsonProperty("deletedAt", DefaultValueHandling = DefaultValueHandling.Ignore, NullValueHandling = NullValueHandling.Ignore)]
    public DateTime DeletedAt { get; init; }

    [JsonProperty("content")]
    public JToken Content { get; init; } = JValue.CreateNull();

    [JsonIgnore]
    public bool IsDeleted => DeletedAt > DateTime.MinValue;

    [JsonIgnore]
    public IRemoteContentParser Parser { get; init; } = new DefaultRemoteContentParser();

    /// <exception cref="JsonException">The content is something else.</exception>
    public T ContentAs<T>() where T : class => Parser.Parse<T>(Content);

    public bool TryContentAs<T>([NotNullWhen(true)] out T? parsed) where T : class
    {
        try
        {
            parsed = ContentAs<T>();
            return true;
        }
        catch (Exception e) when (JsonConvertProxy.IsBadText(e))
        {
            parsed = null;
            return false;
        }
    }
}
