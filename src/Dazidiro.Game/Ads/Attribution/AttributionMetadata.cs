/*
 * Reads the stored origin anew at each call, but takes the id from the kit once, at construction.
 */
using Dazidiro.Analytics;

namespace Dazidiro.Ads;

public sealed class AttributionMetadata(IPlayerPrefs preferences, IAttributionKitSdkAdapter kit) : IAttributionMetadata
{
    const string KOrganicStatus = "Organic";

    /// <summary>
    /// Null while no status is stored; "Non-organic" gives false.
    /// </summary>
    public bool? Organic => string.IsNullOrWhiteSpace(preferences.IsOrganicInstall) ? null : preferences.IsOrganicInstall == KOrganicStatus;
    public string MediaSource => string.IsNullOrWhiteSpace(preferences.MediaSource) ? "" : preferences.MediaSource;
    public string Id { get; } = kit.AttributionId;
}
