/*
 * Fixes how SavegameJsonParser writes and reads savegames. The small Sample type shows the exact
 * text for each kind of value, while FilledData fills the whole of SavegameData by reflection, so
 * that round trips, snapshots and the mending of nulls cover its records without naming them.
 * Results are compared as JSON text, which needs no equality on the records.
 */
using System.Text.RegularExpressions;
using Newtonsoft.Json;

namespace Dazidiro.Savegames.Tests;

public sealed class SavegameJsonTests
{
    readonly SavegameJsonParser parser = new(new JsonSerializerSettingsProvider(new JsonConvertersProvider()));

    /// <summary>
    /// Part is declared before Savegames but is a property, so it shows that fields are written
    /// first and that the properties of the base class come after the fields of the derived one.
    /// </summary>
    public class Base
    {
        public string Part { get; set; } = "p";
        /// <summary>
        /// The list starts with an element so that reading can be seen to replace it: [1,2] must
        /// not become [7,1,2].
        /// </summary>
        public List<int> Savegames = [7];
    }

    public sealed class Sample : Base
    {
        /// <summary>
        /// JSON has no number for NaN, so it is written as the string "NaN" and has to be read back
        /// from it.
        /// </summary>
        public double Missing = double.NaN;
        /// <summary>
        /// An unspecified kind is written with a Z and the same hour, without a shift from local
        /// time; 700 milliseconds become ".7".
        /// </summary>
        public DateTime Started = new(2024, 2, 3, 4, 5, 6, 700, DateTimeKind.Unspecified);
        public DateTime Never;
        public GridPosition Place = new(3, -2);
        public FeatureId Feature = FeatureId.News;
        public StageId Stage = StageId.Stage_2;
        public string? Note;
        public double Cash { get; set; } = 1e300;
    }

    [Fact]
    public void Fields_come_first_and_everything_is_written()
    {
        var json = parser.ToJson(new Sample());

        // FeatureId is written by name but StageId by number, and null and default values are not
        // left out.
        Assert.Equal(
            """{"Savegames":[7],"Missing":"NaN","Started":"2024-02-03T04:05:06.7Z","Never":"0001-01-01T00:00:00Z","Place":{"x":3,"y":-2},"Feature":"News","Stage":2,"Note":null,"Part":"p","Cash":1E+300}""",
            json);
        Assert.Equal(json, parser.ToJson(parser.FromJson<Sample>(json)));
    }

    [Fact]
    public void Every_record_of_the_savegame_reads_back_as_it_was_written()
    {
        var data = FilledData();
        var json = parser.ToJson(data);

        Assert.Equal(json, parser.ToJson(parser.FromJson<SavegameData>(json)));

        // The snapshot must share nothing that is changed below: had it kept a reference to one of
        // these collections or nested records, its text would no longer match the one taken
        // before.
        var snapshot = Snapshot.Of(data);
        data.NewsSavegame.DismissAtUtc.Clear();
        data.NewsSavegame.ReadNews.Clear();
        data.SeasonPassFeatureSavegame.CurrentSeason!.FirstTimeEnterEvent = false;
        data.LevelStateCollectionSavegame.Savegames[0].GarageStations.Savegames[0].Level = 0;
        Assert.Equal(json, parser.ToJson(snapshot));
    }

