using Dazidiro.Backend;
using Dazidiro.Testing;

namespace Dazidiro.Benchmarks;

/// <summary>What the player may feel every ten minutes. The service itself works on another thread, but here it counts, too.</summary>
sealed class RefreshBenchmark : Benchmark
{
    public override string Name => "Service: refresh of all remote data";

    public override Action Prepare()
    {
        var game = PlayedGame.Start();
        var remoteData = game.Resolve<IRemoteDataOrchestrator>();
        return () => game.Do(() => remoteData.SyncAllNow().GetAwaiter().GetResult());
    }
}
