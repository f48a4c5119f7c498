using Dazidiro.Engine.Composition;

namespace Dazidiro.Analytics;

/// <summary>Reports each corner of the city that is clean.</summary>
public sealed class CityCleanupProgressionEventModel(ICityCleanupPersistence city, IProgressionMilestoneEventBus bus, IDisposer disposer) : IInitializable
{
    public void Initialize() => city.CurrentStageId.RegisterIncrease().Subscribe(next => bus.Publish(new(
        ProgressionEvent.CityCleanupStageCompleted, new Dictionary<string, object> { [ProgressionEventContext.CityCleanupStageId] = next - 1 })))
        .AddTo(disposer);
}
