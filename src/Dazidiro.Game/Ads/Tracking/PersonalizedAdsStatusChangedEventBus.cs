/*
 * Builds the event that tells how the player answered the tracking question, and carries it to
 * whoever listens.
 */
using Dazidiro.Analytics;

namespace Dazidiro.Ads;

public interface IPersonalizedAdsStatusChangedEventBus : IDedicatedEventBus<PrivacyStateChangedPayload>
{
    PrivacyStateChangedPayload CreateEvent(string state, string triggerReason, int panelShownAmount);
}

/// <summary>Reports what the player answered to the platform's question.</summary>
public sealed class PersonalizedAdsStatusChangedEventBus(IDataPrivacyService privacy)
    : AbstractDedicatedEventBus<PrivacyStateChangedPayload>, IPersonalizedAdsStatusChangedEventBus
{
    /// <summary>
    /// Only builds the event; the caller must publish it. State, reason and count come from the
    /// caller, while regulation, consent and age are read from the privacy service at this moment.
    /// </summary>
    public PrivacyStateChangedPayload CreateEvent(string state, string triggerReason, int panelShownAmount) => new(
        privacy.Regulation.ToString(), state, privacy.GetFullConsentStatus(), privacy.DataSharingDisabledByRemote, privacy.IsPlayerAgeAboveThreshold(),
        privacy.PlayerAge, new(panelShownAmount, triggerReason));
}
