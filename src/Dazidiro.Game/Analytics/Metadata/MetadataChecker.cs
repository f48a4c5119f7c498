/*
 * Holds a table of the values an event can't do without. FindMissing reads them all, keeps the
 * texts and returns the names of the empty ones; Update writes the kept texts into an event and
 * reads nothing itself. A changed value therefore reaches events only after another call of
 * FindMissing.
 */
namespace Dazidiro.Analytics;

/// <summary>What an event must say before it may go. It is looked up on the main thread, and said on any.</summary>
sealed class MetadataChecker(IClientMetadata client, IDeviceMetadata device, IAttributionMetadata attribution, IInstallationMetadata installation)
{
    /// <summary>
    /// A further essential value needs only a row here: its name for the report, how to read it and
    /// where to write it.
    /// </summary>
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

    /// <summary>
    /// Replaced as a whole and not altered in place, so an Update on another thread sees either the
    /// old texts or the new ones.
    /// </summary>
    string[] known = [];

    public IReadOnlyList<string> FindMissing()
    {
        // Null counts as missing, just like an empty text.
        known = Array.ConvertAll(essentials, one => one.Read() ?? "");
        return [.. essentials.Zip(known).Where(one => one.Second.Length == 0).Select(one => one.First.Name)];
    }

    /// <summary>With what was there at the last look.</summary>
    public void Update(EventDto dto)
    {
        // Before the first look nothing is known, and Zip stops at the shorter side, so nothing is
        // written. Later an empty value leaves the event's field as it is.
        foreach (var (essential, value) in essentials.Zip(known))
            if (value.Length > 0) essential.Write(dto, value);
    }
}
