using Newtonsoft.Json;

namespace Dazidiro.Analytics;

/// <summary>One event as it is stored and sent: what happened, and everything that is said with it. The order is that of the JSON.</summary>
public sealed class EventDto
{
    /// <summary>Says as little as possible beside its own subject.</summary>
    [JsonIgnore]
    public bool ExcludeMetadata { get; init; }

    public string EventId { get; set; } = "";
    public int EventVersion { get; set; } = 3;
    public string EventName { get; set; } = "";
    public string? AppVersionCurrent { get; set; }
    public string? BundleIdentifier { get; set; }
    public string? BillingCountry { get; set; }
    public string? CurrentCountryCode { get; set; }
    public string? CountryCode { get; set; }
    public string? DeviceLanguage { get; set; }
    public string? GameLanguage { get; set; }
    public string? DeviceModel { get; set; }
    public string? DeviceResolution { get; set; }
    public string? DeviceId { get; set; }
    public string? BackendAccountId { get; set; }
    public string? DurnhalId { get; set; }
    public string? SavegameId { get; set; }
    public string? GooglePlayId { get; set; }
    public string? AppleGameCenterId { get; set; }
    public string? FacebookId { get; set; }
    public string? OperatingSystem { get; set; }
    public string? OperatingSystemVersion { get; set; }
    public long RamSizeMegabytes { get; set; }
    public string? AppId { get; set; }
    public DateTime CurrentClientTimeUtc { get; set; }
    public string? CurrentClientTimeZone { get; set; }
    public bool? OrganicAttribution { get; set; }

    /// <summary>Counts the events of an installation, from 0 on: whoever reads them sees what is missing.</summary>
    public int? SequenceNumber { get; set; }
    public string? AppVersionAtInstall { get; set; }
    public string? AppVersionAtFirstInstall { get; set; }
    public DateTime? InstallationClientTimeUtc { get; set; }
    public DateTime? InstallationClientTimeFirstUtc { get; set; }
    public string? BuildHash { get; set; }
    public bool OnWifi { get; set; }
    public object? Payload { get; set; }
    public string? AttributionId { get; set; }
    public string? MediaSource { get; set; }
    public string? MobileAdvertiserId { get; set; }
    public object? Progress { get; set; }
    public object? ABTestMetadata { get; set; }
    public object? TechnicalHealth { get; set; }

    /// <summary>When its upload began.</summary>
    public DateTime SentEventTimeUtc { get; set; }
    public bool HasNetworkConnectivity { get; set; }
    public DateTime? CurrentSessionStartClientTimeUtc { get; set; }
    public string? QuorvelToken { get; set; }
    public string? DataPlatformSdkVersion { get; set; }

    public override string ToString() => JsonConvert.SerializeObject(this, Formatting.Indented);
}
