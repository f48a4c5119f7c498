using Dazidiro.Engine.Storage;

namespace Dazidiro.App;

/// <summary>For the debug tools.</summary>
public interface ICheatBuildInfoUpdater
{
    /// <summary>Shown in place of the version; empty for the true one.</summary>
    string CheatVersion { get; set; }
}

public sealed class BuildInfoProvider(
    CurrentVersion currentVersion, IKeyValueStore preferences, IRuntimePlatformService platform, DebugSession? debugSession = null)
    : IBuildInfoProvider, ICheatBuildInfoUpdater, ICheatBackendInfoUpdater
{
    const string CheatVersionKey = "PersistentCheatVersion", ForceProductionKey = "DurnhalGames.BuildInfo.ForceProduction";

#if DEBUG
    const bool IsMadeForDebugging = true;
#else
    const bool IsMadeForDebugging = false;
#endif

    public bool IsDebugBuild => IsMadeForDebugging || debugSession is not null;

    public string Version => CheatVersion is { Length: > 0 } cheat ? cheat : currentVersion.Version;
    public int BuildNumber => currentVersion.BuildNumber;
    public string BundleIdentifier => currentVersion.BundleIdentifier;

    public BackendConfiguration BackendConfiguration => ForceProduction ? BackendConfiguration.Production : currentVersion.BackendConfiguration;
    public bool IsDevelopmentBackend => BackendConfiguration == BackendConfiguration.Development;
    public bool IsReleaseBackend => BackendConfiguration == BackendConfiguration.Production;

    public RuntimePlatform Platform => platform.RuntimePlatform;
    public bool IsAndroid => platform.IsAndroid;
    public bool IsIos => platform.IsIphone;
    public bool IsEditor => platform.IsEditor;

    public string CheatVersion
    {
        get => IsDebugBuild ? preferences.GetString(CheatVersionKey) : "";
        set
        {
            if (string.IsNullOrEmpty(value)) preferences.Delete(CheatVersionKey);
            else preferences.SetString(CheatVersionKey, value);
        }
    }

    public bool ForceProduction
    {
        get => preferences.GetInt(ForceProductionKey) > 0;
        set
        {
            preferences.SetInt(ForceProductionKey, value ? 1 : 0);
            preferences.Save();
        }
    }
}
