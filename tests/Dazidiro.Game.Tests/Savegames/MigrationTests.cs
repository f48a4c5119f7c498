/*
 * Checks that savegames of older versions can still be loaded and what becomes of their contents.
 * The tests start from the version 7 fixture, change its JSON where needed and pass it to Load,
 * which runs the real loader of the Root context. The last test goes to the hard reset service
 * directly, to see its history.
 */
using Newtonsoft.Json.Linq;

namespace Dazidiro.Savegames.Tests;

public sealed class MigrationTests
{
    /// <summary>
    /// The loader answers through callbacks that must have run when Then returns, as the result is
    /// read right after it. An error fails the test with its text, so null is not returned for a
    /// savegame that could not be loaded.
    /// </summary>
    static Savegame Load(PlayedSavegame game, string text)
    {
        Savegame? loaded = null;
        game.Root.Resolve<ISavegameLoaderService>().LoadFromText(text).Then(savegame => loaded = savegame, error => Assert.Fail(error.Text));
        return loaded!;
    }

    [Fact]
    public async Task An_old_savegame_keeps_its_progress()
    {
        await using var game = PlayedSavegame.Start();

        var savegame = Load(game.Resolve<PlayedSavegame>(), Fixture.Version7);
        var data = savegame.Data;

        Assert.Equal(Fixture.CurrentVersion, savegame.Version);
        Assert.Equal(new(2029, 1, 1, 12, 0, 0, DateTimeKind.Utc), savegame.MetaDataSavegame.UpdatedAtUtc);
        Assert.Equal(TimeSpan.FromHours(12).Ticks, savegame.MetaDataSavegame.PlayTimeTicks);
        // The order counts as well as the values. Premium currency belongs to the shared stage,
        // the other items to stage 3.
        Assert.Equal(
            [(GameItemType.Cash, 3, 30.5), (GameItemType.PremiumCurrency, (int)StageId.Shared, 5), (GameItemType.SuperTruckCurrency, 3, 1500),
            (GameItemType.Worker, 3, 6)],
            data.GameItemCollectionSavegame.GameItemSavegames.Select(item => (item.GameItemType, item.SubType, item.Amount)));
        Assert.Equal([(1, 12), (0, 0)],
            data.LevelStateCollectionSavegame.Savegames[0].PickUpStations.Savegames.Select(station => (station.FrictionLevel, station.Level)));
        Assert.Equal([(2, true, false), (4, true, true)],
            data.SuperTruckCollectionSavegame.Savegames.Select(truck => (truck.Id, truck.IsUnlocked, truck.CanBeCollected)));
        // The first stage has no assignment and the second has one, which is why the next check
        // may index it directly.
        Assert.Equal([0, 1], data.StageStateCollectionSavegame.Savegames.Select(stage => stage.SuperTruckAssignmentCollectionSavegame.Savegames.Count));
        Assert.Equal(1, data.StageStateCollectionSavegame.Savegames[1].SuperTruckAssignmentCollectionSavegame.Savegames[0].GarageId);
        var missions = Assert.Single(data.StageMissionCollectionSavegame.Savegames);
        Assert.Equal((StageId.Stage_3, 3, 12, 4.0),
            (missions.StageId, missions.CompletedMissions.Count, missions.Savegames[0].MissionId, missions.Savegames[0].AccumulatedValue));
        var milestones = Assert.Single(data.MilestoneCollectionSavegame.Savegames);
        Assert.Equal((StageId.Stage_3, 1, 1), (milestones.StageId, milestones.HighestCompletedMilestoneId, milestones.HighestClaimedMilestoneId));
    }

