using Dazidiro.Engine.Time;
using Dazidiro.Testing;

namespace Dazidiro.Benchmarks;

/// <summary>All of the game but its drawing, in the first junkyard as a new player finds it.</summary>
sealed class GameBenchmark : Benchmark
{
    public override string Name => "Game: a frame in the first junkyard";

    public override Action Prepare()
    {
        var game = PlayedGame.Start();
        game.Run(TimeSpan.FromMinutes(1));
        var frame = FrameLoop.LengthOf(1);
        return () => game.Run(frame);
    }
}
