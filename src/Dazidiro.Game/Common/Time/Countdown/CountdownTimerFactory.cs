/*
 * Picks the provider by its TimeType. Two of one type make the constructor throw, a missing one
 * makes Create throw.
 */
namespace Dazidiro.Common;

public sealed class CountdownTimerFactory(IDeltaTimeProvider[] providers) : ICountdownTimerFactory
{
    readonly Dictionary<TimeBaseType, IDeltaTimeProvider> deltaTimeProviders = providers.ToDictionary(provider => provider.TimeType);

    public ICountdownTimer Create(TimeBaseType timeBase, IDisposer disposer) => new CountdownTimer(deltaTimeProviders[timeBase], disposer);
}
