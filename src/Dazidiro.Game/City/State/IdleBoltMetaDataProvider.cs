/*
 * Takes the bolts per second from the current corner's IdleBolts, following each change of the
 * city's data, and uses the saved corner number as the level.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;

namespace Dazidiro.City;

/// <summary>The clean corners bring bolts.</summary>
public sealed class IdleBoltMetaDataProvider(ICityCleanupDataProvider city, ICityCleanupPersistence persistence, IDisposer disposer) : IIdleBoltMetaDataProvider
{
    public IReadOnlyReactiveProperty<double> GenerateAmountPerSecond { get; } = city.Data.Select(data => data.IdleBolts).ToReactiveProperty().AddTo(disposer);
    public IReadOnlyReactiveProperty<int> Level => persistence.CurrentStageId;
}
