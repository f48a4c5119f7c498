/*
 * Counts finished work for tasks of the Complete type, in two variants. The first watches the
 * city, projects or jobs, as the component says, and can show the way there; the second knows only
 * the two city components. Both hand Count a stream in which a higher id or a new entry stands for
 * something finished.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;
using Dazidiro.Simulation;

namespace Dazidiro.Seasons;

/// <summary>Finish treasures or heaps in the city, projects or jobs in the junkyard.</summary>
public sealed class CompleteTaskRequirementModel(
    TaskRequirementDto task, ITaskRequirementPersistence persistence, ICityCleanupPersistence city, ILevelStateCollectionPersistence levels,
    ILevelIdProvider level, IStageMissionCollectionPersistence missions, ICurrentStage stage, TaskGuide guide, ITutorialResolver tutorials, ILogger logger)
    : GuidingTaskRequirementTrackingModel(task, persistence, tutorials, logger)
{
    public sealed class Factory(CustomFactory factory) : TrackerFactory<CompleteTaskRequirementModel>(TaskType.Complete, factory);

    public override void StartTrackingProgress(IDisposer progressDisposer)
    {
        switch (Component)
        {
            case TaskComponent.CityCleanup:
                Count(city.CurrentTreasureId.RegisterIncrease(), progressDisposer);
                break;
            case TaskComponent.ToxicCityCleanup:
                Count(city.CurrentStageId.RegisterIncrease(), progressDisposer);
                break;
            case TaskComponent.Investments:
                // The level is read once, when tracking starts, so only projects of that level
                // count.
                Count(levels[level.Id].InvestmentsPersistence.PurchasedInvestments.ObserveAdd(), progressDisposer);
                break;
            case TaskComponent.Missions:
                // Likewise bound to the stage that is current when tracking starts.
                Count(missions.GetOrAdd(stage.CurrentId.Value).CompletedMissions.ObserveAdd(), progressDisposer);
                break;
            default:
                LogUnknownComponent();
                break;
        }
    }

    /// <summary>
    /// Returns the way without going it; null means that there is none for this component.
    /// </summary>
    protected override Action? FindWay() => Component switch
    {
        TaskComponent.CityCleanup or TaskComponent.ToxicCityCleanup => guide.ToCity,
        TaskComponent.Investments => guide.ToProjects,
        TaskComponent.Missions => guide.ToJobs,
        _ => null,
    };
}

/// <summary>The same where there is only the city.</summary>
public sealed class CityCleanupCompleteTaskRequirementModel(
    TaskRequirementDto task, ITaskRequirementPersistence persistence, ICityCleanupPersistence city, ILogger logger)
    : TaskRequirementTrackingModel(task, persistence, logger)
{
    public sealed class Factory(CustomFactory factory) : TrackerFactory<CityCleanupCompleteTaskRequirementModel>(TaskType.Complete, factory);

    /// <summary>
    /// Other components are passed over without a log entry: they wait here with their count as it
    /// is.
    /// </summary>
    public override void StartTrackingProgress(IDisposer progressDisposer)
    {
        if (Component == TaskComponent.CityCleanup) Count(city.CurrentTreasureId.RegisterIncrease(), progressDisposer);
        if (Component == TaskComponent.ToxicCityCleanup) Count(city.CurrentStageId.RegisterIncrease(), progressDisposer);
    }
}
