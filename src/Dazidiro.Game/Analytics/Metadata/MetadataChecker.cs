namespace Dazidiro.Analytics;

/// <summary>What an event must say before it may go.</summary>
sealed class MetadataChecker(IClientMetadata client, IDeviceMetadata device, IAttributionMetadata attribution, IInstallationMetadata installation)
{
    readonly (string Name, Func<string> Read, Action<EventDto, string> Write)[] essentials =
    [
        ("BackendAccountId", () => client.BackendAccountId, (dto, value) => dto.BackendAccountId = value),
        ("AppBuildNumber", () => client.AppBuildNumber, (dto, value) => dto.AppVersionCurrent = value),
        ("DeviceId", () => device.DeviceId, (dto, value) => dto.DeviceId = value),
        ("BundleIdentifier", () => device.BundleIdentifier, (dto, value) => dto.BundleIdentifier = value),
        ("OperatingSystem", () => device.OperatingSystem, (dto, value) => dto.OperatingSystem = value),
        ("AttributionId", () => attribution.Id, (dto, value) => dto.AttributionId = value),
        ("CountryCode", () => installation.CountryCode, (dto, value) => dto.CountryCode = value),
        ("CurrentCountryCode", () => installation.CurrentCountryCode, (dto, value) => dto.CurrentCountryCode = value),
        ("VersionAtInstall", () => installation.VersionAtInstall, (dto, value) => dto.AppVersionAtInstall = value),
    ];

    public IReadOnlyList<string> FindMissing()
    {
        List<string>? missing = null;
        foreach (var (name, read, _) in essentials)
            if (string.IsNullOrEmpty(read())) (missing ??= []).Add(name);
        return missing ?? (IReadOnlyList<string>)[];
    }

    public void Update(EventDto dto)
    {
        foreach (var (_, read, write) in essentials)
            if (read() is { Length: > 0 } value) write(dto, value);
    }
}
