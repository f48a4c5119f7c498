using System.Reactive;

namespace Dazidiro.Common;

/// <summary>The law that applies to the player.</summary>
public enum DataPrivacyRegulation
{
    None = 0,
    GDPR = 1,
    CCPA = 2,
    COPPA = 3,
    TCF = 4,
}

public sealed record ServiceConsentStatusDto(string ServiceId, bool HasConsent);

/// <summary>What the player has agreed to. It stays on this computer and does not travel with the savegame.</summary>
public interface IDataPrivacyService
{
    /// <summary>Whether there has been a decision, his own or the one for whoever need not be asked.</summary>
    bool HasConsentStatusStored { get; }
    bool HasPlayerAgeStored { get; }

    /// <summary>For services that he was not asked about.</summary>
    bool DefaultConsentStatus { get; set; }
    DataPrivacyRegulation Regulation { get; }

    /// <summary>The maker has switched all sharing off from afar.</summary>
    bool DataSharingDisabledByRemote { get; }

    /// <summary>Content that the service chooses for him.</summary>
    bool HasConsentPBPersonalizedContent { get; }

    /// <summary>-1 as long as nobody asked, 0 if he only said that he is old enough.</summary>
    int PlayerAge { get; }

    /// <summary>After each decision, and at no other time.</summary>
    IObservable<Unit> OnPrivacyStateChanged { get; }
    IReadOnlyReactiveProperty<bool> IsStatusAvailable { get; }

    void SetConsentStatus(DataPrivacyRegulation regulation, IReadOnlyList<ServiceConsentStatusDto> consents, bool hasConsentPBPersonalizedContent);
    void SetPlayerAge(int playerAge);
    bool IsAgeAboveThreshold(int playerAge);
    bool GetConsentStatus(string serviceId);
    bool GetHasConsentOrRegulation(string serviceId, DataPrivacyRegulation regulation);
    bool RegulationIs(DataPrivacyRegulation regulation);
    IReadOnlyList<ServiceConsentStatusDto> GetFullConsentStatus();
    void SetDataSharingDisabledByRemote(bool dataSharingDisabledByRemote);
}
