/*
 * Puts the ad-free player's skip in front of the usual model of a place. While NoAds is active,
 * both ways of showing report a skip and answer Finished at once; otherwise they pass the call to
 * DefaultRewardedVideoModel, which may still give the reward freely.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ads;

public interface IOptionalRewardedVideoModelFactory : IFactory<AdLocation, IRewardedVideoPlacementAvailabilityModel, IRewardedVideoModel<AdLocation>>;

/// <summary>The commercials of one place. Whoever is without ads gets the reward at once.</summary>
public sealed class OptionalRewardedVideoModel(
    AdLocation adLocation, IRewardedVideoPlacementAvailabilityModel placementModel, IRewardedVideoService service, INoAdsModel noAdsModel,
    INetworkConnectionProvider connection, IRewardedVideoFreeFlagProvider free, IDisposer disposer) : IRewardedVideoModel<AdLocation>
{
    public const string NO_ADS_ACTIVE_REASON = "NoAdsActive";

    /// <summary>
    /// Stands in for a null context and is shared by all places, so nobody may add to it.
    /// </summary>
    static readonly Dictionary<string, object> NoContext = [];

    readonly DefaultRewardedVideoModel withAds = new(adLocation, placementModel, service, connection, free, disposer);

    public AdLocation AdLocation => withAds.AdLocation;
    public IRewardedVideoPlacementAvailabilityModel PlacementModel => withAds.PlacementModel;
    public IReadOnlyReactiveProperty<bool> IsAvailable => withAds.IsAvailable;

    /// <summary>
    /// True for either reason to skip. With NoAds off and free rewards on it is true as well, but
    /// then withAds does the skipping.
    /// </summary>
    public IReadOnlyReactiveProperty<bool> CanSkip { get; } =
        noAdsModel.IsActive.CombineUsingOr(free.AutoGiveReward).ToReactiveProperty().AddTo(disposer);

    /// <summary>
    /// NoAds is asked first, so its reason is reported even while rewards are free for everybody.
    /// </summary>
    public IPromise<AdResponse> Show(IReadOnlyDictionary<string, object>? context) =>
        noAdsModel.IsActive.Value ? Promise.Resolve(Skip(context)) : withAds.Show(context ?? NoContext);

    public Task<AdResponse> ShowAsync(IReadOnlyDictionary<string, object>? context, CancellationToken cancellationToken = default) =>
        noAdsModel.IsActive.Value ? Task.FromResult(Skip(context)) : withAds.ShowAsync(context ?? NoContext, cancellationToken);

    AdResponse Skip(IReadOnlyDictionary<string, object>? context)
    {
        // The service is given the constant, while the answer below carries the name of the enum
        // value; they are different texts.
        service.Skip(adLocation.ToString(), NO_ADS_ACTIVE_REASON, context ?? NoContext);
        return new(RewardedVideoResult.Finished, "") { SkipReason = nameof(RewardedVideoSkipReason.NoAds) };
    }

    public sealed class Factory(CustomFactory factory)
        : CustomFactory<AdLocation, IRewardedVideoPlacementAvailabilityModel, IRewardedVideoModel<AdLocation>, OptionalRewardedVideoModel>(factory),
            IOptionalRewardedVideoModelFactory;
}

/// <summary>
/// Open from the start, until the place is closed through SetIsAvailable.
/// </summary>
public sealed class RewardedVideoPlacementAvailabilityModel(IDisposer disposer) : IRewardedVideoPlacementAvailabilityModel
{
    readonly ReactiveProperty<bool> isAvailable = new ReactiveProperty<bool>(true).AddTo(disposer);

    public IReadOnlyReactiveProperty<bool> IsAvailable => isAvailable;

    public void SetIsAvailable(bool value) => isAvailable.Value = value;
}
