/*
 * Feeds the core loop's events of burnt junk into the count of the base class, and gives the
 * required amount in short form as the only argument of the description.
 */
using Dazidiro.Balance;
using Dazidiro.Simulation;

namespace Dazidiro.Progression;

/// <summary>Recycle so much junk of any kind.</summary>
public sealed class MissionBurnProgressStrategy : MissionProgressStrategy
{
    public MissionBurnProgressStrategy(
        IMissionProgressPersistence progressPersistence, IMissionDataProvider missionDataProvider, ICoreLoopEventBus coreLoopEventBus,
        IDisposer missionLifecycle)
        : base(progressPersistence, missionDataProvider, missionLifecycle)
    {
        Accumulate(coreLoopEventBus.OnJunkBurnt);
        Describe(() => [Numbers.Minified(Data.RequiredAmount)]);
    }
}
