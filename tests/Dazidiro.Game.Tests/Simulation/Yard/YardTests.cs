/*
 * Runs whole junkyards in a simulated clock and judges them by what comes out: cash, repairs,
 * distances between trucks, log entries and the cost of a frame. A test opens stations, sends
 * trucks and lets the yard run, then compares the totals. Busy builds the crowded yard that the
 * tests of traffic, frame rate and speed share; the others open just the stations they need.
 */
using System.Diagnostics;
using System.Numerics;
using Dazidiro.App;
using Dazidiro.Simulation;

namespace Dazidiro.Game.Tests.Simulation;

public sealed class YardTests
{
    [Fact]
    public void What_a_truck_brings_is_recycled_and_paid_once()
    {
        using var yard = new TestYard();
        yard.Open(StationType.PickUp, 0, rate: 2.5);
        var sorter = yard.Open(StationType.DropOff, 0, capacity: 100);
        var workshop = yard.Open(StationType.Recycle, 0, rate: 2, capacity: 15, burn: 4.5, value: 6);
        var truck = yard.SendTruck();
        yard.Run(59);
        Assert.True(yard.Cash > 0);

        yard.Run(1800);
        // A unit of junk that is loaded is a unit of damage.
        var loaded = truck.Get<DurabilityComponent>().AccumulatedDamage;
        // The books have to balance. Cash divided by the value of 6 gives the units that were
        // recycled, and what is still in the truck, the sorter or the workshop is added. Junk that
        // got lost or was paid twice would break the sum.
        var stock = new[] { truck, sorter, workshop }.Sum(entity => entity.Get<CapacitanceComponent>().Amount);
        Assert.True(loaded > 1000);
        Assert.Equal(loaded, yard.Cash / 6 + stock, tolerance: 1);
        Assert.Empty(yard.Log);
    }

    [Theory]
    [InlineData(6)]
    [InlineData(20)] // more than the road has room for
    public void Trucks_never_stand_still_for_long_and_keep_their_distance(int trucks)
    {
        using var yard = Busy(trucks);
        yard.FrameRate = 10;
        yard.Run(60);
        // Starts at the largest float so that the first pair measured replaces it.
        var (cash, closest) = (yard.Cash, float.MaxValue);
        for (var minute = 0; minute < 30; minute++)
        {
            yard.Run(60);
            Assert.True(yard.Cash > cash, $"No cash came in minute {minute}");
            cash = yard.Cash;
            // With j below i each pair is measured once, and no truck is compared with itself.
            for (var i = 1; i < trucks; i++)
                for (var j = 0; j < i; j++)
                    closest = MathF.Min(closest, Vector3.Distance(yard.Trucks[i].Node.Position, yard.Trucks[j].Node.Position));
        }
        // The distance is only asked of the six, because twenty trucks are more than the road can
        // hold apart.
        if (trucks == 6) Assert.True(closest > 4.5, $"Two trucks came as near as {closest:0.0}");
        Assert.Empty(yard.Log);
    }

    [Fact]
    public void Income_is_the_same_at_every_frame_rate()
    {
        // Each rate gets its own yard. The first 120 seconds are left out of the count, since the
        // time until the first payment would blur the comparison.
        var income = new[] { 10, 30, 144f }.Select(frameRate =>
        {
            using var yard = Busy(trucks: 4);
            yard.FrameRate = frameRate;
            yard.Run(120);
            var before = yard.Cash;
            yard.Run(1200);
            return yard.Cash - before;
        }).ToArray();
        Assert.InRange(income.Min() / income.Max(), 0.97, 1);
    }

    [Fact]
    public void A_broken_truck_works_on_until_there_is_a_pit_stop_and_then_is_repaired()
    {
        // The plan gains a pit stop and a queue for it, but the station is not opened yet, so the
        // broken truck has nowhere to go and must keep earning.
        using var yard = new TestYard(plan => plan with
        {
            Stations = [.. plan.Stations, new(StationType.Maintenance, 0, new(0, 21), 180)],
            Queues = [.. plan.Queues, new(StationType.Maintenance, "Ring", new(30, 13))],
        });
        yard.Open(StationType.PickUp, 0, rate: 10);
        yard.Open(StationType.DropOff, 0, capacity: 100);
        yard.Open(StationType.Recycle, 0, rate: 20, capacity: 20, burn: 20);
        var truck = yard.SendTruck(durability: 50);
        yard.Run(300);
        Assert.True(truck.Get<DurabilityComponent>().IsBroken);
        var cash = yard.Cash;
        yard.Run(120);
        Assert.True(yard.Cash > cash);

        yard.Open(StationType.Maintenance, 0, rate: 25);
        // The boost lasts 40 of the 60 seconds that follow and is still active at the end. Its
        // factor counts twice: 1 + 2 * 0.2 = 1.4.
        truck.Get<MaintenanceSpeedBoostComponent>().Factor = 0.2f;
        truck.Get<MaintenanceSpeedBoostComponent>().Duration = 40;
        yard.Run(60);
        Assert.Equal(1, yard.Repairs);
        Assert.False(truck.Get<DurabilityComponent>().IsBroken);
        Assert.Equal(1.4f, truck.Get<TruckSpeedBoostEffectComponent>().CurrentTotalFactor, tolerance: 0.001f);
        yard.Run(600);
        Assert.True(yard.Repairs > 3);
    }

    [Fact]
    public void A_frame_with_twenty_trucks_is_quick_and_leaves_no_garbage()
    {
        using var yard = Busy(trucks: 20);
        // Lets the yard fill up and the code warm up first, so that one-time work and allocations
        // stay out of the measurement.
        yard.Run(120);
        var (garbage, time) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.StartNew());
        yard.Run(60);
        // 3600 frames are 60 seconds at 60 frames each. A frame may take 1 millisecond and
        // allocate 4 bytes on average, which leaves 14,400 bytes for the whole minute.
        Assert.InRange(time.Elapsed.TotalMilliseconds / 3600, 0, 1);
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - garbage) / 3600.0, 0, 4);
    }

    /// <summary>Everything of the first junkyard is open.</summary>
    static TestYard Busy(int trucks)
    {
        // The caller gets the yard and has to dispose of it.
        var yard = new TestYard();
        for (var i = 0; i < 3; i++) yard.Open(StationType.PickUp, i, rate: 1000 * (i + 1));
        for (var i = 0; i < 2; i++) yard.Open(StationType.DropOff, i, capacity: 10_000);
        for (var i = 0; i < 3; i++) yard.Open(StationType.Recycle, i, rate: 1500, capacity: 15_000, burn: 4500);
        for (var i = 0; i < trucks; i++) yard.SendTruck(capacity: 2000, unload: 500);
        return yard;
    }
}
