/*
 * Keeps the data of the current stage: when the saved stage id or the balance changes, Find looks
 * up the row again and Data passes it on.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;

namespace Dazidiro.City;

public sealed class CityCleanupDataProvider(
    ICityCleanupPersistence persistence, IGameBalanceProvider gameBalanceProvider, ILogger logger, IDisposer disposer) : ICityCleanupDataProvider
{
    public IReadOnlyReactiveProperty<CityCleanupData> Data { get; } = persistence.CurrentStageId
        .CombineLatest(gameBalanceProvider.CurrentBalance, (stageId, balance) => Find(balance.Data.CityCleanupSheet.Rows, stageId, logger))
        .ToReactiveProperty().AddTo(disposer);

    /// <summary>The first block stands in for one that the sheet does not have.</summary>
    static CityCleanupData Find(IReadOnlyList<CityCleanupSheet.Row> blocks, int stageId, ILogger logger)
    {
        if (!blocks.TryFindByColumn(row => row.StageId, stageId, out var block))
        {
            logger.Error("Couldn't find data for City Cleanup stage id {0}", stageId);
            // Needs at least one row. With rows for stages 1 to 10, stage 12 logs the error and
            // gets the bolts of the first row.
            block = blocks[0];
        }
        return new(block.IdleBolts);
    }
}
