using System.Reactive.Linq;
using Dazidiro.Analytics;
using Dazidiro.Engine.Composition;
using Newtonsoft.Json;

namespace Dazidiro.Ads;

/// <summary>Notes through what the player came to the game, if he allows that; again with each start until the note has arrived.</summary>
public sealed class AttributionReport(
    IAttributionKitCallbacks callbacks, IDataPrivacyService privacy, IDataPrivacyConfig privacyConfig, IInstallationMetadata installation,
    IDataPlatformSdk analytics, IDisposer disposer) : IInitializable
{
    public void Initialize() => callbacks.OnConversionDataSuccess
        .Where(_ => !installation.AttributionDataSent && privacy.GetConsentStatus(privacyConfig.AttributionKit))
        .Subscribe(origin => analytics.Publish(new AttributionPayload(JsonConvert.SerializeObject(origin)))).AddTo(disposer);
}
