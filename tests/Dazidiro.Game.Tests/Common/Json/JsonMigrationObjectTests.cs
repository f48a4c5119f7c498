/*
 * Tests edits of JSON documents through JsonMigrationObject: which calls demand a property, which
 * kinds of node the getters accept and when a wrapper shares its node with the document. Json and
 * Compact swap single and double quotes so that documents stay readable in C# strings. Compact
 * prints properties in their order, so a comparison checks the order along with the values. The
 * last test stands apart and sends a SerializableTimestamp through Newtonsoft.Json.
 */
using Newtonsoft.Json;

namespace Dazidiro.Common.Tests;

public sealed class JsonMigrationObjectTests
{
    /// <summary>
    /// Turns all apostrophes into quotation marks, so a test document cannot hold an apostrophe
    /// within a text.
    /// </summary>
    static JsonMigrationObject Json(string text) => new(text.Replace('\'', '"'));

    static string Compact(JsonMigrationObject json) => json.GetJsonObject()!.ToString(Formatting.None).Replace('"', '\'');

    [Fact]
    public void Setting_needs_the_property_adding_spares_it_and_renaming_moves_it_to_the_end()
    {
        var json = Json("{'a':1,'c':3}");

        // Leaves the existing 1 alone, which is why b ends up as 1 and not 9 after the renaming.
        json.Add("a", 9);
        json.Set("c", 4);
        json.SetOrAdd<string?>("d", null);
        json.RenameProperty("a", "b");

        Assert.Equal("{'c':4,'d':null,'b':1}", Compact(json));
        Assert.Equal("x", Assert.Throws<PropertyDoesNotExistMigrationException>(() => json.Set("x", 1)).MissingPropertyName);
        Assert.Throws<PropertyDoesNotExistMigrationException>(() => json.RenameProperty("x", "y"));
        // Even a rename to the same name meets an existing property. The comparison below shows
        // that the failed calls changed nothing.
        Assert.Throws<PropertyAlreadyExistsMigrationException>(() => json.RenameProperty("b", "b"));
        Assert.Equal("{'c':4,'d':null,'b':1}", Compact(json));
    }

    [Fact]
    public void Getters_insist_on_the_kind_of_node()
    {
        var json = Json("{'whole':2,'part':2.0,'none':null,'day':'2024-02-03T04:05:06Z','list':[1,2.5]}");

        Assert.Equal(2, json.GetInt("whole"));
        Assert.Equal(2.0, json.GetDouble("whole"));
        // The parser reads 2.0 as a floating-point node, so GetInt refuses it although the number
        // is whole; the other way round, GetDouble takes the integer 2.
        Assert.StartsWith("Not an integer\ninstance:\n2", Assert.Throws<InvalidJsonTypeException>(() => json.GetInt("part")).Message);
        // Newtonsoft.Json turns ISO date text into a date node while parsing, so this value is no
        // longer a string.
        Assert.StartsWith("Not a string", Assert.Throws<InvalidJsonTypeException>(() => json.GetString("day")).Message);
        Assert.Equal(new(2024, 2, 3, 4, 5, 6, DateTimeKind.Utc), json.Get<DateTime>("day"));
        Assert.True(json.Exists("none") && json.IsNull("none"));
        // GetObject passes an explicit null on, while GetArray throws for the same property; a
        // missing property makes GetObject throw too.
        Assert.Null(json.GetObject("none"));
        Assert.StartsWith("Not an array at property: none", Assert.Throws<InvalidJsonTypeException>(() => json.GetArray("none")).Message);
        Assert.StartsWith("Not an object nor null at property: gone", Assert.Throws<InvalidJsonTypeException>(() => json.GetObject("gone")).Message);
        Assert.Throws<PropertyDoesNotExistMigrationException>(() => json.GetInt("gone"));
        Assert.Equal([1, 2.5], json.GetArray("list").ToNumbers());
    }

    [Fact]
    public void Arrays_keep_to_one_kind_of_element()
    {
        var json = Json("{'numbers':[1],'empty':[],'three':[5,6,7]}");
        var numbers = json.GetArray("numbers");

        Assert.Throws<InvalidJsonTypeException>(() => numbers.Push("text"));
        Assert.Throws<InvalidJsonTypeException>(() => numbers.Replace(0, "text"));
        // An empty array has no kind yet and takes text, whereas numbers already holds 1 and
        // refused it above.
        json.GetArray("empty").Push("text");
        // Growing [1] to three elements fills up with zeros, giving [1,0,0]; shrinking [5,6,7] to
        // one keeps the first.
        json["numbers"].SetElementCount(3);
        json["three"].SetElementCount(1);

        Assert.Equal("{'numbers':[1,0,0],'empty':['text'],'three':[5]}", Compact(json));
        // The wrapper was fetched before the array grew but sees the new length: indexes 0 to 2
        // exist, so 3 is the first out of range.
        Assert.Throws<ArgumentOutOfRangeException>(() => numbers.Remove(3));
        Assert.EndsWith("has no indexer, but was called with index 0", Assert.Throws<ValueHasNoIndexerMigrationException>(() => json.Remove(0)).Message);
        Assert.Equal("Property 5 is no collection", Assert.Throws<ArgumentException>(() => json["three"].Get<JsonMigrationObject>(0)!.Count).Message);
    }

    [Fact]
    public void Wrappers_edit_their_document_and_a_second_place_gets_a_copy()
    {
        var json = Json("{'list':[{'a':1},{'a':2}],'copy':null}");

        foreach (var entry in json.GetArray("list").ToObjects()) entry.SetOrAdd("b", true);
        // The node already has a place under list, so copy receives a duplicate. It is taken after
        // b was added and before the removal, and so keeps both entries.
        json["copy"] = json["list"];
        json["list"].Remove(0);
        var fresh = new JsonMigrationObject();
        json.Add("fresh", fresh);
        // Filled only after it was added, yet late appears in the document: an object without a
        // place is put in itself, not as a copy.
        fresh.Add("late", new List<JsonMigrationObject> { Json("{}") });

        Assert.Equal("{'list':[{'a':2,'b':true}],'copy':[{'a':1,'b':true},{'a':2,'b':true}],'fresh':{'late':[{}]}}", Compact(json));
        // The list is made of wrappers around the document's nodes, so setting a here changes the
        // document, as the next line reads back.
        json.Get<List<JsonMigrationObject>>("copy")![1].Set("a", 3);
        Assert.Equal(3, json.GetArray("copy").GetObject(1)!.GetInt("a"));
    }

    [Fact]
    public void A_timestamp_is_saved_as_its_ticks()
    {
        var time = new DateTime(2024, 2, 3, 4, 5, 6, DateTimeKind.Utc);
        var text = JsonConvert.SerializeObject(new SerializableTimestamp { Time = time });

        Assert.Equal($"{{\"Serialized\":{time.Ticks}}}", text);
        var read = JsonConvert.DeserializeObject<SerializableTimestamp>(text)!.Time;
        // Ticks carry no kind, so a time saved as UTC comes back with the same ticks but
        // Unspecified.
        Assert.Equal((time.Ticks, DateTimeKind.Unspecified), (read.Ticks, read.Kind));
        Assert.Equal(DateTimeKind.Utc, new SerializableTimestamp().Time.Kind);
    }
}
