/*
 * Answers config requests from memory with one value per subscription, and lookups by id or type
 * with nothing.
 */
using System.Reactive.Linq;
using Dazidiro.Common;

namespace Dazidiro.Testing;

/// <summary>Nothing is changed from afar: every value is its default, unless the test sends one.</summary>
public sealed class LocalRemoteConfigService : IRemoteConfigService
{
    public object? Sent { get; init; }

    /// <summary>
    /// Sent is matched by its type alone, whatever dataType says. The stream stays open after its
    /// one value.
    /// </summary>
    public IObservable<T> GetRemoteConfig<T>(string dataType, T defaultValue, bool initializeMissingProperties = false) =>
        Observable.Never<T>().StartWith(Sent is T sent ? sent : defaultValue);

    /// <summary>
    /// The factory runs anew for each subscription, even when Sent takes its place.
    /// </summary>
    public IObservable<T> GetRemoteConfig<T>(string dataType, Func<T> defaultValue, bool initializeMissingProperties = false) =>
        Observable.Defer(() => GetRemoteConfig(dataType, defaultValue()));

    public IEnumerable<T> FindRemoteConfigs<T>(string dataType, bool initializeMissingProperties = false) => [];
    public T? FindRemoteConfig<T>(string configId, string dataType, bool initializeMissingProperties = false) => default;
}
