/*
 * Turns the limits of an offer into the text of its timer. Each update of the availability builds
 * a new countdown and Switch drops the old one; only a changed whole second reaches the view.
 */
using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>Tells how long an offer is still there: until the first of its limits.</summary>
public sealed class ShopTimerController
{
    const int AmountOfFractions = 2;

    public ShopTimerController(ShopTimerView view, IPackageAvailabilityModel availability, IDisposer disposer) =>
        availability.OnUpdated.StartWith(Unit.Default).Select(_ => SecondsLeft([.. availability.TimeLimits()])).Switch().DistinctUntilChanged()
            .Subscribe(seconds => view.Timer = seconds > 0 ? LocalizationService.TimeLeft(seconds, AmountOfFractions) : "")
            .AddTo(disposer);

    /// <summary>
    /// Without limits it gives 0, which empties the timer; limits of 12.3 and 80 seconds give 13.
    /// </summary>
    static IObservable<double> SecondsLeft(ITimeLimitedAvailability[] limits) => limits.Length == 0
        ? Observable.Return(0.0) : limits.Select(limit => limit.SecondsLeft).CombineLatest(seconds => Math.Ceiling(seconds.Min()));
}
