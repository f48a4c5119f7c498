/*
 * Runs the date window of its base class on the service's clock. The base decides when to count
 * down to the start or the end, and this class supplies the time, the timer and the connection,
 * which stands for the date being certain. A new date from the service makes the base begin again.
 */
using System.Reactive;
using Dazidiro.Backend;

namespace Dazidiro.Shop;

/// <summary>By the service's clock, which no player can set. Whoever has not heard it for long has to wait.</summary>
public sealed class GlobalServerTimeConstraintComponent : AbstractGlobalTimeConstraintComponent
{
    readonly IServerTimeService serverTime;
    readonly IServerCountdownTimer timer;
    /// <summary>
    /// Kept in memory only, as the time left is worked out from the payload's dates at each start.
    /// </summary>
    readonly InMemoryServerCountdownTimerPersistence timerPersistence = new();

    public GlobalServerTimeConstraintComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IServerCountdownTimerFactory timers, IServerTimeService serverTime,
        IServerConnectionAvailabilityModel connection)
    {
        this.serverTime = serverTime;
        timer = timers.Create(Disposer);
        // An unreadable payload means Follow is never called, so no countdown starts.
        if (parser.ParsePayload<GlobalTimeAvailabilityPayload>(payload.RemotePayload) is { } time) Follow(time, connection.IsConnected, serverTime.OnDateSet);
    }

    public override IReadOnlyReactiveProperty<double> SecondsLeft => timer.SecondsLeft;
    protected override DateTime UtcNow => serverTime.UtcNow;
    protected override IObservable<bool> IsTimerRunning => timer.IsRunning;
    protected override IObservable<Unit> OnTimerExpired => timer.OnExpire;

    protected override void StartTimer(double seconds)
    {
        // The same object serves one countdown after another, to the start and then to the end, so
        // the previous end time is marked invalid first.
        timerPersistence.EndTimeIsValid = false;
        timer.StartFromNow(seconds, timerPersistence);
    }
}
