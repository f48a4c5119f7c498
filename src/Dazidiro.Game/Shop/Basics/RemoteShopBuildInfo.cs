namespace Dazidiro.Shop;

/// <summary>Which of the shipped offers are ours.</summary>
public interface IRemoteShopBuildInfo
{
    bool IsDebugBuild { get; }
    bool IsTestingBackend { get; }
    string PlatformString { get; }
}

public sealed class RemoteShopBuildInfo(IBuildInfoProvider buildInfo) : IRemoteShopBuildInfo
{
    public bool IsDebugBuild => buildInfo.IsDebugBuild;
    public bool IsTestingBackend => buildInfo.IsDevelopmentBackend;
    public string PlatformString { get; set; } = "android";
}

public static class RemoteShopConstants
{
    /// <summary>Names the shop in the log.</summary>
    public const string PackageName = "RemoteShop";

    /// <summary>Where its files lie in the profile.</summary>
    public const string RootStorageDir = "durnhal.remote-shop";
}
