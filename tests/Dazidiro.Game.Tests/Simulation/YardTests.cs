/*
 * Runs whole junkyards in a simulated clock, from a single truck at one crane to full levels, and
 * checks that junk, cash, wear and reservations stay consistent. A test opens stations, sends
 * trucks, lets the yard run, and then reads components, cash, repairs or the log. Several tests
 * break into the normal course: they pause the yard, call a truck off, or save and load it,
 * sometimes with a damaged save. Busy sets up the crowded levels and Touching counts trucks that
 * are too close; smaller set-ups are local to their tests.
 */
using System.Diagnostics;
using System.Numerics;
using System.Text.RegularExpressions;
using Dazidiro.Entities;
using Dazidiro.Testing;

namespace Dazidiro.Simulation.Tests;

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

        // Fewer frames make the long run cheaper. The sums below cover both frame rates, so the
        // change itself must not lose anything either.
        yard.FrameRate = 10;
        yard.Run(1800);
        // A unit of junk that is loaded is a unit of damage.
        var loaded = truck.Get<DurabilityComponent>().AccumulatedDamage;
        // Every unit loaded must be somewhere: recycled, which is cash divided by the value of 6,
        // or still in the truck, the sorter or the workshop. Junk that got lost or was paid twice
        // would break the balance.
        var stock = new[] { truck, sorter, workshop }.Sum(entity => entity.Get<CapacitanceComponent>().Amount);
        Assert.True(loaded > 1000);
        Assert.Equal(loaded, yard.Cash / 6 + stock, tolerance: 1);
        Assert.Empty(yard.Log);
    }

    [Fact]
    public void A_truck_does_not_stand_at_a_crane_for_ever()
    {
        using var yard = new TestYard();
        // Next to nothing: in 180 seconds the crane would load about 0.0002 units. The truck can
        // only earn in time if its wait has a limit.
        yard.Open(StationType.PickUp, 0, rate: 1e-6);
        yard.Open(StationType.DropOff, 0, capacity: 100);
        yard.Open(StationType.Recycle, 0, rate: 10, capacity: 15, burn: 10, value: 6);
        yard.SendTruck();
        yard.Run(180);
        Assert.True(yard.Cash > 0);
    }

    /// <summary>Else a commercial would fill every truck that stands at a crane.</summary>
    [Fact]
    public void While_the_yard_stands_still_a_truck_at_a_crane_does_not_wait()
    {
        // A truck that has waited too long at a crane is filled up and sent on. This test makes
        // sure that only time in which the yard moves counts towards that limit.
        using var yard = new TestYard();
        yard.Open(StationType.PickUp, 0, rate: 1e-6);
        var load = yard.SendTruck().Get<CapacitanceComponent>();
        yard.Run(20);
        yard.Resolve<IEntityRunnerPausingService>().RequestPause(PauseReason.InterstitialAd);
        yard.Run(40);
        yard.Resolve<IEntityRunnerPausingService>().ReleasePause(PauseReason.InterstitialAd);
        yard.Run(1);
        // About 61 seconds have been run but only 21 of them unpaused. Had the pause counted, the
        // truck would be full by now.
        Assert.True(load.Amount < 1);
        yard.Run(30);
        // Another 30 unpaused seconds exceed the limit, and the truck gets its whole load at once
        // although the crane gives almost nothing.
        Assert.Equal(load.Capacity, load.Amount);
    }

    [Fact]
    public void A_truck_leans_in_bends_and_stands_upright_where_it_waits()
    {
        using var yard = new TestYard();
        yard.Open(StationType.PickUp, 0, rate: 1e-6);
        var truck = yard.SendTruck();
        var most = 0f;
        // Looks ten times a second during the first 10 seconds, since a lean in a bend is over too
        // soon to be caught by one look at the end. The sign is dropped because bends go both
        // ways.
        for (var i = 0; i < 100; i++)
        {
            yard.Run(0.1);
            most = MathF.Max(most, MathF.Abs(truck.Get<TruckLookComponent>().Lean));
        }
        Assert.InRange(most, 1, 3.5f);

        yard.Run(20);
        // The crane is so slow that the truck is still waiting there. The speed is checked first,
        // so that a lean of 0 means standing and not just a straight road.
        Assert.Equal(0, truck.Get<NavigationDrivingComponent>().DrivingSpeed);
        Assert.Equal(0, truck.Get<TruckLookComponent>().Lean);
    }

    [Theory]
    [InlineData(LevelId.Dazidiro_0, 20)] // more than its road has room for
    [InlineData(LevelId.Dazidiro_1, 9)]
    [InlineData(LevelId.Dazidiro_2, 14)]
    [InlineData(LevelId.Dazidiro_3, 14)]
    [InlineData(LevelId.Dazidiro_4, 21)]
    [InlineData(LevelId.Event_WildWest, 9)]
    public void A_full_junkyard_flows_and_its_trucks_keep_their_distance(LevelId level, int trucks)
    {
        using var yard = Busy(trucks, level);
        yard.FrameRate = 10;
        yard.Run(120);
        var (cash, touching) = (yard.Cash, 0);
        for (var minute = 0; minute < 8; minute++)
        {
            // Distances are sampled every second, because trucks that touch for a moment would be
            // missed at the end of a minute.
            for (var second = 0; second < 60; second++)
            {
                yard.Run(1);
                // Adds up pairs over all 480 samples, so one pair that stays close for 5 seconds
                // counts as 5.
                touching += Touching(yard.Trucks);
            }
            Assert.True(yard.Cash > cash, $"No cash came in minute {minute}");
            cash = yard.Cash;
        }
        // Up to 10 such moments are tolerated. Dazidiro_0 is left out, since its 20 trucks do not
        // fit on the road without crowding.
        if (level != LevelId.Dazidiro_0) Assert.InRange(touching, 0, 10);
        Assert.Empty(yard.Log);
    }

    /// <summary>Towards the end of a service the next truck is called already.</summary>
    [Fact]
    public void The_truck_that_stands_at_the_crane_is_loaded_whoever_else_was_called()
    {
        // The yard is saved at moments when two trucks are bound for the crane, and each save is
        // then played on by itself. That tries the critical situation from many slightly different
        // starting points.
        var saves = new List<string>();
        using (var yard = SingleCrane())
        {
            // The first truck is slow. It is followed until it has been loaded and emptied once,
            // so that it is on its way back to the crane when the fast one sets out.
            var load = yard.SendTruck(speed: 8).Get<CapacitanceComponent>();
            while (load.Amount == 0) yard.Run(1);
            while (load.Amount > 0) yard.Run(1);
            yard.Run(5);
            yard.SendTruck(speed: 30); // close behind the first, which comes back to the crane as the next one
            AssertFlows(yard);

            yard.SendTruck();
            yard.SendTruck();
            // With one speed for all four, no truck is held up by a slower one while the saves are
            // collected.
            foreach (var truck in yard.Trucks) truck.Get<NavigationAgentComponent>().BaseSpeed = 17;
            for (var moment = 0; moment < 400; moment++)
            {
                // 400 steps of 0.2 seconds watch the yard for 80 seconds.
                yard.Run(0.2);
                if (yard.Trucks.Count(IsAtCrane) == 2) saves.Add(yard.Save());
            }
        }
        // Without enough saves the loop below would pass without having tested much.
        Assert.True(saves.Count > 5);
        foreach (var saved in saves)
        {
            using var yard = SingleCrane(saved);
            // As many trucks as were in the yard when it was saved.
            for (var i = 0; i < 4; i++) yard.SendTruck();
            AssertFlows(yard);
        }

        static TestYard SingleCrane(string stored = "")
        {
            var yard = new TestYard(LevelId.Dazidiro_3, stored) { FrameRate = 10 };
            yard.Open(StationType.PickUp, 0, rate: 4);
            yard.Open(StationType.DropOff, 0, capacity: 1000);
            yard.Open(StationType.Recycle, 0, rate: 100, capacity: 100, burn: 1000);
            return yard;
        }

        // Goes by where the path leads, so it is also true for a truck that is still on the road
        // to the crane.
        static bool IsAtCrane(MonoEntity truck) =>
            truck.Get<NavigationIntentComponent>().Path.To.InteractionPointId == new InteractionPointId(InteractionPointType.PickUp, 0);

        // The first 120 seconds let a blocked yard use up what is already on its way. Only cash
        // that comes in after that proves that trucks still move.
        static void AssertFlows(TestYard yard)
        {
            yard.Run(120);
            var cash = yard.Cash;
            yard.Run(120);
            Assert.True(yard.Cash > cash);
        }
    }

    [Theory]
    [InlineData(StationType.PickUp)]
    [InlineData(StationType.DropOff)]
    [InlineData(StationType.Maintenance)]
    public void A_truck_that_is_called_off_while_it_is_served_makes_room_for_the_next(StationType at)
    {
        // A truck is called off in the middle of its service, and a second one must then reach the
        // same point and be served. If the first left its reservation or its place behind, the
        // second would never get there.
        using var yard = new TestYard(LevelId.Dazidiro_1);
        yard.Open(StationType.PickUp, 0, rate: 10);
        yard.Open(StationType.DropOff, 0, capacity: 1000);
        yard.Open(StationType.Recycle, 0, rate: 100, capacity: 100, burn: 1000);
        yard.Open(StationType.Maintenance, 0, rate: 10);
        var point = yard.Station(at, 0).Get<InteractionPointComponent>();
        // The low durability makes the truck break early, so that it visits the pit stop within
        // the time allowed.
        var truck = yard.SendTruck(durability: 15);
        RunUntilServed();
        truck.Get<LifecycleComponent>().ShouldComplete = true;
        truck = yard.SendTruck(durability: 15);
        RunUntilServed();
        Assert.Empty(yard.Log);

        void RunUntilServed()
        {
            // Reads the outer variable truck, so after the reassignment it waits for the second
            // one. Served means three things at once: the point has this truck, the truck stands,
            // and the interaction is being resolved.
            for (var steps = 0; point.CurrentTruck != truck || !truck.Get<NavigationAgentComponent>().IsStopped
                || point.Model!.CurrentInteractionState != InteractionState.Resolving; steps++)
            {
                // Gives up after 2000 steps, or 200 seconds, so a blocked yard fails the test
                // instead of hanging it.
                Assert.True(steps < 2000);
                yard.Run(0.1);
            }
        }
    }

    /// <summary>While a yard stands still, nobody can leave it, but the garage sends its classic out again.</summary>
    [Fact]
    public void A_truck_that_comes_back_before_it_has_left_keeps_its_name()
    {
        using var yard = new TestYard();
        var truck = yard.SendTruck();
        yard.Run(5);
        // The pause has to come before the call to leave: it keeps the first truck in the yard
        // while the second one is sent out, so for a while both exist.
        yard.Resolve<IEntityRunnerPausingService>().RequestPause(PauseReason.EventDazidiro);
        truck.Get<LifecycleComponent>().ShouldComplete = true;
        yard.Trucks.Clear();
        truck = yard.SendTruck();
        yard.Run(1);
        yard.Resolve<IEntityRunnerPausingService>().ReleasePause(PauseReason.EventDazidiro);
        yard.Run(5);
        // An unusual amount that can be found again in the text of the save. It is there only if
        // the departure of the first truck did not take the entry of the second one with it.
        truck.Get<CapacitanceComponent>().Amount = 12.5;
        Assert.Empty(yard.Log);
        Assert.Contains("12.5", yard.Save(), StringComparison.Ordinal);
    }

    [Fact]
    public void A_place_is_kept_for_the_truck_on_its_way_until_it_is_almost_served()
    {
        using var yard = new TestYard();
        var crane = yard.Open(StationType.PickUp, 0, rate: 2.5).Get<InteractionPointComponent>();
        yard.Open(StationType.DropOff, 0, capacity: 100);
        yard.Open(StationType.Recycle, 0, rate: 20, capacity: 40, burn: 40);
        var truck = yard.SendTruck();
        var place = new InteractionPointId(InteractionPointType.PickUp, 0);
        var (cameAgain, calledAhead) = (false, false);
        // Follows a single truck for 200 seconds through several visits and asks at each step
        // whether another truck could have the crane.
        for (var step = 0; step < 2000; step++)
        {
            yard.Run(0.1);
            // Steps in which the truck has no claim on the crane say nothing about the rule.
            if (truck.Get<NavigationIntentComponent>().Path.ReservedInteractionPointId != place) continue;
            var isFree = yard.Resolve<IInteractionPointReservationModel>().TryReservation(place);
            // No interaction has begun, so the truck is still on its way and its place must not be
            // given to another.
            if (crane.Model!.CurrentInteractionState == InteractionState.None) Assert.False(isFree);
            // Becomes true once the place was free at an earlier step and is taken again now. This
            // shows that calling ahead in one visit does not weaken the reservation of the next.
            cameAgain |= calledAhead && !isFree;
            calledAhead |= isFree;
        }
        Assert.True(cameAgain);
    }

    [Fact]
    public void Income_is_the_same_at_every_frame_rate()
    {
        // The frame rate is set before anything runs, and the first 120 seconds are not counted,
        // as the yard has yet to fill. The lowest income may be at most 3 percent below the
        // highest.
        var income = new[] { 10, 30, 144f }.Select(frameRate =>
        {
            using var yard = Busy(trucks: 4);
            yard.FrameRate = frameRate;
            yard.Run(120);
            var before = yard.Cash;
            yard.Run(900);
            return yard.Cash - before;
        }).ToArray();
        Assert.InRange(income.Min() / income.Max(), 0.97, 1);
    }

    [Fact]
    public void A_saved_yard_goes_on_where_it_was_and_a_truck_without_its_road_starts_afresh()
    {
        string saved;
        Vector3 place;
        double load;
        using (var yard = Hauling())
        {
            // Long enough for the truck to have junk on board, so the save holds a place and a
            // load that are worth comparing.
            yard.Run(24);
            (place, load) = (yard.Trucks[0].Node.Position, yard.Trucks[0].Get<CapacitanceComponent>().Amount);
            Assert.True(load > 0);
            saved = yard.Save();
        }
        using (var yard = Hauling(saved))
        {
            // Stays within the second of rest after loading, which is why place and load can be
            // compared exactly.
            yard.Run(0.1);
            Assert.Equal(load, yard.Trucks[0].Get<CapacitanceComponent>().Amount);
            Assert.Equal(place, yard.Trucks[0].Node.Position); // everything rests for a second
        }
        // Puts NaN in place of each stored amount and keeps the key before it. An unreadable
        // number must not spread into the cash, as NaN > 0 is false.
        using (var yard = Hauling(Regex.Replace(saved, @"(?<=Amount\t)\S+", "NaN")))
        {
            yard.Run(60);
            Assert.True(yard.Cash > 0);
        }
        // Lifts stored heights from 0.x to 1.x, so the saved place no longer lies on a road. The
        // truck has to start again from its garage, with one log entry, but keeps its load.
        using (var yard = Hauling(saved.Replace("\"Y\":0.", "\"Y\":1.", StringComparison.Ordinal)))
        {
            yard.Run(2);
            Assert.Contains("starts at its garage again", Assert.Single(yard.Log), StringComparison.Ordinal);
            Assert.Equal(load, yard.Trucks[0].Get<CapacitanceComponent>().Amount);
            yard.Run(60);
            Assert.True(yard.Cash > 0);
        }

        // The stations and the truck are set up in the same way for a new and for a loaded yard;
        // the stored text only adds the state they were in.
        static TestYard Hauling(string stored = "")
        {
            var yard = new TestYard(stored: stored);
            yard.Open(StationType.PickUp, 0, rate: 10);
            yard.Open(StationType.DropOff, 0, capacity: 100);
            yard.Open(StationType.Recycle, 0, rate: 10, capacity: 10, burn: 10);
            yard.SendTruck();
            return yard;
        }
    }

    [Fact]
    public void A_broken_truck_works_on_until_there_is_a_pit_stop_and_then_is_repaired()
    {
        // This level has a pit stop in its plan, but it is opened only further down. Until then
        // the broken truck has nowhere to go and must keep earning.
        using var yard = new TestYard(LevelId.Dazidiro_1);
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
        truck.Get<MaintenanceSpeedBoostComponent>().Factor = 0.2f;
        // Of the 60 seconds that follow the boost lasts 40, and it is still active at the end. The
        // factor counts twice: 1 + 2 * 0.2 = 1.4.
        truck.Get<MaintenanceSpeedBoostComponent>().Duration = 40;
        yard.Run(60);
        Assert.Equal(1, yard.Repairs);
        Assert.False(truck.Get<DurabilityComponent>().IsBroken);
        Assert.Equal(1.4f, truck.Get<TruckSpeedBoostEffectComponent>().CurrentTotalFactor, tolerance: 0.001f);
        yard.Run(600);
        Assert.True(yard.Repairs > 3);
    }

    [Fact]
    public void A_crane_that_takes_too_long_wears_out_trucks_like_any_other()
    {
        using var yard = new TestYard(LevelId.Dazidiro_1);
        // At this rate 600 seconds would load only 6 units, far from the durability of 50. The
        // truck can break only if the loads of 20 it gets when its wait runs out count as wear
        // too; three of them are enough.
        yard.Open(StationType.PickUp, 0, rate: 0.01);
        yard.Open(StationType.DropOff, 0, capacity: 100);
        yard.Open(StationType.Recycle, 0, rate: 20, capacity: 20, burn: 20);
        var truck = yard.SendTruck(capacity: 20, durability: 50);
        yard.Run(600);
        Assert.True(truck.Get<DurabilityComponent>().IsBroken);
    }

    [Fact]
    public void A_pit_stop_that_takes_too_long_sends_the_truck_off_without_a_boost_and_it_counts_as_mended()
    {
        using var yard = new TestYard(LevelId.Dazidiro_1);
        yard.Open(StationType.PickUp, 0, rate: 10);
        yard.Open(StationType.DropOff, 0, capacity: 100);
        yard.Open(StationType.Recycle, 0, rate: 20, capacity: 20, burn: 20);
        // Too slow to mend a durability of 50 before the truck's wait runs out.
        yard.Open(StationType.Maintenance, 0, rate: 0.5);
        var truck = yard.SendTruck(durability: 50);
        (truck.Get<MaintenanceSpeedBoostComponent>().Factor, truck.Get<MaintenanceSpeedBoostComponent>().Duration) = (0.2f, 1000);
        // The boost would last 1000 seconds, longer than the whole run. If any of the visits had
        // granted it, the factor would still be 1.4 at the end and not 1.
        yard.Run(600);
        Assert.True(yard.Repairs > 0);
        Assert.Equal(1, truck.Get<TruckSpeedBoostEffectComponent>().CurrentTotalFactor);
    }

    [Fact]
    public void A_frame_with_twenty_trucks_is_quick_and_leaves_no_garbage()
    {
        using var yard = Busy(trucks: 20);
        // Fills the yard and warms up the code, so that one-time work and first allocations are
        // not measured.
        yard.Run(120);
        var (garbage, time) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.StartNew());
        yard.Run(60);
        // 60 seconds at 60 frames are 3600 frames. Each may take 1 millisecond on average, and the
        // bytes allocated on this thread may come to no more than 4 a frame, or 14,400 in all.
        Assert.InRange(time.Elapsed.TotalMilliseconds / 3600, 0, 1);
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - garbage) / 3600.0, 0, 4);
    }

    /// <summary>Everything is open, and every truck breaks down now and then.</summary>
    static TestYard Busy(int trucks, LevelId level = LevelId.Dazidiro_0)
    {
        var yard = new TestYard(level);
        // Goes by the plan of the level, so it suits any number of stations. Garages are skipped
        // here, as the trucks below start from them. Cranes get faster with their id: 500, 1000,
        // 1500.
        foreach (var (kind, id) in yard.Plan.Stations.Select(station => (station.Kind, station.Id)))
            if (kind != StationType.Garage)
                yard.Open(kind, id, rate: kind == StationType.PickUp ? 500 * (id + 1) : 3000, capacity: kind == StationType.DropOff ? 20_000 : 3000,
                burn: 6000);
        var garages = yard.Plan.Stations.Count(station => station.Kind == StationType.Garage);
        // Deals the trucks out to the garages in turn: with 2 garages they go to 0, 1, 0, 1. A
        // loaded unit is a unit of damage, so 14,000 lasts for seven loads of 2000, while the 1e9
        // on Dazidiro_0 is out of reach in these runs.
        for (var i = 0; i < trucks; i++)
            yard.SendTruck(capacity: 2000, unload: 500, durability: level == LevelId.Dazidiro_0 ? 1e9 : 14_000, garage: i % garages);
        return yard;
    }

    /// <summary>Pairs of trucks that are nearer than they are wide.</summary>
    static int Touching(List<MonoEntity> trucks)
    {
        var count = 0;
        // With j below i each pair counts once. Squared distances are compared to save the root,
        // so 16 stands for a distance of 4.
        for (var i = 1; i < trucks.Count; i++)
            for (var j = 0; j < i; j++)
                if (Vector3.DistanceSquared(trucks[i].Node.Position, trucks[j].Node.Position) < 16) count++;
        return count;
    }
}
