/*
 * Checks the shipped remote content and the checker that guards it. One test expects no faults in
 * the real folder; the theory copies that folder, spoils one place and looks for the fault that
 * names it. The last test parses the real events and follows the season passes over five years.
 * The copies live in a temporary folder that Dispose deletes.
 */
using Dazidiro.LocalBackend.Remote;

namespace Dazidiro.Remote.Tests;

public sealed class RemoteContentTests : IDisposable
{
    /// <summary>
    /// The test framework creates an instance for each case, so no case sees the files another has
    /// spoiled.
    /// </summary>
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("dazidiro-");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void What_is_shipped_keeps_all_rules() => Assert.Empty(new RemoteContentCheck(ContentFolder.PathOf("remote")).FindFaults());

    /// <summary>Each case spoils the first occurrence of a text in a file.</summary>
    [Theory]
    [InlineData("configuration", "\"key\": \"CityCleanupConfig\"", "\"key\": \"CityCleanup\"", "configuration.json:2: city-cleanup: nobody reads CityCleanup")]
    [InlineData("configuration", "\"boost-x4\"", "\"boost-x5\"", "configuration.json:3: income-overview: there is no offer boost-x5")]
    [InlineData("configuration", "\"boost-x2\"", "null", "configuration.json:3: income-overview: value.ProductionBoostOfferIds[0] is null")]
    [InlineData("configuration", "\"FullRestoreCost\": 20", "\"FullRestoreCost\": \"much\"", "configuration.json:2: city-cleanup: Could not convert")]
    [InlineData("events", "\"StageId\": 10000", "\"StageId\": 0", "events.json:2: one-more-take: its StageId is no event")]
    [InlineData("events", "\"lastsDays\": 3", "\"lastsDays\": 0", "events.json:2: one-more-take: it is announced first")]
    [InlineData("events", "\"SeasonPassId\": 0", "\"SeasonPassId\": 7", "events.json:3: jam-season: SeasonPassRewardsSheet has no row for season 7")]
    [InlineData("messages", "Post.1.Header", "Post.99.Header", "messages.json:2: cheese: there is no text Post.99.Header")]
    [InlineData("messages", "\"Amount\": 10", "\"Amount\": -10", "messages.json:2: cheese: an Amount is a whole number from 1 on")]
    [InlineData("messages", "\"ImageUrl\"", "\"Image\": {\"providerType\": \"embedded\", \"assetId\": \"no.png\"}, \"ImageUrl\"", "there is no file no.png")]
    [InlineData("offers", "\"InGameCurrency\"", "\"free\"", "starter-pack: only what costs a currency can be cheaper than usual")]
    [InlineData("offers", "\"Id\": 6,", "\"Id\": 999,", "offers.json:2: starter-pack: there is no item 999")]
    [InlineData("offers", "Name\": \"starter-pack\", \"Av", "Name\": \"three-courses\", \"Av", "three-courses: its LinkedPackage leads back to itself")]
    [InlineData("offers", "\"FeatureUnlock\": {", "\"AvailableInPool\": {\"poolId\": \"cheap\"}, \"FeatureUnlock\": {", "starter-pack: there is no pool cheap")]
    [InlineData("offers", "\"ContentOwned\"", "\"network-connection\"", "no-ads: what it gives lasts, so it needs ContentOwned")]
    [InlineData("offers", "\"version\": 1,", "\"version\": 0,", "offers.json:2: The version of starter-pack is a number from 1 on")]
    [InlineData("offers", "\"version\": 1,", "\"version\": 1", "offers.json:2: ")]
    public void A_bad_entry_is_found_with_file_and_line(string file, string sound, string wrong, string fault)
    {
        // All files are copied, not just the one to be spoiled, because entries refer to other
        // files: income-overview in the configuration, for one, names offers.
        foreach (var source in Directory.GetFiles(ContentFolder.PathOf("remote"), "*.json"))
            File.Copy(source, Path.Combine(folder.FullName, Path.GetFileName(source)));
        var path = Path.Combine(folder.FullName, file + ".json");
        var text = File.ReadAllText(path);
        // The sound text must occur in the shipped file letter for letter. If it does not, the
        // index is -1 and the slice below throws, so a change to the content can call for a change
        // to the cases above.
        var at = text.IndexOf(sound, StringComparison.Ordinal);
        File.WriteAllText(path, text[..at] + wrong + text[(at + sound.Length)..]);

        var faults = new RemoteContentCheck(folder.FullName).FindFaults();
        // A fragment of one fault is enough, since a single wrong word may lead to several. If
        // none matches, the message lists all that were found.
        Assert.True(faults.Exists(found => found.Contains(fault)), string.Join('\n', faults));
    }

    [Fact]
    public void One_season_follows_the_other_for_years_and_no_two_alike()
    {
        // A fault met while parsing fails the test at once, so the seasons below are not counted
        // from a partly read file.
        var events = RemoteFile.Parse(File.ReadAllText(ContentFolder.PathOf("remote", "events.json")), (_, fault) => Assert.Fail(fault));
        // The events are asked at the first of each month from January 2027 on, 60 times. Several
        // months may report the same season, hence the distinct ids; one month may also report
        // more than one season, or the 60 samples could not reach the 65 demanded below.
        var seasons = Enumerable.Range(0, 60).Select(month => new DateTime(2027, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddMonths(month))
            .SelectMany(now => events.Where(item => (string?)item.Content["groupName"] == "SeasonPass").SelectMany(item => item.At(now)))
            .DistinctBy(season => season.Id).Select(season => season.Content)
            .Select(season => (Theme: (int)season["appearance"]!["Theme"]!, Start: (DateTime)season["startAt"]!, End: (DateTime)season["endAt"]!))
            .OrderBy(season => season.Start).ToList();
        // Thirteen seasons a year make 65 in five years; up to 78 leaves room for those that reach
        // over either end.
        Assert.InRange(seasons.Count, 13 * 5, 13 * 6);
        // Each season is paired with its successor: no gap, no overlap and another theme. Only
        // neighbours are compared, so a theme may come back later.
        Assert.All(seasons.Zip(seasons.Skip(1)), pair => Assert.True(pair.First.End == pair.Second.Start && pair.First.Theme != pair.Second.Theme, $"{pair}"));
    }
}
