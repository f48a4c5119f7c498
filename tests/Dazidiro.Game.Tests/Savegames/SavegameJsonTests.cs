using Newtonsoft.Json;

namespace Dazidiro.Savegames.Tests;

public sealed class SavegameJsonTests
{
    readonly SavegameJsonParser parser = new(new JsonSerializerSettingsProvider(new JsonConvertersProvider()));

    public class Base
    {
        public string Part { get; set; } = "p";
        public List<int> Savegames = [7];
    }

    public sealed class Sample : Base
    {
        public double Missing = double.NaN;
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

        Assert.Equal(
            """{"Missing":"NaN","Started":"2024-02-03T04:05:06.7Z","Never":"0001-01-01T00:00:00Z","Place":{"x":3,"y":-2},"Feature":"News","Stage":2,"Note":null,"Savegames":[7],"Cash":1E+300,"Part":"p"}""",
            json);
        Assert.Equal(json, parser.ToJson(parser.FromJson<Sample>(json)));
    }

    [Fact]
    public void Reading_is_strict_about_members_but_not_about_the_names_of_features()
    {
        Assert.Throws<JsonSerializationException>(() => parser.FromJson<Sample>("""{"Gone":1}"""));
        Assert.Throws<JsonSerializationException>(() => parser.FromJson<Sample>("null"));

        var sample = parser.FromJson<Sample>("""{"Feature":"Airship","Savegames":[1,2],"Place":null}""");

        Assert.Equal((FeatureId.Unknown, default), (sample.Feature, sample.Place));
        Assert.Equal([1, 2], sample.Savegames);
    }
}
