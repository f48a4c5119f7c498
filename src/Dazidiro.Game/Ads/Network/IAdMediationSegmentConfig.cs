namespace Dazidiro.Ads;

/// <summary>Which audience a player belongs to, by what his commercials have earned lately.</summary>
public interface IAdMediationSegmentConfig
{
    const double KPerMille = 1000;

    int DefaultSegment { get; }
    IReadOnlyList<int> DefaultValues { get; }

    /// <summary>Empty for no commercials.</summary>
    string AdUnitId { get; }

    /// <summary>How many commercials must have been watched, and how many of the latest are averaged.</summary>
    int RollingAverageCutOff { get; }
    int LowMemorySegment { get; }
    IReadOnlyList<int> LowMemoryValues { get; }
    IReadOnlyList<ISegmentConfigItem> Items { get; }

    /// <summary>Megabytes below which a device counts as small.</summary>
    int LowMemoryThreshold { get; }

    /// <param name="revenue">Of one view.</param>
    AdSegment GetSegment(double revenue)
    {
        var fallback = new AdSegment(DefaultSegment, DefaultValues);
        if (Items.Count == 0) return fallback;
        if (GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / (1024 * 1024) < LowMemoryThreshold) return new(LowMemorySegment, LowMemoryValues);
        return Items.OrderBy(item => item.UpperLimit).FirstOrDefault(item => item.UpperLimit >= revenue * KPerMille) is { } item
            ? new(item.Segment, item.Values) : fallback;
    }
}

/// <summary>One audience.</summary>
public interface ISegmentConfigItem
{
    /// <summary>Revenue of a thousand views.</summary>
    double UpperLimit { get; }

    int Segment { get; }
    IReadOnlyList<int> Values { get; }
}

public sealed record SegmentConfigItem(double UpperLimit, int Segment, IReadOnlyList<int> Values) : ISegmentConfigItem;

/// <summary>As the game is shipped.</summary>
public sealed record DefaultAdMediationSegmentConfig(
    int DefaultSegment, IReadOnlyList<int> DefaultValues, string AdUnitId, int RollingAverageCutOff, int LowMemorySegment, IReadOnlyList<int> LowMemoryValues,
    IReadOnlyList<SegmentConfigItem> Items, int LowMemoryThreshold) : IAdMediationSegmentConfig
{
    IReadOnlyList<ISegmentConfigItem> IAdMediationSegmentConfig.Items => Items;
}
