/*
 * Supplies the converters for the savegame format; each call returns the same list, not a copy.
 */
using Newtonsoft.Json;

namespace Dazidiro.Savegames;

public interface IJsonConvertersProvider
{
    IList<JsonConverter> GetConverters();
}

public sealed class JsonConvertersProvider : IJsonConvertersProvider
{
    readonly List<JsonConverter> converters = [new JsonVector2IntConverter()];

    public IList<JsonConverter> GetConverters() => converters;
}
