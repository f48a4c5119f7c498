/*
 * Adds one to the saved sum for each completed maintenance while the mission lives. As the sum
 * lies in the persistence, it goes on from there after a restart until it reaches RequiredAmount.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Simulation;

namespace Dazidiro.Progression;

/// <summary>Mend so many trucks.</summary>
public sealed class MissionMaintenanceProgressStrategy : MissionProgressStrategy
{
    public MissionMaintenanceProgressStrategy(
        IMissionProgressPersistence progressPersistence, IMissionDataProvider missionDataProvider, ICoreLoopEventBus coreLoopEventBus,
        IDisposer missionLifecycle)
        : base(progressPersistence, missionDataProvider, missionLifecycle)
    {
        Accumulate(coreLoopEventBus.OnMaintenanceCompleted.Select(_ => 1.0));
        Describe(() => [Data.RequiredAmount]);
    }
}
