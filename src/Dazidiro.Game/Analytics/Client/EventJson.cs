using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Analytics;

/// <summary>Events as text, always on one line. Dates stay as they were written.</summary>
static class EventJson
{
    static readonly JsonSerializerSettings Settings = new() { DateParseHandling = DateParseHandling.None };
    static readonly JsonSerializer Serializer = JsonSerializer.Create(Settings);

    /// <summary>As it is now: whoever published it may go on changing it.</summary>
    public static JRaw Freeze(object? payload) => new(ToText(payload));

    public static string Write(EventDto dto) => ToText(dto);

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

    static string ToText(object? value)
    {
        using var text = new StringWriter(CultureInfo.InvariantCulture);
        Serializer.Serialize(text, value);
        return text.ToString();
    }
}
