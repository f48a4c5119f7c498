/*
 * Copies a manager's upgrade cost, special value and profit boost from the balance into the stat
 * registry, each as a base value and an increase per level. The manager's row gives only its
 * rarity; the numbers come from the upgrades row of that rarity. The subscription repeats the copy
 * for each new balance until it is disposed.
 */
using Dazidiro.Stats;

namespace Dazidiro.Balance;

public interface IManagerDataStatsAllocator
{
    /// <summary>Lets a manager follow the balance, until the result is disposed.</summary>
    IDisposable AllocateForManager(int managerId);
}

public sealed class ManagerDataStatsAllocator(IGameBalanceProvider gameBalanceProvider, ILogger logger, IStatRegistry statRegistry) : IManagerDataStatsAllocator
{
    public IDisposable AllocateForManager(int managerId) => gameBalanceProvider.CurrentBalance.Subscribe(balance =>
    {
        var managers = balance.Data.ManagersSheet.Rows;
        if (!managers.TryFindByColumn(row => row.ManagerId, managerId, out var row))
        {
            logger.Error("Can not find data for manager {0}", managerId);
            // An unknown manager borrows the rarity of the first row, while its stats are still
            // written under the id that was asked for. The sheet must therefore have at least one
            // row.
            row = managers[0];
        }
        if (balance.ManagerDataProvider.GetUpgradesRow(row.ManagerRarity) is not { } upgrades)
        {
            logger.Error("[Balance] Manager {0} has a rarity without upgrades: {1}", managerId, row.ManagerRarity);
            return;
        }
        var manager = new OwnerStats(statRegistry, StatOwner.Manager, managerId);
        manager.SetLevelling(StatNames.Manager.UpgradeCost, upgrades.UpgradeCost, upgrades.UpgradeCostUp);
        manager.SetLevelling(StatNames.Manager.Value, upgrades.SpecialValue, upgrades.SpecialUp);
        manager.SetLevelling(StatNames.Manager.ProfitBoost, upgrades.ProfitBoost, upgrades.ProfitBoostUp);
    });
}
