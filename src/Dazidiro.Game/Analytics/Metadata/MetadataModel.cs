/*
 * Fills events with what is known of player, computer and installation, and says whether enough is
 * known to send them. The constructor notes version and time of the installation and settles the
 * country; later calls add providers, permit incomplete data or allow the country lookup. These
 * paths lead to CheckComplete, which refreshes the essential values and both reactive properties.
 * Populate then uses the values of that last check, so whoever changes an essential value
 * elsewhere must call CheckComplete.
 */
using System.Reactive.Threading.Tasks;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Analytics;

public sealed class MetadataModel : IMetadataModel
{
    /// <summary>
    /// How old the current country may get before it is asked for again.
    /// </summary>
    static readonly TimeSpan TimeUntilCountryCodeUpdate = TimeSpan.FromDays(2);

    readonly IClientMetadata client;
    readonly IDeviceMetadata device;
    readonly IAttributionMetadata attribution;
    readonly IInstallationMetadata installation;
    readonly IConnectivityMetaData connectivity;
    readonly IDataPlatformConnectivityProvider network;
    readonly IGeoClient geo;
    readonly ITechnicalHealth health;
    readonly ISystemLanguage language;
    readonly ITimeService time;
    readonly MetadataChecker essentials;
    readonly ReactiveProperty<bool> complete;
    readonly ReactiveProperty<IReadOnlyList<string>> incompleteProperties;
    /// <summary>
    /// These three stay null until AddOrReplaceProvider brings them; until then events go without
    /// their values.
    /// </summary>
    IProgressMetadataService? progress;
    IAbTestMetadataService? abTests;
    ISessionMetadata? session;
    bool allowsIncompleteMetadata, allowsGeoCalls;

    public MetadataModel(
        IClientMetadata client, IDeviceMetadata device, IAttributionMetadata attribution, IInstallationMetadata installation,
        IConnectivityMetaData connectivity, IDataPlatformConnectivityProvider network, IGeoClient geo, ITechnicalHealth health, ISystemLanguage language,
        ITimeService time, IDisposer disposer)
    {
        (this.client, this.device, this.attribution, this.installation) = (client, device, attribution, installation);
        (this.connectivity, this.network, this.geo, this.health, this.language, this.time) = (connectivity, network, geo, health, language, time);
        essentials = new(client, device, attribution, installation);
        complete = new ReactiveProperty<bool>(false).AddTo(disposer);
        incompleteProperties = new ReactiveProperty<IReadOnlyList<string>>([]).AddTo(disposer);
        // Only the first start finds this empty, so an update of the game doesn't overwrite the
        // version that was installed.
        if (installation.VersionAtInstall.Length == 0) installation.VersionAtInstall = client.AppBuildNumber;
        installation.InstallTime ??= time.UtcNow;
        // Comes last, as it ends in CheckComplete, which needs the checker and both properties.
        // Lookups aren't allowed yet, so a country needed now comes from the computer's settings.
        UpdateCountryCode();
    }

    public IReadOnlyReactiveProperty<bool> Complete => complete;
    public IReadOnlyReactiveProperty<IReadOnlyList<string>> IncompleteProperties => incompleteProperties;

    public void SetAllowIncompleteMetadata(bool value)
    {
        allowsIncompleteMetadata = value;
        CheckComplete();
    }

    public void AddOrReplaceProvider(IMetadata metadata)
    {
        // The first kind that fits counts, so one object can't serve as two providers. Metadata of
        // other kinds is ignored.
        if (metadata is IProgressMetadataService progressMetadata) progress = progressMetadata;
        else if (metadata is IAbTestMetadataService abTestMetadata) abTests = abTestMetadata;
        else if (metadata is ISessionMetadata sessionMetadata) session = sessionMetadata;
        CheckComplete();
    }

    public void AllowGeoClientCall()
    {
        allowsGeoCalls = true;
        UpdateCountryCode();
    }

    public void CheckComplete()
    {
        var missing = essentials.FindMissing();
        // FindMissing returns a new list each time, so the contents are compared; otherwise
        // subscribers would be told of changes that are none.
        if (!missing.SequenceEqual(incompleteProperties.Value)) incompleteProperties.Value = missing;
        // Set after the names, so whoever hears of it finds them up to date.
        complete.Value = allowsIncompleteMetadata || missing.Count == 0;
    }

