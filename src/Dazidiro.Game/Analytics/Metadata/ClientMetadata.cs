/*
 * Tells which game and which player an event comes from. Account, savegame and advertising id are
 * read from their sources at each access, so a change there shows in the next event that asks.
 */
namespace Dazidiro.Analytics;

/// <summary>What belongs to shops and networks that a computer doesn't have stays empty.</summary>
public sealed class ClientMetadata(IPBStorage storage, IPlayerPrefs preferences, IBuildInfoProvider buildInfo, IPackageVersionProvider packages)
    : IClientMetadata
{
    const string DATA_PLATFORM_PACKAGE_NAME = "com.durnhalgames.dataplatform";

    public string BackendAccountId => storage.AccountId;
    public string DurnhalId => storage.AccountId;
    public string SavegameId => preferences.SavegameId;
    public string GooglePlayId => "";
    public string AppleGameCenterId => "";
    public string FacebookId => "";
    public string AppId => buildInfo.BundleIdentifier;
    public string AppBuildNumber => buildInfo.Version;
    public string BuildHash => "";
    public string MobileAdvertiserId => preferences.AdvertisingId;
    public string QuorvelToken => "";
    /// <summary>
    /// Looked up once, at construction, and empty if the package isn't found.
    /// </summary>
    public string DataPlatformVersion { get; } = packages.TryGetVersion(DATA_PLATFORM_PACKAGE_NAME, out var version) ? version.ToString() : "";
    public string BillingCountry => "";
}
