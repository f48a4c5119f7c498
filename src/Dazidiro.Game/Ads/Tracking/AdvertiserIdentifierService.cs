/*
 * Asks the device for its advertising id, keeps it in the preferences and publishes it. Until an
 * answer comes, the value is the one stored by an earlier run.
 */
namespace Dazidiro.Ads;

/// <summary>The id by which advertisers know this device, as it was last heard.</summary>
public interface IAdvertiserIdentifierService
{
    IReadOnlyReactiveProperty<string> AdvertisingId { get; }
    IPromise<string> GetAdvertisementIdentifierAsync();
}

public sealed class AdvertiserIdentifierService(IMobileAdIdService device, IPlayerPrefs preferences, IDisposer disposer) : IAdvertiserIdentifierService
{
    readonly ReactiveProperty<string> advertisingId = new ReactiveProperty<string>(preferences.AdvertisingId).AddTo(disposer);

    public IReadOnlyReactiveProperty<string> AdvertisingId => advertisingId;

    /// <summary>
    /// An empty id does not replace the stored one. The preferences are written before the reactive
    /// value, so its listeners find the id already saved.
    /// </summary>
    public IPromise<string> GetAdvertisementIdentifierAsync() => device.GetAdId().Where(id => id.Length > 0)
        .Then(id => advertisingId.Value = preferences.AdvertisingId = id);
}
