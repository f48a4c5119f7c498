using Dazidiro.Backend;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

/// <summary>Reads what an offer says about its conditions and its looks.</summary>
public interface IShopPayloadParsingService
{
    /// <returns>Nothing if it is something else, which is logged.</returns>
    T? ParsePayload<T>(JToken? payload) where T : struct;
}

public sealed class ShopPayloadParsingService(ILogger logger) : IShopPayloadParsingService
{
    public T? ParsePayload<T>(JToken? payload) where T : struct
    {
        try
        {
            return Read<T>(payload);
        }
        catch (Exception e) when (JsonConvertProxy.IsBadText(e))
        {
            logger.Error("Failed to parse payload as type {0}:\n{1}", e, typeof(T).FullName, payload?.ToString());
            return null;
        }
    }

    /// <exception cref="Exception">One that <see cref="JsonConvertProxy.IsBadText"/> knows.</exception>
    public static T Read<T>(JToken? payload) where T : struct => (T)Read(payload, typeof(T));

    /// <inheritdoc cref="Read{T}"/>
    public static object Read(JToken? payload, Type type) =>
        payload?.ToObject(type, JsonConvertProxy.Serializer) ?? throw new FormatException($"There is no {type.Name}");
}
