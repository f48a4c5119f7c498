using Dazidiro.Common;
using Dazidiro.Testing;

namespace Dazidiro.Benchmarks;

/// <summary>Only what drives and works, in the largest junkyard with all that it can hold.</summary>
sealed class YardBenchmark : Benchmark
{
    const int Trucks = 20, Workers = 3; // in the yard, and at each station

    public override string Name => "Simulation: a frame with 20 trucks and 60 workers";

    public override Action Prepare()
    {
        var yard = new TestYard(LevelId.Dazidiro_4);
        foreach (var station in yard.Plan.Stations)
        {
            if (station.Kind == StationType.Garage) continue;
            yard.Open(station.Kind, station.Id, rate: 1000, capacity: 5000, burn: 2000);
            for (var i = 0; i < Workers; i++) yard.SendWorker(station.Kind, station.Id, rate: 100, capacity: 400, path: i);
        }
        for (var i = 0; i < Trucks; i++) yard.SendTruck(capacity: 2000, unload: 500, garage: i % 3);
        yard.Run(300);
        return () => yard.Run(1 / 60.0);
    }
}
