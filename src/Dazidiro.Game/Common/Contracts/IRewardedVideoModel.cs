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

public sealed record AdResponse(RewardedVideoResult Result);

/// <summary>The commercials of one place in the game.</summary>
public interface IRewardedVideoModel
{
    AdLocation AdLocation { get; }
    IReadOnlyReactiveProperty<bool> IsAvailable { get; }

    /// <summary>Players without ads have it behind them at once.</summary>
    /// <param name="context">For the reports.</param>
    /// <param name="cancellationToken">Nobody waits for the answer any more.</param>
    Task<AdResponse> ShowAsync(IReadOnlyDictionary<string, object> context, CancellationToken cancellationToken = default);
}

public interface IRewardedVideoCollectionModel
{
    IRewardedVideoModel this[AdLocation adLocation] { get; }
}
