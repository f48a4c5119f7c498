/*
 * Checks how the weak links of the yard are found, first as a bare calculation on five figures and
 * then as marks over the stations of a played game. In the game, SetLevels changes the stations
 * and runs the time that the change needs, and Marked reads which marks are showing.
 */
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Simulation.Tests;

public sealed class BottleneckTests
{
    /// <summary>
    /// The result is a set of flags: equal links give None, and the last case gives two at once.
    /// The smallest figure is not simply the culprit. In the first case dropOff is lowest with 5,
    /// yet the trucks are expected.
    /// </summary>
    [Theory]
    [InlineData(10, 20, 20, 10, 5, Bottleneck.TruckTransferRate)]
    [InlineData(10, 30, 7, 10, 5, Bottleneck.PickUp)]
    [InlineData(10, 10, 10, 10, 10, Bottleneck.None)]
    [InlineData(10, 4, 30, 10, 50, Bottleneck.Recycle)]
    [InlineData(10, 5, 2, 100, 10, Bottleneck.PickUp | Bottleneck.DropOff)] // recycling is weak, too, but the least so
    public void The_links_that_are_left_behind_hold_the_yard_up(double trucks, double recycle, double pickUp, double truckCapacity, double dropOff,
        Bottleneck expected) =>
        Assert.Equal(expected, new ChainLinks(trucks, recycle, pickUp, truckCapacity, dropOff).FindBottlenecks(new()).Holding);

    [Fact]
    public async Task Stations_that_hold_the_yard_up_are_marked_until_they_are_better()
    {
        await using var game = PlayedGame.Start();
        game.Do(() =>
        {
            foreach (var station in game.Resolve<IAllStationsCollectionModel>().All.Where(station => station.Id == 0))
                station.UnlockModel.TryUnlock(); // they cost nothing
        });
        SetLevels(crane: 1, sorter: 50);
        Assert.Equal(["Weak.PickUp.0"], Marked());
        game.Tap("Weak.PickUp.0/Explain");
        Assert.Equal(StationType.PickUp, game.Resolve<IStationUpgradePanelModel>().SelectedStation!.StationType);
        Assert.Equal("This holds the others up", game.TextOf("FeedbackBanner"));
        SetLevels(crane: 40, sorter: 50);
        // Asks about this one mark, as another station may now be the weak one.
        Assert.DoesNotContain("Weak.PickUp.0", Marked());

        // Writes the levels straight into the stored state, so no price is paid. Workshop and
        // garage stay at 40 and 12, which leaves crane and sorter as the two things that vary.
        void SetLevels(int crane, int sorter)
        {
            foreach (var (type, level) in new[] { (StationType.PickUp, crane), (StationType.DropOff, sorter), (StationType.Recycle, 40),
                (StationType.Garage, 12) })
                game.Do(() => game.Resolve<ILevelStatePersistence>().GetStations(type)[0].Level.Value = level);
            game.Run(TimeSpan.FromSeconds(20)); // the garage sends its trucks out one by one
        }

        // A mark that is switched off may still be among the children, so the active ones are
        // picked out.
        IEnumerable<string> Marked() => game.Resolve<YardOverlay>().Marks.Children.OfType<BottleneckIndicatorView>()
            .Where(mark => mark.Active).Select(mark => mark.Name);
    }
}
