using Newtonsoft.Json;

namespace Dazidiro.Common;

/// <summary>
/// The folder of everything a designer would tune. It lies beside the program, or where DAZIDIRO_CONTENT says: for ./play
/// where it is edited.
/// </summary>
public static class ContentFolder
{
    static readonly string Root =
        Environment.GetEnvironmentVariable("DAZIDIRO_CONTENT") is { Length: > 0 } chosen ? chosen : Path.Combine(AppContext.BaseDirectory, "content");

    public static string PathOf(params ReadOnlySpan<string> parts) => Path.Combine([Root, .. parts]);
}

/// <summary>Reads a configuration record: one file each in content/config, named after its class.</summary>
public static class ConfigFile
{
    static readonly JsonSerializerSettings Strict = new() { MissingMemberHandling = MissingMemberHandling.Error };

    public static T Read<T>() where T : class
    {
        var path = ContentFolder.PathOf("config", typeof(T).Name + ".json");
        try
        {
            return JsonConvert.DeserializeObject<T>(File.ReadAllText(path), Strict) ?? throw new JsonException("It is empty.");
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"{path}: {e.Message}", e);
        }
    }
}
