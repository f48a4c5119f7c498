using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend;

/// <summary>The events that the service was sent, a line for each. When there are too many, the older half goes.</summary>
public sealed class NotedEvents(string dataFolder)
{
    const int LargestFile = 5_000_000;

    readonly string youngest = Path.Combine(dataFolder, "analytics.jsonl"), older = Path.Combine(dataFolder, "analytics.old.jsonl");

    /// <summary>In the order in which they came: one that was sent again after a lost answer is there twice.</summary>
    public IEnumerable<JObject> Read() => new[] { older, youngest }.Where(File.Exists).SelectMany(ReadFile);

    internal void Add(IReadOnlyCollection<JObject> events)
    {
        var lines = Encoding.UTF8.GetBytes(string.Concat(events.Select(one => one.ToString(Formatting.None) + "\n")));
        if (File.Exists(youngest) && new FileInfo(youngest).Length + lines.Length > LargestFile) File.Move(youngest, older, overwrite: true);
        using var file = new FileStream(youngest, FileMode.Append, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete);
        file.Write(lines);
    }

    /// <summary>Dates stay as they were written.</summary>
    internal static JObject Parse(string line)
    {
        using var reader = new JsonTextReader(new StringReader(line)) { DateParseHandling = DateParseHandling.None };
        return JObject.Load(reader);
    }

    /// <summary>Also while the service writes. A line that a kill has cut off is left out.</summary>
    static IEnumerable<JObject> ReadFile(string path)
    {
        using var reader = new StreamReader(new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete));
        while (reader.ReadLine() is { } line)
        {
            JObject read;
            try
            {
                read = Parse(line);
            }
            catch (JsonException)
            {
                continue;
            }
            yield return read;
        }
    }
}
