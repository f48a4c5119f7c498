using Dazidiro.Economy;
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Savegames.Tests;

/// <summary>Other games read these files, and strictly: a member that one of them does not know costs it the whole savegame.</summary>
public sealed class SavegameFormatTests
{
    [Fact]
    public async Task What_only_a_newer_game_knows_waits_in_the_file()
    {
        await using var game = PlayedGame.Start();
        var station = new PickUpStationSavegame(99) { IsUnlocked = true, Level = 7, FrictionLevel = 3 };
        var item = new GameItemSavegame { GameItemType = (GameItemType)999, SubType = 3, Amount = 5 };
        Stations().Add(station);
        Items().Add(item);
        for (var start = 0; start < 2; start++) game.Restart();

        Assert.Equivalent(station, Stations().Single(stored => stored.Id == 99));
        Assert.Equivalent(item, Items().Single(stored => stored.GameItemType == (GameItemType)999));
        Assert.DoesNotContain(game.Resolve<ILevelStateCollectionPersistence>()[LevelId.Dazidiro_1].PickUpCollectionPersistence.All, known => known.Id == 99);
        Assert.Empty(game.Resolve<IGameItemCollectionModel>().OfType((GameItemType)999));

        List<PickUpStationSavegame> Stations() => game.Resolve<Savegame>().Data.LevelStateCollectionSavegame.Savegames[0].PickUpStations.Savegames;
        List<GameItemSavegame> Items() => game.Resolve<Savegame>().Data.GameItemCollectionSavegame.GameItemSavegames;
    }
}
