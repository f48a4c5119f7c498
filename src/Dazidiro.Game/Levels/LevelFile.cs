/*
 * Turns level files and additions into objects, or throws InvalidDataException with the path in
 * its message when their content is wrong. Both go through the generic Parse, which looks at the
 * form of the JSON, and then through LevelValidator, which looks at the content. Parse for a plan
 * alone skips the validator.
 */
using Dazidiro.Frame;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Levels;

/// <summary>Reads content/levels/{id}.json and checks it: a level that is read can be built.</summary>
public static class LevelFile
{
    /// <summary>
    /// A member that the type does not know is an error, so a misspelt name is reported instead of
    /// being ignored.
    /// </summary>
    static readonly JsonSerializerSettings Strict = new() { MissingMemberHandling = MissingMemberHandling.Error, Converters = { new GroundJson() } };

    /// <summary>Only junkyards are built from a <see cref="LevelPlan"/>.</summary>
    public static bool Exists(LevelId level) => level.IsDazidiroLevel() && File.Exists(PathOf(level));

    public static LevelPlan Read(LevelId level)
    {
        var path = PathOf(level);
        var plan = Parse(File.ReadAllText(path), path);
        // Collects the faults into one message, a line for each, so that a level can be mended in
        // one go.
        var faults = LevelValidator.Check(plan).ToArray();
        return faults.Length == 0 ? plan : throw new InvalidDataException(string.Join(Environment.NewLine, faults.Select(fault => $"{path}: {fault}")));
    }

    /// <param name="path">Only for messages.</param>
    public static LevelPlan Parse(string json, string path) => Parse<LevelPlan>(json, path);

    /// <summary>
    /// Checks the scenery by itself, before it is joined to a level.
    /// </summary>
    public static LevelAddition ReadAddition(string path)
    {
        var addition = Parse<LevelAddition>(File.ReadAllText(path), path);
        var faults = LevelValidator.CheckScenery(addition.Scenery).ToArray();
        return faults.Length == 0 ? addition : throw new InvalidDataException(string.Join(Environment.NewLine, faults.Select(fault => $"{path}: {fault}")));
    }

    static T Parse<T>(string json, string path)
    {
        try
        {
            // Empty text or a bare null gives no object. The exceptions thrown in this block are
            // caught below, which puts the path before their message.
            var plan = JsonConvert.DeserializeObject<T>(json, Strict) ?? throw new JsonException("It is empty.");
            // Walks the raw JSON a second time, because a null deep inside could otherwise pass
            // into the plan unnoticed. The message names its place.
            if (JObject.Parse(json).Descendants().FirstOrDefault(part => part.Type == JTokenType.Null) is { } hole)
                throw new JsonException($"{hole.Path} is null.");
            // Finds members of the outermost object that the file left out. A member with a
            // default, such as Posters, may be missing.
            foreach (var member in typeof(T).GetProperties())
                if (member.GetValue(plan) is null)
                    throw new JsonException($"{member.Name} is missing.");
            return plan;
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"{path}: {e.Message}", e);
        }
    }

    static string PathOf(LevelId level) => ContentFolder.PathOf("levels", level + ".json");
}
