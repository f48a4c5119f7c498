/*
 * Checks that damaged files beside the savegame neither stop the game nor lose the player's id or
 * his pack. A first game fills a profile, its files are then spoiled on the disk, and two more
 * games start from them. The first of these meets the damage, the second what the first made of
 * it.
 */
using Dazidiro.Savegames;
using Dazidiro.Testing;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.App.Tests;

public sealed class SpoiledProfileTests
{
    /// <summary>The savegame has tests of its own; the log and what a pack consists of are not read at the start.</summary>
    static readonly string[] Spared = ["savegame", "log", Path.Combine("packs", "Event")];

    /// <param name="depth">Of the holes in each record; 0 for files that are cut in half.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public async Task Whatever_is_spoiled_beside_the_savegame_begins_anew_and_costs_the_player_nothing(int depth)
    {
        using var profile = new TemporaryProfile();
        var (log, id) = (Path.Combine(profile.Path, "log.txt"), "");
        await Play(game =>
        {
            id = game.Resolve<Savegame>().Id;
            game.Cheat("Savegame/ForceSaveToCloudNow");
            game.Cheat("Remote Content/FetchPacks");
            game.RunUntil(() => HasPack(game));
        });
        // Spared names are compared with the start of the path relative to the profile.
        foreach (var file in Directory.GetFiles(profile.Path, "*", SearchOption.AllDirectories))
            if (!Spared.Any(Path.GetRelativePath(profile.Path, file).StartsWith)) Spoil(file, depth);
        for (var start = 1; start <= 2; start++)
        {
            // Deleted before both starts, so the log read at the end tells of the second alone.
            File.Delete(log);
            await Play(game => Assert.Equal((id, true), (game.Resolve<Savegame>().Id, HasPack(game))));
        }
        Assert.DoesNotContain(" error: ", await File.ReadAllTextAsync(log, TestContext.Current.CancellationToken));

        async Task Play(Action<PlayedGame> look)
        {
            await using var game = PlayedGame.Start(profile.Path);
            game.Run(TimeSpan.FromSeconds(5));
            look(game);
        }
    }

    static bool HasPack(PlayedGame game) => game.ReadCheat("Remote Content/Packs") == "Event_WildWest";

    static void Spoil(string file, int depth)
    {
        var content = File.ReadAllText(file);
        if (depth == 0) File.WriteAllText(file, content[..(content.Length / 2)]);
        else if (Path.GetExtension(file) is ".json" or ".cache")
        {
            // Dates stay plain text, so that they are written back as they were read.
            var record = JsonConvert.DeserializeObject<JObject>(content, new JsonSerializerSettings { DateParseHandling = DateParseHandling.None })!;
            // Properties don't count as levels. In {"a":{"b":[1]}} depth 1 empties a, depth 2
            // empties b and depth 3 the 1 in the list.
            var parts = record.Descendants().Where(part => part is not JProperty && part.Ancestors().Count(outer => outer is not JProperty) == depth);
            // The list is made first, because replacing parts would disturb the walk through the
            // tree.
            foreach (var part in parts.ToList()) part.Replace(JValue.CreateNull());
            File.WriteAllText(file, record.ToString());
        }
    }
}
