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
}

public sealed class InstallationDataStore(IKeyValueStore store) : IInstallationMetadata
{
    const string Root = "DataPlatform.";

    /// <summary>It changes with every event, so it is on the disk only within a second.</summary>
    public int CurrentSequenceNumber
    {
        get => store.GetInt(Root + "Event.LastSequenceNumber");
        set => store.SetInt(Root + "Event.LastSequenceNumber", value);
    }

    public string CountryCode
    {
        get => store.GetString(Root + "Installation.CountryCode");
        set => store.SetString(Root + "Installation.CountryCode", value);
    }

    public string CurrentCountryCode
    {
        get => store.GetString(Root + "Installation.CurrentCountryCode");
        set => store.SetString(Root + "Installation.CurrentCountryCode", value);
    }

    public bool IsCountryCodeLocal
    {
        get => store.GetInt("Installation.IsCountryCodeLocal", 1) > 0;
        set => store.SetInt("Installation.IsCountryCodeLocal", value ? 1 : 0);
    }

    public DateTime? LastCountryCodeUpdateTime
    {
        get => GetTime("Installation.LastCountryCodeUpdateTime");
        set => SetTime("Installation.LastCountryCodeUpdateTime", value);
    }

    public DateTime? InstallTime
    {
        get => GetTime("Installation.Time");
        set => SetTime("Installation.Time", value);
    }

    public DateTime? FirstInstallTime => null;

    public string VersionAtInstall
    {
        get => store.GetString(Root + "Installation.AppBuildNumber");
        set => store.SetString(Root + "Installation.AppBuildNumber", value);
    }

    public string? VersionAtFirstInstall => null;

    /// <returns>Null also for a text that is no time.</returns>
    DateTime? GetTime(string key) => DateTime.TryParse(
        store.GetString(Root + key), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time) ? time : null;

    void SetTime(string key, DateTime? value)
    {
        if (value is { } time) store.SetString(Root + key, time.ToUniversalTime().ToString("O", CultureInfo.InvariantCulture));
        else store.Delete(Root + key);
    }
}
