/*
 * Answers each setting from the latest remote record, or from the shipped configuration where the
 * record is missing or its field is null. The choice is made at every read, so a new record takes
 * effect without a restart.
 */
namespace Dazidiro.Ads;

/// <summary>What the maker says from afar; for the rest what is shipped.</summary>
public sealed class RemoteAdMediationSegmentConfig : IAdMediationSegmentConfig
{
    public const string AdMediationSegmentRemoteConfigKey = "AdMediationSegment";

    readonly DefaultAdMediationSegmentConfig shipped;
    /// <summary>
    /// Null until a record comes, and then the shipped values hold throughout.
    /// </summary>
    AdMediationSegmentDto? remote;

    public RemoteAdMediationSegmentConfig(DefaultAdMediationSegmentConfig shipped, IRemoteConfigService remoteConfig, IDisposer disposer)
    {
        this.shipped = shipped;
        remoteConfig.GetRemoteConfig<AdMediationSegmentDto?>(AdMediationSegmentRemoteConfigKey, default(AdMediationSegmentDto))
            .Subscribe(record => remote = record)
            .AddTo(disposer);
    }

    public int DefaultSegment => remote?.DefaultSegment ?? shipped.DefaultSegment;
    public IReadOnlyList<int> DefaultValues => remote?.DefaultValues ?? shipped.DefaultValues;
    public string AdUnitId => remote?.AdUnitId ?? shipped.AdUnitId;
    public int RollingAverageCutOff => remote?.RollingAverageCutOff ?? shipped.RollingAverageCutOff;
    public int LowMemorySegment => remote?.LowMemorySegment ?? shipped.LowMemorySegment;
    public IReadOnlyList<int> LowMemoryValues => remote?.LowMemoryValues ?? shipped.LowMemoryValues;
    /// <summary>
    /// An empty array is not null and so replaces the shipped items; GetSegment then returns the
    /// default segment.
    /// </summary>
    public IReadOnlyList<ISegmentConfigItem> Items => (IReadOnlyList<ISegmentConfigItem>?)remote?.RevenueThresholds ?? shipped.Items;
    public int LowMemoryThreshold => remote?.LowMemoryThreshold ?? shipped.LowMemoryThreshold;
}

[CreateSchema(Configuration = "AdMediationSegment")]
public sealed class AdMediationSegmentDto
{
    /// <summary>
    /// Not nullable: once there is a record, its number counts, even 0.
    /// </summary>
    public int DefaultSegment;
    public int[]? DefaultValues;
    public string? AdUnitId;
    /// <summary>
    /// A fresh record holds 3, so the shipped number is used only if this is set to null.
    /// </summary>
    public int? RollingAverageCutOff = 3;
    public SegmentItemDto[]? RevenueThresholds;
    public int LowMemorySegment;
    public int[]? LowMemoryValues;
    public int? LowMemoryThreshold = 2500;
}

public sealed record SegmentItemDto(double UpperLimit, int Segment, IReadOnlyList<int>? Values) : ISegmentConfigItem
{
    /// <summary>
    /// Lets readers go through the values without a test for null.
    /// </summary>
    IReadOnlyList<int> ISegmentConfigItem.Values => Values ?? [];
}
