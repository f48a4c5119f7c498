/*
 * Checks the lines of text that JsonOutline.Describe makes of a JSON document, one for each object
 * that has values of its own, headed by its path.
 */
namespace Dazidiro.Common.Tests;

public class JsonOutlineTests
{
    [Fact]
    public void Each_object_has_a_line_with_its_values()
    {
        var document = new JsonMigrationObject("""
            {
              "Jobs": [0, 1, 2, 5, 7.5], "Name": "Low\nTide", "Open": true, "Nobody": null, "Letters": ["a", "b"], "Bays": [true, false], "Map": [[1, 2], []],
              "Yards": [null, { "Id": 3, "Cash": 1.5 }, null, { "Crane": { "Level": 2 } }], "Since": "2030-05-01T08:00:00Z", "Block": "%BLOCK%"
            }
            """.Replace("%BLOCK%", new('x', 100), StringComparison.Ordinal));

        // The run 0, 1, 2 shrinks to 0–2, the line break becomes a space and the text of 100
        // characters is cut to 80 with its length behind it. Nulls in Yards give no line but keep
        // their index, hence Yards.1 and Yards.3.
        Assert.Equal(
        [
            "Jobs 0–2, 5, 7.5, Name \"Low Tide\", Open True, Letters \"a\", \"b\", Bays true, false, Map (1–2), (none), Since 2030-05-01 08:00:00, "
                + $"Block \"{new string('x', 80)}…\" (100)",
            "Yards.1: Id 3, Cash 1.5",
            "Yards.3.Crane: Level 2",
        ], JsonOutline.Describe(document));
        Assert.Equal(["Here: 0–2, 5, 7.5"], JsonOutline.Describe(document["Jobs"], "Here"));
    }
}
