using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Analytics;

/// <summary>Events as text, always on one line. Dates stay as they were written.</summary>
static class EventJson
{
    static readonly JsonSerializerSettings Settings = new() { DateParseHandling = DateParseHandling.None };

    /// <summary>As it is now: who published it may go on changing it.</summary>
    public static JRaw Freeze(object? payload) => new(JsonConvert.SerializeObject(payload, Settings));

    public static string Write(EventDto dto) => JsonConvert.SerializeObject(dto, Settings);

    /// <returns>Null for anything else than an event.</returns>
    public static EventDto? Read(string line)
    {
        try
        {
            return JsonConvert.DeserializeObject<EventDto>(line, Settings) is { EventId.Length: > 0 } dto ? dto : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
