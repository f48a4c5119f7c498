/*
 * Checks that the records in SchemaList can be turned into schemas and that Print finds them,
 * either as a list when the name is null or one by one by name.
 */
using Dazidiro.Shop;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Common.Tests;

public class SchemaListTests
{
    [Fact]
    public void Whatever_may_be_sent_has_a_schema() => Assert.All(SchemaList.Records, record => Assert.True(SchemaSerializer.GenerateSchema(record, out _)));

    [Fact]
    public void What_only_stands_inside_another_record_is_told_by_name()
    {
        var list = new StringWriter();
        Assert.True(SchemaList.Print(null, list));
        Assert.Contains(nameof(ShopPackageBackendDto), list.ToString());
        Assert.DoesNotContain(nameof(RemoteAppearanceDto), list.ToString());
        // A record missing from the list can still be printed when asked for by its name.
        Assert.True(SchemaList.Print(nameof(RemoteAppearanceDto), list));
    }

    [Fact]
    public void Every_condition_of_the_game_is_told_with_what_it_reads()
    {
        var schema = new StringWriter();
        Assert.True(SchemaList.Print(nameof(RemoteConstraintsSchemaDto), schema));
        var told = JObject.Parse(schema.ToString())["oneOf"]!.Select(condition => (string)condition["title"]!);
        // Both sides are sorted, so order does not matter, but a ShopConstraints member without an
        // alternative in the schema, or the reverse, fails here.
        Assert.Equal(Enum.GetNames<ShopConstraints>().Order(), told.Order());
    }
}
