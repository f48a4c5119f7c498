using Dazidiro.Stats;

namespace Dazidiro.Balance;

/// <summary>How the upgrade prices of a junkyard rise in steps. Levels that are no junkyard have none.</summary>
public sealed class DazidiroDataStatsAllocator
{
    public DazidiroDataStatsAllocator(IGameBalanceProvider gameBalanceProvider, ILevelIdProvider levelIdProvider, IStatRegistry statRegistry,
        IDisposer disposer) =>
        gameBalanceProvider.CurrentBalance.Subscribe(balance =>
        {
            if (!balance.Data.DazidirosSheet.Rows.TryFindByColumn(row => row.Dazidiro, (int)levelIdProvider.Id, out var row)) return;
            var dazidiro = new OwnerStats(statRegistry, StatOwner.Dazidiro, row.Dazidiro);
            dazidiro.Set(StatNames.Dazidiro.LevelsPerTier, StatCategories.Dazidiro.Current, row.CostTiers);
            dazidiro.Set(StatNames.Dazidiro.CostIncreasePerTier, StatCategories.Dazidiro.Current, row.CostTierUp);
        }).AddTo(disposer);
}
