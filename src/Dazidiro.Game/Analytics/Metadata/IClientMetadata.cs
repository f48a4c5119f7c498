namespace Dazidiro.Analytics;

/// <summary>A part of what every event says beside its own subject.</summary>
public interface IMetadata;

/// <summary>Which game and which player.</summary>
public interface IClientMetadata : IMetadata
{
    string BackendAccountId { get; }
    string DurnhalId { get; }
    string SavegameId { get; }
    string GooglePlayId { get; }
    string AppleGameCenterId { get; }
    string FacebookId { get; }
    string AppId { get; }
    string AppBuildNumber { get; }
    string BuildHash { get; }
    string MobileAdvertiserId { get; }
    string QuorvelToken { get; }
    string DataPlatformVersion { get; }
    string BillingCountry { get; }
}
