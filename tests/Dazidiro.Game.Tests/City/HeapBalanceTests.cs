/*
 * Lets twenty crews fight at each corner and fails if more than two of them lose. Train resets a
 * crew and raises it until its power is just above what the corner recommends, and GoTo changes
 * between patrol and battle. The failure message lists the losing crews with the levels they had.
 */
using Dazidiro.Engine.Time;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.City.Tests;

/// <summary>Measures the heaps, in a minute for each. Run it whenever roads, classics or the numbers of a battle change.</summary>
public sealed class HeapBalanceTests
{
    const int Crews = 20, Classics = 16;

    /// <summary>
    /// Explicit keeps these out of a normal run. Corners count from 1 here and from 0 in the state.
    /// </summary>
    [Theory(Explicit = true)]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8), InlineData(9), InlineData(10)]
    public async Task Nine_in_ten_crews_just_above_the_recommended_power_win(int corner)
    {
        await using var city = PlayedCity.Start();
        var cards = city.Resolve<IGameItemCollectionModel>();
        city.Game.Do(() =>
        {
            for (var id = 4; id < Classics; id++) cards[GameItemType.TruckCard, id].AddAmount(1);
        });
        city.Game.Run(TimeSpan.FromSeconds(5));
        city.Enter();
        city.Game.Do(() => city.State.CurrentStageId.Value = corner - 1);
        city.Game.Run(TimeSpan.FromSeconds(1));

        // The corner is the seed, so a corner gets the same crews and the same training each time.
        var (random, lost) = (new Random(corner), new List<string>());
        for (var i = 0; i < Crews; i++)
        {
            // The first four crews are all of one kind.
            int[] crew = i < 4 ? [i, i + 4, i + 8, (i + 12) % Classics] : [.. Enumerable.Range(0, Classics).OrderBy(_ => random.Next()).Take(4)];
            var about = Train(city, crew, random);
            GoTo(city, LevelId.CityCleanupBattle);
            // The clock runs three times as fast for the fight alone and is set back before the
            // next level loads.
            city.Resolve<GameClock>().TimeScale = 3;
            if (city.Fight() != CityCleanupBattleModel.State.Won) lost.Add(about);
            city.Resolve<GameClock>().TimeScale = 1;
            GoTo(city, LevelId.CityCleanupPatrol);
        }
        // Twenty crews allow two defeats; the third fails the corner.
        Assert.True(lost.Count <= Crews / 10, $"{lost.Count} of {Crews} lost: {string.Join("; ", lost)}");
    }

    /// <summary>One level for one of them at a time, until the game calls them strong enough.</summary>
    static string Train(PlayedCity city, int[] crew, Random random)
    {
        var (trucks, stats) = (city.Resolve<ISuperTruckCollectionPersistence>(), city.Resolve<IStatRegistry>());
        var needed = city.Resolve<ICityCleanupDataProvider>().Data.Value.RecommendedPower;
        city.Game.Do(() =>
        {
            // A victory of the crew before must not count for this one.
            city.State.HasWonBattle.Value = false;
            city.State.AssignedTruckIds.Clear();
            foreach (var id in crew)
            {
                // Classics come up in several crews, so each starts again at level 1 and not with
                // what an earlier training gave it.
                trucks[id].Level.Value = 1;
                city.State.AssignedTruckIds.Add(id);
            }
        });
        // Sums the stats anew at each call, so the loop below sees each level that was added.
        double Power() => crew.Sum(id =>
            stats.GetReferenceValue(new(StatOwner.SuperTruckCityCleanup, id, StatNames.Truck.Power, StatCategories.Truck.Current)));
        // The stats need a moment to follow the new crew and its levels before they are read; the
        // same goes for the shorter wait in the loop.
        city.Game.Run(TimeSpan.FromSeconds(0.2));
        // Equal is not enough: the crew ends above the recommended power, by less than its last
        // level added.
        while (Power() <= needed)
        {
            city.Game.Do(() => trucks[crew[random.Next(crew.Length)]].Level.Value++);
            city.Game.Run(TimeSpan.FromSeconds(0.1));
        }
        return $"{string.Join(", ", crew.Select(id => $"classic {id} at {trucks[id].Level.Value}"))}";
    }

    static void GoTo(PlayedCity city, LevelId level)
    {
        // The loading is not awaited, because it needs the game to run, which ArriveAt takes care
        // of.
        city.Game.Do(() => city.Resolve<ILevelManagementService>().TryLoadLevel(level, LoadingScreenType.WexelPeek).Forget());
        city.ArriveAt(level);
    }
}
