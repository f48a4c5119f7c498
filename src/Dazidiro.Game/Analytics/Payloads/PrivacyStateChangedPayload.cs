/*
 * Describes the player's privacy choices as one event, with a consent status for each service. The
 * short constructor serves the regulations that have neither state nor context.
 */
namespace Dazidiro.Analytics;

/// <summary>What the player allows. Only the question for personal commercials has a state and a context.</summary>
public sealed record PrivacyStateChangedPayload(
    string Regulation, string? State, IReadOnlyList<ServiceConsentStatusDto> ConsentStatuses, bool IsDataUsageDisabled, bool PlayerAgeAboveThreshold,
    int? PlayerAge, PrivacyStateChangedContextDto? Context) : IDataPlatformPayload
{
    /// <summary>
    /// Leaves State and Context null. Mind the order: isDataUsageDisabled comes before
    /// consentStatuses here, but after it in the main constructor.
    /// </summary>
    public PrivacyStateChangedPayload(
        string regulation, bool isDataUsageDisabled, IReadOnlyList<ServiceConsentStatusDto> consentStatuses, bool playerAgeAboveThreshold, int? playerAge)
        : this(regulation, null, consentStatuses, isDataUsageDisabled, playerAgeAboveThreshold, playerAge, null) { }

    public string GetEventName() => nameof(DataPlatformEventName.PrivacyStateChanged);
}

public sealed record PrivacyStateChangedContextDto(int PanelShownAmount, string Reason);
