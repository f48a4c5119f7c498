/*
 * Holds the shipped level files to the rules of the validator and checks that faults are reported
 * in a useful way. The shipped files are read as they are, while the theories about faults take
 * the text of one good level, replace a piece of it and parse the result. A broken rule is found
 * by LevelValidator after parsing; a text that makes no sense already fails in LevelFile.Parse.
 */
using Dazidiro.Balance;
using Dazidiro.Frame;

namespace Dazidiro.Levels.Tests;

public sealed class LevelFileTests
{
    static readonly string Good = File.ReadAllText(ContentFolder.PathOf("levels", "Dazidiro_0.json"));

    /// <summary>
    /// Built from the folder, so a new level file is tested without a change here. Its name has to
    /// be a LevelId, or Enum.Parse throws.
    /// </summary>
    public static TheoryData<LevelId> Levels =>
        [.. Directory.GetFiles(ContentFolder.PathOf("levels"), "*.json").Select(file => Enum.Parse<LevelId>(Path.GetFileNameWithoutExtension(file)))
            .Where(level => level.IsDazidiroLevel())];

    /// <summary>
    /// There is no assertion because a level that cannot be read throws, and that fails the test.
    /// </summary>
    [Theory, MemberData(nameof(Levels))]
    public void Every_level_keeps_the_rules(LevelId level) => LevelFile.Read(level);

    [Fact]
    public void Every_project_changes_something_that_its_level_has()
    {
        foreach (var projects in new BalanceFiles().ReadGameBalance().InvestmentsSheet.Rows.GroupBy(row => row.Dazidiro))
        {
            var level = (LevelId)projects.Key;
            var groups = LevelFile.Read(level).Scenery.Keys.Select(group => $"{level}/{group}").ToHashSet();
            // Gathers the keys that no scenery group of the level answers to. They have the form
            // level/group, so a project cannot refer to the scenery of another level.
            Assert.DoesNotContain(projects.SelectMany(row => new[] { row.Enables, row.Disables }), key => !groups.Contains(key));
        }
    }

    [Theory]
    [InlineData("\"Palette\": \"Meadow\"", "\"Palette\": \"Mud\"", "there is no palette 'Mud'")]
    [InlineData("\"Lap\": 240", "\"Lap\": 300", "a lap is")]
    [InlineData("\"Kind\": \"PickUp\", \"Id\": 1", "\"Kind\": \"PickUp\", \"Id\": 3", "the ids of PickUp stations should count from 0")]
    [InlineData("\"Road\": \"Ring\"", "\"Road\": \"Rong\"", "names a road 'Rong'")]
    [InlineData("\"For\": \"DropOff\"", "\"For\": \"Maintenance\"", "no queue leads to DropOff.0")]
    [InlineData("[[-15, 40], [-15, 49], [-37.5, 49], [-37.5, 5]]", "[[-15, 40], [-15, 17]]", "the road turns by 90 degrees at -15, 17")]
    [InlineData("\"Into\": \"Ring\"", "\"Corner\": 6", "road 'Drive' leads nowhere")]
    [InlineData("\"At\": [-22, -47]", "\"At\": [-22, -57]", "trucks stop at PickUp.0 16.0 units from the road")]
    public void A_broken_rule_is_told_in_one_sentence(string right, string wrong, string fault)
    {
        // Makes sure that the level still contains the piece to replace. Otherwise Replace would
        // change nothing, and the missing fault would look like an error of the validator.
        Assert.Contains(right, Good, StringComparison.Ordinal);
        // One change can break several rules, so it is enough that one of the reported sentences
        // names the expected fault.
        Assert.Contains(LevelValidator.Check(LevelFile.Parse(Good.Replace(right, wrong, StringComparison.Ordinal), "test")), found =>
            found.Contains(fault, StringComparison.Ordinal));
    }

    /// <summary>
    /// A point with one coordinate, a misspelt key and a section under the name of another. The
    /// message has to begin with the name given to Parse, so that the reader knows which file to
    /// open.
    /// </summary>
    [Theory]
    [InlineData("[-22, -47]", "[-22]")]
    [InlineData("\"Lap\"", "\"Lapp\"")]
    [InlineData("\"Queues\"", "\"Scenery\"")]
    public void A_file_that_cannot_be_understood_is_named(string right, string wrong) =>
        Assert.StartsWith("yard.json: ",
            Assert.Throws<InvalidDataException>(() => LevelFile.Parse(Good.Replace(right, wrong, StringComparison.Ordinal), "yard.json")).Message,
            StringComparison.Ordinal);
}
