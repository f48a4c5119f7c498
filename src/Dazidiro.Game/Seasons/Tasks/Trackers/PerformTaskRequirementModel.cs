/*
 * Turns each drop in the city cleanup currency into progress by its size, for tasks with the
 * CityCleanup component, and offers the way to the city. Other components are logged and have no
 * way.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Seasons;

/// <summary>Go on patrol in the city: each time costs fuel, so it is fuel that counts.</summary>
public sealed class PerformTaskRequirementModel(
    TaskRequirementDto task, ITaskRequirementPersistence persistence, IStageCurrencyProvider currencies, TaskGuide guide, ITutorialResolver tutorials,
    ILogger logger) : GuidingTaskRequirementTrackingModel(task, persistence, tutorials, logger)
{
    public sealed class Factory(CustomFactory factory) : TrackerFactory<PerformTaskRequirementModel>(TaskType.Perform, factory);

    public override void StartTrackingProgress(IDisposer progressDisposer)
    {
        // Only decreases count: spending 5 adds 5, and refilling takes nothing away.
        if (Component == TaskComponent.CityCleanup) Add(currencies[CurrencyType.CityCleanupCurrency].Amount.RegisterDecreaseDelta(), progressDisposer);
        else LogUnknownComponent();
    }

    protected override Action? FindWay() => Component == TaskComponent.CityCleanup ? guide.ToCity : null;
}
