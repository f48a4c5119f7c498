using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>By the computer's clock, so it also holds for whoever plays without a network; see <see cref="ShopClock"/>.</summary>
public sealed class GlobalTimeConstraintComponent : AbstractGlobalTimeConstraintComponent
{
    readonly IShopTimeService time;
    readonly ISyncedCountdownTimer timer; // the clock may be set at any moment

    public GlobalTimeConstraintComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IDispatcher dispatcher, IShopTimeService time)
    {
        this.time = time;
        timer = new SyncedCountdownTimer(MainThread.UnscaledScheduler, dispatcher, Disposer);
        if (parser.ParsePayload<GlobalTimeAvailabilityPayload>(payload.RemotePayload) is { } dates)
            Follow(dates, Observable.Return(true), Observable.Never<TimeSpan>());
    }

    public override IReadOnlyReactiveProperty<double> SecondsLeft => timer.SecondsLeft;

    /// <summary>When the dates were last looked at, and when by them the offer comes or goes. Null if nothing is to come.</summary>
    public (DateTime ReadAt, DateTime ChangesAt)? Countdown => timer.IsRunning.Value ? (timer.StartTimestamp, timer.EndTimestamp) : null;

    protected override DateTime UtcNow => time.UtcNow;
    protected override IObservable<bool> IsTimerRunning => timer.IsRunning;
    protected override IObservable<Unit> OnTimerExpired => timer.IsExpired.IfTrue().Select(_ => Unit.Default);

    protected override void StartTimer(double seconds)
    {
        if (seconds > 0) timer.StartFromNow(seconds);
        else timer.Cancel();
    }
}
