/*
 * Follows junk from the sorter to the workshops, first as amounts in a bare TestYard and then as
 * bundles that fly through the scene of a played game. Both tests write the sorter's stock
 * straight into its CapacitanceComponent, so no delivery has to come first.
 */
using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Testing;

namespace Dazidiro.Simulation.Tests;

public sealed class DistributionTests
{
    /// <summary>
    /// The first workshop is held to 3 by its rate, the second to 1 by its capacity, so 100 leaves
    /// 96. A stock of 2 split 3 to 1 is 1.5 and 0.5, which round up to 2 and 1, one more than there
    /// was, and the sorter still ends at 0.
    /// </summary>
    [Theory]
    [InlineData(2, 0, 2, 1)] // shares are rounded up
    [InlineData(100, 96, 3, 1)]
    [InlineData(0, 0, 0, 0)]
    public void Workshops_get_their_share_by_what_they_can_take(double stock, double left, double first, double second)
    {
        using var yard = new TestYard();
        var sorter = yard.Open(StationType.DropOff, 0, capacity: 100);
        MonoEntity[] workshops = [yard.Open(StationType.Recycle, 0, rate: 3, capacity: 50), yard.Open(StationType.Recycle, 1, rate: 50, capacity: 1)];
        sorter.Get<CapacitanceComponent>().Amount = stock;
        yard.Run(2.5); // everything rests for a second
        Assert.Equal([left, first, second], new[] { sorter, workshops[0], workshops[1] }.Select(station => station.Get<CapacitanceComponent>().Amount));
    }

    [Fact]
    public async Task Bundles_fly_from_the_sorter_into_the_chimney_of_the_workshop()
    {
        await using var game = PlayedGame.Start();
        game.Do(() =>
        {
            foreach (var station in game.Resolve<IAllStationsCollectionModel>().All.Where(station => station.Id == 0))
                station.UnlockModel.TryUnlock(); // they cost nothing
        });
        game.Run(TimeSpan.FromSeconds(2));
        game.Resolve<IStationEntities>()[StationType.DropOff, 0].Get<CapacitanceComponent>().Amount = 20;
        game.RunUntil(() => Bundles().Count() > 1);
        Assert.All(Bundles(), bundle => Assert.Equal(ModelKeys.Piece(RecycleType.Paper), bundle.Model)); // the only thing that it takes
        // Bundles() looks afresh at each call, so the node itself is kept. Once it is inactive,
        // its last position shows where it landed.
        var first = Bundles().First();
        game.RunUntil(() => !first.Active);
        Assert.True(game.Resolve<ICannonRegistry>().TryGetTarget(0, out var chimney));
        Assert.InRange(Vector3.Distance(chimney.Target, first.Position), 0, 1);

        IEnumerable<SceneNode> Bundles() => game.Resolve<LevelScene>().Node.Children.Where(node => node.Name == "Bundle");
    }
}
