using Dazidiro.Engine.Storage;

namespace Dazidiro.Shop;

/// <summary>Where pictures from the web are kept.</summary>
public interface IAssetCachePathProvider
{
    /// <summary>Within the profile folder, so that what is noted stays true when that moves.</summary>
    string RelativeAssetCachePath { get; }
    string AssetCachePath { get; }
}

public sealed class DefaultAssetCachePathProvider(ProfileFolder profile) : IAssetCachePathProvider
{
    const string Directory = "assets-cache";

    public string RelativeAssetCachePath { get; } = Path.Combine(RemoteShopConstants.RootStorageDir, Directory);
    public string AssetCachePath => profile.File(RelativeAssetCachePath);
}
