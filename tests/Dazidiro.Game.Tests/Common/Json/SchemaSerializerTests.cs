/*
 * Checks the JSON schema that SchemaSerializer derives from C# types by reflection over small
 * sample types. Offer gathers the attributes and kinds of property, Conditions supplies
 * alternatives told apart by an enum key, and Loop and Knot refer to each other. GenerateSchema
 * reports success as its result and hands the text out separately. The last test covers the names
 * of single value kinds.
 */
using Newtonsoft.Json.Linq;

namespace Dazidiro.Common.Tests;

public class SchemaSerializerTests
{
    enum Kind { Stage, [IgnoreInSchema] Hidden, Owned }

    sealed class Offer
    {
        /// <summary>
        /// The limit of 2.5 comes out as 2 in the schema of an integer. Being nullable puts Count
        /// under optional instead of required.
        /// </summary>
        [Minimum(2.5), Maximum(10)] public int? Count { get; set; }
        [Title("Price"), Minimum(0.5)] public double Cost { get; set; }
        public string? Note { get; set; }
        public DateTime Until { get; set; }
        [PombrookEntities(PombrookEntity.offer)] public string[] Links { get; set; } = [];
        [JsonPropertyName("when")] public List<Conditions> Conditions { get; } = [];
    }

    /// <summary>
    /// Becomes a oneOf: the fields Stage and Owned each give an object whose key allows a single
    /// enum name and whose value has the type of the second type argument.
    /// </summary>
    [OneOf]
    sealed class Conditions
    {
        [OneOfKey(Kind.Stage, "key")] public OneOfKeyValue<Kind, int> Stage = new();
        [OneOfKey(Kind.Owned, "key")] public OneOfKeyValue<Kind, bool> Owned = new();
    }

    /// <summary>
    /// Loop holds a Knot and Knot holds a Loop, so writing one out inside the other would never
    /// end.
    /// </summary>
    sealed class Loop { public Knot? Knot { get; set; } }

    sealed class Knot { public Loop? Loop { get; set; } }

    [Fact]
    public void A_record_is_described_with_what_its_attributes_say()
    {
        Assert.True(SchemaSerializer.GenerateSchema(typeof(Offer), out var text));
        // In a $$ string doubled braces mark an interpolation, so literal closing braces must not
        // touch; that is why a space stands between them here and below.
        string Alternative(string kind, string type) => $$"""
            {"type": "object", "order": ["key", "value"], "properties": {"key": {"type": "string", "enum": ["{{kind}}"]}, "value": {"type": "{{type}}"} },
             "additionalProperties": false, "required": ["key", "value"], "title": "{{kind}}"}
            """;
        var expected = JObject.Parse($$"""
            {
              "type": "object",
              "order": ["Count", "Cost", "Note", "Until", "Links", "when"],
              "properties": {
                "Count": {"type": "integer", "minimum": 2, "maximum": 10},
                "Cost": {"type": "number", "minimum": 0.5, "title": "Price"},
                "Note": {"type": "string"},
                "Until": {"type": "string", "format": "date-time", "isDate": true},
                "Links": {"type": "array", "items": {"type": "string", "x-entity-uuid": true, "allowedEntityTypes": ["offer"]}, "isEntityLinking": true},
                "when": {"type": "array", "items": {"oneOf": [{{Alternative("Stage", "integer")}}, {{Alternative("Owned", "boolean")}}]} }
              },
              "additionalProperties": false,
              "optional": ["Count", "Note"],
              "required": ["Cost", "Until", "Links", "when"]
            }
            """);
        // The expected text is parsed and printed again to get Newtonsoft's indentation, so this
        // compares the layout and the order of the properties as well as their content.
        Assert.Equal(expected.ToString(), text);
    }

    [Fact]
    public void A_type_that_holds_itself_has_no_schema()
    {
        Assert.False(SchemaSerializer.GenerateSchema(typeof(Loop), out var text));
        Assert.Empty(text);
    }

    /// <summary>
    /// A null name marks the kinds that must throw: a combination of two flags and the value 0,
    /// neither of which is one single kind. DateTime and JsonNode share the name string.
    /// </summary>
    [Theory]
    [InlineData(ValueType.Null, "null")]
    [InlineData(ValueType.Integer, "integer")]
    [InlineData(ValueType.DateTime, "string")]
    [InlineData(ValueType.JsonNode, "string")]
    [InlineData(ValueType.Integer | ValueType.Null, null)]
    [InlineData((ValueType)0, null)]
    public void One_kind_of_value_has_a_name(ValueType kind, string? name)
    {
        if (name is null) Assert.Throws<ArgumentOutOfRangeException>(() => kind.ToJsonValueType());
        else Assert.Equal(name, kind.ToJsonValueType());
    }
}
