/*
 * Pairs each marketing event with its text by way of an attribute, so a member can be renamed
 * without changing what is sent. Texts with {0} are patterns, to be filled with a number or the
 * like before they go out.
 */
namespace Dazidiro.Analytics;

/// <summary>What the attribution service hears, with the text that is sent.</summary>
public enum MarketingEvent
{
    [StringRepresentation("tutorial_complete")] TutorialCompleted = 0,
    [StringRepresentation("second_session_started")] SecondSessionStarted = 1,
    /// <summary>
    /// With 5 in the gap it reads "ad_watched5"; AdWatched is the same text without a gap.
    /// </summary>
    [StringRepresentation("ad_watched{0}")] AdAmountWatched = 10,
    [StringRepresentation("ad_impression")] AdImpression = 11,
    [StringRepresentation("ad_revenue")] AdRevenue = 12,
    [StringRepresentation("ad_watched")] AdWatched = 13,
    /// <summary>
    /// The dollar sign belongs to the text: 0.1 gives "ad_watched-$0.1".
    /// </summary>
    [StringRepresentation("ad_watched-${0}")] AdRevenueThresholdSurpassed = 14,
    [StringRepresentation("ad_impression_min_cum")] MinimumCumulativeRevenueThresholdSurpassed = 15,
    [StringRepresentation("ak_ad_click")] AdClicked = 16,
    [StringRepresentation("ak_ad_click_{0}")] AdClicked_Multiple = 17,
    [StringRepresentation(MarketingEventContextKeys.AttributionKitPlayTime)] TotalPlayTime = 70,
    [StringRepresentation("ak_dazidiro{0}_started")] AKDazidiroStarted = 90,
    [StringRepresentation("ak_dazidiro{0}_50_percent_completed")] AKDazidiro50PercentCompletion = 92,
    [StringRepresentation("ak_dazidiro{0}_95_percent_completed")] AKDazidiro95PercentCompletion = 93,
}
