using Dazidiro.Engine.Composition;

namespace Dazidiro.Analytics;

/// <summary>Reports each corner of the city that is clean, and each treasure on the way there.</summary>
public sealed class CityCleanupProgressionEventModel(
    ICityCleanupPersistence city, ICityCleanupProgressionEventFactory factory, IProgressionMilestoneEventBus bus, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        city.CurrentStageId.RegisterIncrease().Subscribe(next => bus.Publish(factory.CreateCityCleanupStageCompletedPayload(next - 1))).AddTo(disposer);
        city.CurrentTreasureId.RegisterIncrease().Subscribe(next =>
            bus.Publish(factory.CreateCityCleanupMilestoneCompletedPayload(city.CurrentStageId.Value, next - 1))).AddTo(disposer);
    }
}
