/*
 * Holds the length of the latest unpaid absence, cut to the limit, and the moment it began.
 * Initialize listens to the session; whoever has dealt with the absence calls ConsumeIdleTime,
 * which resets the session and this count.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Economy;

/// <summary>The time away from the junkyard that has not been paid yet.</summary>
public interface IIdleTimeProvider
{
    IReadOnlyReactiveProperty<int> MaxIdleSeconds { get; }

    /// <summary>At most <see cref="MaxIdleSeconds"/>.</summary>
    IReadOnlyReactiveProperty<int> CappedIdleSeconds { get; }

    /// <summary>When the player left.</summary>
    DateTime StartedAtUtc { get; }

    /// <summary>It has been paid.</summary>
    void ConsumeIdleTime();
}

public sealed class IdleTimeProvider : IIdleTimeProvider, IInitializable
{
    readonly IStageSessionModel session;
    readonly IDisposer disposer;
    readonly ReactiveProperty<int> cappedIdleSeconds;

    public IdleTimeProvider(IStageCollectionModel stages, IIdleCurrencyData idleCurrencyData, IDisposer disposer)
    {
        session = stages.Current.Session;
        this.disposer = disposer;
        MaxIdleSeconds = idleCurrencyData.Settings.SelectReferencedProperty(settings => settings.MaxIdleSeconds, 0);
        cappedIdleSeconds = new ReactiveProperty<int>(0).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<int> MaxIdleSeconds { get; }
    public IReadOnlyReactiveProperty<int> CappedIdleSeconds => cappedIdleSeconds;
    public DateTime StartedAtUtc { get; private set; }

    public void Initialize() => session.OfflineSeconds.Where(seconds => seconds > 0).Subscribe(seconds =>
    {
        // Set before the seconds are published, because the cash calculation starts its boost
        // periods from StartedAtUtc.
        StartedAtUtc = session.EndedAtUtc.Value;
        // Forced, since two long absences can both be cut to the same limit and the second would
        // otherwise go unnoticed.
        cappedIdleSeconds.SetValueAndForceNotify(Math.Min(seconds, MaxIdleSeconds.Value));
    }).AddTo(disposer);

    public void ConsumeIdleTime()
    {
        session.ResetOfflineSeconds();
        // IdleCashTimeModel ignores anything below 1, so this 0 does not set off another payment.
        cappedIdleSeconds.Value = 0;
    }
}
