/*
 * Reads the version out of savegame text without changing the text, so that the loader can unpack
 * and migrate it afterwards. Bad JSON and an unusable version come back as load errors rather than
 * as exceptions.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Savegames;

public interface ISavegameFetcherUtility
{
    /// <summary>Finds out which version a text has.</summary>
    IPromise<SavegameJsonObject, ILoadError> ConvertToFetchResult(string text);
}

public sealed class SavegameFetcherUtility : ISavegameFetcherUtility
{
    public IPromise<SavegameJsonObject, ILoadError> ConvertToFetchResult(string text)
    {
        JObject json;
        try
        {
            // Parse wants an object at the root: text such as [] is valid JSON, yet it ends as a
            // parsing error too.
            json = JObject.Parse(text);
        }
        catch (JsonException e)
        {
            return SavegameLoadingFetchingError.JsonParsingError(e, text);
        }
        try
        {
            // A missing or null Version counts as 0, and 0 is never a real version; a value that
            // cannot be converted, such as "abc", lands in the catch below with the same reason.
            var version = json.Value<int?>("Version") ?? 0;
            return version == 0
                ? SavegameLoadingFetchingError.JsonWithoutAVersion(json)
                : Promise.Resolve<SavegameJsonObject, ILoadError>(new(version, text));
        }
        catch (Exception e) when (e is FormatException or InvalidCastException or OverflowException or ArgumentException)
        {
            return SavegameLoadingFetchingError.JsonWithoutAVersion(json, e);
        }
    }
}
