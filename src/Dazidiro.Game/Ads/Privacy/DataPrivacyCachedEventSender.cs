using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Ads;

/// <summary>Sends the reports about the questions at the start as soon as the player has an account.</summary>
public sealed class DataPrivacyCachedEventSender(IAccountService accountService, IDataPrivacyAnalyticsEventBus analytics, IDisposer disposer) : IInitializable
{
    public void Initialize() => accountService.OnIdChanged.StartWith(Unit.Default).Where(_ => accountService.IsAuthenticated)
        .SubscribeBlindOnce(() => analytics.SetCacheEventsOnly(false)).AddTo(disposer);
}
