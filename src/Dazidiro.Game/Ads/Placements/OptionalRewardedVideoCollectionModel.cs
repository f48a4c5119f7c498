/*
 * Builds the model of every AdLocation at construction, each with an availability switch of its
 * own, and finds it by location. RewardedVideoModel is a thin front that hands each call to the
 * model of the place.
 */
namespace Dazidiro.Ads;

/// <summary>One model for each place in the game.</summary>
public sealed class OptionalRewardedVideoCollectionModel(IOptionalRewardedVideoModelFactory factory, IDisposer disposer)
    : IRewardedVideoCollectionModel<AdLocation>
{
    /// <summary>
    /// Keyed by the location the model itself reports; two models reporting the same one would make
    /// ToDictionary throw.
    /// </summary>
    readonly Dictionary<AdLocation, IRewardedVideoModel<AdLocation>> models = EnumHelper<AdLocation>.Iterator
        .Select(place => factory.Create(place, new RewardedVideoPlacementAvailabilityModel(disposer))).ToDictionary(model => model.AdLocation);

    public IRewardedVideoModel<AdLocation> this[AdLocation adLocation] => models[adLocation];
    public IReadOnlyList<IRewardedVideoModel<AdLocation>> RewardedVideoModifiers => [.. models.Values];
}

public sealed class RewardedVideoModel(IRewardedVideoCollectionModel<AdLocation> places) : IRewardedVideoModel
{
    public IReadOnlyReactiveProperty<bool> IsAvailable(AdLocation adLocation) => places[adLocation].IsAvailable;

    public Task<AdResponse> ShowAd(AdLocation adLocation, IReadOnlyDictionary<string, object>? payload) => places[adLocation].ShowAsync(payload);
}
