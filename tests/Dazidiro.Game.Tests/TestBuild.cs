namespace Dazidiro.Tests;

/// <summary>A build for the makers of the game, or one that is released.</summary>
sealed class TestBuild(bool isDebug) : IBuildInfoProvider
{
    public bool IsDebugBuild => isDebug;
    public string Version => "1.4.0";
    public int BuildNumber => 812;
    public string BundleIdentifier => "";
    public BackendConfiguration BackendConfiguration => isDebug ? BackendConfiguration.Development : BackendConfiguration.Production;
    public bool IsDevelopmentBackend => isDebug;
    public bool IsReleaseBackend => !isDebug;
    public RuntimePlatform Platform => RuntimePlatform.Linux;
    public bool IsAndroid => false;
    public bool IsIos => false;
    public bool IsEditor => true;
}
