/*
 * Runs a smoke emitter on a hand-turned clock, so that the number of puffs follows from the rate,
 * the lifetime and the time run. The node moves and the emitter stops halfway, to see what happens
 * to puffs already out.
 */
using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Engine.Tests;

public class EmitterTests
{
    [Fact]
    public void Smoke_rises_stays_behind_a_moving_node_and_ends()
    {
        var clock = new GameClock(new HandTurnedTime(DateTimeOffset.UnixEpoch));
        var loop = new FrameLoop(clock);
        var truck = new Scene(loop).Root.Add(new SceneNode("Truck"));
        var smoke = truck.Add(new Emitter(clock, new() { Rate = 10, Lifetime = 1, Velocity = Vector3.UnitY }));

        // Ten a second make five in half a second, or four if the last falls just after the end.
        loop.Run(TimeSpan.FromSeconds(0.5));
        Assert.InRange(smoke.Puffs.Length, 4, 5);
        truck.Position = new(100, 0, 0);
        smoke.IsEmitting = false;
        loop.Run(TimeSpan.FromSeconds(0.1));
        Assert.All(smoke.Puffs.ToArray(), puff => Assert.Equal((0, true), (puff.Position.X, puff.Position.Y > 0)));
        // With 0.1 before it, this outlasts the lifetime of 1 for the youngest puff too.
        loop.Run(TimeSpan.FromSeconds(1.3));
        Assert.Equal(0, smoke.Puffs.Length);
    }
}
