/*
 * Debug entries that write straight into the city's saved values or its running models, without
 * the play that would normally lead there. The containers are split by where they apply, and the
 * two installers bind the patrol's and the battle's on their own streets.
 */
using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.City;

[Category("City Cleanup")]
sealed class CityCleanupCheatContainer(ICityCleanupPersistence persistence, ITimeService timeService) : ICheatContainer
{
    /// <summary>
    /// Takes effect only when SetIdleTime is called: 60 then puts the last collection one hour
    /// before now.
    /// </summary>
    [Sort(0), Range(0, int.MaxValue)] public double IdleMinutes { get; set; } = 60;

    /// <summary>So many minutes of bolts are waiting.</summary>
    [Sort(1)] public void SetIdleTime() => persistence.LastIdleBoltCollectionTime.Value = timeService.UtcNow.AddMinutes(-IdleMinutes);

    [Sort(2), Range(0, int.MaxValue)]
    public int CurrentTreasureId { get => persistence.CurrentTreasureId.Value; set => persistence.CurrentTreasureId.Value = value; }

    /// <summary>
    /// For an id without a row in the balance sheet, CityCleanupDataProvider logs an error and uses
    /// the first row.
    /// </summary>
    [Sort(3), Range(0, int.MaxValue)]
    public int CurrentStageId { get => persistence.CurrentStageId.Value; set => persistence.CurrentStageId.Value = value; }
}

[Category("City Cleanup Patrol")]
sealed class CityCleanupPatrolCheatContainer(ICityCleanupPersistence persistence, ICityCleanupStageCheatModel stage, ILevelManagementService levels)
    : ICheatContainer
{
    [Sort(0)]
    public void ToNextStage()
    {
        // The stage is completed before the patrol is loaded again, so that the new street starts
        // from the new stage. The load is not awaited.
        persistence.CompleteStage();
        levels.TryLoadLevel(LevelId.CityCleanupPatrol, LoadingScreenType.WexelPeek).Forget();
    }

    [Sort(1)] public void UnassignedAllTrucks() => persistence.AssignedTruckIds.Clear();
    [Sort(2)] public void CompletePatrolProgress() => stage.CompletePatrolProgress();
}

[Category("City Cleanup Battle")]
sealed class CityCleanupBattleCheatContainer(ICityCleanupTrashpileProxyModel heap) : ICheatContainer
{
    /// <summary>
    /// Sets what is left of the heap instead of dealing damage, so no truck needs to have its turn.
    /// </summary>
    [Sort(0)] public void KillTrashpileInstantly() => heap.RemainingTrashAmount = 0;
}

sealed class CityCleanupPatrolCheatInstaller(IBuildInfoProvider buildInfoProvider) : DebugInstaller(buildInfoProvider)
{
    protected override void Install(Binder binder)
    {
        binder.Bind<CityCleanupPatrolCheatContainer>();
        binder.Bind<InstantBonusProviderCheatContainer>();
    }
}

sealed class CityCleanupBattleCheatInstaller(IBuildInfoProvider buildInfoProvider) : DebugInstaller(buildInfoProvider)
{
    protected override void Install(Binder binder) => binder.Bind<CityCleanupBattleCheatContainer>();
}
