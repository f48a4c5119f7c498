using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Tutorial;

/// <summary>What one tutorial does and says: content/tutorials/{TutorialId}.json.</summary>
/// <param name="Steps">What happens between its beginning and its end.</param>
/// <param name="Texts">How it is said.</param>
/// <param name="IsPatient">It waits for the player as long as he likes, since he can do nothing else meanwhile.</param>
public sealed record TutorialConfig(IReadOnlyList<TutorialStepData> Steps, IReadOnlyList<DialogText> Texts, bool IsPatient);

/// <param name="Type">The kind of step.</param>
/// <param name="Data">What else the script says about it.</param>
public sealed record TutorialStepData(TutorialStepType Type, JObject Data, int Line);

public interface ITutorialCollectionConfig
{
    TutorialConfig GetTutorialConfig(TutorialId id);
}

/// <summary>All scripts. What cannot be read in one is left out with a line in the log, and its tutorial goes on without it.</summary>
public sealed class TutorialCollectionConfig : ITutorialCollectionConfig
{
    static readonly JsonSerializer Strict = JsonSerializer.Create(new() { MissingMemberHandling = MissingMemberHandling.Error });
    static readonly JsonLoadSettings WithLines = new() { LineInfoHandling = LineInfoHandling.Load };

    readonly Dictionary<TutorialId, TutorialConfig> configs = [];

    public TutorialCollectionConfig(ILogger logger)
    {
        foreach (var id in Enum.GetValues<TutorialId>()) configs[id] = Read(id, (line, fault) => logger.Error("tutorials/{0}.json:{1}: {2}", id, line, fault));
    }

    public TutorialConfig GetTutorialConfig(TutorialId id) => configs[id];

    /// <param name="id">Whose script it is.</param>
    /// <param name="report">Gets line and sentence of each fault.</param>
    public static TutorialConfig Read(TutorialId id, Action<int, string> report)
    {
        var path = ContentFolder.PathOf("tutorials", id + ".json");
        try
        {
            using var reader = new JsonTextReader(File.OpenText(path));
            var json = JObject.Load(reader, WithLines);
            return new([.. ReadAll(json["Steps"], report, ReadStep)], [.. ReadAll(json["Texts"], report, text => text.ToObject<DialogText>(Strict)!)],
                (bool?)json["IsPatient"] ?? false);
        }
        catch (Exception e) when (e is IOException or JsonException)
        {
            report((e as JsonReaderException)?.LineNumber ?? 1, e.Message);
            return new([], [], IsPatient: false);
        }
    }

    /// <summary>A new record for each run, as it also holds what belongs to the run.</summary>
    public static BaseTutorialStepData DataOf(TutorialStepData entry) =>
        (BaseTutorialStepData)entry.Data.ToObject(TutorialStepKinds.GetTutorialStepDataType(entry.Type), Strict)!;

    static TutorialStepData ReadStep(JObject json)
    {
        var data = (JObject)json.DeepClone();
        data.Remove("Type");
        var entry = new TutorialStepData(json["Type"]?.ToObject<TutorialStepType>(Strict) ?? throw new JsonException("it has no Type"), data,
            ((IJsonLineInfo)json).LineNumber);
        if (DataOf(entry).FindFaults().FirstOrDefault() is { } fault) throw new JsonException(fault);
        return entry;
    }

    static IEnumerable<T> ReadAll<T>(JToken? list, Action<int, string> report, Func<JObject, T> read)
    {
        foreach (var json in list?.OfType<JObject>() ?? [])
        {
            T one;
            try
            {
                one = read(json);
            }
            catch (Exception e) when (e is JsonException or ArgumentException or KeyNotFoundException or FormatException or TargetInvocationException)
            {
                report(((IJsonLineInfo)json).LineNumber, e.Message);
                continue;
            }
            yield return one;
        }
    }
}
