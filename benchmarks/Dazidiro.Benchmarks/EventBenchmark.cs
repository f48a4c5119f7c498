/*
 * Runs a game with the project's own services, but with an event cache that stores nothing, and
 * publishes one prepared payload per call. The payload is made once, so its construction isn't
 * counted.
 */
using Dazidiro.Analytics;
using Dazidiro.App;
using Dazidiro.Common;
using Dazidiro.Foundation;
using Dazidiro.Testing;

namespace Dazidiro.Benchmarks;

/// <summary>What noting something down costs the frame in which it happens. The disk, which comes later, is left out.</summary>
sealed class EventBenchmark : Benchmark
{
    public override string Name => "Analytics: publishing an event";

    public override Action Prepare()
    {
        var game = PlayedGame.Start(binder =>
        {
            binder.Install<ProjectInstaller>();
            // Bound after the installer, because it takes the place of the cache registered there.
            binder.Bind<Nowhere>().Only<IEventCache>().Replace();
        });
        // A minute of play passes first, to keep the work of starting up out of the samples.
        game.Run(TimeSpan.FromMinutes(1));
        var analytics = game.Resolve<IDataPlatformSdk>();
        var payload = game.Resolve<IEconomyTransactionPayloadFactory>()
            .CreateGameItemSpentPayload(1234.5, EconomyTransactionSource.UnlockComponent, GameItemType.Cash);
        return () => analytics.Publish(payload);
    }

    sealed class Nowhere : IEventCache
    {
        readonly WorkQueue background = new();

        public Task<IReadOnlyList<EventDto>> GetEvents() => throw new NotSupportedException();
        /// <summary>
        /// Still queues an empty job, so handing over to the background counts although writing
        /// doesn't.
        /// </summary>
        public void Append(EventDto dto) => background.Run(() => { });
        public IAsyncEnumerable<ProcessableEventBatch> ProcessEventBatches() => AsyncEnumerable.Empty<ProcessableEventBatch>();
    }
}
