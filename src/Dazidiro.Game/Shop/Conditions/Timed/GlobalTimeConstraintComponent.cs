using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>By the computer's clock, so it also holds for who plays without a network; see <see cref="ShopClock"/>.</summary>
public sealed class GlobalTimeConstraintComponent : AbstractGlobalTimeConstraintComponent
{
    readonly IShopTimeService time;
    readonly ICountdownTimer timer;

    public GlobalTimeConstraintComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, ICountdownTimerFactory timers, IShopTimeService time)
    {
        this.time = time;
        timer = timers.Create(TimeBaseType.RealTime, Disposer);
        if (parser.ParsePayload<GlobalTimeAvailabilityPayload>(payload.RemotePayload) is { } dates)
            Follow(dates, timer, Observable.Return(true), Observable.Never<TimeSpan>());
    }

    public override IReadOnlyReactiveProperty<double> SecondsLeft => timer.SecondsLeft;
    protected override DateTime UtcNow => time.UtcNow;
    protected override void StartTimer(double seconds) => timer.StartFromNow(seconds);
}
