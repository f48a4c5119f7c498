/*
 * Turns the items of the synchronizer into typed settings. Each public method matches items by key
 * and reads them through TryRead, which reports failure instead of throwing when a value does not
 * convert. GetRemoteConfig gives a stream that looks again at each change, while the Find methods
 * look through the present items. The refused set is shared by all of them, so the same bad item
 * is logged once and not at every look.
 */
using System.Reactive.Linq;
using Dazidiro.Backend;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Remote;

/// <summary>
/// Reads what the service has for a key. What cannot be read is passed over with a line in the log, and the last good value
/// stays.
/// </summary>
public sealed class RemoteConfigService(IPombrookAPI api, ILogger logger) : IRemoteConfigService
{
    readonly IRemoteConfigSynchronizer synchronizer = api.RemoteConfig;
    readonly HashSet<RemoteDataItem> refused = [];

    public IObservable<T> GetRemoteConfig<T>(string dataType, T defaultValue, bool initializeMissingProperties = false) =>
        GetRemoteConfig(dataType, () => defaultValue, initializeMissingProperties);

    public IObservable<T> GetRemoteConfig<T>(string dataType, Func<T> defaultValue, bool initializeMissingProperties = false)
    {
        TryFind(dataType, initializeMissingProperties, defaultValue, out var last);
        last ??= defaultValue();
        // last is kept between changes: value A, then one that cannot be read, then no item at all
        // gives A, A, default.
        return synchronizer.OnDataChanged.Select(_ => TryFind(dataType, initializeMissingProperties, defaultValue, out var now) ? last = now! : last!)
            .StartWith(last);
    }

    /// <summary>
    /// As an iterator it reads only while the caller enumerates. Unreadable and null values are
    /// left out.
    /// </summary>
    public IEnumerable<T> FindRemoteConfigs<T>(string dataType, bool initializeMissingProperties = false)
    {
        foreach (var item in synchronizer.Items)
            if (KeyOf(item) == dataType && TryRead(item, initializeMissingProperties, out T? value) && value is not null) yield return value;
    }

    public T? FindRemoteConfig<T>(string configId, string dataType, bool initializeMissingProperties = false)
    {
        // An unreadable match is passed over and the search goes on, while a match whose value is
        // null ends it with null.
        foreach (var item in synchronizer.Items)
            if (item.Id == configId && KeyOf(item) == dataType && TryRead(item, initializeMissingProperties, out T? value)) return value;
        return default;
    }

    /// <returns>False if the value is there and cannot be read.</returns>
    bool TryFind<T>(string dataType, bool isTolerant, Func<T> defaultValue, out T? value)
    {
        value = default;
        // A missing key is no failure: like a JSON null it ends in the default and true. Only
        // false tells GetRemoteConfig to keep its last value.
        if (synchronizer.Items.FirstOrDefault(item => KeyOf(item) == dataType) is { } found && !TryRead(found, isTolerant, out value)) return false;
        value ??= defaultValue();
        return true;
    }

    /// <summary>
    /// Content of another shape gives null and so matches no key that is asked for.
    /// </summary>
    static string? KeyOf(RemoteDataItem item) => item.TryContentAs<GenericConfigDto>(out var config) ? config.key : null;

    bool TryRead<T>(RemoteDataItem item, bool isTolerant, out T? value)
    {
        value = default;
        var json = item.ContentAs<GenericConfigDto>().value;
        if (json is null or { Type: JTokenType.Null }) return true;
        try
        {
            if (isTolerant)
            {
                // Populate sets just the properties that the JSON names, so the others keep what
                // the constructor gave them. The variable is an object so that a struct is boxed
                // once and filled in place, not as a copy.
                object record = Activator.CreateInstance<T>()!;
                JsonConvertProxy.Serializer.Populate(json.CreateReader(), record);
                value = (T)record;
            }
            else value = json.ToObject<T>(JsonConvertProxy.Serializer);
            return true;
        }
        catch (Exception e)
        {
            // Add returns false for an item that is already in the set, which keeps the log to one
            // line for each.
            if (refused.Add(item)) logger.Error("{0} cannot be read; its last good value stays", e, item.Id);
            return false;
        }
    }
}
