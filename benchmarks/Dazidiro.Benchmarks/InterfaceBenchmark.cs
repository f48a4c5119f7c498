/*
 * Assembles a UI tree by hand, without a game, and fills its HUD layer once. Each call runs a
 * frame, writes the frame number into the counter and then collects the draw list, which is reused
 * and has to be begun anew each time.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Foundation;

namespace Dazidiro.Benchmarks;

/// <summary>A full HUD of 200 nodes in which a counter runs: input, layout and the list of what to draw.</summary>
sealed class InterfaceBenchmark : Benchmark
{
    public override string Name => "Frame of a HUD with 200 nodes";

    public override Action Prepare()
    {
        var clock = new GameClock(new HandTurnedTime(DateTimeOffset.UnixEpoch));
        var loop = new FrameLoop(clock);
        var tree = new UiTree(loop, clock, new(), new WorldCamera());
        var counter = new Label("");
        // 49 rows of four nodes each, counting the row itself, make 196; the counter and the
        // column bring it to 198.
        tree[UiLayer.Hud].Add(new Column
        {
            Anchor = Anchor.Fill,
            Children = { counter, Enumerable.Range(0, 49)
            .Select(i => new Row { Children = { new Box(Rgba.White, 20) { Width = 40, Height = 40 }, new Label($"Crane {i}"), new Picture("Icon", 40) } }) },
        });
        var list = new UiDrawList();
        var number = new char[16];
        return () =>
        {
            loop.Run(FrameLoop.LengthOf(1));
            // TryFormat writes only the digits, and SetText gets all 16 characters, so the rest
            // must be blanks.
            Array.Fill(number, ' ');
            clock.FrameCount.TryFormat(number, out _);
            counter.SetText(number);
            list.Begin(tree.Camera.Window);
            tree.Draw(list);
        };
    }
}
