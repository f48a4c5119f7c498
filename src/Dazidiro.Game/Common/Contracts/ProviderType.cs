using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Dazidiro.Common;

/// <summary>Where a text or a picture is that the maker names.</summary>
[JsonConverter(typeof(StringEnumConverter))]
public enum ProviderType
{
    /// <summary>The game has it.</summary>
    Local = 0,

    /// <summary>It comes with what is sent.</summary>
    Embedded = 1,

    /// <summary>Somewhere else.</summary>
    Custom = 2,
}
