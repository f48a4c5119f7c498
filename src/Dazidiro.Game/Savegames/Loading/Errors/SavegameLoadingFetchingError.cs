/*
 * Makes the rejected promises for a load that ends before a savegame's version is known. Each
 * factory method pairs a reason with a description and goes through Reject, so a loading step can
 * return the result as its own.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Savegames;

/// <summary>There is no text, or none that says what it is.</summary>
public sealed class SavegameLoadingFetchingError : LoadError
{
    SavegameLoadingFetchingError(LoadErrorReason reason, string description, string data = "") : base(reason, description, data) { }

    public static IPromise<SavegameJsonObject, ILoadError> NoFile() =>
        Reject(new(LoadErrorReason.NoFile, "Could not find the savegame file."));

    /// <summary>
    /// No text was obtained, so the data stays empty and only the exception tells what happened.
    /// </summary>
    public static IPromise<SavegameJsonObject, ILoadError> ReadingError(Exception e) =>
        Reject(new(LoadErrorReason.Unknown, With("Error when reading the local file:", e)));

    public static IPromise<SavegameJsonObject, ILoadError> EmptyJson() =>
        Reject(new(LoadErrorReason.EmptyJsonString, "The Json contained in the local file is empty."));

    /// <summary>
    /// The text goes into the data and is not added to the description, because the data must stay
    /// out of logs.
    /// </summary>
    public static IPromise<SavegameJsonObject, ILoadError> JsonParsingError(Exception e, string text) =>
        Reject(new(LoadErrorReason.JsonParsing, With("Error when parsing JSON string: ", e), text));

    public static IPromise<SavegameJsonObject, ILoadError> JsonWithoutAVersion(JObject json, Exception? e = null) =>
        Reject(new(LoadErrorReason.NoVersion, With("The JObject did not contain any version information: ", e), json.ToString(Formatting.Indented)));

    static IPromise<SavegameJsonObject, ILoadError> Reject(SavegameLoadingFetchingError error) => Promise.Reject<SavegameJsonObject, ILoadError>(error);
}
