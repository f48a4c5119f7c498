using System.Globalization;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend.Remote;

/// <summary>One entry of a file, as it is written there.</summary>
/// <param name="Line">Where it stands in the file.</param>
public sealed record RemoteItem(string Id, string ClientVersionRange, int Version, JObject Content, int Line)
{
    /// <summary>When it is offered; without one it always is, as it stands.</summary>
    internal Calendar? Calendar { get; init; }

    /// <summary>What clients get at a given time: the item itself, or one for each time that its event takes place.</summary>
    public IEnumerable<RemoteItem> At(DateTime now)
    {
        if (Calendar is null) return [this];
        return Calendar.StartsAround(now).Select(start => this with
        {
            Id = string.Create(CultureInfo.InvariantCulture, $"{Id}-{start:yyyy-MM-dd}"), Content = Calendar.Date(Content, start), Calendar = null,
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
