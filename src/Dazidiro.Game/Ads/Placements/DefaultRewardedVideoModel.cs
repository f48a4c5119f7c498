/*
 * Offers the commercials of one place and decides on each call whether to show one or give the
 * reward freely. While AutoGiveReward holds, Show and ShowAsync only report a skip to the service
 * and answer Finished; otherwise the service shows the video.
 */
using System.Reactive.Linq;

namespace Dazidiro.Ads;

/// <summary>The commercials of one place, for whoever wants to see them. As long as rewards are given away, none is shown.</summary>
public sealed class DefaultRewardedVideoModel(
    AdLocation adLocation, IRewardedVideoPlacementAvailabilityModel placementModel, IRewardedVideoService service, INetworkConnectionProvider connection,
    IRewardedVideoFreeFlagProvider free, IDisposer disposer) : IRewardedVideoModel<AdLocation>
{
    public AdLocation AdLocation => adLocation;
    public IRewardedVideoPlacementAvailabilityModel PlacementModel => placementModel;
    public IReadOnlyReactiveProperty<bool> CanSkip => free.AutoGiveReward;

    /// <summary>
    /// The operators apply from left to right: ready and connected, or free, and in each case the
    /// place must be open. A free reward is therefore available offline, but not in a closed place.
    /// </summary>
    public IReadOnlyReactiveProperty<bool> IsAvailable { get; } = service.State.Select(state => state == RewardedVideoState.Ready)
        .CombineUsingAnd(connection.IsConnected).CombineUsingOr(free.AutoGiveReward).CombineUsingAnd(placementModel.IsAvailable)
        .ToReactiveProperty().AddTo(disposer);

    public IPromise<AdResponse> Show(IReadOnlyDictionary<string, object>? context) =>
        CanSkip.Value ? Promise.Resolve(Skip(context)) : service.Show(adLocation.ToString(), context);

    public Task<AdResponse> ShowAsync(IReadOnlyDictionary<string, object>? context, CancellationToken cancellationToken = default) =>
        CanSkip.Value ? Task.FromResult(Skip(context)) : service.ShowAsync(adLocation.ToString(), context, cancellationToken);

    AdResponse Skip(IReadOnlyDictionary<string, object>? context)
    {
        // Read once, so the report and the answer give the same reason.
        var reason = free.CurrentSkipReason.Value;
        service.Skip(adLocation.ToString(), reason, context);
        return new(RewardedVideoResult.Finished) { SkipReason = reason };
    }
}
