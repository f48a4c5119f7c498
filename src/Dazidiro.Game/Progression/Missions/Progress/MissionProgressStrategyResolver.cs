/*
 * Picks the way of counting for a mission by its type and has the factory build it with the
 * persistence and lifecycle of that mission. The strategies read their data in their constructors,
 * so a mission that does not fit shows itself here as an exception. Create turns that into a log
 * line and a fallback, so one bad mission does not stop the caller.
 */
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Progression;

public interface IMissionProgressStrategyResolver
{
    /// <param name="persistence">Says which mission it is.</param>
    /// <param name="missionLifecycle">Ends the counting.</param>
    IMissionProgressStrategy Create(IMissionProgressPersistence persistence, IDisposer missionLifecycle);
}

public sealed class MissionProgressStrategyResolver(CustomFactory factory, IMissionDataProvider missionDataProvider, ILogger logger)
    : IMissionProgressStrategyResolver
{
    public IMissionProgressStrategy Create(IMissionProgressPersistence persistence, IDisposer missionLifecycle)
    {
        try
        {
            // The lookup stands inside the try as well, so an exception from it, or a type without
            // an arm, also ends in the fallback.
            return missionDataProvider.GetMissionTypeById(persistence.MissionId) switch
            {
                MissionType.Collect => factory.Create<MissionCollectProgressStrategy>(persistence, missionLifecycle),
                MissionType.Upgrade => factory.Create<MissionUpgradeProgressStrategy>(persistence, missionLifecycle),
                MissionType.Unlock => factory.Create<MissionUnlockProgressStrategy>(persistence, missionLifecycle),
                MissionType.Spend => factory.Create<MissionSpendProgressStrategy>(persistence, missionLifecycle),
                MissionType.Recycle => factory.Create<MissionRecycleProgressStrategy>(persistence, missionLifecycle),
                MissionType.Maintenance => factory.Create<MissionMaintenanceProgressStrategy>(persistence, missionLifecycle),
                MissionType.Burn => factory.Create<MissionBurnProgressStrategy>(persistence, missionLifecycle),
                MissionType.UpgradeTo => factory.Create<MissionUpgradeToProgressStrategy>(persistence, missionLifecycle),
                MissionType.CompleteStage => factory.Create<MissionCompleteStageProgressStrategy>(persistence, missionLifecycle),
                var type => throw new IncompleteEnumHandlerException<MissionType>(type),
            };
        }
        catch (Exception e)
        {
            logger.Error("Error creating mission {0}: {1}", e, persistence.MissionId, e.Message);
            // The fallback gets only the id. What a strategy had added to missionLifecycle before
            // it threw stays there until that ends.
            return new FallbackMissionProgressStrategy(persistence.MissionId);
        }
    }
}
