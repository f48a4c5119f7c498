namespace Dazidiro.Common;

public enum RewardedVideoResult
{
    Finished = 0,
    Failed = 1,
}

/// <summary>Why a reward was granted without a commercial.</summary>
public enum RewardedVideoSkipReason
{
    None = 0,
    NoAds = 1,
    AdTicket = 2,
}

/// <summary>What is known of a commercial that was shown.</summary>
public interface IAdInfo
{
    string AdUnitIdentifier { get; }
    string NetworkName { get; }
    string Placement { get; }
    string CreativeIdentifier { get; }
    double Revenue { get; }
}

/// <param name="AdFunnelId">Ties together all reports about one request; null if there was none.</param>
public sealed record AdResponse(RewardedVideoResult Result, string? AdFunnelId = null)
{
    public IOptional<IAdInfo> Context { get; init; } = Optional.Empty<IAdInfo>();

    /// <summary>For the reports: a <see cref="RewardedVideoSkipReason"/>, or what the maker calls it.</summary>
    public string SkipReason { get; init; } = nameof(RewardedVideoSkipReason.None);
}

/// <summary>Commercials for a reward, as features ask for them.</summary>
public interface IRewardedVideoModel
{
    IReadOnlyReactiveProperty<bool> IsAvailable(AdLocation adLocation);

    /// <summary>Players without ads have it behind them at once.</summary>
    /// <param name="adLocation">The place in the game.</param>
    /// <param name="payload">For the reports.</param>
    Task<AdResponse> ShowAd(AdLocation adLocation, IReadOnlyDictionary<string, object>? payload);
}

/// <summary>Switches one place off for a while.</summary>
public interface IRewardedVideoPlacementAvailabilityModel
{
    void SetIsAvailable(bool value);
    IReadOnlyReactiveProperty<bool> IsAvailable { get; }
}

/// <summary>The commercials of one place in the game.</summary>
public interface IRewardedVideoModel<out T>
{
    T AdLocation { get; }
    IRewardedVideoPlacementAvailabilityModel PlacementModel { get; }

    /// <summary>The reward comes without a commercial.</summary>
    IReadOnlyReactiveProperty<bool> CanSkip { get; }
    IReadOnlyReactiveProperty<bool> IsAvailable { get; }

    IPromise<AdResponse> Show(IReadOnlyDictionary<string, object>? context);

    /// <param name="context">For the reports.</param>
    /// <param name="cancellationToken">Nobody waits for the answer any more.</param>
    Task<AdResponse> ShowAsync(IReadOnlyDictionary<string, object>? context, CancellationToken cancellationToken = default);
}

public interface IRewardedVideoCollectionModel<T>
{
    IRewardedVideoModel<T> this[T adLocation] { get; }
    IReadOnlyList<IRewardedVideoModel<T>> RewardedVideoModifiers { get; }
}
