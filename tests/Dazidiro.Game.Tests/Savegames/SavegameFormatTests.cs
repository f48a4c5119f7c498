/*
 * Checks what the savegame file contains by playing a real game until its records exist, then
 * reading the JSON or the stored lists. The first test flattens the parsed JSON into one line per
 * kind of record, path and member names, and compares the lines with Fixture.Format. The second
 * puts values that this game has no name for into the live savegame and restarts twice, to see
 * that they are kept but not acted on.
 */
using Dazidiro.Events.Tests;
using Dazidiro.Inventory;
using Dazidiro.Shop;
using Dazidiro.Shop.Tests;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Savegames.Tests;

/// <summary>Other games read these files, and strictly: a member that one of them does not know costs it the whole savegame.</summary>
public sealed class SavegameFormatTests
{
    [Fact]
    public async Task A_savegame_has_the_agreed_records_with_the_agreed_members_and_no_others()
    {
        await using var game = PlayedGame.Start();
        var parser = game.Resolve<ISavegameJsonParser>();
        // A new savegame has empty lists, and these yield no line, so here the lines need only be
        // among the agreed ones. The full comparison comes after play.
        Assert.Empty(RecordsOf(game.Resolve<ISavegameFactory>().CreateNew()).Except(Fixture.Format));

        // Play has to create at least one record of each agreed kind before the last comparison,
        // because an empty list or object leaves no line.
        game.Do(() => game.Resolve<IRemoteShopBackendRepository>().AddOrReplace(
            OfferTests.Offer("it", """{"Conditions": {"Duration": {"DurationInMinutes": 60}}}""")));
        game.Do(() => game.Resolve<IShopPanelModel>().OpenShop(scrollToFirstFreeOfferIfAvailable: false));
        game.Run(TimeSpan.FromSeconds(2));
        game.Do(() => Package("it").Purchase(skipPurchasableValidation: false));
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.SeasonPass].Unlock();
        var yard = new EventYard(game);
        EventYard.LetBegin(game);
        yard.Enter();
        Assert.Equal(Fixture.Format, RecordsOf(game.Resolve<Savegame>()));

        IShopPackageModel Package(string id) => game.Resolve<IRemoteShopPackageCollectionModel>().Packages.Single(package => package.PackageId == id);
        // For {"Data":{"A":[{"X":1},{"X":2}]}} the lines are ": Data", ".Data: A" and twice
        // ".Data.A: X", of which Distinct leaves one. Elements of one list that differ in their
        // members would leave two lines and fail the comparison.
        string[] RecordsOf(Savegame savegame) => [.. Records(JObject.Parse(parser.ToJson(savegame)), "").Distinct()];
    }

    [Fact]
    public async Task What_only_a_newer_game_knows_waits_in_the_file()
    {
        await using var game = PlayedGame.Start();
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.SeasonPass].Unlock();
        game.Run(TimeSpan.FromSeconds(3));
        Season().Theme = (SeasonPassTheme)99;
        var station = new PickUpStationSavegame(99) { IsUnlocked = true, Level = 7, FrictionLevel = 3 };
        var item = new GameItemSavegame { GameItemType = (GameItemType)999, SubType = 3, Amount = 5 };
        var feature = new FeatureUnlockSavegame { FeatureName = "Greenhouse", IsUnlocked = true };
        Stations().Add(station);
        Items().Add(item);
        Features().Add(feature);
        // Only in the second pass has the game started with the added records, and the unlocked
        // Greenhouse must not show up there as an unlocked Unknown. The second restart shows that
        // what was kept once is also written again.
        for (var start = 0; start < 2; start++)
        {
            Assert.False(game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Unknown].IsUnlocked.Value); // as an offer does that waits for it
            game.Restart();
        }

        Assert.Equal((SeasonPassTheme)99, Season().Theme);
        Assert.Equivalent(station, Stations().Single(stored => stored.Id == 99));
        Assert.Equivalent(item, Items().Single(stored => stored.GameItemType == (GameItemType)999));
        Assert.Equivalent(feature, Features().Single(stored => stored.FeatureName == feature.FeatureName));
        // Keeping unknown features must not store the known ones a second time.
        Assert.Equal(Features().Count, Features().DistinctBy(stored => stored.FeatureName).Count());
        Assert.DoesNotContain(game.Resolve<ILevelStateCollectionPersistence>()[LevelId.Dazidiro_1].PickUpCollectionPersistence.All, known => known.Id == 99);
        Assert.Empty(game.Resolve<IGameItemCollectionModel>().OfType((GameItemType)999));

        // These look the savegame up at each call, so the asserts read what the game holds after
        // the restarts.
        SeasonPassMetaSavegame Season() => game.Resolve<Savegame>().Data.SeasonPassFeatureSavegame.CurrentSeason!.MetaSavegame;
        List<PickUpStationSavegame> Stations() => game.Resolve<Savegame>().Data.LevelStateCollectionSavegame.Savegames[0].PickUpStations.Savegames;
        List<GameItemSavegame> Items() => game.Resolve<Savegame>().Data.GameItemCollectionSavegame.GameItemSavegames;
        List<FeatureUnlockSavegame> Features() => game.Resolve<Savegame>().Data.FeatureUnlockCollectionSavegame.Savegames;
    }

    /// <summary>Where each kind of record stands, and its members in their order.</summary>
    static IEnumerable<string> Records(JToken token, string path) => token switch
    {
        JObject { Count: 0 } => [],
        JArray items => items.SelectMany(item => Records(item, path)),
        JObject events when path.EndsWith(".Events", StringComparison.Ordinal) => events.PropertyValues().SelectMany(saved => Records(saved, $"{path}.*")),
        JObject record => record.Properties().SelectMany(member => Records(member.Value, $"{path}.{member.Name}"))
            .Prepend($"{path}: {string.Join(' ', record.Properties().Select(member => member.Name))}"),
        _ => [],
    };
}
