using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Analytics;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ads;

/// <summary>Tells the analytics what the player has answered, now and whenever he changes his mind.</summary>
public sealed class NotesConsent(IDataPrivacyService privacy, IDataPrivacyConfig config, NotesPermission permission, IDisposer disposer) : IInitializable
{
    public void Initialize() => privacy.OnPrivacyStateChanged.StartWith(Unit.Default).Subscribe(Update).AddTo(disposer);

    public void Update()
    {
        if (!privacy.HasConsentStatusStored) return;
        permission.Commercials = privacy.GetConsentStatus(config.AdMediationKit);
        permission.Play.Value = privacy.GetConsentStatus(config.Facebook);
    }
}
