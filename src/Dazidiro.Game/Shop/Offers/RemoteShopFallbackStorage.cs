using Dazidiro.Backend;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Shop;

/// <summary>Fills the shop with the offers that are shipped, so that it never is empty.</summary>
public sealed class RemoteShopFallbackStorage(
    IRemoteShopLogger logger, IRemoteShopBuildInfo buildInfo, IRemoteShopFallbackData fallbackData, IShopPackageBackendDtoFactory dtoFactory,
    IRemoteShopBackendRepository repository) : IInitializable
{
    public void Initialize()
    {
        logger.Info($"Fetching Local FallBack data for: Platform {buildInfo.PlatformString} | IsTesting {buildInfo.IsTestingBackend}");
        var text = fallbackData.Get(buildInfo.PlatformString, buildInfo.IsTestingBackend);
        if (text is null) logger.Warning($"No Local Data found! Platform: {buildInfo.PlatformString} | IsTesting: {buildInfo.IsTestingBackend}");
        foreach (var item in Read(text ?? "[]")) dtoFactory.Create(item).IfPresent(repository.AddOrReplace);
    }

    RemoteDataItem[] Read(string text)
    {
        try
        {
            return JsonConvertProxy.Deserialize<RemoteDataItem[]>(text);
        }
        catch (Exception e) when (JsonConvertProxy.IsBadText(e))
        {
            logger.Error("The shipped offers cannot be read", e);
            return [];
        }
    }
}

public interface IRemoteShopFallbackData
{
    /// <returns>A list of offers, or nothing if none are shipped for this platform.</returns>
    string? Get(string platform, bool isTesting);
}

/// <summary>Which file of offers is shipped for which platform.</summary>
public sealed record RemoteShopFallbackConfig(IReadOnlyList<LocalShopData> LocalShopDataSets) : IRemoteShopFallbackData
{
    public string? Get(string platform, bool isTesting)
    {
        var data = LocalShopDataSets.FirstOrDefault(data => IsSame(data.Platform, platform));
        var file = isTesting ? data?.TestingLocalStorage : data?.ProductionLocalStorage;
        return string.IsNullOrEmpty(file) ? null : File.ReadAllText(ContentFolder.PathOf(file));
    }

    static bool IsSame(string platform, string other) =>
        !string.IsNullOrWhiteSpace(platform) && string.Equals(platform.Trim(), other.Trim(), StringComparison.InvariantCultureIgnoreCase);
}

/// <param name="Platform">Its name.</param>
/// <param name="TestingLocalStorage">A file in the content folder, for builds that speak with the service for tests.</param>
/// <param name="ProductionLocalStorage">The same for all others.</param>
public sealed record LocalShopData(string Platform, string? TestingLocalStorage, string? ProductionLocalStorage);
