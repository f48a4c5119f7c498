/*
 * Drives the event bus with a frame loop whose clock is turned by hand. Events are published
 * between frames and must reach the subscribers when the next frame runs. The tests pin down the
 * order, the summing of burnt junk, the end after disposal and what happens when a subscriber
 * throws.
 */
using Dazidiro.Engine.Time;

namespace Dazidiro.Simulation.Tests;

public sealed class CoreLoopEventBusTests
{
    [Fact]
    public void What_happened_is_told_at_the_end_of_the_frame_cash_first()
    {
        var loop = new FrameLoop(new(new HandTurnedTime(DateTimeOffset.UnixEpoch)));
        var scope = new DisposalScope();
        var bus = new CoreLoopEventBus(scope, new RivuletDispatcher(loop));
        var told = new List<string>();
        // Subscribed in the reverse of the expected order, so the order of telling must come from
        // the bus.
        bus.OnRecycleStationComplete.Subscribe(id => told.Add($"station {id}"));
        bus.OnJunkBurnt.Subscribe(amount => told.Add($"{amount} burnt"));
        bus.OnAwardCash.Subscribe(cash =>
        {
            told.Add($"{cash} cash");
            if (cash == 30) bus.PublishAwardCash(1); // that one waits for the next frame
        });

        foreach (var (station, cash) in new[] { (2, 12), (0, 30) })
        {
            bus.PublishJunkBurnt(0.5);
            bus.PublishRecycleStationComplete(station);
            bus.PublishAwardCash(cash);
        }
        Assert.Empty(told);
        loop.Run(FrameLoop.LengthOf(1));
        // Cash and stations are told one by one as published, while burnt junk is summed: 0.5 +
        // 0.5 = 1.
        Assert.Equal(["12 cash", "30 cash", "1 burnt", "station 2", "station 0"], told);

        told.Clear();
        loop.Run(FrameLoop.LengthOf(1));
        // The sum starts again from zero and is told even in a frame in which nothing burnt.
        Assert.Equal(["1 cash", "0 burnt"], told);

        scope.Dispose();
        bus.PublishAwardCash(5);
        loop.Run(FrameLoop.LengthOf(1));
        Assert.Equal(2, told.Count);
    }

    [Fact]
    public void Cash_is_paid_once_even_if_somebody_fails_at_it()
    {
        var loop = new FrameLoop(new(new HandTurnedTime(DateTimeOffset.UnixEpoch)));
        var bus = new CoreLoopEventBus(new DisposalScope(), new RivuletDispatcher(loop));
        var (paid, failures) = (0d, 0);
        MainThread.Failed += _ => failures++;
        bus.OnAwardCash.Subscribe(cash =>
        {
            // Added before the throw, so telling 12 a second time would show. 12 + 30 = 42 with
            // one failure means that the subscriber also outlived its own exception, and four
            // frames leave time for a repeat.
            paid += cash;
            if (cash == 12) throw new InvalidOperationException("No purse");
        });

        bus.PublishAwardCash(12);
        bus.PublishAwardCash(30);
        loop.Run(FrameLoop.LengthOf(4));

        Assert.Equal((42, 1), (paid, failures));
    }
}
