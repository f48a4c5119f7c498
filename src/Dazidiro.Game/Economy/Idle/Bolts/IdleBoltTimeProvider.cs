/*
 * Counts the whole seconds of bolts waiting to be fetched, from a saved collection time and a
 * clock that ticks once a second. The constructor wires it all: each tick reads the UTC time,
 * first gives the saved time a chance to be corrected, then feeds the count. Nothing is summed up,
 * so time with the game closed counts as well.
 */
using System.Reactive.Linq;

namespace Dazidiro.Economy;

/// <summary>Who brings the bolts, and how many.</summary>
public interface IIdleBoltMetaDataProvider
{
    IReadOnlyReactiveProperty<double> GenerateAmountPerSecond { get; }

    /// <summary>For the reports.</summary>
    IReadOnlyReactiveProperty<int> Level { get; }
}

public interface IIdleBoltTimeProvider
{
    IReadOnlyReactiveProperty<int> MaxIdleSeconds { get; }

    /// <summary>Whole seconds since bolts were last fetched, at most <see cref="MaxIdleSeconds"/>.</summary>
    IReadOnlyReactiveProperty<double> UnclaimedSeconds { get; }
}

/// <summary>Bolts gather in real time, whether the game runs or not.</summary>
public sealed class IdleBoltTimeProvider : IIdleBoltTimeProvider
{
    static readonly TimeSpan Tick = TimeSpan.FromSeconds(1);

    public IdleBoltTimeProvider(IIdleCurrencyData idleCurrencyData, IIdleBoltPersistence persistence, ITimeService timeService, IDisposer disposer)
    {
        MaxIdleSeconds = idleCurrencyData.Settings.SelectReferencedProperty(settings => settings.MaxIdleSeconds, 0);
        var unclaimed = new ReactiveProperty<double>(0).AddTo(disposer);
        UnclaimedSeconds = unclaimed;
        var ticks = Observable.Interval(Tick, MainThread.UnscaledScheduler).Select(_ => timeService.UtcNow);
        // A collection time on the date of NotStarted is left alone here.
        ticks.Where(_ => persistence.LastIdleBoltCollectionTime.Value.Date != IdleBoltCollectionPersistence.NotStarted)
            .Subscribe(persistence.LastIdleBoltCollectionTime.BringBackTo).AddTo(disposer);
        ticks.CombineLatest(persistence.LastIdleBoltCollectionTime, MaxIdleSeconds, SecondsBetween).ChannelTo(unclaimed).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<int> MaxIdleSeconds { get; }
    public IReadOnlyReactiveProperty<double> UnclaimedSeconds { get; }

    /// <summary>
    /// With a limit of 60, 12.9 seconds give 12 and 90.7 give 60; a collection time later than now
    /// gives 0. Clamp throws if its upper bound is below the lower, hence the inner Max.
    /// </summary>
    static double SecondsBetween(DateTime now, DateTime collected, int most) => Math.Floor(Math.Clamp((now - collected).TotalSeconds, 0, Math.Max(0, most)));
}
