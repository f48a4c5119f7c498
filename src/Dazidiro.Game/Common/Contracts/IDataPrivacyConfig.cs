namespace Dazidiro.Common;

/// <summary>Ids of the outside services that a player can agree to, and which questions are asked.</summary>
public interface IDataPrivacyConfig
{
    string AndroidRulesetID { get; }
    string IOSRulesetID { get; }
    string AdMediationKit { get; }
    string AttributionKit { get; }
    string Facebook { get; }
    string TelemetryKit { get; }
    string CampaignLift { get; }
    bool DefaultConsentStatus { get; }

    /// <summary>Reports of the first minutes wait until the player has an account.</summary>
    bool CacheAnalyticsEventsOnly { get; }
    bool ExcludeMetadataForImmediateAnalyticsEvents { get; }
    bool IsAgeGateEnabled { get; }
    bool ShowAgeGateOnlyAtFirstInstall { get; }
    AgeGateForm AgeGatePanel { get; }
    bool IsAbTesting { get; }

    /// <exception cref="FormatException">A date cannot be read.</exception>
    bool IsAbTestingTime(DateTime utcNow);
    bool IsAllowingAgeGateOutsideAbTestingTimes { get; }
}

public enum AgeGateForm
{
    /// <summary>How old are you?</summary>
    Slider,

    /// <summary>I am old enough.</summary>
    Toggles,
}