    [Fact]
    public void A_text_that_another_game_wrote_as_null_is_an_empty_one()
    {
        // The lookahead spares texts followed by a colon, which are dictionary keys and cannot be
        // null.
        var json = parser.ToJson(FilledData());
        var data = parser.FromJson<SavegameData>(Regex.Replace(json, @"""text \d+""(?!:)", "null"));

        MissingValues.Mend(data);

        // These may be missing.
        string[] optional = ["ItemName", "EntityComponentsBlock", "DynamicEntitiesBlock", "EventStageBalanceConfigId"];
        // The inner replacement runs first and turns the optional texts into null, so the outer
        // one finds only the others. "ItemName":"text 12" becomes null, while a text under another
        // name becomes "".
        Assert.Equal(Regex.Replace(Regex.Replace(json, $@"""({string.Join('|', optional)})"":""text \d+""", @"""$1"":null"), @"""text \d+""(?!:)", @""""""),
            parser.ToJson(data));
    }

    [Fact]
    public void What_older_files_have_besides_is_read()
    {
        // The parser throws on members it does not know, so reading this at all shows that
        // Serialized and Countdown are accepted. LastSeason has to arrive as an entry of
        // EarlierSeasons.
        var data = parser.FromJson<SavegameData>("""
            {"ApplicationTimeSavegame": {"LastSavedTimeStamp": {"Serialized": 640417825082500000}},
             "ServerTimedDurationCollectionSavegame": {"Savegames": [{"PackageId": "it", "Countdown": {"EndTimeIsValid": true}}]},
             "SeasonPassFeatureSavegame": {"CurrentSeason": null, "LastSeason": {"ProgressSavegame": {"ProgressPoints": 50}}}}
            """);

        Assert.Equal("it", Assert.Single(data.ServerTimedDurationCollectionSavegame.Savegames).PackageId);
        Assert.Equal(50, Assert.Single(data.SeasonPassFeatureSavegame.EarlierSeasons).ProgressSavegame.ProgressPoints);
    }

    static SavegameData FilledData()
    {
        // Counts each call of Filled, so texts, numbers and dates differ from one another and a
        // value that lands in the wrong member changes the JSON.
        var number = 0;
        var data = (SavegameData)Filled(typeof(SavegameData));
        // Without this, a walk that found no members would let the round trips pass on nearly
        // empty data.
        Assert.True(number > 150, "The records were not filled");
        return data;

        object Filled(Type type)
        {
            number++;
            if (Nullable.GetUnderlyingType(type) is { } inner) return Filled(inner);
            if (type == typeof(string)) return $"text {number}";
            if (type == typeof(bool)) return true;
            if (type == typeof(DateTime)) return DateTime.UnixEpoch.AddHours(number);
            // The values come sorted, so this takes the last one, which is not the default in an
            // enum that has more than one value.
            if (type.IsEnum) return Enum.GetValues(type).GetValue(Enum.GetValues(type).Length - 1)!;
            // ChangeType throws when the counter no longer fits, for instance in a byte after 255.
            if (type.IsPrimitive) return Convert.ChangeType(number, type);
            if (type.IsGenericType && type.GetInterfaces().Contains(typeof(System.Collections.IEnumerable)))
            {
                dynamic collection = Activator.CreateInstance(type)!;
                // One type argument means a list or set with one item, two a dictionary with one
                // key and value. The items are typed as object, so dynamic picks Add by their real
                // types.
                object[] items = [.. type.GetGenericArguments().Select(Filled)];
                if (items.Length == 1) collection.Add((dynamic)items[0]);
                else collection.Add((dynamic)items[0], (dynamic)items[1]);
                return collection;
            }
            // Records that take an int get the counter through their constructor; their readonly
            // fields are then skipped. A public property without a setter would make SetValue
            // throw, so the records must not have one.
            var record = type.GetConstructor([typeof(int)]) is { } constructor ? constructor.Invoke([number]) : Activator.CreateInstance(type)!;
            foreach (var field in type.GetFields().Where(field => !field.IsInitOnly && !field.IsLiteral)) field.SetValue(record, Filled(field.FieldType));
            foreach (var property in type.GetProperties()) property.SetValue(record, Filled(property.PropertyType));
            return record;
        }
    }

    [Fact]
    public void Reading_is_strict_about_members_but_not_about_the_names_of_features()
    {
        Assert.Throws<JsonSerializationException>(() => parser.FromJson<Sample>("""{"Gone":1}"""));
        Assert.Throws<JsonSerializationException>(() => parser.FromJson<Sample>("null"));

        // An unknown feature name becomes Unknown instead of an error, and null for a struct gives
        // its default rather than the initial (3, -2).
        var sample = parser.FromJson<Sample>("""{"Feature":"Airship","Savegames":[1,2],"Place":null}""");

        Assert.Equal((FeatureId.Unknown, default), (sample.Feature, sample.Place));
        Assert.Equal([1, 2], sample.Savegames);
    }
}
