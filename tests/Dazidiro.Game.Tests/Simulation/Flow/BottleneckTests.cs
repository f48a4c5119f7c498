using Dazidiro.Simulation;

namespace Dazidiro.Game.Tests.Simulation;

public sealed class BottleneckTests
{
    [Theory]
    [InlineData(10, 20, 20, 10, 5, Bottleneck.TruckTransferRate)]
    [InlineData(10, 30, 7, 10, 5, Bottleneck.PickUp)]
    [InlineData(10, 10, 10, 10, 10, Bottleneck.None)]
    [InlineData(10, 4, 30, 10, 50, Bottleneck.Recycle)]
    [InlineData(10, 5, 2, 100, 10, Bottleneck.PickUp | Bottleneck.DropOff)] // recycling is weak, too, but the least so
    public void The_links_that_are_left_behind_hold_the_yard_up(double trucks, double recycle, double pickUp, double truckCapacity, double dropOff, Bottleneck expected) =>
        Assert.Equal(expected, new ChainLinks(trucks, recycle, pickUp, truckCapacity, dropOff).FindBottlenecks(new()).Holding);
}
