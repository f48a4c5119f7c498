using Newtonsoft.Json;

namespace Dazidiro.Common;

/// <summary>The folder of everything a designer would tune. It lies beside the program.</summary>
public static class ContentFolder
{
    public static string PathOf(params ReadOnlySpan<string> parts) => Path.Combine([AppContext.BaseDirectory, "content", .. parts]);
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
