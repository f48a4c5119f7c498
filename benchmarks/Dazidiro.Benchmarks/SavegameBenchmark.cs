/*
 * Fills a savegame with the long lists of an old profile and saves the same one on each call. The
 * class is its own file writer and ignores what it is given, so no disk is involved.
 */
using Dazidiro.Common;
using Dazidiro.Savegames;

namespace Dazidiro.Benchmarks;

/// <summary>What a save costs the frame in which it happens, after months of play: half a megabyte of text.</summary>
sealed class SavegameBenchmark : Benchmark, ISavegameFileWriter
{
    public override string Name => "Savegame: saving 500 KB";

    public override Action Prepare()
    {
        var data = new SavegameData();
        // The lists are what makes the save large: 3500 statistics, 600 shop transactions, 300
        // items, and six levels with a block of 8000 characters each.
        for (var i = 0; i < 3500; i++) data.RewardedVideoStatisticsCollectionSavegame.Statistics.Add(
            new() { AdLocation = 3, WatchedAtUtc = DateTime.UnixEpoch, Revenue = 0.0123 });
        for (var i = 0; i < 600; i++) data.RemoteShopSavegame.ShopTransactionCollectionSavegame.Savegames.Add(
            new() { PurchaseId = $"{Guid.Empty}", PackageId = $"package {i}", Items = [new()] });
        // Amounts up to about 3.7e22, so that long numbers have to be written too.
        for (var i = 0; i < 300; i++) data.GameItemCollectionSavegame.GameItemSavegames.Add(new() { Amount = i * 1.234e20 });
        for (var level = 0; level < 6; level++)
        {
            var state = new LevelStateSavegame { LevelId = (LevelId)level, EntityComponentsBlock = new string('x', 8000) };
            for (var i = 0; i < 7; i++) state.PickUpStations.Savegames.Add(new(i) { Level = 100 });
            data.LevelStateCollectionSavegame.Savegames.Add(state);
        }
        var savegame = new Savegame("", 21, data, null, null);
        var parser = new SavegameJsonParser(new JsonSerializerSettingsProvider(new JsonConvertersProvider()));
        var saver = new LocalSaver(parser, new CompressedSavegameConverter(parser, new GzipCompression()), this, 10, true);
        return () => saver.Save(savegame);
    }

    /// <summary>
    /// The text comes as a function that is never called here; whatever work it holds is left out
    /// of the measurement.
    /// </summary>
    void ISavegameFileWriter.WriteSavegame(Func<string> text) { }
    void ISavegameFileWriter.WriteBackup(Func<string> text) { }
}