    [Fact]
    public async Task A_savegame_of_any_version_can_be_loaded()
    {
        await using var game = PlayedSavegame.Start();
        var root = game.Resolve<PlayedSavegame>().Root;
        var parser = root.Resolve<ISavegameJsonParser>();
        var expected = parser.ToJson(Load(game.Resolve<PlayedSavegame>(), Fixture.Version7));

        // One document goes through the whole loop, so each migration builds on the result of
        // those before it.
        var savegame = new JsonMigrationObject(Fixture.Version7);
        // The text is already at version 7, so only later steps apply. They have to come in
        // ascending order, for each expects the form that the previous one left.
        foreach (var migration in root.Resolve<IReadOnlyList<ISafeMigration>>().Where(migration => migration.Number > 7))
        {
            migration.Migrate(savegame);
            // Migrate is given the document alone; the number is set here so that the text states
            // the version it has reached and the loader can go on from there.
            savegame.Set("Version", migration.Number);
            // Wherever the loader takes over, after step 8 or after the last one, the result must
            // be the same JSON as from version 7.
            Assert.Equal(expected, parser.ToJson(Load(game.Resolve<PlayedSavegame>(), savegame.ToString())));
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public async Task The_first_savegames_start_anew_with_the_same_identity(int version)
    {
        await using var game = PlayedSavegame.Start();
        var old = JObject.Parse(Fixture.Version7);
        // Only the number changes, and the rest is still the full progress of version 7. That the
        // items are gone and the stage is 0 therefore shows that the contents were dropped and
        // just the Id was taken over.
        old["Version"] = version;

        var savegame = Load(game.Resolve<PlayedSavegame>(), old.ToString());

        Assert.Equal(old.Value<string>("Id"), savegame.Id);
        Assert.Equal(StageId.Stage_0, savegame.Data.StageStateCollectionSavegame.LastStageId);
        Assert.Empty(savegame.Data.GameItemCollectionSavegame.GameItemSavegames);
    }

    [Fact]
    public async Task Whoever_was_beyond_the_last_junkyard_is_at_its_end()
    {
        await using var game = PlayedSavegame.Start();
        var old = JObject.Parse(Fixture.Version7);
        // Stage 7 lies beyond Stage_4, the last one here. The player must come out there with
        // everything done: 320 missions, 21 claimed milestones and 54 workers.
        old["Data"]!["StageStateCollectionSavegame"]!["LastStageId"] = 7;

        var data = Load(game.Resolve<PlayedSavegame>(), old.ToString()).Data;

        Assert.Equal(StageId.Stage_4, data.StageStateCollectionSavegame.LastStageId);
        Assert.Equal(320, data.StageMissionCollectionSavegame.Savegames[0].CompletedMissions.Count);
        Assert.Equal(21, data.MilestoneCollectionSavegame.Savegames[0].HighestClaimedMilestoneId);
        Assert.Equal(54, data.GameItemCollectionSavegame.GameItemSavegames.Single(item => item.GameItemType == GameItemType.Worker).Amount);
    }

    [Fact]
    public async Task A_reset_is_remembered()
    {
        await using var game = PlayedSavegame.Start();
        var root = game.Resolve<PlayedSavegame>().Root;
        var given = JObject.Parse(Fixture.Version7);
        // An earlier reset, from 3 to 5, is already noted. The new entry must follow it and not
        // replace it.
        given["ResetHistorySavegame"]!["ResetEntries"] = new JArray(JObject.FromObject(new ResetHistoryEntrySavegame { FromVersion = 3, ToVersion = 5 }));

        Savegame? savegame = null;
        // The error carries the old text, and the service turns it into a new savegame. The
        // success branch does nothing, so without an error savegame would stay null and the check
        // below would fail.
        SavegameHardResetNeededError.HardResetNeeded(given.ToString())
            .Then(_ => { }, error => root.Resolve<ISavegameHardResetService>().TryCatchHardResetError(error).Then(created => savegame = created));

        Assert.Equal([(3, 5), (7, Fixture.CurrentVersion)], savegame!.ResetHistorySavegame.ResetEntries.Select(entry => (entry.FromVersion, entry.ToVersion)));
    }
}