    public void Populate(EventDto dto)
    {
        dto.AppId = client.AppId;
        dto.BundleIdentifier = device.BundleIdentifier;
        dto.HasNetworkConnectivity = connectivity.IsAvailable.Value;
        dto.CurrentSessionStartClientTimeUtc = session?.CurrentSessionStartClientTimeUtc;
        // Events that exclude metadata also get no sequence number and use none up.
        if (!dto.ExcludeMetadata) PopulateWhole(dto);
        // Outside the condition, as even an event without the rest must have the essentials.
        UpdateEssential(dto);
    }

    public void UpdateEssential(EventDto dto) => essentials.Update(dto);

    void PopulateWhole(EventDto dto)
    {
        dto.SavegameId = client.SavegameId;
        dto.BuildHash = client.BuildHash;
        dto.DurnhalId = client.DurnhalId;
        dto.GooglePlayId = client.GooglePlayId;
        dto.AppleGameCenterId = client.AppleGameCenterId;
        dto.FacebookId = client.FacebookId;
        dto.MobileAdvertiserId = client.MobileAdvertiserId;
        dto.QuorvelToken = client.QuorvelToken;
        dto.DataPlatformSdkVersion = client.DataPlatformVersion;
        dto.BillingCountry = client.BillingCountry;

        dto.DeviceLanguage = device.DeviceLanguage;
        dto.GameLanguage = device.GameLanguage;
        dto.OperatingSystemVersion = device.OperatingSystemVersion;
        dto.DeviceModel = device.DeviceModel;
        dto.DeviceResolution = device.Resolution;
        dto.RamSizeMegabytes = device.RamSizeMb;
        dto.CurrentClientTimeUtc = device.CurrentTimeUtc;
        dto.CurrentClientTimeZone = device.CurrentTimeZone;
        dto.OnWifi = device.OnWifi;

        dto.OrganicAttribution = attribution.Organic;
        dto.MediaSource = attribution.MediaSource;

        // The event gets the number as it stands, and the counter moves on: at 41 this event gets
        // 41 and the next 42. Filling the same event twice uses up two numbers.
        dto.SequenceNumber = installation.CurrentSequenceNumber++;
        dto.InstallationClientTimeUtc = installation.InstallTime;
        dto.AppVersionAtFirstInstall = installation.VersionAtFirstInstall;
        dto.InstallationClientTimeFirstUtc = installation.FirstInstallTime;

        dto.TechnicalHealth = health.Current;
        dto.Progress = progress?.GetProgressMetadata();
        dto.ABTestMetadata = abTests?.CurrentAbTestMetadata;
    }

    void UpdateCountryCode()
    {
        // A country guessed from the settings is dropped once a lookup is allowed. Emptying it
        // leads into the request below, and lets the answer become the country of installation.
        if (installation.CountryCode.Length > 0 && allowsGeoCalls && installation.IsCountryCodeLocal) installation.CountryCode = "";
        if (installation.CountryCode.Length == 0)
        {
            RequestCountryCode();
            return;
        }
        // Without a known time the two days begin now.
        installation.LastCountryCodeUpdateTime ??= time.UtcNow;
        if (installation.CurrentCountryCode.Length == 0) installation.CurrentCountryCode = installation.CountryCode;
        // Last updated on Monday at noon, the country is asked for again from Wednesday noon on.
        if (time.UtcNow >= installation.LastCountryCodeUpdateTime + TimeUntilCountryCodeUpdate) RequestCountryCode();
        else CheckComplete();
    }

    /// <summary>From the settings of the computer where nobody may or can be asked.</summary>
    void RequestCountryCode()
    {
        if (allowsGeoCalls && network.ClientIsOnline.Value) LookUpCountryCode().Forget();
        else SetCountryCode(new(language.GetCountryCode(), time.UtcNow));
    }

    async Task LookUpCountryCode()
    {
        // ToTask waits until the sequence completes and takes its last value.
        var answer = await geo.GetGeoData().ToTask();
        // Only once the answer is there: after a failed lookup the country still counts as a
        // guess, and a later UpdateCountryCode can ask again.
        installation.IsCountryCodeLocal = false;
        SetCountryCode(answer);
    }

    void SetCountryCode(GeoResult answer)
    {
        // The country of installation is set only while empty, the current one each time.
        // Installed in DE and now answered with FR, the player keeps DE as the first and gets FR
        // as the second.
        if (installation.CountryCode.Length == 0) installation.CountryCode = answer.CountryCode;
        installation.CurrentCountryCode = answer.CountryCode;
        installation.LastCountryCodeUpdateTime = answer.Time;
        CheckComplete();
    }
}
