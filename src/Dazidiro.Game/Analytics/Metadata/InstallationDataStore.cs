using System.Globalization;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Analytics;

/// <summary>What is known of this installation since its first start.</summary>
public interface IInstallationMetadata : IMetadata
{
    /// <summary>That the next event gets.</summary>
    int CurrentSequenceNumber { get; set; }

    /// <summary>Where it was installed: two letters, XX if nobody knows, empty if nobody has asked.</summary>
    string CountryCode { get; set; }
    string CurrentCountryCode { get; set; }

    /// <summary>Read from the settings of the computer, as nobody could be asked yet.</summary>
    bool IsCountryCodeLocal { get; set; }
    DateTime? LastCountryCodeUpdateTime { get; set; }
    DateTime? InstallTime { get; set; }

    /// <summary>Of an earlier installation, of which nobody knows here.</summary>
    DateTime? FirstInstallTime { get; }
    string VersionAtInstall { get; set; }
    string? VersionAtFirstInstall { get; }

    /// <summary>The note about <see cref="IAttributionMetadata"/> has arrived.</summary>
    bool AttributionDataSent { get; set; }
}

/// <summary>Every event asks for all of it, so it is read once.</summary>
public sealed class InstallationDataStore : IInstallationMetadata
{
    const string Root = "DataPlatform.";
    const string Country = Root + "Installation.CountryCode", CurrentCountry = Root + "Installation.CurrentCountryCode";
    const string IsCountryLocal = "Installation.IsCountryCodeLocal", AttributionSent = "AttributionData.Sent";
    const string LastCountryUpdate = Root + "Installation.LastCountryCodeUpdateTime";
    const string InstallationTime = Root + "Installation.Time", InstalledVersion = Root + "Installation.AppBuildNumber";

    readonly IKeyValueStore store;

    public InstallationDataStore(IKeyValueStore store, SequenceNumberFile numbers)
    {
        this.store = store;
        CurrentSequenceNumber = numbers.Read();
        CountryCode = store.GetString(Country);
        CurrentCountryCode = store.GetString(CurrentCountry);
        VersionAtInstall = store.GetString(InstalledVersion);
        InstallTime = GetTime(InstallationTime);
        LastCountryCodeUpdateTime = GetTime(LastCountryUpdate);
    }

    /// <summary>Stored with the event that gets it.</summary>
    public int CurrentSequenceNumber { get; set; }

    public string CountryCode { get; set => store.SetString(Country, field = value); }
    public string CurrentCountryCode { get; set => store.SetString(CurrentCountry, field = value); }
    public string VersionAtInstall { get; set => store.SetString(InstalledVersion, field = value); }
    public DateTime? InstallTime { get; set => SetTime(InstallationTime, field = value); }
    public DateTime? LastCountryCodeUpdateTime { get; set => SetTime(LastCountryUpdate, field = value); }

    public bool IsCountryCodeLocal
    {
        get => store.GetInt(IsCountryLocal, 1) > 0;
        set => store.SetInt(IsCountryLocal, value ? 1 : 0);
    }

    public bool AttributionDataSent
    {
        get => store.GetInt(AttributionSent, 0) > 0;
        set => store.SetInt(AttributionSent, value ? 1 : 0);
    }

    public DateTime? FirstInstallTime => null;
    public string? VersionAtFirstInstall => null;

    /// <returns>Null also for a text that is no time.</returns>
    DateTime? GetTime(string key) => DateTime.TryParse(
        store.GetString(key), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time) ? time : null;

    void SetTime(string key, DateTime? value)
    {
        if (value is { } time) store.SetString(key, time.ToUniversalTime().ToString("O", CultureInfo.InvariantCulture));
        else store.Delete(key);
    }
}
