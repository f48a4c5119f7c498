/*
 * Holds the settings of the privacy flow: service ids, defaults, the age gate and the time window
 * of its test. The values can only be set while the object is created. The two times stay text
 * until IsAbTestingTime parses them, so a malformed one shows only then, as a FormatException.
 */
using System.Globalization;

namespace Dazidiro.Ads;

public sealed class DataPrivacyConfig : IDataPrivacyConfig
{
    const string TimeFormat = "yyyy-MM-dd HH:mm:ss";

    public string AndroidRulesetID { get; init; } = "";
    public string IOSRulesetID { get; init; } = "";
    public string AdMediationKit { get; init; } = "";
    public string AttributionKit { get; init; } = "";
    public string Facebook { get; init; } = "";
    public string TelemetryKit { get; init; } = "";
    public string CampaignLift { get; init; } = "";
    public bool DefaultConsentStatus { get; init; } = true;
    public bool CacheAnalyticsEventsOnly { get; init; } = true;
    public bool ExcludeMetadataForImmediateAnalyticsEvents { get; init; }
    public bool IsAgeGateEnabled { get; init; }
    public bool ShowAgeGateOnlyAtFirstInstall { get; init; }
    public AgeGateForm AgeGatePanel { get; init; }
    public bool IsAbTesting { get; init; }

    /// <summary>UTC; without one the test has always run, or never ends.</summary>
    public string AbTestStartTime { get; init; } = "";
    /// <inheritdoc cref="AbTestStartTime"/>
    public string AbTestEndTime { get; init; } = "";
    public bool IsAllowingAgeGateOutsideAbTestingTimes { get; init; }

    /// <summary>
    /// Both bounds belong to the window, and with both empty it holds for every time. IsAbTesting
    /// is not looked at here.
    /// </summary>
    public bool IsAbTestingTime(DateTime utcNow) =>
        Parse(AbTestStartTime, DateTime.MinValue, "begin", "a beginning") <= utcNow && Parse(AbTestEndTime, DateTime.MaxValue, "end", "an end") >= utcNow;

    /// <summary>
    /// AdjustToUniversal keeps the result in UTC; with AssumeUniversal alone it would become local
    /// time, and the comparison with utcNow would be off by the zone's offset.
    /// </summary>
    static DateTime Parse(string time, DateTime ifEmpty, string side, string bound) =>
        string.IsNullOrWhiteSpace(time) ? ifEmpty
        : DateTime.TryParseExact(time, TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal,
            out var parsed) ? parsed
        : throw new FormatException(
            $"Invalid format for age gate a/b testing {side} date. Please enter time in UTC using the format <{TimeFormat}> or leave it empty for ignoring "
            + bound + " date!");
}
