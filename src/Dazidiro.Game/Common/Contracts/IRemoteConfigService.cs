namespace Dazidiro.Common;

/// <summary>Typed values that the maker can change from afar, by name.</summary>
public interface IRemoteConfigService
{
    /// <summary>The value now and after every change; the default while there is none.</summary>
    /// <param name="initializeMissingProperties">Whether members that the remote value lacks keep the record's initial values.</param>
    IObservable<T> GetRemoteConfig<T>(string dataType, T defaultValue, bool initializeMissingProperties = false);

    /// <param name="defaultValue">Made only when it is needed.</param>
    /// <inheritdoc cref="GetRemoteConfig{T}(string, T, bool)"/>
    IObservable<T> GetRemoteConfig<T>(string dataType, Func<T> defaultValue, bool initializeMissingProperties = false);

    IEnumerable<T> FindRemoteConfigs<T>(string dataType, bool initializeMissingProperties = false);
    T? FindRemoteConfig<T>(string configId, string dataType, bool initializeMissingProperties = false);
}
