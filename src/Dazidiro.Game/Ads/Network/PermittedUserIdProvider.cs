using System.Reactive;
using Dazidiro.Analytics;

namespace Dazidiro.Ads;

/// <summary>The installation, by the name that its events have, and only as long as the player allows notes about his commercials.</summary>
public sealed class PermittedUserIdProvider(IDeviceMetadata device, IDataPrivacyService privacy, IDataPrivacyConfig config) : IAdMediationUserIdProvider
{
    public string UserId => privacy.GetConsentStatus(config.AdMediationKit) ? device.DeviceId : "";
    public IObservable<Unit> OnIdChanged => privacy.OnPrivacyStateChanged;
}
