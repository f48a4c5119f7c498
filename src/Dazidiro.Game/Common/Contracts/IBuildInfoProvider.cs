namespace Dazidiro.Common;

public enum BackendConfiguration
{
    Experimental = 0,
    Development = 1,
    Production = 2,
}

public enum RuntimePlatform
{
    Mac = 1,
    Windows = 2,
    Iphone = 8,
    Android = 11,
    Linux = 13,
}

/// <summary>Which build this is, where it runs and which backend it talks to.</summary>
public interface IBuildInfoProvider
{
    /// <summary>Whether it carries the tools of its makers.</summary>
    bool IsDebugBuild { get; }
    string Version { get; }
    int BuildNumber { get; }
    string BundleIdentifier { get; }
    BackendConfiguration BackendConfiguration { get; }
    bool IsDevelopmentBackend { get; }
    bool IsReleaseBackend { get; }
    RuntimePlatform Platform { get; }
    bool IsAndroid { get; }
    bool IsIos { get; }

    /// <inheritdoc cref="IRuntimePlatformService.IsEditor"/>
    bool IsEditor { get; }
}

/// <summary>For the debug tools.</summary>
public interface ICheatBackendInfoUpdater
{
    /// <summary>Talks to the players' backend, from the next start on.</summary>
    bool ForceProduction { get; set; }
}
