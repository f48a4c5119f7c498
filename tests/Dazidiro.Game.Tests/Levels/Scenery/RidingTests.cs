/*
 * Puts two hundred riders on random lines of twelve points, a hair short of a full round, and runs
 * a single frame. Each must then stand within 0.01 of its line's first point, and nothing may have
 * been reported through MainThread.Failed.
 */
using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Levels.Tests;

public sealed class RidingTests
{
    /// <summary>Lengths that are added and taken away again leave a tiny rest.</summary>
    [Fact]
    public void A_round_ends_where_it_began_however_its_length_is_rounded()
    {
        var clock = new GameClock(new HandTurnedTime(DateTimeOffset.UnixEpoch));
        var loop = new FrameLoop(clock);
        var failures = new List<Exception>();
        MainThread.Failed += failures.Add;
        var scene = new Scene(loop);
        // A fixed seed draws the same lines on every run, so a failure can be repeated.
        var random = new Random(1);
        var riders = Enumerable.Range(0, 200).Select(_ =>
        {
            Vector3[] line = [.. Enumerable.Range(0, 12).Select(_ => new Vector3(random.NextSingle(), 0, random.NextSingle()) * 300)];
            var node = scene.Root.Add(new SceneNode("Gondola"));
            // BitDecrement(1) is the largest float below 1.
            node.Add(new Riding(line, speed: 0, start: MathF.BitDecrement(1), clock));
            return (Node: node, Begin: line[0]);
        }).ToArray();

        loop.Run(FrameLoop.LengthOf(1));

        Assert.Empty(failures);
        Assert.All(riders, rider => Assert.InRange(Vector3.Distance(rider.Node.LocalPosition, rider.Begin), 0, 0.01f));
    }
}
