using System.Reactive.Linq;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Cheats;

/// <summary>Shows a mark as long as something is so. It looks once a second.</summary>
public sealed class BoolDebugInfoIndicatorController
{
    public BoolDebugInfoIndicatorController(Func<bool> condition, UiNode indicator, IDisposer disposer) =>
        Observable.Timer(TimeSpan.Zero, TimeSpan.FromSeconds(1), MainThread.UnscaledScheduler).SubscribeBlind(() =>
        {
            if (!indicator.IsDestroyed) indicator.Active = condition();
        }).AddTo(disposer);
}
