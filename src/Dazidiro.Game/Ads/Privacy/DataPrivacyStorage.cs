/*
 * Stores the privacy answers under fixed keys in PlayerPrefsStorage. Each property reads or writes
 * straight through, without a copy in memory. The consents are kept as JSON, and ReadConsents
 * alone decides whether that text is usable; both Consents and HasConsentStatusStored rest on it.
 */
using Newtonsoft.Json;

namespace Dazidiro.Ads;

/// <summary>
/// The stored answers are found by these texts, so changing one makes the game forget what was
/// saved under it. DataPrivacyDebug lists and clears the entries by way of this type.
/// </summary>
public static class DataPrivacyKeys
{
    public const string Root = "DurnhalGames.DataPrivacy.";
    public const string Version = Root + "Version";
    public const string DefaultConsentStatus = Root + "DefaultConsentStatus";
    public const string Regulation = Root + "Regulation";
    public const string Consents = Root + "Consents";
    public const string DataSharingDisabledByRemote = Root + "DataSharingDisabledByRemote";
    public const string HasConsentPBPersonalizedContent = Root + "HasConsentPBPersonalizedContent";
    public const string PlayerAge = Root + "PlayerAge";
}

public interface IDataPrivacyStorage
{
    bool HasConsentStatusStored { get; }
    bool HasPlayerAgeStored { get; }
    bool DefaultConsentStatus { get; set; }
    DataPrivacyRegulation Regulation { get; set; }

    /// <summary>None also for what cannot be read: then the player is asked again.</summary>
    IReadOnlyList<ServiceConsentStatusDto> Consents { get; set; }
    bool DataSharingDisabledByRemote { get; set; }
    bool HasConsentPBPersonalizedContent { get; set; }
    int PlayerAge { get; set; }
}

/// <summary>On this computer, beside the savegame: it is needed before there is one.</summary>
public sealed class DataPrivacyStorage(PlayerPrefsStorage storage, ILogger logger) : IDataPrivacyStorage
{
    /// <summary>
    /// Below zero, because 0 is a valid stored age with a meaning of its own in
    /// PlayerAgeExtensions.
    /// </summary>
    const int NoAge = -1;

    /// <summary>
    /// The text is parsed at every query, so without this flag one broken entry would fill the log.
    /// </summary>
    bool hasComplained;

    /// <summary>
    /// An empty list counts as stored; a missing key or unreadable text does not.
    /// </summary>
    public bool HasConsentStatusStored => storage.HasKey(DataPrivacyKeys.Consents) && ReadConsents() is not null;
    public bool HasPlayerAgeStored => PlayerAge >= 0;

    public int Version
    {
        get => storage.GetInt(DataPrivacyKeys.Version);
        set => storage.SetInt(DataPrivacyKeys.Version, value);
    }

    public bool DefaultConsentStatus
    {
        get => storage.GetBool(DataPrivacyKeys.DefaultConsentStatus, true);
        set => storage.SetBool(DataPrivacyKeys.DefaultConsentStatus, value);
    }

    public DataPrivacyRegulation Regulation
    {
        get => (DataPrivacyRegulation)storage.GetInt(DataPrivacyKeys.Regulation);
        set => storage.SetInt(DataPrivacyKeys.Regulation, (int)value);
    }

    public IReadOnlyList<ServiceConsentStatusDto> Consents
    {
        get => ReadConsents() ?? [];
        set => storage.SetString(DataPrivacyKeys.Consents, JsonConvert.SerializeObject(value));
    }

    public bool DataSharingDisabledByRemote
    {
        get => storage.GetBool(DataPrivacyKeys.DataSharingDisabledByRemote);
        set => storage.SetBool(DataPrivacyKeys.DataSharingDisabledByRemote, value);
    }

    public bool HasConsentPBPersonalizedContent
    {
        get => storage.GetBool(DataPrivacyKeys.HasConsentPBPersonalizedContent);
        set => storage.SetBool(DataPrivacyKeys.HasConsentPBPersonalizedContent, value);
    }

    public int PlayerAge
    {
        get => storage.GetInt(DataPrivacyKeys.PlayerAge, NoAge);
        set => storage.SetInt(DataPrivacyKeys.PlayerAge, value);
    }

    /// <summary>
    /// Null means unreadable, an empty array means no records. Callers rely on the difference.
    /// </summary>
    ServiceConsentStatusDto[]? ReadConsents()
    {
        var text = storage.GetString(DataPrivacyKeys.Consents);
        if (string.IsNullOrWhiteSpace(text)) return [];
        try
        {
            var records = JsonConvert.DeserializeObject<ServiceConsentStatusDto?[]>(text);
            // Drops null entries and those without an id, as the id becomes a dictionary key in
            // DataPrivacyService, where null would throw. The JSON text "null" gives null here and
            // so counts as unreadable.
            return records?.OfType<ServiceConsentStatusDto>().Where(record => record.ServiceId is not null).ToArray();
        }
        catch (JsonException e)
        {
            if (!hasComplained) logger.Error("What the player has agreed to cannot be read", e);
            hasComplained = true;
            return null;
        }
    }
}
