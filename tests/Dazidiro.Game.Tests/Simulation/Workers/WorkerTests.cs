/*
 * Checks in a small test yard that a worker is of use and looks right while he works. Income with
 * and without him is compared for three kinds of station, and repairs are counted at a fourth. The
 * other tests read his components directly: the boxes he holds while no truck is there, and the
 * stride that the animator system gives his legs.
 */
using Dazidiro.Entities;
using Dazidiro.Testing;

namespace Dazidiro.Simulation.Tests;

public sealed class WorkerTests
{
    [Theory]
    [InlineData(StationType.PickUp, 2.5, 10)]
    [InlineData(StationType.DropOff, 0, 10)]
    [InlineData(StationType.Recycle, 3, 10)]
    public void A_worker_takes_his_part_of_the_work(StationType station, double rate, double capacity)
    {
        // The station itself is slow, so that help shows.
        var alone = Earn(yard => { });
        var helped = Earn(yard => yard.SendWorker(station, 0, rate, capacity));
        Assert.True(helped > alone * 1.1, $"{helped:0} instead of {alone:0}");

        // Builds a fresh yard for each call, so both sums start from nothing and differ only by
        // the worker that help may send.
        double Earn(Action<TestYard> help)
        {
            using var yard = new TestYard();
            yard.FrameRate = 10;
            // Only the station under test is made the bottleneck, otherwise help there would not
            // show in the cash. For DropOff it is the truck that is slow, with an unload of 1
            // instead of 10.
            yard.Open(StationType.PickUp, 0, rate: station == StationType.PickUp ? 1 : 20);
            yard.Open(StationType.DropOff, 0, capacity: 200);
            var isSlow = station == StationType.Recycle;
            yard.Open(StationType.Recycle, 0, rate: isSlow ? 1 : 20, capacity: 20, burn: isSlow ? 1 : 20);
            yard.SendTruck(unload: station == StationType.DropOff ? 1 : 10);
            help(yard);
            yard.Run(1800);
            Assert.Empty(yard.Log);
            return yard.Cash;
        }
    }

    [Fact]
    public void A_truck_that_he_has_repaired_counts_as_well()
    {
        using var yard = new TestYard(LevelId.Dazidiro_1) { FrameRate = 10 };
        yard.Open(StationType.PickUp, 0, rate: 10);
        yard.Open(StationType.DropOff, 0, capacity: 100);
        yard.Open(StationType.Recycle, 0, rate: 20, capacity: 20, burn: 20);
        yard.Open(StationType.Maintenance, 0, rate: 0.1);
        // His rate is a hundred times that of the station itself, so the repairs expected below
        // have to include those he takes part in.
        yard.SendWorker(StationType.Maintenance, 0, rate: 10, capacity: 0);
        yard.SendTruck(durability: 50);
        yard.Run(600);
        Assert.True(yard.Repairs > 3);
    }

    [Fact]
    public void What_he_carries_can_be_seen()
    {
        using var yard = new TestYard();
        yard.Open(StationType.PickUp, 0, rate: 0.1);
        var worker = yard.SendWorker(StationType.PickUp, 0, rate: 2, capacity: 10);
        var boxes = worker.Get<WorkerBoxesComponent>().Boxes;
        yard.Run(20);
        // Nobody is there yet to take them from him.
        Assert.True(worker.Get<WorkerAgentComponent>().ReadyForInteraction);
        Assert.All(boxes, box => Assert.True(box.Node.Active));

        yard.SendTruck(capacity: 10);
        yard.Run(60);
        // Taken per second, the crane's own 0.1 would give 6 in this minute. A full load of 10
        // needs the boxes of the worker.
        Assert.Equal(10, yard.Trucks[0].Get<CapacitanceComponent>().Amount, precision: 1);
    }

    [Fact]
    public void He_still_sets_one_foot_before_the_other_when_the_game_has_run_for_a_week()
    {
        using var yard = new TestYard();
        yard.Open(StationType.PickUp, 0, rate: 1);
        var worker = yard.SendWorker(StationType.PickUp, 0, rate: 2, capacity: 10);
        worker.Get<WorkerAnimatorComponent>().Walk = true;
        var legs = new WorkerAnimatorSystem();
        // One step covers the whole week, 604,800 seconds. A float of that size moves in steps of
        // 0.0625, so a plain sum would swallow frames of 1/60 (about 0.017) and the legs would
        // freeze.
        legs.Update((float)TimeSpan.FromDays(7).TotalSeconds, [worker]);
        var strides = Enumerable.Range(0, 12).Select(_ =>
        {
            legs.Update(1 / 60f, [worker]);
            return worker.Get<TransformComponent>().Transform.Stride;
        }).ToArray();
        // The lower bound catches legs that stand still over the 12 frames, the upper one a stride
        // that jumps.
        Assert.InRange(strides.Max() - strides.Min(), 0.5f, 2);
    }
}
