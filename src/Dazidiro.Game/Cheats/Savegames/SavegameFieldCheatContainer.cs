using System.ComponentModel;
using System.Globalization;
using Dazidiro.Backend;
using Dazidiro.Savegames;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Cheats;

/// <summary>
/// Looks into the savegame, and changes single fields of it. The game then goes on with what is written there; this stays, so
/// that one savegame can be compared with another.
/// </summary>
[Category("Savegame Fields")]
public sealed class SavegameFieldCheatContainer(ILocalSavegameProvider savegames, ISavegameConverter converter, ILogger logger) : ICheatContainer
{
    string[] logged = [];

    /// <summary>Names from the root of the savegame, numbers for the elements of a list, and points between them.</summary>
    [Sort(0)] public string Path { get; set; } = "Data.StageStateCollectionSavegame";

    /// <summary>All that lies there.</summary>
    [Sort(1)] public void LogFields() => Look(fields => fields);

    /// <summary>What was not so when they were last logged.</summary>
    [Sort(2)] public void LogChanges() => Look(fields => fields.Except(logged));

    [Sort(3)] public string NewValue { get; set; } = "";

    /// <summary>A list is cut to so many elements.</summary>
    [Sort(4)]
    public void SetValue() => Change((holder, step) =>
    {
        var field = Below(holder, step);
        if (field.Kind == JTokenType.Array) field.SetElementCount(Math.Min(int.Parse(NewValue, CultureInfo.InvariantCulture), field.Count));
        else if (holder.Kind == JTokenType.Array) holder.Replace(int.Parse(step, CultureInfo.InvariantCulture), ParseNewValue(field.Kind));
        else holder.Set(step, ParseNewValue(field.Kind));
    });

    /// <summary>For what is kept by a name, such as events and letters. The new value is the new name.</summary>
    [Sort(5)]
    public void Rename() => Change((holder, step) =>
        holder.RenameProperty(step, NewValue.Length > 0 ? NewValue : throw new FormatException("There is no new name")));

    void Look(Func<string[], IEnumerable<string>> choose) => Try(document =>
    {
        string[] fields = [.. JsonOutline.Describe(Path.Split('.').Aggregate(document, Below), Path)];
        logger.Log(LogLevel.Information, choose(fields).DefaultIfEmpty("Nothing").ToMultiLineString());
        logged = fields;
    });

    void Change(Action<JsonMigrationObject, string> edit) => Try(document =>
    {
        var steps = Path.Split('.');
        edit(steps[..^1].Aggregate(document, Below), steps[^1]);
        savegames.ReplaceLocal(document.ToString());
    });

    void Try(Action<JsonMigrationObject> use)
    {
        try
        {
            use(new(converter.FromStorable(new(0, savegames.GetSerializedSavegame())).JsonString));
        }
        catch (Exception e) when (
            e is MigrationException or InvalidJsonTypeException or InvalidOperationException or FormatException or ArgumentException or OverflowException)
        {
            logger.Error(e.Message.Split('\n')[0]);
        }
    }

    static JsonMigrationObject Below(JsonMigrationObject holder, string step) =>
        holder.Kind == JTokenType.Array ? holder.Get<JsonMigrationObject>(int.Parse(step, CultureInfo.InvariantCulture))! : holder[step];

    /// <summary>As what stands there, so that the game can read it.</summary>
    object ParseNewValue(JTokenType kind) => kind switch
    {
        JTokenType.Integer => long.Parse(NewValue, CultureInfo.InvariantCulture),
        JTokenType.Float => double.Parse(NewValue, CultureInfo.InvariantCulture),
        JTokenType.Boolean => bool.Parse(NewValue),
        JTokenType.Date => DateTime.Parse(NewValue, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal),
        JTokenType.String or JTokenType.Null => NewValue,
        _ => throw new FormatException($"{Path} is no single value"),
    };
}
