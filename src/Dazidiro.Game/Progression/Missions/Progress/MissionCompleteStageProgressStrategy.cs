/*
 * Adds nothing up, but follows the current stage of the city cleanup and compares it with the one
 * that the mission's subtype names.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;

namespace Dazidiro.Progression;

/// <summary>Clear a block of the city.</summary>
public sealed class MissionCompleteStageProgressStrategy : MissionProgressStrategy
{
    public MissionCompleteStageProgressStrategy(
        IMissionProgressPersistence progressPersistence, ICityCleanupPersistence cityCleanupPersistence, IMissionDataProvider missionDataProvider,
        IDisposer missionLifecycle)
        : base(progressPersistence, missionDataProvider, missionLifecycle)
    {
        var (component, stage) = (ParseComponent<MissionComponents>(), ParseSubtype());
        // Strictly less, as the current stage is not cleared yet: for stage 2 this is false at 2
        // and true from 3 on, while the text says 3.
        Follow(cityCleanupPersistence.CurrentStageId.Select(current => stage < current));
        Describe(() => [LocalizationService.GetMissionTypeName(component), stage + 1]); // people count from 1
    }
}
