using System.Reactive.Linq;
using Dazidiro.Backend;

namespace Dazidiro.Shop;

/// <summary>From one date to another, the same for every player. Either may be missing.</summary>
public sealed class GlobalServerTimeConstraintComponent : AbstractConstraintComponent, ITimeLimitedAvailability
{
    static readonly DateTime EndOfTime = DateTime.MaxValue.AddYears(-1); // a countdown to the last moment would overshoot it

    readonly IServerTimeService serverTime;
    readonly IServerCountdownTimer timer;
    readonly InMemoryServerCountdownTimerPersistence timerPersistence = new();

    public GlobalServerTimeConstraintComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IServerCountdownTimerFactory timers, IServerTimeService serverTime,
        IServerConnectionAvailabilityModel connection)
    {
        this.serverTime = serverTime;
        timer = timers.Create(Disposer);
        if (parser.ParsePayload<GlobalTimeAvailabilityPayload>(payload.RemotePayload) is not { } time) return;
        IsTimeLimited = time.EndAt is not null;
        DateTime start = time.StartAt ?? DateTime.MinValue, end = time.EndAt ?? EndOfTime, now = serverTime.UtcNow;
        if (end < now) return;
        var hasStarted = new ReactiveProperty<bool>(start <= now);
        timer.OnExpire.Where(_ => !hasStarted.Value).Subscribe(() =>
        {
            CountDownTo(end);
            hasStarted.Value = true;
        }).AddTo(Disposer);
        CountDownTo(hasStarted.Value ? end : start);
        Follow(timer.IsRunning.CombineUsingAnd(hasStarted, connection.IsConnected));
    }

    public bool IsTimeLimited { get; }
    public IReadOnlyReactiveProperty<double> SecondsLeft => timer.SecondsLeft;

    void CountDownTo(DateTime time)
    {
        var seconds = (time - serverTime.UtcNow).TotalSeconds;
        if (seconds <= 0) return;
        timerPersistence.EndTimeIsValid = false;
        timer.StartFromNow(seconds, timerPersistence);
    }

    public readonly record struct GlobalTimeAvailabilityPayload(DateTime? StartAt, DateTime? EndAt);
}
