/*
 * Owns and assigns trucks 0 to 3, loads the battle level and lets it run for ten seconds, so
 * loading stays out of the measurement. The returned work keeps advancing that same game, one
 * second per call, so later samples continue where earlier ones stopped.
 */
using Dazidiro.City;
using Dazidiro.Common;
using Dazidiro.Foundation;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Testing;

namespace Dazidiro.Benchmarks;

/// <summary>Four classics that load a heap without an end. At 2 ms it runs 500 times as fast as life.</summary>
sealed class BattleBenchmark : Benchmark
{
    public override string Name => "City: a second of a battle";

    public override Action Prepare()
    {
        var game = PlayedGame.Start();
        foreach (var id in (ReadOnlySpan<int>)[0, 1, 2, 3])
        {
            game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.TruckCard, id].AddAmount(1));
            game.Do(() => game.Resolve<ICityCleanupPersistence>().AssignedTruckIds.Add(id));
        }
        game.Do(() => game.Resolve<ILevelManagementService>().TryLoadLevel(LevelId.CityCleanupBattle, LoadingScreenType.None).Forget());
        game.Run(TimeSpan.FromSeconds(10));
        var heap = game.Resolve<ICityCleanupTrashpileProxyModel>();
        heap.DangerBarDamage = 0;
        return () =>
        {
            // Refilled at the start of each call, so that every measured second begins with the
            // same amount of trash.
            heap.RemainingTrashAmount = 100;
            game.Run(TimeSpan.FromSeconds(1));
        };
    }
}
