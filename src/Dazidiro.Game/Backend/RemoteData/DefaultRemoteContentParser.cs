using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>Reads the content of one item as whatever somebody takes it for.</summary>
public interface IRemoteContentParser
{
    /// <exception cref="JsonException">It is something else.</exception>
    T Parse<T>(JToken content) where T : class;
}

/// <summary>Reads once for each type.</summary>
public sealed class DefaultRemoteContentParser : IRemoteContentParser
{
    readonly Dictionary<Type, object> parsed = [];

    public T Parse<T>(JToken content) where T : class
    {
        if (content is T token) return token;
        if (parsed.TryGetValue(typeof(T), out var known)) return (T)known;
        var result = content.ToObject<T>(JsonConvertProxy.Serializer) ?? throw new JsonSerializationException("There is no content");
        parsed[typeof(T)] = result;
        return result;
    }
}
