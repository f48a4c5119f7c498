/*
 * Registers an unlocked manager's stats and directs his boost to the station he runs. A change of
 * stage, balance or unlock, or a reset of the engine, leads to Allocate, which drops what the last
 * run set up and starts over. Between runs only the level is followed live. If he is no longer
 * unlocked, Allocate stops the boost and clears his profit boost instead.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Stats;

namespace Dazidiro.Progression;

/// <summary>Brings an unlocked manager into the stat engine: his level, what the balance says of him, and whom he helps.</summary>
public sealed class ManagerStageStats
{
    readonly IManagerPersistence persistence;
    readonly IGameBalanceProvider gameBalanceProvider;
    readonly IManagerDataStatsAllocator managerDataStatsAllocator;
    readonly IStatRegistry statRegistry;
    readonly IStatBoosterRegistry statBoosterRegistry;
    /// <summary>
    /// Holds what one run of Allocate has set up. It must exist before the subscription below,
    /// whose handler resets it.
    /// </summary>
    readonly ICustomLifecycle stageLifecycle;

    public ManagerStageStats(
        IManagerPersistence persistence, IGameBalanceProvider gameBalanceProvider, IManagerDataStatsAllocator managerDataStatsAllocator,
        IStatRegistry statRegistry,
        IStatBoosterRegistry statBoosterRegistry, IOrlicketResetModel orlicketResetModel, ICurrentStage currentStage, IDisposer disposer)
    {
        this.persistence = persistence;
        this.gameBalanceProvider = gameBalanceProvider;
        this.managerDataStatsAllocator = managerDataStatsAllocator;
        this.statRegistry = statRegistry;
        this.statBoosterRegistry = statBoosterRegistry;
        stageLifecycle = CustomLifecycle.Create(disposer);
        // A change of stage clears the engine and brings another balance: once for all of it is enough.
        currentStage.CurrentId.MergeAsUnit(gameBalanceProvider.CurrentBalance).MergeAsUnit(persistence.IsUnlocked)
            .Merge(orlicketResetModel.OnReset).ThrottleFrame(1).Subscribe(Allocate).AddTo(disposer);
    }

    void Allocate()
    {
        // Without this, a second run would leave the old level subscription and the old allocation
        // in place beside the new ones.
        stageLifecycle.Reset();
        // Needed on both paths: to stop a boost from an earlier run, or to commit a new one.
        var booster = statBoosterRegistry.CreateStatBooster(StatOf(StatNames.Shared.Value));
        if (!persistence.IsUnlocked.Value) // he has left with his event
        {
            booster.StopBoosting();
            // Overwrites what an earlier run may have left. The id is written out because this
            // stat lies in the Base category, while StatOf builds ids for Current.
            statRegistry.UpdateOrRegisterStat(new(StatOwner.Manager, persistence.Id, StatNames.Manager.ProfitBoost, StatCategories.Shared.Base), 0);
            return;
        }
        managerDataStatsAllocator.AllocateForManager(persistence.Id).AddTo(stageLifecycle);
        // Passes on the present level and later ones, so an upgrade reaches the engine without a
        // new run of Allocate.
        persistence.Level.Subscribe(level => statRegistry.UpdateOrRegisterStat(StatOf(StatNames.Shared.Level), level)).AddTo(stageLifecycle);
        var data = gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider;
        // The station is looked up in the balance of this run, so a balance that moves him to
        // another station moves his boost as well.
        booster.CommitBoost(data.GetStationType(persistence.Id).ToStatOwnerType(), data.GetStationId(persistence.Id));
    }

    StatId StatOf(StatName name) => new(StatOwner.Manager, persistence.Id, name, StatCategories.Shared.Current);
}
