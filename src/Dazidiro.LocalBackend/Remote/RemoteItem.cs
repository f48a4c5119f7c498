using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend.Remote;

/// <summary>One entry of a file, as it is written there.</summary>
/// <param name="Line">Where it stands in the file.</param>
/// <param name="Calendar">When it is offered; without one it always is, as it stands.</param>
public sealed record RemoteItem(string Id, string ClientVersionRange, int Version, JObject Content, int Line)
{
    internal Calendar? Calendar { get; init; }

    /// <summary>What clients get at a given time: the item itself, or one for each time that its event takes place.</summary>
    public IEnumerable<RemoteItem> At(DateTime now)
    {
        if (Calendar is null) return [this];
        return Calendar.StartsAround(now).Select(start =>
        {
            var content = (JObject)Content.DeepClone();
            Calendar.Date(content, start);
            return this with { Id = string.Create(CultureInfo.InvariantCulture, $"{Id}-{start:yyyy-MM-dd}"), Content = content, Calendar = null };
        });
    }

    internal JObject ToJson() => new()
    {
        ["id"] = Id,
        ["clientVersionRange"] = ClientVersionRange,
        ["version"] = Version,
        ["content"] = Content,
    };
}
